import {SecondaryButton} from '@dfs/components/Buttons/SecondaryButton'
import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {FirebaseRemoteConfigKeys} from '@dfs/enums/configuration'
import {Products} from '@dfs/enums/products'
import {AuthenticationModes} from '@dfs/enums/users'
import {goToLobby} from '@dfs/navigation/fantasySection'
import {Product} from '@dfs/setup/Product'
import {useFirebaseService} from '@dfs/useCases/useService'
import {start} from '@platform/async/start'
import {useNavigation} from '@platform/navigation'
import type {ReactNode} from 'react'
import {View} from 'react-native'
import {themedStyles} from '../styles'

/** One way on, and the lobby where it is open to everybody. */
function BottomRow({children}: {children: ReactNode}) {
  const isLobbyOpen = useFirebaseService().getRemoteConfigValue(
    FirebaseRemoteConfigKeys.ungatedLobbyAccess,
  )
  return (
    <View style={[themedStyles.bottom, themedStyles.bottomRow]}>
      {children}
      {!!isLobbyOpen && (
        <SecondaryButton
          text={{i18nKey: 'onboarding.viewLobby'}}
          style={themedStyles.bottomButton}
          onPress={goToLobby}
        />
      )}
    </View>
  )
}

export function SignUpBottomNavigation() {
  const {push} = useNavigation()
  const {HOME, LOGIN} = NAVIGATION_SCREENS.ONBOARDING
  const openLogIn = () =>
    push(
      Product.select<{name: string; passProps?: object}>({
        [Products.ostrel]: {
          name: HOME,
          passProps: {mode: AuthenticationModes.LogIn},
        },
        default: {name: LOGIN},
      }),
    )
  return (
    <BottomRow>
      <SecondaryButton
        testID="onboarding.goToLogin"
        text={{i18nKey: 'onboarding.goToLogin'}}
        style={themedStyles.bottomButton}
        onPress={() => start(openLogIn())}
      />
    </BottomRow>
  )
}

export function LoginBottomNavigation() {
  const {pop} = useNavigation()
  return (
    <BottomRow>
      <SecondaryButton
        text={{i18nKey: 'onboarding.goToSignUp'}}
        style={themedStyles.bottomButton}
        onPress={() => start(pop())}
      />
    </BottomRow>
  )
}
