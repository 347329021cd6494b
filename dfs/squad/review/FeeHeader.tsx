/*
 * Shows the maximum fee next to an info button that toggles a tooltip and, while a fee is being
 * typed, a button back to the pills. The parent owns the tooltip's visibility, because touches
 * elsewhere in the review hide it as well; this component only works out where to put it.
 */
import {IconButton} from '@dfs/components/Buttons/IconButton'
import {TextWrapper} from '@dfs/components/TextWrapper/TextWrapper'
import {Tooltip} from '@dfs/components/Tooltip/Tooltip'
import {FeeNews} from '@dfs/contests/FeeNews'
import {LeftArrowIcon} from '@dfs/icons/interface'
import {InfoIcon} from '@dfs/icons/messages'
import {COLORS} from '@dfs/styles/colors'
import {scaledWidth} from '@dfs/styles/size'
import {useI18nService} from '@dfs/useCases/useService'
import {useWayBack} from '@platform/navigation'
import {useState} from 'react'
import {View} from 'react-native'
import {styles} from './styles'
import type {SquadReview} from './useSquadReview'

const TEXTS = 'squad.reviewEntry'
const REACH = scaledWidth(8)

/** How much may be staked, and a hint that it is part of the payout. */
export function FeeHeader({
  review,
  hasTooltip,
  toggleTooltip,
}: {
  review: SquadReview
  hasTooltip: boolean
  toggleTooltip: () => void
}) {
  const i18nService = useI18nService()
  // Left edge of the info button within the header row, measured again when the back button's
  // appearance shifts it. The tooltip starts 132 units to the left of it and is 180 wide, so at a
  // scale of 1 an icon at 200 gives a tooltip from 68 to 248.
  const [iconLeft, setIconLeft] = useState(0)
  const {fee} = review
  // While a fee is being typed, the way back is to end the typing; otherwise no handler of its own
  // is given.
  useWayBack(fee.isCustom ? fee.stopTyping : undefined)
  return (
    <View style={styles.feeHeader}>
      <FeeNews fee={fee} />
      {hasTooltip && (
        <View style={[styles.tooltip, {left: iconLeft - scaledWidth(132)}]}>
          <Tooltip text={i18nService.t('pickSelection.review.info')} />
        </View>
      )}
      {fee.isCustom && (
        <IconButton
          accessibilityLabel={i18nService.t(`${TEXTS}.back`)}
          hitSlop={REACH}
          icon={
            <LeftArrowIcon
              width={scaledWidth(24)}
              color={COLORS.PRIMARY_TEXT}
            />
          }
          onPress={fee.stopTyping}
        />
      )}
      <TextWrapper
        i18nKey={`${TEXTS}.entryFeeTitle`}
        additionalOptions={{maxEntryFee: fee.maxEntryFee}}
        style={styles.label}
      />
      <View onLayout={({nativeEvent}) => setIconLeft(nativeEvent.layout.x)}>
        <IconButton
          accessibilityLabel={i18nService.t(`${TEXTS}.aboutAmount`)}
          hitSlop={REACH}
          icon={
            <InfoIcon width={scaledWidth(18)} color={COLORS.SECONDARY_TEXT} />
          }
          onPress={toggleTooltip}
        />
      </View>
    </View>
  )
}
