import {openWebView} from '@dfs/navigation/modals'
import {goToOnboarding, setNestedOnboardingRoot} from '@dfs/navigation/roots'
import {useIsSignedIn} from '@dfs/useCases/account/useIsSignedIn'
import {BottomBar} from './BottomBar'

/** The foot of the modals that explain a game. */
export function HowToPlayBottomBar({
  dismissModal,
  rulesUrl,
  showRules = false,
}: {
  dismissModal: () => void
  rulesUrl: string
  /** Also to those who aren't signed in. */
  showRules?: boolean
}) {
  const isSignedIn = useIsSignedIn()
  return (
    <BottomBar
      buttons={
        isSignedIn || showRules
          ? [
              {
                i18nKey: 'modals.howToPlay.fullRules',
                onPress: () => openWebView({source: rulesUrl}),
              },
              {i18nKey: 'modals.howToPlay.close', onPress: dismissModal},
            ]
          : [
              {i18nKey: 'modals.howToPlay.signUp', onPress: goToOnboarding},
              {
                i18nKey: 'modals.howToPlay.login',
                onPress: setNestedOnboardingRoot,
              },
            ]
      }
    />
  )
}
