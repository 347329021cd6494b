import {ButtonTypes} from '@dfs/enums/interface'
import {Products} from '@dfs/enums/products'
import {Product} from '@dfs/setup/Product'
import {start} from '@platform/async/start'
import {Navigation} from '@platform/navigation'
import debounce from 'lodash/debounce'
import {showGolf} from './golfRoot'
import {showPopup} from './messages'
import {showSection} from './section'
import {selectTab} from './selectTab'
import {placeOf, type Tab} from './tabs'

/** How long to wait after `goToLobby` before going further inside the tabs. */
export const navigationTimeout = 1000

const LOBBY_PAUSE = 1000

/** A burst of taps opens the tabs once; each tap starts the pause anew. */
export const goToLobbyThrottled = debounce(showSection, LOBBY_PAUSE, {
  leading: true,
  trailing: false,
})

/** Opens the fantasy section over the golf app. */
export function goToLobby(): void {
  goToLobbyThrottled()
}

/** After a log-in: the onboarding has replaced the golf app, over which the section lies. */
export function goToLobbyFromOnboarding(): void {
  showGolf()
  showSection()
}

/** Back to the first of the open fantasy tabs. */
export function goToDFSLobby(): void {
  start(selectTab({currentTabIndex: 0}))
}

function goToTab(tab: Tab): void {
  goToLobby()
  const bottomTabs = {currentTabIndex: placeOf(tab)}
  setTimeout(() => start(selectTab(bottomTabs)), LOBBY_PAUSE)
}

export function goToDFSContent(): void {
  goToTab(Product.select({[Products.ostrel]: 'pickEm', default: 'moreGames'}))
}

export function goToDFSProfile(): void {
  goToTab('entries')
}

/** The fantasy section lies over the golf app, so closing all modals leaves it. */
export function goToPeltoRedirect(): void {
  start(Navigation.dismissAllModals())
}

export const goToPeltoDebounced = debounce(goToPeltoRedirect, 300)
export const goToFtpProfile = debounce(goToPeltoRedirect, 500)
export const logOutPelto = debounce(goToPeltoRedirect, 500)

/** Asks whether to leave the fantasy section. */
export function goToPelto(): void {
  showPopup({
    title: {i18nKey: 'lobby.exitApp.title'},
    content: {i18nKey: 'lobby.exitApp.message'},
    buttons: [
      {
        type: ButtonTypes.SECONDARY,
        text: {i18nKey: 'lobby.exitApp.yes'},
        onPress: goToPeltoDebounced,
      },
      {type: ButtonTypes.SECONDARY, text: {i18nKey: 'lobby.exitApp.no'}},
    ],
  })
}
