/*
 * Shows two labelled amounts side by side in a tile's head: the entry fee and the payout. The
 * fee's label is a fixed text, whereas the payout's label comes with the record, so the wording
 * can differ from entry to entry.
 */
import {TextWrapper} from '@dfs/components/TextWrapper/TextWrapper'
import {PickEmPrizeTypes} from '@dfs/enums/entries'
import {ShieldIcon} from '@dfs/icons/game'
import type {FantasyEntry} from '@dfs/store/records'
import {getColorsForIndicator} from '@dfs/styles/resultColors'
import {scaledWidth} from '@dfs/styles/size'
import {useI18nService} from '@dfs/useCases/useService'
import {Text} from '@platform/primitives'
import {View} from 'react-native'
import {styles} from './styles'

/** What an entry cost, and what it pays or may pay. */
export function Payout({entry}: {entry: FantasyEntry}) {
  const i18nService = useI18nService()
  const {header, indicator, entryPrizeType} = entry
  // Comes after the common amount style in the payout's style list, so the result's look wins
  // there; the fee keeps the plain style. The shield beside the payout depends on the prize type,
  // not on the result.
  const {alternateTextStyle} = getColorsForIndicator(indicator)
  return (
    <View style={styles.amounts}>
      <View style={styles.amount}>
        <Text style={styles.amountLabel}>
          {i18nService.t('entries.entryFee')}
        </Text>
        <Text style={styles.amountText}>{i18nService.tSSR(header?.entry)}</Text>
      </View>
      <View style={styles.amount}>
        <Text style={styles.amountLabel}>
          {i18nService.tSSR(header?.payoutHeader)}
        </Text>
        <View style={styles.payout}>
          <TextWrapper
            overrideText={i18nService.tSSR(header?.payout)}
            textStyle={[styles.amountText, alternateTextStyle]}
          />
          {entryPrizeType === PickEmPrizeTypes.flex && (
            <ShieldIcon width={scaledWidth(18)} />
          )}
        </View>
      </View>
    </View>
  )
}
