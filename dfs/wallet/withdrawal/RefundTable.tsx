/*
 * Draws a table of sources and amounts, with one line for each row that refundRows makes of a
 * withdrawal.
 */
import {TextWrapper} from '@dfs/components/TextWrapper/TextWrapper'
import {formatCurrency} from '@dfs/formats/money'
import {useI18nService} from '@dfs/useCases/useService'
import {Text} from '@platform/primitives'
import {View} from 'react-native'
import {refundRows} from './refundRows'
import {styles} from './styles'

const HEADER = 'wallet.withdrawals.table.header'

/** How a withdrawal is split between refunds and the chosen method. */
export function RefundTable(withdrawal: Parameters<typeof refundRows>[0]) {
  const i18nService = useI18nService()
  // Rows are coloured in turn by index: 0 gets evenRow, 1 gets oddRow, 2 evenRow again. The index
  // can serve as the key because the rows hold no state of their own here.
  return (
    <View style={styles.table}>
      <View style={[styles.row, styles.headerRow]}>
        <Text style={styles.headerText}>
          {i18nService.t(`${HEADER}.source`)}
        </Text>
        <Text style={styles.headerText}>
          {i18nService.t(`${HEADER}.amount`)}
        </Text>
      </View>
      {refundRows(withdrawal).map(({text, amount}, index) => (
        <View
          // biome-ignore lint/suspicious/noArrayIndexKey: two bank refunds may be alike
          key={index}
          style={[styles.row, index % 2 === 0 ? styles.evenRow : styles.oddRow]}
        >
          <TextWrapper {...text} style={styles.source} />
          <Text style={styles.rowText}>{formatCurrency({value: amount})}</Text>
        </View>
      ))}
    </View>
  )
}
