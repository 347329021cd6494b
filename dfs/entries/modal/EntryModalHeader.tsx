/*
 * Draws the head of an entry that isn't a pick'em one: title, fee and payout, then an explanation,
 * a payout list and the owner where they apply. The amounts come as texts in the entry's header,
 * so nothing is calculated here. The indicator sets the colours, the prize type adds the shield,
 * and the view decides whether the owner appears.
 */
import {TextWrapper} from '@dfs/components/TextWrapper/TextWrapper'
import {
  EntryIndicator,
  EntryViewTypes,
  PickEmPrizeTypes,
} from '@dfs/enums/entries'
import {ShieldIcon} from '@dfs/icons/game'
import type {EntryOwner, FantasyEntry} from '@dfs/store/records'
import {getColorsForIndicator} from '@dfs/styles/resultColors'
import {scaledWidth} from '@dfs/styles/size'
import {useI18nService} from '@dfs/useCases/useService'
import {Text} from '@platform/primitives'
import {View} from 'react-native'
import {themedStyles} from '../entryStyles'
import {UserProfileHeader} from './UserProfileHeader'

/** The head of every paid entry: what it cost and what it pays. */
export function EntryModalHeader({
  entry,
  view = EntryViewTypes.SELF,
  user,
}: {
  entry?: FantasyEntry
  view?: EntryViewTypes
  /**
   * Ignored unless view is OTHERS, even when it is given.
   */
  user?: EntryOwner | null
}) {
  const i18nService = useI18nService()
  // Stands after the hook, which has to run on each render, also while the entry is still being
  // read.
  if (!entry) return null
  const {header, indicator, entryPrizeType, entryPayouts} = entry
  // Plays two roles: it colours the main text of the payout, but only the alternate parts of the
  // explanation.
  const {alternateTextStyle} = getColorsForIndicator(indicator)
  // The blank before the payout comes and goes with the shield after it, so change the two
  // together.
  const isFlex = entryPrizeType === PickEmPrizeTypes.flex
  // Only these two outcomes get the explanation box, and only if the header brings a text for it.
  const isConsolation =
    indicator === EntryIndicator.rescueWin ||
    indicator === EntryIndicator.redemptionWin
  // A payout range goes before the single payout, which is used when the range is null or
  // undefined. The double negation before the length matters: a bare 0 would be rendered as text
  // outside a Text, which React Native refuses. Payout rows are keyed by their number of correct
  // answers, so that number has to be unique within an entry.
  return (
    <View style={themedStyles.header}>
      <Text accessibilityRole="header" style={themedStyles.headerTitle}>
        {i18nService.tSSR(header?.title)}
      </Text>
      <View style={themedStyles.amounts}>
        <View style={themedStyles.amount}>
          <Text style={themedStyles.amountLabel}>
            {i18nService.t('entries.entryFee')}
          </Text>
          <Text style={themedStyles.amountText}>
            {i18nService.tSSR(header?.entry)}
          </Text>
        </View>
        <View style={themedStyles.amount}>
          <Text style={themedStyles.amountLabel}>
            {i18nService.t('entries.payout')}
          </Text>
          <View style={themedStyles.payout}>
            {isFlex && <View style={themedStyles.blank} />}
            <View style={themedStyles.payoutText}>
              <TextWrapper
                overrideText={i18nService.tSSR(
                  header?.payoutRange ?? header?.payout,
                )}
                textStyle={[themedStyles.amountText, alternateTextStyle]}
                alternateStyle={themedStyles.secondaryText}
              />
            </View>
            {isFlex && <ShieldIcon width={scaledWidth(18)} />}
          </View>
        </View>
      </View>
      {isConsolation && header?.entryExplainer && (
        <View style={themedStyles.box}>
          <TextWrapper
            overrideText={i18nService.tSSR(header.entryExplainer)}
            textStyle={[themedStyles.boxText, themedStyles.secondaryText]}
            alternateStyle={alternateTextStyle}
          />
        </View>
      )}
      {!!entryPayouts?.length && (
        <View style={themedStyles.box}>
          {entryPayouts.map(item => (
            <TextWrapper
              key={item.correctAnswers}
              i18nKey="entries.header.payoutItem"
              additionalOptions={item}
              textStyle={themedStyles.boxText}
              alternateStyle={themedStyles.secondaryText}
            />
          ))}
        </View>
      )}
      {view === EntryViewTypes.OTHERS && user && (
        <UserProfileHeader user={user} />
      )}
    </View>
  )
}
