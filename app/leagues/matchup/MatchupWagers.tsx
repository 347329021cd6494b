/*
 * Puts the wagers of one player into two tabs, pending and resolved, of which a closed tournament
 * keeps only the second. The tabs get no props: each reads contest, league and player from the
 * store, so a pick made elsewhere on the screen reaches them without passing through the
 * navigator.
 */
import {PendingWagers} from '@app/bets/wagers/PendingWagers'
import {ResolvedWagers} from '@app/bets/wagers/ResolvedWagers'
import {res} from '@app/constants/res'
import {
  defaultTabBarOptions,
  defaultTabBarOptionsHide,
} from '@app/navigation/screenOptions'
import {topTabLayout} from '@app/navigation/topTabLayout'
import {useRedux} from '@app/store'
import {
  selectCurrentLeagueHomeContest,
  selectCurrentLeagueId,
  selectMatchupUserId,
} from '@app/store/selectors'
import {createMaterialTopTabNavigator} from '@react-navigation/material-top-tabs'
import {useI18n} from '@services/i18n/useI18n'
import type {MatchupParams} from './params'

const {LeagueMatchupPending: PENDING, LeagueMatchupResults: RESULTS} =
  res.Navigation
/**
 * Made once, outside the component, since a new navigator on each render would mount its tabs
 * anew.
 */
const {Navigator, Screen} = createMaterialTopTabNavigator()

/** The wagers of the player who is looked at. */
export function MatchupWagers({
  contestStatus,
}: Pick<MatchupParams, 'contestStatus'>) {
  const i18n = useI18n()
  const isClosed = contestStatus === res.Status.Closed
  // A closed tournament has a single tab, so it takes the other set of bar options.
  const options = isClosed ? defaultTabBarOptionsHide : defaultTabBarOptions
  // With lazy, a tab is rendered only when it is first visited. Going back doesn't lead from one
  // tab to the other.
  return (
    <Navigator
      backBehavior="none"
      screenLayout={topTabLayout}
      screenOptions={{...options, lazy: true}}
    >
      {!isClosed && (
        <Screen
          name={PENDING}
          component={LeagueMatchupPending}
          options={{title: i18n.t('leagueMatchup.pendingTab.label')}}
        />
      )}
      <Screen
        name={RESULTS}
        component={LeagueMatchupResolved}
        options={{title: i18n.t('leagueMatchup.resultsTab.label')}}
      />
    </Navigator>
  )
}

/**
 * Declared at the top level, so that the navigator gets the same component on each render and the
 * tab keeps its state.
 */
function LeagueMatchupPending() {
  return <PendingWagers {...useViewed()} />
}

function LeagueMatchupResolved() {
  return <ResolvedWagers {...useViewed()} />
}

/**
 * A hook, to be called while rendering. Contest and league fall back to an empty id, the player is
 * passed on as the store has it.
 */
const useViewed = () => ({
  contestId: useRedux(selectCurrentLeagueHomeContest) ?? '',
  groupId: useRedux(selectCurrentLeagueId) ?? '',
  userId: useRedux(selectMatchupUserId),
})
