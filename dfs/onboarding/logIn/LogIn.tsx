/*
 * Lays out the log-in page: logo, method tabs, the form of the chosen method, the way back to the
 * sign-up and a notice about problem gambling. The method comes from the store, so the tab picked
 * on the sign-up page is still picked here.
 */
import {FormPage} from '@dfs/components/FormPage/FormPage'
import {TextWrapper} from '@dfs/components/TextWrapper/TextWrapper'
import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {AuthenticationMethods} from '@dfs/enums/users'
import {pageOptions} from '@dfs/navigation/pageOptions'
import {useStoreSelector} from '@dfs/store'
import {selectRegistrationMethod} from '@dfs/store/selectors'
import {EmailLogin} from '../forms/EmailLogin'
import {PhoneForms} from '../forms/PhoneForms'
import {AuthenticationMethodSelector} from '../home/AuthenticationMethodSelector'
import {LoginBottomNavigation} from '../home/BottomNavigation'
import {LoginHeroHeader} from '../home/LoginHeroHeader'
import {themedStyles} from '../styles'

/** For players who have an account. */
export function LogIn({email}: {email?: string}) {
  // The email prop serves the e-mail form alone. If the phone tab is chosen, it has no effect
  // until the player switches over and EmailLogin mounts with it.
  const method = useStoreSelector(selectRegistrationMethod)
  return (
    <FormPage>
      <LoginHeroHeader />
      <AuthenticationMethodSelector />
      {method === AuthenticationMethods.EMAIL_PASSWORD ? (
        <EmailLogin email={email} />
      ) : (
        <PhoneForms forLogin />
      )}
      <LoginBottomNavigation />
      <TextWrapper
        i18nKey="legalDisclaimers.gamblingProblem"
        style={themedStyles.footer}
      />
    </FormPage>
  )
}

// The options are fixed here, whereas those of the onboarding's home depend on its mode.
LogIn.screenName = NAVIGATION_SCREENS.ONBOARDING.LOGIN
LogIn.options = pageOptions('onboarding.logIn.topBarText')
