import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {Products} from '@dfs/enums/products'
import {AuthenticationModes} from '@dfs/enums/users'
import {Product} from '@dfs/setup/Product'
import {start} from '@platform/async/start'
import {type ComponentLayout, Navigation} from '@platform/navigation'

const {ONBOARDING, MAIN, CONFIG_ERROR, FORCE_UPDATE} = NAVIGATION_SCREENS

/** Each of these replaces everything, the host's own root included. */
function setRoot(...children: ComponentLayout[]): void {
  start(Navigation.setRoot({stack: {children}}))
}

/** Starts the library again from its own first screen. */
export function startApp(): void {
  setRoot({name: MAIN, options: {topBar: {visible: false}}})
}

export function goToConfigFailure(): void {
  setRoot({name: CONFIG_ERROR})
}

export function goToForceAppUpdate(): void {
  setRoot({name: FORCE_UPDATE})
}

export function setOnboardingRoot(): void {
  setRoot({name: ONBOARDING.HOME})
}

export const goToOnboarding = setOnboardingRoot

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

export function goToResetPassword(passProps: {
  emailAddress?: string
  code?: string
}): void {
  setRoot(...nestedOnboarding(), {name: ONBOARDING.RESET_PASSWORD, passProps})
}
