/*
 * Turns the heroes into pages and hands them to one of two carousels, as the configuration says. A
 * press goes through `useHeroClick`, which acts on the hero's action and comes back to
 * `goToContest` when the hero leads to a contest. Without heroes nothing is drawn.
 */
import {Carousel} from '@dfs/components/Carousel/Carousel'
import {
  HeroComponent,
  HeroComponentTypes,
} from '@dfs/components/Hero/HeroComponent'
import {ContestTypes} from '@dfs/enums/contests'
import {HeroActionType, HeroTypes} from '@dfs/enums/lobby'
import {productId} from '@dfs/enums/productId'
import {Products} from '@dfs/enums/products'
import type {LobbyHero} from '@dfs/store/records'
import {scaledWidth} from '@dfs/styles/size'
import {useConfigService} from '@dfs/useCases/useService'
import {Boundary} from '@platform/boundary'
import {View} from 'react-native'
import {LoopingCarousel} from './LoopingCarousel'
import type {ContestRequest} from './routeContest'
import {styles} from './styles'
import {useHeroClick} from './useHeroClick'

/**
 * Shared by both carousels, so the lobby's banners are equally high whichever is used.
 */
const HEIGHT = scaledWidth(203)

/**
 * Typed as `unknown[]` so that `includes` accepts a type that may be undefined; a hero without a
 * contest is then simply not found.
 */
const FREE: unknown[] = [
  ContestTypes.pickEm,
  ContestTypes.progressiveElimination,
]

/** The partner edition shows a free contest's prize and time on its banner. */
const isContestTile = ({type, action, contest}: LobbyHero) =>
  productId === Products.ostrel &&
  type === HeroTypes.fullImage &&
  action === HeroActionType.contest &&
  FREE.includes(contest?.type)

/** The banners at the top of the lobby. */
export function LobbyHeroCarousel({
  heroes = [],
  goToContest,
}: {
  heroes?: readonly LobbyHero[]
  goToContest: (contest: ContestRequest) => void
}) {
  const configService = useConfigService()
  const handleHeroClick = useHeroClick(goToContest)
  // Has to stay below the hooks: returning before them would change their number between renders
  // once the heroes arrive.
  if (heroes.length === 0) return null

  const pages = heroes.map((hero, index) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: heroes have no id
    <Boundary key={index} subject={hero}>
      <HeroComponent
        type={
          isContestTile(hero)
            ? HeroComponentTypes.CONTEST_TILE
            : HeroComponentTypes.IMAGE
        }
        image={hero.image}
        button={hero.button}
        contest={hero.contest}
        onPress={() => handleHeroClick(hero)}
      />
    </Boundary>
  ))
  // Without a configured value the looping carousel is used. The other one gets its height from
  // the view around it, which also leaves room below for the dots.
  return configService.getValue('defaults.settings.useV1Carousel', false) ? (
    <View style={[styles.heroes, {height: HEIGHT}]}>
      <Carousel dotContainerStyle={styles.dots}>{pages}</Carousel>
    </View>
  ) : (
    <LoopingCarousel height={HEIGHT}>{pages}</LoopingCarousel>
  )
}
