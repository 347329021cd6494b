/*
 * Tells that there are no contests and offers a button to fetch the lobby again. The result of the
 * fetch isn't used here: `LobbyInner` reads the contests from the store and replaces this view
 * when some are there.
 */
import {PrimaryButton} from '@dfs/components/Buttons/PrimaryButton'
import {ContestStatus} from '@dfs/enums/contests'
import {ReloadIcon} from '@dfs/icons/ReloadIcon'
import {useFetchLobbyData} from '@dfs/useCases/lobby/useFetchLobbyData'
import {useI18nService} from '@dfs/useCases/useService'
import {useOneAtATime} from '@platform/async/useOneAtATime'
import {ScrollView, Text} from '@platform/primitives'
import {View} from 'react-native'
import {styles} from './styles'

export function NoContestsView() {
  const i18nService = useI18nService()
  const {fetchLobby} = useFetchLobbyData()
  // `run` wraps the fetch and `isBusy` disables the button meanwhile, so repeated presses don't
  // pile up requests.
  const {isBusy, run} = useOneAtATime()
  // The reload asks for contests with these two statuses.
  const contestStatuses = [ContestStatus.active, ContestStatus.upcoming]
  return (
    <ScrollView contentContainerStyle={styles.none}>
      <View>
        <Text accessibilityRole="header" style={styles.noneTitle}>
          {i18nService.t('lobby.noContestsTitle')}
        </Text>
        <Text style={styles.noneText}>
          {i18nService.t('lobby.noContestsBody')}
        </Text>
      </View>
      <ReloadIcon width={styles.reloadIcon.width} />
      <PrimaryButton
        text={{i18nKey: 'lobby.tryReload'}}
        style={styles.reload}
        disabled={isBusy}
        onPress={() => run(() => fetchLobby({contestStatuses}))}
      />
    </ScrollView>
  )
}
