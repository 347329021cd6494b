import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {services} from '@dfs/services'
import {keyboardManager} from '@platform/keyboard/keyboardManager'
import {
  Navigation,
  preloadComponent,
  type RegisteredComponent,
} from '@platform/navigation'
import type {FantasyScreen} from './FantasyScreen'
import {wrapComponents} from './wrapComponents'

const {GENERAL, ONBOARDING} = NAVIGATION_SCREENS

const SCREEN_IDS = Object.values(NAVIGATION_SCREENS).flatMap(group =>
  typeof group === 'string' ? group : Object.values<string>(group),
)

/** The one door to all fantasy screens: each further `import()` would add to the first load. */
export const loadScreens = () => import('./screens')

export async function loadScreen(id: string): Promise<RegisteredComponent> {
  const {SCREENS} = await loadScreens()
  const screens: Partial<Record<string, () => FantasyScreen>> = SCREENS
  const screen = screens[id]
  if (!screen) throw new Error(`No screen has the id "${id}"`)
  return screen()
}

/** Without texts a screen would show their keys: it counts as not loaded, and is tried again. */
async function loadWithTexts(id: string): Promise<RegisteredComponent> {
  const {i18nService} = services
  const texts = i18nService.textsReady().catch(error => {
    // Published ones may be there.
    if (!i18nService.hasBeenInitialized) throw error
  })
  const [screen] = await Promise.all([loadScreen(id), texts])
  return screen
}

export function registerNavigationScreens(): void {
  keyboardManager.setEnabled(true)
  for (const id of SCREEN_IDS) {
    Navigation.registerComponent(id, () => loadWithTexts(id), wrapComponents)
  }
}

/** Messages and the parts of top bars must be there at once, even without a network. */
export function preloadCommonScreens(): void {
  for (const id of [
    NAVIGATION_SCREENS.CONFIG_ERROR,
    NAVIGATION_SCREENS.MAIN,
    GENERAL.POPUP,
    GENERAL.NAG_ALERT,
    GENERAL.VASK_LOGO,
    GENERAL.ICON_BUTTON,
    ONBOARDING.TOP_BAR_TEXT,
  ]) {
    preloadComponent(id)
  }
}
