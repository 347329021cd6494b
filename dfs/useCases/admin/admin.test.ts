/*
 * Runs the administrator's hooks against a local backend and checks what the server holds, what
 * the store holds and what the screen is told. Popups and alerts are caught by spies: a test calls
 * a hook, looks at the caught popup, presses one of its buttons and then checks the outcome. The
 * tests sign in before they render, as a player in the first test and as an administrator in the
 * others.
 */
import {services} from '@dfs/services'
import type {PopupOptions} from '@dfs/setup/hostTypes'
import {LibrarySetup} from '@dfs/setup/LibrarySetup'
import {store} from '@dfs/store'
import {act} from '@testing-library/react-native'
import {renderUseCase} from '../renderUseCase'
import {withLocalBackend} from '../testing/localBackend'
import {useBulkUpdateQuestions} from './useBulkUpdateQuestions'
import {useDeleteQuestion} from './useDeleteQuestion'
import {useExecuteRefreshTask} from './useExecuteRefreshTask'
import {useGetLongRunningQuestions} from './useGetLongRunningQuestions'
import {useGetRefreshTasks} from './useGetRefreshTasks'
import {useGetUser} from './useGetUser'
import {useManageOverrides} from './useManageOverrides'
import {useManagePairing} from './useManagePairing'
import {useUpdateConfig} from './useUpdateConfig'
import {useUpdateQuestion} from './useUpdateQuestion'
import {useUpdateQuestionPromotionalLine} from './useUpdateQuestionPromotionalLine'
import {useUpdateQuestionStatus} from './useUpdateQuestionStatus'

const server = withLocalBackend()
const setup = LibrarySetup.getInstance()

let popup: PopupOptions | undefined
/**
 * A success is kept by its i18nKey, anything else by its errorCode, in the order in which they
 * were shown.
 */
let told: unknown[] = []

// Both variables are reset for each test, as a popup left from an earlier one could otherwise be
// pressed or break the check that none was shown.
beforeEach(() => {
  popup = undefined
  told = []
  jest.spyOn(setup, 'showPopup').mockImplementation(shown => {
    popup = shown
  })
  jest
    .spyOn(setup, 'showNagAlert')
    .mockImplementation(({type, i18nKey, errorCode}) =>
      told.push(type === 'success' ? i18nKey : errorCode),
    )
})
afterEach(() => jest.restoreAllMocks())

/**
 * Button 0 confirms and button 1 declines. Pressing doesn't clear the popup, and without one the
 * call does nothing, so a test has to check the effect of the press.
 */
const press = (button: number) =>
  act(async () => popup?.buttons?.[button]?.onPress?.())

/**
 * One component holds all the hooks, so their results share one object. Where names collide, as
 * isLoading does, the last hook spread wins; don't test such a field through this helper.
 */
const render = () =>
  renderUseCase(() => ({
    ...useBulkUpdateQuestions(),
    ...useDeleteQuestion(),
    ...useExecuteRefreshTask(),
    ...useGetLongRunningQuestions(),
    ...useGetRefreshTasks(),
    ...useGetUser(),
    ...useManageOverrides(),
    ...useManagePairing(),
    ...useUpdateConfig(),
    ...useUpdateQuestion(),
    ...useUpdateQuestionPromotionalLine(),
    ...useUpdateQuestionStatus(),
  })).result

const contestId = 'contest-pick-em'
/**
 * Looked up anew at each call, so a check after a change sees what the backend holds by then.
 */
const questions = () =>
  server.backend.world.fantasy.contests.get(contestId)!.questions
/**
 * The backend's own object, not a copy: tests watch its status and lockTime change, and one sets
 * its status directly.
 */
const aQuestion = () => [...questions().values()].find(q => q.kind === 'line')!

