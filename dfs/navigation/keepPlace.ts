import {NAVIGATION_ROOTS} from '@dfs/constants/navigationRoots'
import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {returnToGame} from '@dfs/eliminationGame/openGame'
import {keepPicks} from '@dfs/entries/keepPicks'
import {tellKeptNews} from '@dfs/modals/nagAlert/keepNews'
import {type ComponentLayout, Navigation} from '@platform/navigation'
import {keep, recall} from '@platform/visit'
import {showSection} from './section'
import {selectTab} from './selectTab'

const PLACE = 'fantasy place'
const {BOTTOM_TABS} = NAVIGATION_ROOTS
const {WHEELS, PICK_SELECTION, SQUAD, GAME_SCORE, MULTI_SPORT} =
  NAVIGATION_SCREENS

/** Where picks are made. Other pages may book or pay, which no reload may begin. */
const CONTESTS: readonly string[] = [
  WHEELS.PICK_SELECTION,
  WHEELS.MULTI_LINE_PICK_SELECTION,
  PICK_SELECTION.PICK_EM,
  SQUAD.CONTEST,
  GAME_SCORE.CONTEST,
  MULTI_SPORT.CONTEST,
]

type Place = {tab: number; contest?: ComponentLayout}

function placeNow(): Place | undefined {
  const open = Navigation.openIn(BOTTOM_TABS)
  if (!open) return undefined
  const {tab, pages} = open
  return {tab, contest: pages.findLast(({name}) => CONTESTS.includes(name))}
}

async function returnTo({tab, contest}: Place): Promise<void> {
  showSection()
  await Promise.all([
    selectTab({currentTabIndex: tab}),
    contest && Navigation.push(BOTTOM_TABS, contest),
  ])
}

/**
 * A reload brings back the picks, what the player hasn't read yet and, if the section was open,
 * its tab with the contest that was seen last, and the live game, which lies over all. Resolves
 * once golf is covered, however much of them is still to come.
 */
export async function keepPlace(): Promise<void> {
  keepPicks()
  tellKeptNews()
  const place = recall(PLACE)
  if (place) await returnTo(place as Place)
  keep(PLACE, placeNow)
  await returnToGame()
}
