/*
 * Asks the player to update the app and leads to the right store. The store's address is looked up
 * in the configuration when the button is pressed, and openStore then picks between the phone's
 * store app and the web page.
 */
import {BackgroundSvgPaths} from '@dfs/assets/BackgroundSvg'
import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {ContentTypes} from '@dfs/enums/configuration'
import {UpdateIcon} from '@dfs/icons/UpdateIcon'
import {useLastPage} from '@dfs/navigation/useLastPage'
import {useConfigService} from '@dfs/useCases/useService'
import {start} from '@platform/async/start'
import {isAndroid} from '@platform/device/os'
import {openStore} from './openStore'
import {StoppedScreen} from './StoppedScreen'

const {ANDROID_PLAY_STORE, IOS_APP_STORE} = ContentTypes

export function ForceAppUpdate() {
  const configService = useConfigService()
  useLastPage()
  const goToStore = () => {
    // Whatever isn't Android gets the App Store's address.
    const store = isAndroid ? ANDROID_PLAY_STORE : IOS_APP_STORE
    const address = configService.getUrl(store)
    // With no address configured the press does nothing and the screen stays.
    if (address) start(openStore(address))
  }
  return (
    <StoppedScreen
      background={BackgroundSvgPaths.BACKGROUND_1}
      title={{i18nKey: 'appVersion.forceUpdate.title'}}
      body={{i18nKey: 'appVersion.forceUpdate.content'}}
      picture={UpdateIcon}
      button={{i18nKey: 'appVersion.forceUpdate.button'}}
      onPress={goToStore}
    />
  )
}

ForceAppUpdate.screenName = NAVIGATION_SCREENS.FORCE_UPDATE
