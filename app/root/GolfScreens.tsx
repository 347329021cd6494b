/*
 * Holds the navigation container and what lies over its screens. The place to open is worked out
 * once, ScreenSwitch picks the screens by the two flags, and the popup and the busy cover are
 * drawn after it. Once the container is ready, onReady tells App, which then hides the splash and
 * opens the fantasy side.
 */
import {useNavigationAnalytics} from '@app/analytics/useNavigationAnalytics'
import {FollowPlace} from '@app/navigation/FollowPlace'
import {Navigation as theme} from '@app/theme/Navigation'
import {PeltoToastProvider} from '@app/toast/PeltoToastProvider'
import {eventLogger} from '@platform/eventLogger'
import {links} from '@platform/links'
import {useStatusBar} from '@platform/navigation'
import {
  type NavigationAction,
  NavigationContainer,
} from '@react-navigation/native'
import {SpinnerProvider} from '@services/spinner/SpinnerProvider'
import {useState} from 'react'
import {BusyCover} from './BusyCover'
import {linking, openedPlace} from './linking'
import {PopupOverlay} from './popupOverlay'
import {ScreenSwitch} from './ScreenSwitch'

/** What a browser's tab is called. Names of routes are nothing to read. */
const documentTitle = {formatter: () => 'Pelto'}

/**
 * An action needn't carry a payload: going back has none, and the name is then left empty.
 * Navigating to an unknown "lobby" is reported with both the type and that name.
 */
function reportDeadEnd({type, payload}: NavigationAction): void {
  const {name = ''} = (payload ?? {}) as {name?: string}
  eventLogger.error(new Error(`No navigator has an answer to ${type} ${name}`))
}

/** Everything behind the start-up gate. */
export function GolfScreens({
  isSignedIn,
  needsUpdate,
  onReady,
}: {
  isSignedIn?: boolean
  needsUpdate: boolean
  /** The first screen is there. */
  onReady: () => void
}) {
  // The same ref serves the container, the analytics and FollowPlace.
  const {navigationRef, handleOnReady, handleStateChange} =
    useNavigationAnalytics()
  // Given as a function, so it runs at the first render only. The container reads its initial
  // state just once, and the address is forgotten later.
  const [place] = useState(openedPlace)
  // Until someone is known to be signed in, undefined counts as signed out.
  useStatusBar(isSignedIn || needsUpdate ? 'dark' : 'light')

  return (
    <NavigationContainer
      ref={navigationRef}
      linking={linking}
      initialState={place}
      theme={theme}
      // Screens name the route to go to, wherever in the tabs it lies.
      navigationInChildEnabled
      onReady={() => {
        // The address goes only after the opening place was taken from it, and before App begins
        // its own work for the first screen.
        handleOnReady()
        links.forgetAddress()
        onReady()
      }}
      onStateChange={handleStateChange}
      onUnhandledAction={reportDeadEnd}
      documentTitle={documentTitle}
    >
      <FollowPlace navigation={navigationRef} />
      <SpinnerProvider>
        <PeltoToastProvider>
          <ScreenSwitch isSignedIn={isSignedIn} needsUpdate={needsUpdate} />
          <PopupOverlay />
          <BusyCover />
        </PeltoToastProvider>
      </SpinnerProvider>
    </NavigationContainer>
  )
}
