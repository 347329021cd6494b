/*
 * Shows a notice that the app couldn't load, with one button to try again and an arrow to leave.
 * The button calls startApp, while a press on the arrow reaches the component as a button id
 * through useButtonPressed and dismisses the modal.
 */
import arrowLeft from '@dfs/assets/arrowLeft.png'
import {BackgroundSvgPaths} from '@dfs/assets/BackgroundSvg'
import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {ReloadIcon} from '@dfs/icons/ReloadIcon'
import {startApp} from '@dfs/navigation/section'
import {start} from '@platform/async/start'
import {
  type Options,
  useButtonPressed,
  useNavigation,
} from '@platform/navigation'
import {StoppedScreen} from './StoppedScreen'

/**
 * Joins the arrow declared in the options to the handler in the component. Both must use this id,
 * or a press on the arrow does nothing.
 */
const LEAVE = 'leaveConfigError'

/** Its words stand here: the texts come with the configuration that is missing. */
export function ConfigError() {
  const {dismissModal} = useNavigation()
  useButtonPressed(buttonId => {
    if (buttonId === LEAVE) start(dismissModal())
  })
  return (
    <StoppedScreen
      background={BackgroundSvgPaths.BACKGROUND_2}
      title="Temporarily Unable to Load"
      body={
        'We are experiencing issues loading the app.\nWe apologize for the inconvenience'
      }
      picture={ReloadIcon}
      button="TRY TO RELOAD"
      onPress={startApp}
    />
  )
}

ConfigError.screenName = NAVIGATION_SCREENS.CONFIG_ERROR

ConfigError.options = {
  topBar: {
    leftButtons: [{id: LEAVE, icon: arrowLeft, accessibilityLabel: 'Back'}],
  },
} satisfies Options
