/*
 * Creates and deletes refresh overrides through the sportsbook service, where each callback stops
 * early for anybody but an admin, hands its request with a text key to changeAndTell, and shares
 * one isLoading with the other.
 */
import {changeAndTell} from '@dfs/admin/changeAndTell'
import {useIsAdmin} from '../account/roles'
import {useAsyncCallback} from '../useAsyncCallback'
import {useSportsbookService} from '../useService'

/** Stops the sportsbook's updates of a league or of one pairing, or lets them run again. */
export function useManageOverrides() {
  const sportsbookService = useSportsbookService()
  const isAdmin = useIsAdmin()

  const [createOverride, isCreating] = useAsyncCallback(
    async (what: {league?: string; pairingId?: string}): Promise<void> => {
      // For anybody else the promise resolves as usual, so a caller can't tell from it that
      // nothing was sent.
      if (!isAdmin) return
      await changeAndTell(
        () => sportsbookService.createRefreshOverride(what),
        'profile.admin.createdRefreshOverride',
      )
    },
    [sportsbookService, isAdmin],
  )

  const [deleteOverride, isDeleting] = useAsyncCallback(
    async (override: {overrideId: string}): Promise<void> => {
      if (!isAdmin) return
      await changeAndTell(
        () => sportsbookService.deleteRefreshOverride(override),
        'profile.admin.deletedRefreshOverride',
      )
    },
    [sportsbookService, isAdmin],
  )
  return {createOverride, deleteOverride, isLoading: isCreating || isDeleting}
}
