import {BackgroundSvgPaths} from '@dfs/assets/BackgroundSvg'
import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {ReloadIcon} from '@dfs/icons/ReloadIcon'
import {startApp} from '@dfs/navigation/roots'
import {StoppedScreen} from './StoppedScreen'

/** Its words stand here: the texts come with the configuration that is missing. */
export function ConfigError() {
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
