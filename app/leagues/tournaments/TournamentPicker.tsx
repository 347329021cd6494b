/*
 * Lists the tournaments with a heading above and a button below, and passes taps and completion on
 * to its caller. It decides nothing about a schedule itself, so the caller's rules hold wherever
 * it is used. An empty list counts as a failed load and offers to fetch the contests again.
 */
import {configNow} from '@app/config/configNow'
import {fetchOpenContests} from '@app/loading/reloadContests'
import {useGolfDispatch} from '@app/store'
import {panel, space, text} from '@app/theme/look'
import {FailedContent} from '@app/ui/FailedContent'
import {GolfButton} from '@app/ui/GolfButton'
import {PeltoText} from '@app/ui/PeltoText'
import {useOneAtATime} from '@platform/async/useOneAtATime'
import {List} from '@platform/list'
import {useI18n} from '@services/i18n/useI18n'
import {StyleSheet, View} from 'react-native'
import type {PGATournament} from './offeredTournaments'
import {TournamentOption} from './TournamentOption'

type TournamentPickerProps = {
  tournaments: readonly PGATournament[]
  /**
   * Ids of contests, not of games: two games of one contest are ticked and cleared together.
   */
  selectedIds: readonly string[]
  /**
   * For callers that stay on this page while they save; it reaches only the button.
   */
  isBusy?: boolean
  onToggle: (tournament: PGATournament) => void
  onComplete: () => void
}

/** Lets a manager tick the weeks of a league. */
export function TournamentPicker({
  tournaments,
  selectedIds,
  isBusy = false,
  onToggle,
  onComplete,
}: TournamentPickerProps) {
  const i18n = useI18n()
  // One contest may hold several games that are offered, so its id alone wouldn't be unique as a
  // key. Joined with the game's own id it is.
  return (
    <List
      contentStyle={styles.page}
      empty={<NoTournaments />}
      footer={
        <GolfButton
          isBusy={isBusy}
          label={i18n.t('createLeague.tournaments.continue')}
          style={styles.button}
          onPress={onComplete}
        />
      }
      header={
        <View style={styles.header}>
          <PeltoText
            i18nKey="createLeague.tournaments.header"
            style={[text.title, styles.centred]}
          />
          <PeltoText
            i18nKey="createLeague.tournaments.subHeader"
            style={[text.body, styles.centred]}
          />
        </View>
      }
      renderRow={tournament => (
        <TournamentOption
          checked={selectedIds.includes(tournament.contestId)}
          end={tournament.end}
          handleChecked={() => onToggle(tournament)}
          isMajor={tournament.extendedFields?.isMajor}
          start={tournament.start}
          title={tournament.name}
        />
      )}
      rowKey={({contestId, _id}) => `${contestId}_${_id}`}
      rows={tournaments}
      style={panel.page}
    />
  )
}

/** There always are some, so they haven't come. */
function NoTournaments() {
  // The retry hands nothing back to the list. New tournaments can reach it only through the props
  // of the picker.
  const dispatch = useGolfDispatch()
  // Drives the retry's busy state, and keeps a second tap from starting another fetch beside the
  // first.
  const {isBusy, run} = useOneAtATime()
  // The address is looked up on each retry, not at render, so a config that has come in the
  // meantime is used.
  return (
    <FailedContent
      isRetrying={isBusy}
      onRetry={() =>
        run(() =>
          dispatch(fetchOpenContests(configNow()?.defaults?.urls?.graphql)),
        )
      }
    />
  )
}

const styles = StyleSheet.create({
  page: {padding: space.edge},
  header: {gap: space.line, paddingBottom: space.gap},
  centred: {textAlign: 'center'},
  button: {alignSelf: 'center', marginTop: 6, minWidth: 220},
})
