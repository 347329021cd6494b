import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {getI18nKeyIdentifier} from '@dfs/errors/messages'
import {analytics} from '@platform/analytics'
import {start} from '@platform/async/start'
import {Navigation} from '@platform/navigation'

/** Pop-ups and alerts log their own views, which tell what they said. */
const UNLOGGED = [
  // The golf app's.
  'PeltoPopup',
  NAVIGATION_SCREENS.MAIN,
  NAVIGATION_SCREENS.GENERAL.NAG_ALERT,
  NAVIGATION_SCREENS.GENERAL.POPUP,
]

/** One more listener with each call. */
export function registerScreenViewAnalytics(): void {
  Navigation.events().onDidAppear(({componentName, componentType}) => {
    if (componentType !== 'Component') return
    if (UNLOGGED.some(screen => screen.includes(componentName))) return
    start(
      analytics.logScreenView({
        screen_name: componentName,
        screen_class: componentName,
      }),
    )
  })
}

/** The view of a message, named by the code of its text. A failure hides no message. */
export function logMessageView(
  screen: string,
  key: () => Parameters<typeof getI18nKeyIdentifier>[0],
  kind?: string,
): void {
  start(() => {
    const {messageCode} = getI18nKeyIdentifier(key())
    return analytics.logScreenView({
      screen_name: [screen, kind, messageCode].filter(Boolean).join('-'),
      screen_class: screen,
    })
  })
}
