import type {ContestRenderTypes} from '@dfs/enums/contests'
import {openWebView} from '@dfs/navigation/modals'
import {goToOnboarding, setNestedOnboardingRoot} from '@dfs/navigation/roots'
import {useIsSignedIn} from '@dfs/useCases/account/useIsSignedIn'
import {BottomBar} from './BottomBar'

/** What a modal that explains a game may be opened with; each takes what it needs. */
export type RulesProps = {
  contestId?: string
  contestRenderType?: ContestRenderTypes
  /** Also to those who aren't signed in. */
  showRules?: boolean
}

/** The foot of the modals that explain a game. */
export function HowToPlayBottomBar({
  dismissModal,
  rulesUrl,
  showRules = false,
}: Pick<RulesProps, 'showRules'> & {
  dismissModal: () => void
  rulesUrl: string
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
