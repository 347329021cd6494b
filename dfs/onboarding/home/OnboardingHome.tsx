/*
 * Lays out the first onboarding page: hero, method tabs, the form of the chosen method and the
 * bottom content. For one product SocialOnboarding takes the place of all this. The mode decides
 * about the way back: in sign-up mode the top bar button and useWayBack both lead to the golf app,
 * in log-in mode neither is set up.
 */
import arrowLeft from '@dfs/assets/arrowLeft.png'
import {FormPage} from '@dfs/components/FormPage/FormPage'
import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {Products} from '@dfs/enums/products'
import {AuthenticationMethods, AuthenticationModes} from '@dfs/enums/users'
import {ProductSelect} from '@dfs/icons/ProductSelect'
import {showGolf} from '@dfs/navigation/golfRoot'
import {useStoreSelector} from '@dfs/store'
import {selectRegistrationMethod} from '@dfs/store/selectors'
import {type Options, useButtonPressed, useWayBack} from '@platform/navigation'
import {EmailForms} from '../forms/EmailForms'
import {PhoneForms} from '../forms/PhoneForms'
import {SocialOnboarding} from '../social/SocialOnboarding'
import {AuthenticationMethodSelector} from './AuthenticationMethodSelector'
import {OnboardingCarousel} from './OnboardingCarousel'
import {SignUpBottomContent} from './SignUpBottomContent'
import {useHomeServices} from './useHomeServices'

/**
 * Ties the button in the options to its handler in the component, so both must use this same id.
 */
const LEAVE = 'leaveOnboarding'

/**
 * Without a mode both places act as for a sign-up: the component fills in the default, and the
 * options, which don't, test for LogIn alone.
 */
type Props = {mode?: AuthenticationModes}

/** Where every way into a fantasy account starts. */
export function OnboardingHome({mode = AuthenticationModes.SignUp}: Props) {
  // Called above the choice of product, so it also runs when SocialOnboarding is shown.
  useHomeServices(mode)
  const method = useStoreSelector(selectRegistrationMethod)
  useButtonPressed(buttonId => {
    if (buttonId === LEAVE) showGolf()
  })
  useWayBack(mode === AuthenticationModes.LogIn ? undefined : showGolf)

  // Any method but e-mail, an unset one included, leads to the phone form.
  return (
    <ProductSelect
      overrides={{[Products.ostrel]: <SocialOnboarding mode={mode} />}}
    >
      <FormPage>
        <OnboardingCarousel />
        <AuthenticationMethodSelector />
        {method === AuthenticationMethods.EMAIL_PASSWORD ? (
          <EmailForms />
        ) : (
          <PhoneForms />
        )}
        <SignUpBottomContent />
      </FormPage>
    </ProductSelect>
  )
}

OnboardingHome.screenName = NAVIGATION_SCREENS.ONBOARDING.HOME

/**
 * The onboarding replaces the golf app, so nothing lies under its first page: whom a
 * link has led here finds the way back in this button.
 */
OnboardingHome.options = ({mode}: Props): Options =>
  mode === AuthenticationModes.LogIn
    ? {}
    : {
        topBar: {
          leftButtons: [
            {id: LEAVE, icon: arrowLeft, accessibilityLabel: 'Back'},
          ],
        },
      }
