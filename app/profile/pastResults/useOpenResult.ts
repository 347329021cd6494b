/*
 * Opens the result behind a finished game's button, as the item's action says. Two of the actions
 * go straight to a screen with the ids from the item. A league's result first makes sure that the
 * league is in the store, and loads it if it isn't. A failed load comes back as a value instead of
 * being thrown, so one place chooses between the popup and the league.
 */
import {res} from '@app/constants/res'
import {PastResultsButtonActionVariant as Action} from '@app/constants/variants'
import {openLeague} from '@app/leagues/openLeague'
import {store} from '@app/store'
import {selectLeague} from '@app/store/selectors'
import {setLeagues} from '@app/store/slices/leagues'
import {eventLogger} from '@platform/eventLogger'
import {useNavigation} from '@react-navigation/native'
import {useI18n} from '@services/i18n/useI18n'
import {usePopupToggle} from '@services/popup/PopupProvider'
import {managers} from '@services/registry/managers'
import {lostError} from '@services/shared/offlineError'
import type {PastResultsItem} from './pastResultsItems'

const {customAppEvents, Navigation: routes} = res

/**
 * A launch loads only the leagues that are running. With a current league that
 * isn't there, no screen would offer the way back to another one.
 */
async function loadLeague(groupId: string) {
  // Undefined stands for success, here and at the end of the function. A league already in the
  // store costs no request.
  if (selectLeague(groupId)(store.getState())) return undefined
  // A rejected call is turned into the same shape as an answer, so both kinds of failure take one
  // path below.
  const {group, error} = await managers
    .get('groupManager')
    .getGroup({groupId})
    .catch(async () => ({group: undefined, error: await lostError()}))
  // With neither group nor error an empty object is returned. It is truthy, so the caller shows a
  // popup instead of opening a league that isn't in the store.
  if (!group) return error ?? {}
  store.dispatch(setLeagues({leagues: {[group._id]: group}}))
}

/** What the button of a finished game does. */
export function useOpenResult() {
  const navigation = useNavigation()
  const i18n = useI18n()
  const {togglePopup} = usePopupToggle()

  // A player who has left the screen sees neither the popup nor the league, but a league that was
  // loaded stays in the store for the next press.
  async function openResult(groupId: string): Promise<void> {
    const error = await loadLeague(groupId)
    // The player may have gone elsewhere meanwhile.
    if (!navigation.isFocused()) return
    if (error) togglePopup(true, i18n.getErrorMessage(error))
    else openLeague(navigation, groupId)
  }

  // An item without a known action does nothing and logs nothing.
  return (item: PastResultsItem): void | Promise<void> => {
    const {groupId, entryId, contestId, contestPass, leaderboardType} = item
    switch (item.buttonActionVariant) {
      case Action.goToRoyaleResult:
        eventLogger.event(customAppEvents.pastResultsRoyale)
        // The count arrives as a string: '12' becomes 12. Both '0' and a missing or unreadable
        // count end as undefined, since 0 and NaN are falsy.
        return navigation.navigate(routes.PastResultsScreen, {
          groupId,
          entryId,
          contestId,
          leaderboardType,
          contestPass,
          totalCount: Number.parseInt(item.totalCount ?? '', 10) || undefined,
        })
      case Action.goToLeagueResult:
        eventLogger.event(customAppEvents.pastResultsLeague)
        // The promise is returned so that the card's button can stay busy until the league is
        // loaded and opened.
        return openResult(groupId ?? '')
      case Action.goToTrifecta:
        eventLogger.event(customAppEvents.pastResultsTrifecta)
        return navigation.navigate(routes.ProfileTrifectaWebview, {
          card: {contestId, primaryButtonActionVariant: item.cardVariant},
        })
    }
  }
}
