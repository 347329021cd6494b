/*
 * Shows one league as pages, a page for each statistic, with a selector above them until there is
 * a pick. The selected position comes from the store; a press dispatches a new one and the pager
 * follows.
 */
import {Pager} from '@dfs/components/Pager/Pager'
import {useAppDispatch, useSelected} from '@dfs/store'
import type {SquadSection} from '@dfs/store/records'
import {
  selectHasMadeSquadSelection,
  selectSquadActiveStatistics,
} from '@dfs/store/selectors'
import {setActiveLeagueStatistic} from '@dfs/store/slices/squad'
import {View} from 'react-native'
import {SquadStatisticSection} from '../statistic/SquadStatisticSection'
import {StatSelection} from '../statistic/StatSelection'
import {styles} from './styles'

/** A league's statistics, a page each. */
export function SquadLeagueSection({
  section,
  contestId,
  leagueIndex,
}: {
  section: SquadSection
  contestId: string
  /**
   * Position among all the contest's sections, those without statistics included.
   */
  leagueIndex: number
}) {
  const dispatch = useAppDispatch()
  const hasPicks = useSelected(selectHasMadeSquadSelection, {contestId})
  const active = useSelected(selectSquadActiveStatistics, {contestId})
  // One position is kept per league, and a league without one starts at its first statistic. With
  // [0, 2], league 1 shows its third statistic and league 2 its first.
  const selectedStatIndex = active[leagueIndex] ?? 0
  // Selector and pager are both mapped from this list, so one index serves both; filtering or
  // sorting it for one alone would part them.
  const statistics = section.statistics ?? []
  return (
    <View style={styles.league}>
      {!hasPicks && (
        <StatSelection
          statistics={statistics.map(({statistic = '', title}) => ({
            stat: statistic,
            title,
          }))}
          selectedStatIndex={selectedStatIndex}
          onPress={statisticIndex =>
            dispatch(setActiveLeagueStatistic({contestId, statisticIndex}))
          }
        />
      )}
      <Pager buildsAll page={selectedStatIndex}>
        {statistics.map(({statistic = '', title, ...page}) => (
          <SquadStatisticSection
            key={statistic}
            league={section.league ?? ''}
            statistic={statistic}
            contestId={contestId}
            questions={page.questions}
            gameFilters={page.gameFilters}
            explainer={page.explainer}
            statLabel={title}
          />
        ))}
      </Pager>
    </View>
  )
}
