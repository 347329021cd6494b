/*
 * Shows wallet transactions as a table of description, date and amount that grows page by page.
 * The useTransactionHistory hook supplies the rows, the loading state and the error, and this
 * component adds the shading. Reaching the end of the list asks for more through readMore, while
 * the failure footer retries through readNow. Since the footer sits below the rows, an error
 * leaves what was already loaded in view.
 */
import {ListFailure} from '@dfs/components/ListFailure/ListFailure'
import {LoadingSpinner} from '@dfs/components/LoadingSpinner/LoadingSpinner'
import {TextWrapper} from '@dfs/components/TextWrapper/TextWrapper'
import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {formatCurrency} from '@dfs/formats/money'
import {pageOptions} from '@dfs/navigation/pageOptions'
import type {WalletTransaction} from '@dfs/services/clientBackend/documents/wallet'
import {useConfigService, useI18nService} from '@dfs/useCases/useService'
import {useTransactionHistory} from '@dfs/useCases/wallet/useTransactionHistory'
import {momentOf} from '@platform/dates/momentOf'
import {List} from '@platform/list'
import {Text} from '@platform/primitives'
import {View} from 'react-native'
import {styles} from './styles'

const TEXTS = 'wallet.transactionHistory'
const PAGE_SIZE = 10

type Row = WalletTransaction & {isShaded: boolean}

/** What went into a wallet and out of it, the newest first. */
export function TransactionHistory({
  userId,
}: {
  /** Another player's, for administrators. */
  userId?: string
}) {
  const i18nService = useI18nService()
  const configService = useConfigService()
  // Number also takes a setting that comes as text; a missing or null one gives 10.
  const count = Number(
    configService.getDefaultSetting().transactionsCount ?? PAGE_SIZE,
  )
  const {transactions, isLoading, error, readMore, readNow} =
    useTransactionHistory({count, userId})

  // Shading goes by position: index 0 is plain, 1 is shaded, 2 is plain again.
  const rows = transactions.map((transaction, index) => ({
    ...transaction,
    isShaded: index % 2 === 1,
  }))

  // Having no rows isn't enough for the "empty" note: while loading or after an error, nobody
  // knows yet whether there are transactions.
  const isEmpty = transactions.length === 0

  return (
    <View style={styles.screen}>
      <View style={[styles.row, styles.header]}>
        <Text style={styles.headerText}>
          {i18nService.t(`${TEXTS}.table.description`)}
        </Text>
        <Text style={styles.headerText}>
          {i18nService.t(`${TEXTS}.table.amount`)}
        </Text>
      </View>
      <View style={styles.list}>
        <List
          rows={rows}
          rowKey={keyOf}
          renderRow={renderRow}
          estimatedRowSize={62}
          onEndReached={readMore}
          footer={error ? <ListFailure onRetry={readNow} /> : null}
        />
        <LoadingSpinner loading={isLoading} />
        {isEmpty && !error && !isLoading && (
          <TextWrapper i18nKey={`${TEXTS}.empty`} style={styles.note} />
        )}
      </View>
    </View>
  )
}

const keyOf = ({_id}: Row) => _id

/**
 * A date that gives no moment leaves its line blank instead of failing. Five past three in the
 * afternoon of March 9, 2024 reads "03/09/24 - 03:05PM".
 */
const renderRow = ({description, date, amount, isShaded}: Row) => (
  <View style={[styles.row, isShaded && styles.shaded]}>
    <View style={styles.movement}>
      <Text style={styles.description}>{description}</Text>
      <Text style={styles.date}>
        {momentOf(date)?.format('MM/DD/YY - hh:mmA')}
      </Text>
    </View>
    <Text style={styles.description}>{formatCurrency({value: amount})}</Text>
  </View>
)

TransactionHistory.screenName = NAVIGATION_SCREENS.WALLET.TRANSACTION_HISTORY
TransactionHistory.options = pageOptions('wallet.transactionHistory.title')
