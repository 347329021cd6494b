/*
 * Starts the section's services, then chooses between a spinner, a notice that there are no
 * contests, and the lobby itself. The choice rests on three values from the store: contests,
 * heroes and the global loading flag. One `goToContest` is made here and passed down, so banners,
 * grid and sections open contests in the same way.
 */
import {LoadingSpinner} from '@dfs/components/LoadingSpinner/LoadingSpinner'
import {productId} from '@dfs/enums/productId'
import {Products} from '@dfs/enums/products'
import {SSEListener} from '@dfs/liveEvents/SSEListener'
import {useStoreSelector} from '@dfs/store'
import {
  selectIsLoadingGlobal,
  selectLobbyContests,
  selectLobbyHeroes,
} from '@dfs/store/selectors'
import {ScrollView} from '@platform/primitives'
import {View} from 'react-native'
import {ContestGrid} from './ContestGrid'
import {ContestSections} from './ContestSections'
import {LobbyHeroCarousel} from './LobbyHeroCarousel'
import {NoContestsView} from './NoContestsView'
import {styles} from './styles'
import {useGoToContest} from './useGoToContest'
import {useSectionServices} from './useSectionServices'

/** All contests, and what has to live while the fantasy section is open. */
export function LobbyInner({componentId}: {componentId: string}) {
  useSectionServices()
  const goToContest = useGoToContest(componentId)
  // A missing list counts as an empty one.
  const contests = useStoreSelector(selectLobbyContests) ?? []
  const heroes = useStoreSelector(selectLobbyHeroes)
  const isLoading = useStoreSelector(selectIsLoadingGlobal)

  // While loading with no contests but two heroes, neither the spinner nor the notice applies, so
  // the banners show above an empty list. Once loading ends and there are still no contests, the
  // notice takes the place of the banners too.
  const isEmpty = contests.length === 0
  return (
    <View style={styles.screen}>
      {/* From the start: what happens while the lobby loads, too, is to be heard. */}
      <SSEListener />
      {isLoading && isEmpty && heroes.length === 0 ? (
        <LoadingSpinner loading container={styles.waiting} />
      ) : isEmpty && !isLoading ? (
        <NoContestsView />
      ) : (
        <ScrollView
          style={styles.scroll}
          contentContainerStyle={styles.content}
        >
          {productId !== Products.global && (
            <LobbyHeroCarousel heroes={heroes} goToContest={goToContest} />
          )}
          {productId === Products.ostrel ? (
            <ContestSections goToContest={goToContest} />
          ) : (
            <ContestGrid contests={contests} goToContest={goToContest} />
          )}
        </ScrollView>
      )}
    </View>
  )
}
