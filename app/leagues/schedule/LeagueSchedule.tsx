/*
 * Shows a picker of the league's tournaments above a list of matchup cards. The id of the selected
 * item decides which matchups are taken from the store and which tournaments' entries are read.
 * Scores from those entries are then laid over the matchups, and the resulting rows go to the
 * list. The whole season and a single tournament take different paths through that last step.
 */
import {res} from '@app/constants/res'
import {ContestUtils} from '@app/domain/contests'
import {MatchupUtils} from '@app/domain/MatchupUtils'
import type {LeagueScheduleRow} from '@app/domain/scheduleRows'
import {useRedux} from '@app/store'
import {
  selectCurrentContestId,
  selectCurrentLeagueId,
} from '@app/store/selectors'
import {space, text} from '@app/theme/look'
import {BaseSelector} from '@app/ui/BaseSelector'
import {MissingContent} from '@app/ui/MissingContent'
import {OnceRead} from '@app/ui/OnceRead'
import {start} from '@platform/async/start'
import {List} from '@platform/list'
import {useI18n} from '@services/i18n/useI18n'
import keyBy from 'lodash/keyBy'
import {useMemo, useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {useMatchupsLoad} from '../home/useLeagueLoads'
import {scoresIn, withLiveScores} from './liveScores'
import {MatchupCard} from './MatchupCard'
import type {LeagueScheduleItem} from './scheduleItems'
import {useLeagueEntries} from './useLeagueEntries'
import {useLeagueSchedule} from './useLeagueSchedule'
import {useLeagueScheduleMatchups} from './useLeagueScheduleMatchups'

const mapping = {label: 'title', value: 'id', key: 'id'} as const

/** Who plays whom in the current league. */
export function LeagueSchedule() {
  const leagueId = useRedux(selectCurrentLeagueId) ?? ''
  // What was chosen in one league means nothing in another.
  return <Season key={leagueId} leagueId={leagueId} />
}

function Season({leagueId}: {leagueId: string}) {
  const {leagueSchedule} = useLeagueSchedule(leagueId)
  const {selected, select} = useSelectedItem(leagueSchedule)
  const isWhole = selected?.id === res.Schedule.Full
  // The items start with the full schedule, which is there even before a tournament is loaded, so
  // the picker has something to select from the first render.
  const contestId = selected?.id ?? res.Schedule.Full

  const {matchups, refetch} = useLeagueScheduleMatchups({leagueId, contestId})
  // The full schedule's own item has no contestId and drops out of the flatMap, so only real
  // tournaments are asked for. A single choice asks for just itself.
  const shownIds = isWhole
    ? leagueSchedule.flatMap(item => item.contestId ?? [])
    : [contestId]
  const {contests, data} = useLeagueEntries({leagueId, contestIds: shownIds})

  // Rows of a whole season belong to different tournaments, so each row takes its scores from the
  // entries of its own contest. The rows of a single tournament share one contest id; their scores
  // are laid in together, and only while that contest is active. Otherwise the matchups pass
  // through unchanged.
  const rows = useMemo(() => {
    if (isWhole) {
      const live = withLiveScores(matchups, contests, data)
      return MatchupUtils.addScheduleToMatchups(leagueSchedule, live)
    }
    return ContestUtils.isContestActive(contests[contestId])
      ? MatchupUtils.insertEntryScores(scoresIn(contestId, data), matchups)
      : matchups
  }, [matchups, contests, contestId, data, isWhole, leagueSchedule])

  return (
    <View style={styles.page}>
      <BaseSelector
        items={keyBy(leagueSchedule, 'id')}
        mapping={mapping}
        selectedItem={selected}
        styles={{picker: styles.picker, pickerLabel: styles.label}}
        onSelectItem={select}
      />
      <List
        // Another tournament's list starts at its top.
        key={contestId}
        contentStyle={styles.list}
        empty={<NoMatchups />}
        estimatedRowSize={150}
        gap={space.gap}
        renderRow={drawRow}
        rowKey={({id}) => id}
        rows={rows}
        onRefresh={() => start(refetch)}
      />
    </View>
  )
}

function NoMatchups() {
  const i18n = useI18n()
  return (
    <OnceRead of={useMatchupsLoad({joins: true})}>
      <MissingContent
        imageSize={180}
        message={i18n.t('leagueHome.schedule.noMatchups')}
        styles={{containerStyle: styles.missing}}
      />
    </OnceRead>
  )
}

/**
 * Standing outside the component, this stays the same function on every render. It takes the
 * schedule, the playoff flag and the contest id out of the row and passes what is left as the
 * matchup.
 */
const drawRow = ({
  schedule,
  isPlayoff,
  contestId,
  ...matchup
}: LeagueScheduleRow) => (
  <MatchupCard
    key={matchup.id}
    contestId={contestId}
    isPlayoff={isPlayoff}
    matchup={matchup}
    schedule={schedule}
  />
)

/** The week's tournament, until the player picks another or the week is over. */
function useSelectedItem(items: readonly LeagueScheduleItem[]) {
  const currentContestId = useRedux(selectCurrentContestId)
  // This is -1 when the current tournament isn't among the items, and Math.max below turns that
  // into 0, the full schedule. With the items full, A and B, and B current, the place is 2 and B
  // is selected.
  const place = items.findIndex(({id}) => id === currentContestId)
  const [picked, setPicked] = useState<{id: string; place: number}>()
  // A pick holds only while the current tournament stands where it stood when the pick was made.
  // If A was picked at place 2 and the current tournament moves to place 3, nothing matches here
  // and the selection follows the current tournament again. The same happens when the picked item
  // is no longer listed.
  const own = items.find(({id}) => id === picked?.id && picked.place === place)
  return {
    selected: own ?? items[Math.max(place, 0)],
    select: ({id}: LeagueScheduleItem) => setPicked({id, place}),
  }
}

const styles = StyleSheet.create({
  page: {flex: 1},
  picker: {minHeight: 52, paddingHorizontal: space.edge, paddingVertical: 8},
  label: {...text.label, textAlign: 'center'},
  missing: {marginTop: space.edge * 2},
  list: {paddingBottom: space.edge, paddingHorizontal: space.edge},
})
