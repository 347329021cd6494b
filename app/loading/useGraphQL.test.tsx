/*
 * Drives useGraphQL with a network whose answers the tests give by hand, so that they decide when
 * and in which order requests end. A helper fills the manager registry, renders the hook and
 * returns everything the tests need to answer requests and to see what was drawn.
 */
import {type ManagerRegistry, managers} from '@services/registry/managers'
import {act, renderHook, waitFor} from '@testing-library/react-native'
import {useGraphQL} from './useGraphQL'

/**
 * The hook counts as loading only while its data is still this very object.
 */
const initialData = {data: {players: []}}

function show(operationName = 'GetPlayers') {
  // Each request adds its own pair, so answers[1] ends the second request whatever became of the
  // first.
  const answers: {resolve: (answer: object) => void; reject: () => void}[] = []
  const graphQL = jest.fn(
    () =>
      new Promise<object>((resolve, reject) => answers.push({resolve, reject})),
  )
  managers.fill({
    configManager: {
      getCurrentConfig: () => ({
        defaults: {urls: {graphql: 'https://graph.test'}},
      }),
    },
    networkingManager: {graphQL},
  } as unknown as ManagerRegistry)
  const onComplete = jest.fn()
  // Keeps isLoading of every render. The first one matters here, and result.current shows only the
  // latest.
  const drawn: boolean[] = []
  const {result} = renderHook(() => {
    const load = useGraphQL<{players: string[]}, typeof initialData>({
      query: 'query GetPlayers { players }',
      operationName,
      initialData,
      onComplete,
    })
    drawn.push(load.isLoading)
    return load
  })
  return {result, drawn, answers, graphQL, onComplete}
}

const good = (name: string) => ({data: {players: [name]}})

test('the first load, a reload, and an answer that was overtaken', async () => {
  const {result, drawn, answers} = show()
  // A screen that isn't loading yet would flash as empty.
  expect(drawn).not.toContain(false)
  expect(result.current).toMatchObject({isLoading: true, data: initialData})
  await act(async () => answers[0]?.resolve(good('first')))
  expect(result.current).toMatchObject({
    isLoading: false,
    hasFailed: false,
    data: good('first'),
  })

  // Two reloads at once make requests two and three. The first answer is kept meanwhile, so this
  // is fetching but no longer loading.
  act(() => void result.current.refetch())
  act(() => void result.current.refetch())
  expect(result.current).toMatchObject({isLoading: false, isFetching: true})
  // Request three is the latest and is stored. Request two ends after it, no longer matches the
  // latest number, and is dropped.
  await act(async () => answers[2]?.resolve(good('third')))
  await act(async () => answers[1]?.resolve(good('second')))
  expect(result.current).toMatchObject({
    isFetching: false,
    data: good('third'),
  })
})

// Errors count as a failure even beside data, and a rejected request is turned into an error by
// the hook.
test.each([
  ['errors', {errors: [{message: 'No such field'}], data: {}}],
  ['a refusal', {error: {statusCode: 500}}],
  ['no answer', undefined],
])('%s leaves the data as it was', async (_, answer) => {
  const {result, answers, onComplete} = show()
  await act(async () =>
    answer ? answers[0]?.resolve(answer) : answers[0]?.reject(),
  )
  // The callback hears of failures too, and once per request.
  await waitFor(() => expect(onComplete).toHaveBeenCalledTimes(1))
  expect(result.current).toMatchObject({
    data: initialData,
    hasFailed: true,
    isFetching: false,
    isLoading: false,
  })
})

// An empty operation name keeps the hook from asking, so its state stays undefined and neither
// flag is set.
test('nothing is asked without an operation', () => {
  const {result, graphQL} = show('')
  expect(graphQL).not.toHaveBeenCalled()
  expect(result.current).toMatchObject({isLoading: false, isFetching: false})
})
