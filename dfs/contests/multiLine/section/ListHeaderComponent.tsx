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

/** What narrows the list below it, and an advertisement while nothing does. */
export const ListHeaderComponent = memo(function ListHeaderComponent({
  gameFilters,
  selectedFilters,
  searchTerm,
  disableGames,
  setDisableGames,
  setFilter,
  clearFilters,
  setSearchTerm,
  league,
  periodClassifier,
  contestAdvertisement,
}: {
  gameFilters: LeagueSection['gameFilters']
  selectedFilters: ReadonlySet<string>
  searchTerm: string
  disableGames: boolean
  setDisableGames: (areDisabled: boolean) => void
  setFilter: (gameId: string) => void
  clearFilters: () => void
  setSearchTerm: (searchTerm: string) => void
  league: string
  periodClassifier?: string
  contestAdvertisement?: ContestAdvertisement
}) {
  const isCompact =
    productId !== Products.global && (gameFilters?.length ?? 0) < 2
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
  return (
    <View style={styles.listHeader}>
      <View style={styles.games}>
        <GameFilters
          gameFilters={gameFilters}
          selectedFilters={selectedFilters}
          searchTerm={searchTerm}
          disableGames={disableGames}
          setFilter={setFilter}
          clearFilters={clearFilters}
        />
      </View>
      {selectedFilters.size === 0 && search}
      {selectedFilters.size === 0 && !searchTerm && advertisement}
    </View>
  )
})
