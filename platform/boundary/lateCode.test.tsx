import {lateCode} from '@platform/onDemand/lateCode'
import {act, render} from '@testing-library/react-native'
import {ScreenFailure} from './ScreenFailure'
import {TryLater} from './TryLater'

test.each([
  ['screen', ScreenFailure],
  ['part without a button', TryLater],
])('a %s that failed is tried again once late code has come', (_, Failure) => {
  const retry = jest.fn()
  const {unmount} = render(<Failure onRetry={retry} />)
  expect(retry).not.toHaveBeenCalled()
  act(() => lateCode.tell())
  unmount()
  lateCode.tell()
  expect(retry).toHaveBeenCalledTimes(1)
})
