/*
 * Shows one notice with the limit that an amount breaks, or nothing while it breaks neither. The
 * flags come ready from the caller, so no amounts are compared here.
 */
import type {DepositCheck} from '@dfs/formats/money'
import {WarningIcon} from '@dfs/icons/messages'
import {COLORS} from '@dfs/styles/colors'
import {scaledWidth} from '@dfs/styles/size'
import {useI18nService} from '@dfs/useCases/useService'
import {Notice} from '@platform/notice/Notice'
import {Text} from '@platform/primitives'
import {styles} from './styles'

const TEXTS = 'wallet.deposit.amount.error'

/** Why an amount can't be deposited. */
export function DepositAmountErrorMessages({
  limits: {min, max},
  validation: {isAmountBelowMin, isAmountAboveMax},
}: {
  /** In cents. */
  limits: {min: number; max: number}
  validation: DepositCheck
}) {
  // Stands before the early return, since hooks have to run in the same order at each render.
  const i18nService = useI18nService()
  if (!isAmountBelowMin && !isAmountAboveMax) return null
  return (
    <Notice style={styles.problem}>
      <WarningIcon width={scaledWidth(16)} color={COLORS.ERROR_ON_DARK} />
      <Text style={styles.problemText}>
        {isAmountBelowMin
          ? i18nService.t(`${TEXTS}.underLimit`, {amount: min})
          : i18nService.t(`${TEXTS}.overLimit`, {amount: max})}
      </Text>
    </Notice>
  )
}
