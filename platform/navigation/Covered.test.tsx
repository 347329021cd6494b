import {Text} from '@platform/primitives'
import {act, render} from '@testing-library/react-native'
import {Profiler, useLayoutEffect, useReducer} from 'react'
import {Covered} from './Covered'

const redraw = new Map<string, () => void>()

function Counter({name}: {name: string}) {
  const [count, add] = useReducer((now: number) => now + 1, 0)
  redraw.set(name, add)
  return <Text>{count}</Text>
}

/** In sight; each time it is drawn, something at rest changes too. */
function Visible() {
  const [count, add] = useReducer((now: number) => now + 1, 0)
  redraw.set('visible', add)
  useLayoutEffect(() => {
    if (count) redraw.get('third')?.()
  }, [count])
  return null
}

afterEach(() => {
  jest.useRealTimers()
  Object.assign(globalThis, {IS_REACT_ACT_ENVIRONMENT: true})
})

test('changes in several resting trees come to an end', async () => {
  jest.useFakeTimers()
  const commits = jest.fn()
  render(
    <Profiler id="all" onRender={commits}>
      {['first', 'second', 'third'].map(name => (
        <Covered key={name} isCovered>
          <Counter name={name} />
        </Covered>
      ))}
      <Visible />
    </Profiler>,
  )
  await act(() => jest.advanceTimersByTimeAsync(2000))
  commits.mockClear()

  // As on a phone, where React works on by itself; `act` would wait for its end forever.
  jest.useRealTimers()
  Object.assign(globalThis, {IS_REACT_ACT_ENVIRONMENT: false})
  for (const name of ['first', 'second', 'visible']) redraw.get(name)?.()
  await new Promise(resolve => setTimeout(resolve, 500))
  expect(commits.mock.calls.length).toBeLessThan(20)
})
