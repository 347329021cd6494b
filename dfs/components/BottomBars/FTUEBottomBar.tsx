import {goToOnboarding, setNestedOnboardingRoot} from '@dfs/navigation/roots'
import {useIsSignedIn} from '@dfs/useCases/account/useIsSignedIn'
import {BottomBar} from './BottomBar'

/** The foot of the modals that greet a player at a game's first opening. */
export function FTUEBottomBar({dismissModal}: {dismissModal: () => void}) {
  const isSignedIn = useIsSignedIn()
  return (
    <BottomBar
      buttons={
        isSignedIn
          ? [{i18nKey: 'modals.ftue.close', onPress: dismissModal}]
          : [
              {i18nKey: 'modals.ftue.signUp', onPress: goToOnboarding},
              {i18nKey: 'modals.ftue.login', onPress: setNestedOnboardingRoot},
            ]
      }
    />
  )
}
