/*
 * Runs the real `useEntryFee` with `FeeNews` and checks what the screen reader is told.
 */
import {en} from '@dfs/i18n/en'
import {Library} from '@dfs/useCases/renderUseCase'
import {texts} from '@platform/texts'
import {act, render} from '@testing-library/react-native'
import Decimal from 'decimal.js'
import {AccessibilityInfo} from 'react-native'
import {FeeNews} from './FeeNews'
import {useEntryFee} from './useEntryFee'

let fee: ReturnType<typeof useEntryFee>

function Review() {
  fee = useEntryFee({
    contest: {contestId: 'c', contestRenderType: 'multiLine'},
    maxEntryFee: 5000,
    hasNothingLeft: false,
    isLoading: false,
  })
  return <FeeNews fee={fee} />
}

test('a fee is read out each time the app lowers it, and not while it is typed', () => {
  texts.load('fantasy', en)
  const say = jest.spyOn(
    AccessibilityInfo,
    'announceForAccessibilityWithOptions',
  )
  render(<Review />, {wrapper: Library})
  // Both amounts exceed the maximum of 5000, so paying cuts each to the same fee, read as $50.
  // Equal words twice prove that a repeated cut is announced again, and that typing adds no
  // announcement.
  for (const typed of [6000, 7000]) {
    act(() => fee.set(new Decimal(typed)))
    act(() => fee.pay(() => {}))
  }
  const words = 'Entry fee: $50'
  expect(say.mock.calls.map(([said]) => said)).toEqual([words, words])
})
