/*
 * Joins the filters, the rows and the header of one statistic into a list. Typing or choosing a
 * game in the header changes the state in useListFilters, whose shown part then goes through
 * filterQuestions to give the rows. The questions themselves come from the parent and are never
 * changed here.
 */
import {SearchEmpty} from '@dfs/components/QuestionSearch/SearchEmpty'
import {useListFilters} from '@dfs/contests/multiLine/section/useListFilters'
import type {I18NType} from '@dfs/setup/hostTypes'
import type {FantasyQuestion, SquadStatistic} from '@dfs/store/records'
import {scaledWidth} from '@dfs/styles/size'
import {List} from '@platform/list'
import {memo, useCallback, useMemo} from 'react'
import {View} from 'react-native'
import {EmptySection} from './EmptySection'
import {filterQuestions} from './filterQuestions'
import {SelectableSquadQuestion} from './SelectableSquadQuestion'
import {SquadStatisticHeader} from './SquadStatisticHeader'
import {styles} from './styles'

/**
 * Only an estimate for the list, taken from the height of the player's bar; keep it in step with
 * the ratio in SquadQuestion.
 */
const ROW_HEIGHT = scaledWidth(85)
const GAP = scaledWidth(8)

/** The players who can be picked for one statistic. */
export const SquadStatisticSection = memo(function SquadStatisticSection({
  league,
  statistic,
  contestId,
  questions = [],
  gameFilters,
  explainer,
  statLabel,
}: {
  league: string
  statistic: string
  contestId: string
  questions?: readonly FantasyQuestion[]
  gameFilters?: SquadStatistic['gameFilters']
  explainer?: I18NType
  statLabel?: I18NType
}) {
  const {shown, choice, header} = useListFilters(gameFilters)

  // These hooks must stay above the early return, or their number would change between drawings
  // when the questions arrive or run out.
  const rows = useMemo(
    () => filterQuestions(questions, shown),
    [questions, shown],
  )
  const renderRow = useCallback(
    (question: FantasyQuestion) => (
      <SelectableSquadQuestion question={question} contestId={contestId} />
    ),
    [contestId],
  )

  // Tests the questions before filtering. When a search merely finds nobody, the list stays and
  // shows SearchEmpty, so the header with the search bar remains and the term can be changed.
  if (questions.length === 0) {
    return (
      <EmptySection
        league={league}
        statistic={statistic}
        statLabel={statLabel}
      />
    )
  }
  return (
    <List
      rows={rows}
      rowKey={rowKey}
      renderRow={renderRow}
      estimatedRowSize={ROW_HEIGHT}
      gap={GAP}
      choice={choice}
      header={
        <SquadStatisticHeader
          explainer={explainer}
          league={league}
          contestId={contestId}
          gameFilters={gameFilters}
          {...header}
        />
      }
      empty={<SearchEmpty searchTerm={shown.searchTerm} />}
      footer={<View style={styles.footer} />}
    />
  )
})

/**
 * Kept outside the component so that the list gets the same function at each drawing. It is read
 * only while drawing, when the module has long been evaluated.
 */
const rowKey = ({_id}: FantasyQuestion) => _id
