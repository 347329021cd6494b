/*
 * Checks that a mounted tile goes from countdown to live by itself, without new props.
 */
import {services} from '@dfs/services'
import {Library} from '@dfs/useCases/renderUseCase'
import {act, render, screen} from '@testing-library/react-native'
import {HorizontalContestTile} from './HorizontalContestTile'

test('a contest is live as soon as its entries close', async () => {
  await services.i18nService.textsReady()
  jest.useFakeTimers()
  // The fake clock stands still until it is advanced, so exactly five seconds are left at the
  // first check.
  const lockTime = new Date(Date.now() + 5000).toISOString()
  render(<HorizontalContestTile lockTime={lockTime} />, {wrapper: Library})
  expect(screen.getByText('00:00:05')).toBeOnTheScreen()
  act(() => jest.advanceTimersByTime(6000))
  expect(screen.getByText('LIVE')).toBeOnTheScreen()
  jest.useRealTimers()
})
