import {useNavigationAnalytics} from '@app/analytics/useNavigationAnalytics'
import {Navigation} from '@app/theme/Navigation'
import {PeltoToastProvider} from '@app/toast/PeltoToastProvider'
import {useStatusBar} from '@platform/navigation'
import {NavigationContainer} from '@react-navigation/native'
import {SpinnerProvider} from '@services/spinner/SpinnerProvider'
import {BusyCover} from './BusyCover'
import {linking} from './linking'
import {PopupOverlay} from './popupOverlay'
import {ScreenSwitch} from './ScreenSwitch'

/** What a browser's tab is called. Names of routes are nothing to read. */
const documentTitle = {formatter: () => 'Pelto'}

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
  const {navigationRef, handleOnReady, handleStateChange} =
    useNavigationAnalytics()
  useStatusBar(isSignedIn || needsUpdate ? 'dark' : 'light')

  return (
    <NavigationContainer
      ref={navigationRef}
      linking={linking}
      theme={Navigation}
      // Screens name the route to go to, wherever in the tabs it lies.
      navigationInChildEnabled
      onReady={() => {
        handleOnReady()
        onReady()
      }}
      onStateChange={handleStateChange}
      documentTitle={documentTitle}
    >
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
