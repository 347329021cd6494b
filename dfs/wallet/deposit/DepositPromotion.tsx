import {useStoreSelector} from '@dfs/store'
import {selectHasDeposited} from '@dfs/store/selectors'
import {useConfigService} from '@dfs/useCases/useService'
import {Picture} from '@platform/picture'
import {styles} from './styles'

/** The offer for a first deposit, or for a further one. */
export function DepositPromotion() {
  const configService = useConfigService()
  const hasDeposited = useStoreSelector(selectHasDeposited)
  const path = configService.getValue<string>(
    hasDeposited ? 'defaults.extraDepositPromo' : 'defaults.depositPromo',
  )
  // Nobody knows yet which of them the player may have.
  if (!path || hasDeposited == null) return null
  return (
    <Picture
      source={`${configService.getUrl('media') ?? ''}${path}`}
      fit="contain"
      style={hasDeposited ? styles.extraPromotion : styles.promotion}
    />
  )
}
