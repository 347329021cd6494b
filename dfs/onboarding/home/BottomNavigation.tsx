/*
 * Builds the bottom rows of the sign-up and the log-in page. Each hands its own button to
 * BottomRow, which adds the one for the lobby when the remote configuration allows it. The sign-up
 * pushes the log-in page and the log-in pops itself, so going back and forth doesn't pile up
 * pages.
 */
import {SecondaryButton} from '@dfs/components/Buttons/SecondaryButton'
import {FirebaseRemoteConfigKeys} from '@dfs/enums/configuration'
import {goToLobby} from '@dfs/navigation/fantasySection'
import {useFirebaseService} from '@dfs/useCases/useService'
import {start} from '@platform/async/start'
import {useNavigation} from '@platform/navigation'
import type {ReactNode} from 'react'
import {View} from 'react-native'
import {logInPage} from '../logInPage'
import {themedStyles} from '../styles'

/** One way on, and the lobby where it is open to everybody. */
function BottomRow({children}: {children: ReactNode}) {
  // Turned into a real boolean below, since a bare empty string or 0 would otherwise be rendered
  // as a child of the View.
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
  return (
    <BottomRow>
      <SecondaryButton
        testID="onboarding.goToLogin"
        text={{i18nKey: 'onboarding.goToLogin'}}
        style={themedStyles.bottomButton}
        onPress={() => start(push(logInPage()))}
      />
    </BottomRow>
  )
}

/**
 * Counts on the log-in page lying on top of the sign-up: pop reveals whatever page is beneath.
 */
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
