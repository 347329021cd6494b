/*
 * Opens the contest pages of the fantasy section and passes deposits on to the host. Each contest
 * opener separates where to open from what to show, builds a layout from the rest and gives it to
 * openPage, which chooses between a modal and a push. The openers return nothing, so a caller
 * can't wait for the page.
 */
import {NAVIGATION_ROOTS} from '@dfs/constants/navigationRoots'
import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {PickEmContestRenderTypes} from '@dfs/enums/schema/contests'
import {QuestionStatus} from '@dfs/enums/schema/questions'
import type {DepositOptions} from '@dfs/setup/hostTypes'
import {LibrarySetup} from '@dfs/setup/LibrarySetup'
import {start} from '@platform/async/start'
import {type ComponentLayout, Navigation} from '@platform/navigation'
import {openSection} from './section'
import {titleOverride} from './titles'

type Place = {
  /** The stack to open on; the More Games tab's when none is given. */
  componentId?: string
  /** Shows the screen as a modal over whatever is there. */
  resetRootToLobby?: boolean
}

type ContestOptions = Place & {
  contestId: string
  title?: string
  questionStatuses?: readonly QuestionStatus[]
}

export function openPage(
  {componentId = NAVIGATION_ROOTS.MORE_GAMES, resetRootToLobby}: Place,
  screen: ComponentLayout,
): void {
  // Coming after the spread, this id replaces one the layout may bring, so the page goes by its
  // screen's name.
  const component = {...screen, id: screen.name}
  // Checked first: with this flag a given componentId is ignored and the section isn't opened.
  if (resetRootToLobby) {
    start(Navigation.showModal(component))
    return
  }
  // A message may be tapped when the player has left the fantasy section.
  if (componentId === NAVIGATION_ROOTS.MORE_GAMES) openSection()
  // Any other componentId counts as a stack that is already there, so its caller must make sure of
  // that.
  start(Navigation.push(componentId, component))
}

/** The host may take deposits in its own way, so it is asked. */
export function goToDeposits(options?: DepositOptions): void {
  LibrarySetup.getInstance().navigation().goToDeposits(options)
}

export function goToEvergreenContest({
  componentId,
  resetRootToLobby,
  renderType = PickEmContestRenderTypes.EVERGREEN,
  ...contest
}: ContestOptions & {
  adminPreview?: boolean
  renderType?: PickEmContestRenderTypes
  league?: string
  section?: string
  periodClassifier?: string
}): void {
  const {RONDEL_LOGO, PICK_SELECTION} = NAVIGATION_SCREENS.WHEELS
  // Any other render type gets the Pick 'Em page. With just contestId 'c1', passProps become
  // contestId 'c1' and renderType EVERGREEN, since the default is put back after being taken out.
  // Wheels show a logo as the title, and contest.title reaches them through passProps alone.
  const isWheels = renderType === PickEmContestRenderTypes.WHEELS
  openPage(
    {componentId, resetRootToLobby},
    {
      name: isWheels
        ? PICK_SELECTION
        : NAVIGATION_SCREENS.PICK_SELECTION.PICK_EM,
      passProps: {...contest, renderType},
      options: isWheels
        ? {
            topBar: {
              title: {
                component: {
                  id: RONDEL_LOGO,
                  name: RONDEL_LOGO,
                  alignment: 'center',
                },
                alignment: 'center',
              },
            },
          }
        : titleOverride(contest.title),
    },
  )
}

export function goToMultiLineWheelsContest({
  componentId,
  resetRootToLobby,
  questionStatus = QuestionStatus.AVAILABLE,
  ...contest
}: Place & {
  contestId: string
  title?: string
  league?: string
  periodClassifier?: string
  questionStatus?: QuestionStatus
}): void {
  // With the top bar hidden, the title has no place there and travels to the page as a value.
  openPage(
    {componentId, resetRootToLobby},
    {
      name: NAVIGATION_SCREENS.WHEELS.MULTI_LINE_PICK_SELECTION,
      passProps: {...contest, questionStatus},
      options: {topBar: {visible: false}, bottomTabs: {visible: false}},
    },
  )
}

export function goToSquadContest({
  componentId,
  resetRootToLobby,
  ...contest
}: ContestOptions & {
  adminPreview?: boolean
  league?: string
  statistic?: string
}): void {
  // No options are set here, so a title changes no top bar.
  openPage(
    {componentId, resetRootToLobby},
    {name: NAVIGATION_SCREENS.SQUAD.CONTEST, passProps: contest},
  )
}

/**
 * The outer call fixes the screen as the module loads; the inner function is the opener that
 * callers get.
 */
const openFreeContest =
  (
    name:
      | typeof NAVIGATION_SCREENS.GAME_SCORE.CONTEST
      | typeof NAVIGATION_SCREENS.MULTI_SPORT.CONTEST,
  ) =>
  ({componentId, resetRootToLobby, ...contest}: ContestOptions): void =>
    openPage(
      {componentId, resetRootToLobby},
      {name, passProps: contest, options: titleOverride(contest.title)},
    )

export const goToGameScoreContest = openFreeContest(
  NAVIGATION_SCREENS.GAME_SCORE.CONTEST,
)

export const goToMultiSportContest = openFreeContest(
  NAVIGATION_SCREENS.MULTI_SPORT.CONTEST,
)
