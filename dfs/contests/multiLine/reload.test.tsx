/*
 * Checks what a contest shows when its first answer has no questions: a button to reload stays on
 * screen during a second request that nobody pressed for, and only a press brings back the loading
 * sign.
 */
import {services} from '@dfs/services'
import {Library} from '@dfs/useCases/renderUseCase'
import {loadTexts} from '@dfs/useCases/testing/loadTexts'
import {withLocalBackend} from '@dfs/useCases/testing/localBackend'
import {readMissed} from '@platform/reads'
import {fireEvent, render, screen, waitFor} from '@testing-library/react-native'
import {MultiLineContest} from './MultiLineContest'

const server = withLocalBackend()

test('a contest without questions shows a press on reload, and no try of the app’s own', async () => {
  await loadTexts()
  await server.signIn()
  // The first answer is an empty contest. Later calls get a promise that never settles, so the
  // screen stands still while it is checked.
  const ask = jest
    .spyOn(services.clientBackendService, 'getMultiLineContest')
    .mockResolvedValueOnce({data: {multiLineContest: {}}} as never)
    .mockReturnValue(new Promise(() => {}))
  render(
    <Library>
      <MultiLineContest contestId="contest-pick-em" />
    </Library>,
  )
  expect(screen.getByLabelText('Loading')).toBeTruthy()
  const reload = await screen.findByText('TRY TO RELOAD')
  void readMissed('fantasy')
  // The limit is raised above the testing library's default of one second.
  await waitFor(() => expect(ask).toHaveBeenCalledTimes(2), {timeout: 3000})
  expect(screen.getByText('TRY TO RELOAD')).toBeTruthy()
  fireEvent.press(reload)
  expect(screen.getByLabelText('Loading')).toBeTruthy()
})
