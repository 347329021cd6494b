/*
 * Runs QuestionManagement against a local backend, through the buttons an administrator would
 * press. The set-up before each test puts a contest with two products into the store and switches
 * the admin tools on, while the question itself starts in one product. Each test then signs in
 * with the role it needs before rendering.
 */
import {ContestRenderTypes} from '@dfs/enums/contests'
import {showNagAlert} from '@dfs/navigation/messages'
import {store} from '@dfs/store'
import type {FantasyQuestion} from '@dfs/store/records'
import {setContest} from '@dfs/store/slices/contests'
import {setShowAdminFeatures} from '@dfs/store/slices/settings'
import {Library} from '@dfs/useCases/renderUseCase'
import {loadTexts} from '@dfs/useCases/testing/loadTexts'
import {withLocalBackend} from '@dfs/useCases/testing/localBackend'
import {fireEvent, render, screen, waitFor} from '@testing-library/react-native'
import {QuestionManagement} from './QuestionManagement'

// The product choice is drawn only where productId equals Products.global, so the tests need this
// value to find its buttons.
jest.mock('@dfs/enums/productId', () => ({productId: 'global'}))
// Replaced by mocks so that the warning can be checked as a call.
jest.mock('@dfs/navigation/messages', () => ({
  showNagAlert: jest.fn(),
  showPopup: jest.fn(),
}))

const server = withLocalBackend()
const contestId = 'contest-corvana'
const question = {
  _id: `${contestId}-nba-delaney-points`,
  contestId,
  status: 'created',
  productIds: ['pelto'],
} satisfies FantasyQuestion

const contestRenderType = ContestRenderTypes.squad
const manage = (changes?: Partial<FantasyQuestion>) =>
  render(
    <Library>
      <QuestionManagement
        question={{...question, ...changes}}
        contestRenderType={contestRenderType}
      />
    </Library>,
  )

beforeEach(async () => {
  await loadTexts()
  const productIds = ['pelto', 'north-league']
  const contest = {_id: contestId, renderType: contestRenderType, productIds}
  store.dispatch(setContest({contest}))
  store.dispatch(setShowAdminFeatures({showAdminFeatures: true}))
})

const save = () => screen.getByRole('button', {name: /Save/})

test('a question is offered in the products that an administrator chooses', async () => {
  await server.signIn('admin')
  manage()
  // Taking pelto out leaves an empty choice, which differs from the saved one; putting it back
  // makes them equal again and disables Save.
  fireEvent.press(screen.getByText('pelto'))
  expect(save()).toBeEnabled()
  fireEvent.press(screen.getByText('pelto'))
  expect(save()).toBeDisabled()

  fireEvent.press(screen.getByText('north\nleague'))
  fireEvent.press(save())
  const {questions} = server.backend.world.fantasy.contests.get(contestId) ?? {}
  // The press does not wait for the update to finish, so the question is read again until the new
  // list is there.
  await waitFor(() =>
    expect(questions?.get(question._id)?.productIds).toEqual([
      'pelto',
      'north-league',
    ]),
  )
})

test('a question that players have seen stays in its products', async () => {
  await server.signIn('admin')
  manage({status: 'available'})
  fireEvent.press(screen.getByText('pelto'))
  expect(showNagAlert).toHaveBeenCalledWith(
    expect.objectContaining({type: 'warning'}),
  )
  expect(save()).toBeDisabled()
})

test('players see none of it', async () => {
  await server.signIn()
  // The tools are switched on here too, so it is the missing admin role that hides them.
  manage()
  expect(screen.toJSON()).toBeNull()
})
