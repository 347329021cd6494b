import {useConfig} from '@app/config/useConfig'
import {returnToGolf} from '@dfs/navigation/golfRoot'
import {inTime} from '@platform/async/inTime'
import {start} from '@platform/async/start'
import {untilAtRest} from '@platform/async/useOneAtATime'
import {links} from '@platform/links'
import {useStatusBar} from '@platform/navigation'
import {createStackNavigator} from '@platform/stack'
import {useI18n} from '@services/i18n/useI18n'
import {useEffect} from 'react'
import {StoppedPage} from './StoppedPage'

/** In milliseconds. */
const LONGEST_PAYMENT = 10 * 60_000

function UpdateRequired() {
  const i18n = useI18n()
  const storeUrl = useConfig()?.defaults?.urls?.appStoreUrl
  useStatusBar('dark')
  // A running app may become too old, and nothing that is open over this leads past it.
  // A payment at its provider's page still comes to its end.
  useEffect(() => {
    let isRequired = true
    start(
      inTime(untilAtRest(), LONGEST_PAYMENT, undefined).then(
        () => isRequired && returnToGolf(),
      ),
    )
    return () => {
      isRequired = false
    }
  }, [])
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
