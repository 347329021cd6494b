/*
 * Draws an icon button that hands a pairing to getAndUpdateOverrides. Without a pairingId the
 * button is disabled and takes the off colour; while the hook is loading it is disabled too, but
 * keeps the on colour.
 */
import {Products} from '@dfs/enums/products'
import {Product} from '@dfs/setup/Product'
import {COLORS} from '@dfs/styles/colors'
import {scaledWidth} from '@dfs/styles/size'
import {useManagePairing} from '@dfs/useCases/admin/useManagePairing'
import {start} from '@platform/async/start'
import {PressableOpacity} from '@platform/primitives/PressableOpacity'
import {GroupIcon} from './GroupIcon'

const FILL = Product.select({
  [Products.ostrel]: {on: COLORS.PRIMARY_TEXT, off: COLORS.SECONDARY_TEXT},
  default: {on: COLORS.WHITE, off: COLORS.TERTIARY_TEXT},
})

/** Stops the sportsbook's updates of one player's statistic, or lets them run again. */
export function SportsbookRefreshManager({pairingId}: {pairingId?: string}) {
  const {getAndUpdateOverrides, loading} = useManagePairing()
  return (
    <PressableOpacity
      accessibilityLabel="Sportsbook updates"
      disabled={!pairingId || loading}
      onPress={() => {
        // The button is disabled without an id anyway; the check also narrows the type to a string
        // for the call.
        if (pairingId) start(getAndUpdateOverrides({pairingId}))
      }}
    >
      <GroupIcon
        width={scaledWidth(50)}
        fill={pairingId ? FILL.on : FILL.off}
      />
    </PressableOpacity>
  )
}
