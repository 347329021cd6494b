/*
 * Reads the deposit and contest limits in one request and flattens the two groups into a single
 * object. A group that the server leaves out gives undefined for its fields.
 */
import {getUserId} from '@dfs/services/signedInUser'
import {useAsyncCallback} from '../useAsyncCallback'
import {useClientBackendService} from '../useService'

/** The limits that the player has set; money in cents, entries by the week. */
export function useFetchResponsibleGamingLimits() {
  const clientBackendService = useClientBackendService()
  const [fetchResponsibleGamingLimits, isLoading] =
    useAsyncCallback(async () => {
      const userId = getUserId() ?? ''
      const {userDepositRestrictions, userContestRestrictions} =
        await clientBackendService.getResponsibleGamingLimits({userId})
      // The null error gives a success the same field that a failed call fills, so callers can
      // test error in either case.
      return {
        monthlyDepositRestriction: userDepositRestrictions?.limit,
        entryFeeLimit: userContestRestrictions?.entryFeeLimit,
        contestEntryLimit: userContestRestrictions?.weeklyEntriesLimit,
        error: null,
      }
    }, [clientBackendService])
  return {isLoading, fetchResponsibleGamingLimits}
}
