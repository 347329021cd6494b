/*
 * Stands above the player list and holds the explainer, the search bar and the game filters, each
 * shown only when it is of use. The filter state belongs to useListFilters in the section; this
 * header reads it and reports changes through the setters it is given.
 */
import {GameFilters} from '@dfs/components/GameFilters/GameFilters'
import {QuestionsSearchBar} from '@dfs/components/QuestionSearch/QuestionsSearchBar'
import type {ListFilters} from '@dfs/contests/multiLine/section/useListFilters'
import {ContestRenderTypes} from '@dfs/enums/contests'
import type {I18NType} from '@dfs/setup/hostTypes'
import {useSelected} from '@dfs/store'
import type {SquadStatistic} from '@dfs/store/records'
import {selectHasMadeSquadSelection} from '@dfs/store/selectors'
import {useI18nService} from '@dfs/useCases/useService'
import {Text} from '@platform/primitives'
import {memo} from 'react'
import {View} from 'react-native'
import {styles} from './styles'

/** The rule of the game, and what narrows the list below. */
export const SquadStatisticHeader = memo(function SquadStatisticHeader({
  explainer,
  league,
  contestId,
  setSearchTerm,
  setDisableGames,
  ...games
}: ListFilters & {
  explainer?: I18NType
  league: string
  contestId: string
  gameFilters: SquadStatistic['gameFilters']
}) {
  // The rest props stay together because GameFilters takes them whole; these three are also needed
  // here.
  const {gameFilters, selectedFilters, searchTerm} = games
  const i18nService = useI18nService()
  // The explainer goes away with the first pick in this contest and returns when none is left.
  const hasPicks = useSelected(selectHasMadeSquadSelection, {contestId})
  // Search gives way to chosen games, as filterQuestions ignores the term while a game is chosen.
  // The game filters need at least two games, because a single one would narrow nothing.
  return (
    <View style={styles.header}>
      {!hasPicks && !!explainer && (
        <Text style={styles.explainer}>{i18nService.tSSR(explainer)}</Text>
      )}
      {selectedFilters.size === 0 && (
        <QuestionsSearchBar
          searchTerm={searchTerm}
          searchKey={league}
          league={league}
          type={ContestRenderTypes.squad}
          onChange={setSearchTerm}
          onFocus={() => setDisableGames(true)}
          onBlur={() => setDisableGames(false)}
        />
      )}
      {(gameFilters?.length ?? 0) > 1 && (
        <View style={styles.games}>
          <GameFilters {...games} />
        </View>
      )}
    </View>
  )
})
