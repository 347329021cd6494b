/*
 * Lays out the search bar, the game filters and the advertisement above the list in one of two
 * ways. The compact layout has no game filters and keeps the other two in place; the full one
 * drops them as the player narrows the list. The filter state comes from the caller and is passed
 * through whole to GameFilters.
 */
import {GameFilters} from '@dfs/components/GameFilters/GameFilters'
import {QuestionsSearchBar} from '@dfs/components/QuestionSearch/QuestionsSearchBar'
import {EverGreenSectionTypes} from '@dfs/enums/pickSelection'
import {productId} from '@dfs/enums/productId'
import {Products} from '@dfs/enums/products'
import type {
  ContestAdvertisement,
  LeagueSection,
} from '@dfs/services/clientBackend/multiLine'
import {memo} from 'react'
import {View} from 'react-native'
import {ContestAd} from './ContestAd'
import {styles} from './styles'
import type {ListFilters} from './useListFilters'

/** What narrows the list below it, and an advertisement while nothing does. */
export const ListHeaderComponent = memo(function ListHeaderComponent({
  league,
  periodClassifier,
  contestAdvertisement,
  setSearchTerm,
  setDisableGames,
  ...games
}: ListFilters &
  Pick<LeagueSection, 'gameFilters' | 'league' | 'periodClassifier'> & {
    contestAdvertisement?: ContestAdvertisement
  }) {
  const {gameFilters, selectedFilters, searchTerm} = games
  // Outside the global product, one game or none leaves nothing to choose between; from two games
  // on the filters appear.
  const isCompact =
    productId !== Products.global && (gameFilters?.length ?? 0) < 2
  // Focus switches the game filters off and blur switches them on again, through setDisableGames.
  const search = (
    <QuestionsSearchBar
      searchTerm={searchTerm}
      league={league}
      searchKey={`${league}-${periodClassifier}`}
      type={EverGreenSectionTypes.overUnder}
      onChange={setSearchTerm}
      onFocus={() => setDisableGames(true)}
      onBlur={() => setDisableGames(false)}
    />
  )
  const advertisement = (
    <ContestAd
      contestAdvertisement={contestAdvertisement}
      activeLeague={league}
      activePeriodClassifier={periodClassifier}
    />
  )
  if (isCompact) {
    return (
      <View style={styles.listHeader}>
        {search}
        {advertisement}
      </View>
    )
  }
  // A chosen game hides both search and advertisement. A search term hides just the advertisement,
  // since the bar must stay for the term to be changed.
  return (
    <View style={styles.listHeader}>
      <View style={styles.games}>
        <GameFilters {...games} />
      </View>
      {selectedFilters.size === 0 && search}
      {selectedFilters.size === 0 && !searchTerm && advertisement}
    </View>
  )
})
