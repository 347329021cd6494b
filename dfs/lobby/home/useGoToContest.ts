/*
 * Gives the lobby one function that opens a contest. `routeContest` names the route, the name
 * picks an opener, and the opener is handed to the check for notification permissions. Most routes
 * lead to a screen of their own; `pickEmTab` switches the bottom tab instead, and `invalid` shows
 * an error.
 */
import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {Products} from '@dfs/enums/products'
import {showNagAlert} from '@dfs/navigation/messages'
import {openModalV2} from '@dfs/navigation/modals'
import {
  goToGameScoreContest,
  goToMultiLineWheelsContest,
  goToMultiSportContest,
  goToSquadContest,
} from '@dfs/navigation/openers'
import {placeOf} from '@dfs/navigation/tabs'
import {Product} from '@dfs/setup/Product'
import {useAppDispatch} from '@dfs/store'
import {setViewingPickEmLobby} from '@dfs/store/slices/ui'
import {useExecuteIfAuthedElseFallback} from '@dfs/useCases/account/useIsSignedIn'
import {useNotificationPermissions} from '@dfs/useCases/push/useNotificationPermissions'
import {start} from '@platform/async/start'
import {Navigation} from '@platform/navigation'
import {useCallback} from 'react'
import {type ContestRequest, routeContest} from './routeContest'

const openWelcome = () =>
  openModalV2({screen: NAVIGATION_SCREENS.ONBOARDING.WELCOME_MODAL})

/** Only the partner edition invites whoever isn't signed in. */
const invite = Product.select<(() => void) | undefined>({
  [Products.ostrel]: openWelcome,
  default: undefined,
})

/** Opens the screen that a contest is played on. */
export function useGoToContest(componentId: string) {
  const dispatch = useAppDispatch()
  const executeIfAuthed = useExecuteIfAuthedElseFallback()
  const {checkPushNotificationPermissions} = useNotificationPermissions()

  return useCallback(
    (request: ContestRequest): void => {
      const {_id: contestId, title} = request
      const contest = {contestId, componentId, title}
      // Looked up by the route's name, so a new `ContestRoute` needs an entry here. Building the
      // object opens nothing.
      const open = {
        // Squads alone use `league` and `statistic`; a null becomes undefined on the way.
        squad: () =>
          goToSquadContest({
            contestId,
            componentId,
            league: request.league ?? undefined,
            statistic: request.statistic ?? undefined,
          }),
        // This route and `multiSport` need a signed-in player. Elsewhere than in the partner
        // edition `invite` is undefined, so no invitation is given as the fallback.
        gameScore: () =>
          executeIfAuthed(() => goToGameScoreContest(contest), invite),
        multiSport: () =>
          executeIfAuthed(() => goToMultiSportContest(contest), invite),
        wheels: () => goToMultiLineWheelsContest(contest),
        pickEmTab: () => {
          // Set before the tab changes, so that the flag is already in the store when the tab
          // shows.
          dispatch(setViewingPickEmLobby({viewingPickEmLobby: true}))
          const bottomTabs = {currentTabIndex: placeOf('pickEm')}
          start(Navigation.mergeOptions(componentId, {bottomTabs}))
        },
        invalid: () =>
          showNagAlert({type: 'error', i18nKey: 'lobby.invalidContest'}),
      }
      // The opener is passed on without being called; when it runs is left to the permission
      // check.
      start(checkPushNotificationPermissions(open[routeContest(request)]))
    },
    [dispatch, executeIfAuthed, checkPushNotificationPermissions, componentId],
  )
}
