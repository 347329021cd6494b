/*
 * Looks up the override of a pairing, asks for a confirmation whose text depends on the result,
 * and then has useManageOverrides delete the override found or create a new one.
 */
import {tellFailure} from '@dfs/admin/changeAndTell'
import {confirmChange} from '@dfs/admin/confirmChange'
import {useAsyncCallback} from '../useAsyncCallback'
import {useSportsbookService} from '../useService'
import {useManageOverrides} from './useManageOverrides'

const TEXTS = 'profile.admin'

/** Offers to stop one pairing's updates, or to let them run again. */
export function useManagePairing() {
  const sportsbookService = useSportsbookService()
  const {createOverride, deleteOverride, isLoading} = useManageOverrides()

  const [getAndUpdateOverrides, isLookingUp] = useAsyncCallback(
    async ({pairingId}: {pairingId: string}): Promise<void> => {
      try {
        // An empty answer leaves override undefined, which leads to the text noOverride and to
        // createOverride; with several overrides only the first is deleted.
        const [override] = await sportsbookService.getMarketRefreshOverrides({
          pairingIds: [pairingId],
        })
        confirmChange({
          content: {
            i18nKey: `${TEXTS}.${override ? 'removeOverride' : 'noOverride'}`,
          },
          confirm: {i18nKey: `${TEXTS}.confirm`},
          skip: {i18nKey: `${TEXTS}.skip`},
          // The choice rests on the lookup above, not on a new one at the moment of confirming.
          onConfirm: () =>
            override
              ? deleteOverride({overrideId: override._id})
              : createOverride({pairingId}),
        })
      } catch (failure) {
        tellFailure(failure)
      }
    },
    [sportsbookService, createOverride, deleteOverride],
  )
  return {getAndUpdateOverrides, loading: isLookingUp || isLoading}
}
