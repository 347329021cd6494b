import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {Products} from '@dfs/enums/products'
import {AuthenticationModes} from '@dfs/enums/users'
import {LibrarySetup} from '@dfs/setup/LibrarySetup'
import {Product} from '@dfs/setup/Product'
import {start} from '@platform/async/start'
import {type ComponentLayout, Navigation} from '@platform/navigation'

const {ONBOARDING, FORCE_UPDATE} = NAVIGATION_SCREENS

/** Each of these replaces everything, the host's own root included. */
function setRoot(...children: ComponentLayout[]): void {
  start(Navigation.setRoot({stack: {children}}))
}

export function goToForceAppUpdate(): void {
  setRoot({name: FORCE_UPDATE})
}

export function setOnboardingRoot(): void {
  setRoot({name: ONBOARDING.HOME})
}

/** For who wants to sign up; the host says where that is. */
export function goToOnboarding(): void {
  LibrarySetup.getInstance().navigation().goToOnboarding()
}

/** Log-in lies over the onboarding home, so that going back leads there. */
function nestedOnboarding(): ComponentLayout[] {
  const home = {name: ONBOARDING.HOME}
  const logIn: ComponentLayout = Product.select({
    [Products.ostrel]: {
      name: ONBOARDING.HOME,
      passProps: {mode: AuthenticationModes.LogIn},
    },
    default: {name: ONBOARDING.LOGIN},
  })
  return [home, logIn]
}

export function setNestedOnboardingRoot(): void {
  setRoot(...nestedOnboarding())
}

/** For another code, when the one that was typed is refused some steps later. */
export function goToPhoneCode(passProps: {
  hasAccount: boolean
  codeLength: number
}): void {
  const {HOME, VERIFY_PHONE_CODE} = ONBOARDING
  setRoot({name: HOME}, {name: VERIFY_PHONE_CODE, passProps})
}

export function goToResetPassword(passProps: {
  emailAddress?: string
  code?: string
}): void {
  setRoot(...nestedOnboarding(), {name: ONBOARDING.RESET_PASSWORD, passProps})
}
