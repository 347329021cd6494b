/*
 * Offers three setters for the player's own limits, each with its own loading flag, so a form can
 * show which one is being saved. They answer in one shape: what the server sent plus an error that
 * is null on success.
 */
import {useAsyncCallback} from '../useAsyncCallback'
import {useContestService, usePaymentService} from '../useService'

/** Null lifts the limit. */
type Limit = {limit: number | null}

/**
 * The error is spread last, so null wins over a field of that name in the answer; an empty answer
 * becomes just the null error.
 */
const succeeded = (answer: unknown) => ({...(answer as object), error: null})

export function useSetResponsibleGamingLimits() {
  const contestService = useContestService()
  const paymentService = usePaymentService()

  const [setEntryFeeLimit, isSetEntryFeeLimitLoading] = useAsyncCallback(
    async (limit: Limit) =>
      succeeded(await contestService.setEntryFeeLimitForUser(limit)),
    [contestService],
  )
  // Counts entries by the week, not money.
  const [setContestEntryLimitForUser, isSetContestEntryLimitLoading] =
    useAsyncCallback(
      async (limit: Limit) =>
        succeeded(await contestService.setGlobalWeeklyEntryLimit(limit)),
      [contestService],
    )
  // The deposit limit goes through the payment service, unlike the two above, and is given in
  // cents: 50,000 stands for 500.00.
  const [setMonthlyDepositRestrictions, isMonthlyDepositRestrictionLoading] =
    useAsyncCallback(
      async (limit: Limit) =>
        succeeded(await paymentService.setMonthlyDepositRestriction(limit)),
      [paymentService],
    )
  return {
    setEntryFeeLimit,
    isSetEntryFeeLimitLoading,
    setContestEntryLimitForUser,
    isSetContestEntryLimitLoading,
    setMonthlyDepositRestrictions,
    isMonthlyDepositRestrictionLoading,
  }
}
