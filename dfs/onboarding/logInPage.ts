import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {Products} from '@dfs/enums/products'
import {AuthenticationModes} from '@dfs/enums/users'
import {Product} from '@dfs/setup/Product'
import type {ComponentLayout} from '@platform/navigation'

const {HOME, LOGIN} = NAVIGATION_SCREENS.ONBOARDING

/** For players who have an account. The partner edition has one screen for both ways in. */
export const logInPage = (email?: string) =>
  Product.select<ComponentLayout>({
    [Products.ostrel]: {
      name: HOME,
      passProps: {mode: AuthenticationModes.LogIn},
    },
    default: {name: LOGIN, passProps: {email}},
  })