test('a player changes nothing, on the phone or on the server', async () => {
  await server.signIn()
  const screen = render()
  const ids = {contestId, questionId: aQuestion().id}
  // Counted after the sign-in, so that its requests don't hide or imitate one sent by the hooks.
  const since = server.asked().length
  await act(async () => {
    const {current} = screen
    await current.deleteQuestion(ids)
    await current.updateQuestion({...ids, questionUpdate: {}})
    await current.updateQuestionStatus({...ids, newStatus: 'locked'})
    await current.updateQuestionPromotionalLine(ids)
    await current.executeRefreshTask({league: 'nba'})
    await current.createOverride({league: 'nba'})
    await current.deleteOverride({overrideId: 'any'})
    await current.updateConfig({newConfig: {}})
  })
  expect(popup).toBeUndefined()
  expect(server.asked()).toHaveLength(since)

  const {contestService, configService, userService} = services
  const address = {tenantId: 'quorin', productId: 'pelto'}
  // The hooks above stop before they send anything. These calls go straight to the services, to
  // show that the server refuses a player by itself with a 403.
  const refused = [
    () => contestService.deleteQuestion(ids),
    () => contestService.updateQuestion({...ids, questionUpdate: {}}),
    () => configService.putConfig({...address, data: {config: {}}}),
    () => userService.getAdminUser({username: 'FirstTee'}),
  ]
  for (const send of refused) {
    await expect(send()).rejects.toMatchObject({statusCode: 403})
  }
})

test('a question is deleted once, after a yes', async () => {
  await server.signIn('admin')
  const screen = render()
  const questionId = aQuestion().id
  const onSuccess = jest.fn()
  await act(() =>
    screen.current.deleteQuestion({contestId, questionId, onSuccess}),
  )
  // Asking alone deletes nothing; the question is still there until the popup is confirmed.
  expect(questions().has(questionId)).toBe(true)
  // The handler is taken once and called twice before either call has finished, like a quick
  // double tap. One message and one onSuccess show that the second call had no effect.
  await act(async () => {
    const confirm = popup?.buttons?.[0]?.onPress
    await Promise.all([confirm?.(), confirm?.()])
  })
  expect(questions().has(questionId)).toBe(false)
  expect(told).toEqual(['pickSelection.adminButton.deleted'])
  expect(onSuccess).toHaveBeenCalledTimes(1)
})

test('a status is changed by its own question, and a refusal is told', async () => {
  await server.signIn('admin')
  const screen = render()
  const question = aQuestion()
  const ids = {contestId, questionId: question.id}
  // Without a new status there is nothing to confirm, so no popup opens.
  await act(() => screen.current.updateQuestionStatus(ids))
  expect(popup).toBeUndefined()

  const both = {
    newStatus: 'suspended',
    newTrackingStatus: 'readyToCancel',
  } as const
  await act(() => screen.current.updateQuestionStatus({...ids, ...both}))
  expect(popup?.title).toMatchObject({
    i18nKey: 'pickSelection.adminButton.title.suspended',
  })
  await press(0)
  expect(question).toMatchObject({status: 'suspended'})

  const groupIdentifier = question.groupId ?? ''
  await act(() =>
    screen.current.bulkUpdateStatus({
      contestId,
      groupIdentifier,
      numQuestions: 2,
      newStatus: 'locked',
    }),
  )
  // Added after the popup has opened and before it is confirmed, so the one failure hits the bulk
  // change. The list then holds the success of the first change followed by core.4, and the
  // question stays suspended instead of locked.
  server.backend.faults.add({
    method: 'PATCH',
    status: 500,
    code: 'core.4',
    times: 1,
  })
  await press(0)
  expect(told).toEqual(['pickSelection.adminButton.success', 'core.4'])
  expect(question.status).toBe('suspended')
})

test('the lock time of a group moves, or the screen hears that it doesn’t', async () => {
  await server.signIn('admin')
  const screen = render()
  const question = aQuestion()
  const lockTime = '2030-01-01T00:00:00.000Z'
  const onError = jest.fn()
  const ask = () =>
    act(() =>
      screen.current.bulkUpdateQuestions({
        contestId,
        groupIdentifier: question.groupId ?? '',
        lockBehavior: {type: 'lockWithGrouping', details: {lockTime}},
        onError,
      }),
    )
  await ask()
  // Declining calls onError and leaves the lock time alone. The second round confirms, the time
  // moves, and the count of onError stays at 1.
  await press(1)
  expect(onError).toHaveBeenCalledTimes(1)
  expect(question.lockTime.toISOString()).not.toBe(lockTime)
  await ask()
  await press(0)
  expect(question.lockTime.toISOString()).toBe(lockTime)
  expect(onError).toHaveBeenCalledTimes(1)
})

