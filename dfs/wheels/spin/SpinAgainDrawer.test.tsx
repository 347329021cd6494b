/*
 * Checks that the paid button of the drawer ignores a press right after its quote has changed, and
 * that it shows a running payment.
 */
import {Library} from '@dfs/useCases/renderUseCase'
import {act, fireEvent, render, screen} from '@testing-library/react-native'
import {SpinAgainDrawer} from './SpinAgainDrawer'

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

test('a quote that changes under the finger is not spun for', async () => {
  const spinAgain = jest.fn(async () => {})
  const drawer = (multiple: number) => (
    <SpinAgainDrawer
      showDrawer
      spinAgain={spinAgain}
      entryFee={500}
      quote={{multiple}}
      isLoading={false}
      contestId="contest"
      componentId="spin"
    />
  )
  // The first button in the tree is the one for another spin. The async act also lets the promise
  // of spinAgain finish, after which the drawer sets state.
  const press = () =>
    act(async () => fireEvent.press(screen.getAllByRole('button')[0]!))
  const settle = () => act(() => jest.advanceTimersByTime(600))
  const {rerender} = render(drawer(6), {wrapper: Library})
  settle()
  // The drawer had settled on 6, so the change to 3 starts the wait anew, and just the press after
  // the second wait counts.
  rerender(drawer(3))
  await press()
  expect(spinAgain).not.toHaveBeenCalled()
  settle()
  await press()
  expect(spinAgain).toHaveBeenCalledTimes(1)
})

test('a spin that is being paid for says so', () => {
  render(
    <SpinAgainDrawer
      showDrawer
      spinAgain={jest.fn()}
      entryFee={500}
      quote={{}}
      isLoading
      contestId="contest"
      componentId="spin"
    />,
    {wrapper: Library},
  )
  expect(screen.getByText(/processing/i)).toBeOnTheScreen()
})
