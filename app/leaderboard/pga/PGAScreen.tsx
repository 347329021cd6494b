/*
 * Shows the real tournament's scoreboard under a header row. The contest comes first, from the
 * store or the route; its pass and game then tell usePGAScoreboard what to read, and the golfers
 * are loaded separately and matched to the rows by playerId. The screen shows a spinner while the
 * golfers load, then either the empty message or the list.
 */
import {useContest} from '@app/bets/data/useContest'
import {usePlayers} from '@app/bets/data/usePlayers'
import {res} from '@app/constants/res'
import {NoLeaderboard} from '@app/leaderboard/NoLeaderboard'
import type {LeaderboardParams} from '@app/leaderboard/params'
import {selectRankedContest} from '@app/leaderboard/rankedContest'
import {useFirstRows} from '@app/leaderboard/useFirstRows'
import {useArrival} from '@app/loading/useArrival'
import type {Opened} from '@app/navigation/routes'
import {useRedux} from '@app/store'
import {panel, space, text} from '@app/theme/look'
import {OnceRead} from '@app/ui/OnceRead'
import {Spinner} from '@app/ui/Spinner'
import {List} from '@platform/list'
import {Text} from '@platform/primitives'
import {useI18n} from '@services/i18n/useI18n'
import type {EventScoreboardRow} from '@services/shared/records'
import {useCallback} from 'react'
import {StyleSheet, View} from 'react-native'
import {columns} from './columns'
import {PGAModule} from './PGAModule'
import {
  getFormattedGolfScore,
  getFormattedPosition,
  getFormattedThru,
} from './scoreTexts'
import {usePGAScoreboard} from './usePGAScoreboard'

/**
 * One shared array, so that rows keeps its identity from render to render while there is no
 * scoreboard.
 */
const NO_ROWS: EventScoreboardRow[] = []

/** How the real tournament stands. */
export function PGAScreen({route: {params}}: Opened<LeaderboardParams>) {
  const i18n = useI18n()
  const rankedId = useRedux(selectRankedContest)?._id ?? ''
  const contestId = params.useCurrent ? rankedId : (params.contestId ?? '')
  const {contest, ...contestRead} = useContest(contestId)
  // The contest may be undefined at first, hence the optional steps. The scoreboard's own pass is
  // preferred to the last completed one, and the first of gameIds to the id of the first game.
  const board = usePGAScoreboard({
    contestId,
    pass: contest?.lastScoreboardPass ?? contest?.lastCompletedPass,
    gameId: contest?.gameIds?.[0] ?? contest?.games?.[0]?._id ?? '',
  })
  const arrival = useArrival()
  const {players, isLoading} = usePlayers()
  const rows = board.scoreboardData?.scoreboard?.eventScoreboard ?? NO_ROWS
  const hasRows = rows.length > 0
  // Reports rows only when the list is really drawn, which needs both the scoreboard and the
  // golfers. As a hook it has to stand above the early returns.
  useFirstRows(
    res.customAppEvents.royalePgaLeaderboardView,
    hasRows && !isLoading,
  )

  // Depends on players, so that newly loaded golfers give the list a new function to draw with. A
  // playerId without a golfer passes undefined, which the row accepts.
  const renderRow = useCallback(
    (row: EventScoreboardRow) => (
      <PGAModule
        displayPosition={getFormattedPosition(row, i18n)}
        tournamentScore={getFormattedGolfScore(row.tournamentScore, i18n)}
        thru={getFormattedThru(row, i18n)}
        player={players[row.playerId]}
      />
    ),
    [i18n, players],
  )

  if (isLoading) return <Spinner />
  // The board's read needs ids taken from the contest, so an empty board alone doesn't prove that
  // there is nothing to show. The contest's read is therefore passed along, and for the current
  // contest the arrival too.
  if (!hasRows) {
    return (
      <OnceRead
        of={[contestRead, board, ...(params.useCurrent ? [arrival] : [])]}
      >
        <NoLeaderboard />
      </OnceRead>
    )
  }
  return (
    <View style={[panel.page, styles.page]}>
      <View style={styles.header}>
        {(['position', 'player', 'par', 'thru'] as const).map(column => (
          <Text key={column} style={[text.note, columns[column]]}>
            {i18n.t(`eventScoreboard.${column}`)}
          </Text>
        ))}
      </View>
      <List
        rows={rows}
        rowKey={({playerId}, index) => playerId || `${index}`}
        renderRow={renderRow}
        estimatedRowSize={78}
        gap={space.line}
        contentStyle={styles.content}
      />
    </View>
  )
}

/**
 * The side padding is on the page and not on the list's content, so header and rows measure their
 * percentage widths from the same width.
 */
const styles = StyleSheet.create({
  page: {paddingHorizontal: space.listEdge},
  header: {flexDirection: 'row', paddingVertical: 10},
  content: {paddingBottom: 12},
})
