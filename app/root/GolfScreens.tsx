import {useNavigationAnalytics} from '@app/analytics/useNavigationAnalytics'
import {Navigation} from '@app/theme/Navigation'
import {PeltoToastProvider} from '@app/toast/PeltoToastProvider'
import {PeltoPopup} from '@app/ui/PeltoPopup'
import {NavigationContainer} from '@react-navigation/native'
import {usePopupState} from '@services/popup/PopupProvider'
import {SpinnerProvider} from '@services/spinner/SpinnerProvider'
import {useState} from 'react'
import {BusyCover} from './BusyCover'
import {linking} from './linking'
import {ScreenSwitch} from './ScreenSwitch'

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
    >
      <SpinnerProvider>
        <PeltoToastProvider>
          <ScreenSwitch isSignedIn={isSignedIn} needsUpdate={needsUpdate} />
          <Popup />
          <BusyCover />
        </PeltoToastProvider>
      </SpinnerProvider>
    </NavigationContainer>
  )
}

/** Most starts show none, so the first one brings its view. */
function Popup() {
  const {visible} = usePopupState()
  const [isNeeded, setIsNeeded] = useState(visible)
  if (visible && !isNeeded) setIsNeeded(true)
  return isNeeded && <PeltoPopup />
}
