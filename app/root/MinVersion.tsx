/*
 * Puts a single notice in the place of all other screens, with a button that leads to the store if
 * the configuration names one. It has a navigator of its own because ScreenSwitch draws it instead
 * of the game's or the onboarding's.
 */
import {useConfig} from '@app/config/useConfig'
import {useLastPage} from '@dfs/navigation/useLastPage'
import {start} from '@platform/async/start'
import {links} from '@platform/links'
import {useStatusBar} from '@platform/navigation'
import {createStackNavigator} from '@platform/stack'
import {useI18n} from '@services/i18n/useI18n'
import {StoppedPage} from './StoppedPage'

function UpdateRequired() {
  const i18n = useI18n()
  // While there is no configuration this is undefined, and StoppedPage then draws no button. It
  // appears with the render that brings the address.
  const storeUrl = useConfig()?.defaults?.urls?.appStoreUrl
  useStatusBar('dark')
  useLastPage()
  return (
    <StoppedPage
      title={i18n.t('words.updateRequired')}
      text={i18n.t('notices.updateRequired.body')}
      button={i18n.t('notices.updateRequired.button')}
      onPress={storeUrl ? () => start(links.openURL(storeUrl)) : undefined}
    />
  )
}

const Stack = createStackNavigator<{minVersion: undefined}>()

/** All that a build shows which is too old for the back-end. */
export function MinVersion() {
  return (
    <Stack.Navigator screenOptions={{headerShown: false}}>
      <Stack.Screen name="minVersion" component={UpdateRequired} />
    </Stack.Navigator>
  )
}