test('a question becomes a free pick and stops being one', async () => {
  await server.signIn('admin')
  const screen = render()
  const {id: questionId} = aQuestion()
  // Read from the store at each call, so the second change starts from what the first one left
  // there.
  const line = () => store.getState().questions[questionId]?.promotionalLines
  const change = async () => {
    await act(() =>
      screen.current.updateQuestionPromotionalLine({
        contestId,
        questionId,
        promotionalLines: line() as never,
      }),
    )
    await press(0)
  }
  await change()
  // The first change switches the free pick on with a limit of 500, and by prize type 500 for flex
  // and 100 for wheels. The second leaves the type, sets isActive to false and drops promoData.
  expect(line()).toEqual({
    type: 'freeSquare',
    isActive: true,
    promoData: {limit: 500, limitByPrizeType: {flex: 500, wheels: 100}},
  })
  await change()
  expect(line()).toEqual({type: 'freeSquare', isActive: false})
})

test('updates of a league and of a pairing stop and run again', async () => {
  await server.signIn('admin')
  const screen = render()
  await act(() => screen.current.fetchLeagues())
  // The first league gets the override. After a new fetch it must have moved to the disabled ones,
  // with the others still active in the same order.
  const [league = '', ...others] = screen.current.activeLeagues
  await act(() => screen.current.createOverride({league}))
  await act(() => screen.current.fetchLeagues())
  expect(screen.current.activeLeagues).toEqual(others)
  expect(screen.current.disabledLeagues).toMatchObject([{league}])

  // Each round confirms its popup and so turns the state round for the next: no override, then one
  // to remove, then none again.
  const pairing = async () => {
    await act(() => screen.current.getAndUpdateOverrides({pairingId: 'p1'}))
    await press(0)
    return popup?.content
  }
  expect(await pairing()).toEqual({i18nKey: 'profile.admin.noOverride'})
  expect(await pairing()).toEqual({i18nKey: 'profile.admin.removeOverride'})
  expect(await pairing()).toEqual({i18nKey: 'profile.admin.noOverride'})
})

test('a published configuration is in force for everybody', async () => {
  await server.signIn('admin')
  const screen = render()
  const newConfig = {heroes: {main: '/heroes/new.png'}}
  expect(await act(() => screen.current.updateConfig({newConfig}))).toEqual({
    success: true,
    error: null,
  })
  // The same array is checked again after the failure below: its length of 1 shows that the empty
  // configuration was not added.
  const {changes} = server.backend.world.configuration
  expect(changes).toContainEqual(newConfig)

  server.backend.faults.add({
    method: 'PATCH',
    status: 500,
    code: 'core.14',
    times: 1,
  })
  // The failed change doesn't reject; it resolves to undefined, where a good one gives success.
  const failed = await act(() => screen.current.updateConfig({newConfig: {}}))
  expect(failed).toBeUndefined()
  expect(changes).toHaveLength(1)
})

test('a player is found by the first that is given', async () => {
  await server.signIn('admin')
  const screen = render()
  const find = (search: {username?: string; emailAddress?: string}) =>
    act(() => screen.current.getUser(search))
  // With both given, the player of that username is expected.
  expect(
    await find({username: 'FirstTee', emailAddress: 'player@pelto.test'}),
  ).toEqual({userId: 'player-2', username: 'FirstTee', error: null})
  // The hook throws for an unknown name, yet the caller gets the error as a field of the result
  // and needs no catch.
  expect(await find({username: 'Nobody'})).toMatchObject({
    error: {errorCode: 'localErrors.userNotFound'},
  })
})

test.each([true, false])(
  'the questions to verify can be read, multi-line: %s',
  async isMultiLine => {
    await server.signIn('admin')
    // Set on the backend before the read. The expected array has one entry, so the answer must
    // hold just this question, whichever of the two requests isMultiLine chooses.
    aQuestion().status = 'resolved'
    const screen = render()
    const answer = await act(() =>
      screen.current.fetchQuestions({contestId, isMultiLine}),
    )
    expect(answer).toMatchObject({
      error: null,
      questions: [{status: 'resolved'}],
    })
  },
)
