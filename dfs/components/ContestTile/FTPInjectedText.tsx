/*
 * Shows one of two calls on a contest's tile, looked up by the contest's id: `editPicks` once the
 * store has an entry for it, `playNow` until then.
 */
import {useSelected} from '@dfs/store'
import {selectContestEntry} from '@dfs/store/selectors'
import {useI18nService} from '@dfs/useCases/useService'
import {Text} from '@platform/primitives'
import {styles} from './styles'

/** Calls to a free contest. The press is the tile's. */
export function FTPInjectedText({contestId}: {contestId: string}) {
  const i18nService = useI18nService()
  const entry = useSelected(selectContestEntry, {contestId})
  const name = entry ? 'editPicks' : 'playNow'
  return (
    <Text style={styles.callToAction}>
      {i18nService.t(`lobby.ftpHeroButtons.${name}`)}
    </Text>
  )
}
