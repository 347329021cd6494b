import {PrimaryButton} from '@dfs/components/Buttons/PrimaryButton'
import {useHasSettled} from '@platform/async/useHasSettled'
import {useIsInSight} from '@platform/navigation'
import type {StyleProp, ViewStyle} from 'react-native'
import type {useEntryFee} from './useEntryFee'

/** Places an entry. A reason for which it can't is told, and stays as readable as the offer. */
export function PlaceButton({
  isBusy,
  isWaiting,
  fee,
  canPlace,
  odds,
  text,
  style,
  onPress,
}: {
  isBusy: boolean
  /** For what the picks pay and cost. */
  isWaiting: boolean
  fee: Pick<ReturnType<typeof useEntryFee>, 'isUsedUp' | 'cuts'>
  canPlace: boolean
  /** All that is shown of what it may pay. */
  odds: unknown
  /** The key of what it offers. */
  text: string
  style?: StyleProp<ViewStyle>
  onPress: () => void
}) {
  // It comes where a retry or the last pick was pressed, perhaps twice, and odds move just as
  // it is pressed. Whoever changes the fee knows what they do.
  const hasSettled = useHasSettled(
    useIsInSight() && JSON.stringify([fee.cuts, odds]),
  )
  const reason =
    (isBusy && 'pickSelection.review.processing') ||
    (isWaiting && 'pickSelection.errors.paytableError.loading') ||
    (fee.isUsedUp && 'pickSelection.review.nothingLeft')
  return (
    <PrimaryButton
      text={{i18nKey: reason || text}}
      disabled={!canPlace || !hasSettled}
      visualDisable={!canPlace && !reason}
      style={style}
      onPress={onPress}
    />
  )
}
