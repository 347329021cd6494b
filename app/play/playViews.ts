import {res} from '@app/constants/res'

const {views} = res.Play
const {customAppEvents: events, Wagering} = res

type ValueOf<Table> = Table[keyof Table]

/** Empty while the contest's state has no view of its own. */
export type PlayView = ValueOf<typeof views> | ''
export type WageringType = ValueOf<typeof Wagering.types>

/** Of one kind of wager. */
export type KindView = 'winner' | 'matchups' | 'props'

type ViewFacts = {
  /** Where the header's button leads; without it there is none. */
  back?: PlayView
  event?: ValueOf<typeof events>
}

const {
  wageringPlayWinnerView: winner,
  wageringPlayMatchupsView: matchups,
  wageringPlayPropsView: props,
} = events

const FACTS: Record<PlayView, ViewFacts> = {
  '': {},
  live: {},
  preLiveBetting: {event: events.wageringJoinedPlayView},
  liveBetting: {event: events.wageringPlayLiveQuestionView},
  winner: {back: views.preLiveBetting, event: winner},
  matchups: {back: views.preLiveBetting, event: matchups},
  props: {back: views.preLiveBetting, event: props},
  fullTournamentWinner: {back: 'winner', event: winner},
  singleRoundWinner: {back: 'winner', event: winner},
  fullTournamentMatchups: {back: 'matchups', event: matchups},
  singleRoundMatchups: {back: 'matchups', event: matchups},
  fullTournamentProps: {back: 'props', event: props},
  singleRoundProps: {back: 'props', event: props},
}

/** A royale has no menus between the first one and the lists. */
export function backTarget(
  view: PlayView,
  leagueType: string | undefined,
): PlayView | undefined {
  const {back} = FACTS[view]
  return back && leagueType === Wagering.types.subContest
    ? views.preLiveBetting
    : back
}

/** Where nothing can be played, there are no menus either, only what they begin with. */
export const startOf = (view: PlayView): PlayView =>
  FACTS[view].back ? views.preLiveBetting : view

/** How many menus lie before this one. */
export function menusBack(
  view: PlayView,
  leagueType: string | undefined,
): number {
  const target = backTarget(view, leagueType)
  return target ? 1 + menusBack(target, leagueType) : 0
}

export const viewEvent = (view: PlayView, hasNothingToPlay: boolean) =>
  view === views.preLiveBetting && hasNothingToPlay
    ? events.wageringNotJoinedPlayViewed
    : FACTS[view].event

/** What a contest in this state opens with. */
export function viewForState(
  bettingState: string | null | undefined,
): PlayView {
  const {bettingStatePre, bettingStateLive} = res.Contests.bettingStates
  const state = bettingState === undefined ? bettingStatePre : bettingState
  return state === bettingStatePre || state === bettingStateLive ? state : ''
}

const WHOLE_TOURNAMENT: PlayView[] = [
  views.winner,
  views.fullTournamentWinner,
  views.matchups,
  views.fullTournamentMatchups,
  views.props,
  views.fullTournamentProps,
]

/** Royales have no wagers on the whole tournament, nor the menus that lead to them. */
export const viewIn = (
  leagueType: string | undefined,
  view: PlayView,
): PlayView =>
  leagueType === res.Groups.Type.SubContest && WHOLE_TOURNAMENT.includes(view)
    ? views.preLiveBetting
    : view
