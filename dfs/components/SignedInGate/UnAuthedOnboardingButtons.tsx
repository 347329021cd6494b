/*
 * Wraps content that needs an account: a signed-in player sees the children, anybody else a row
 * with a sign-up and a login button. UngatedWrapper makes the choice, and each button leads to its
 * own way into onboarding.
 */
import {PrimaryButton} from '@dfs/components/Buttons/PrimaryButton'
import {SecondaryButton} from '@dfs/components/Buttons/SecondaryButton'
import {goToOnboarding, setNestedOnboardingRoot} from '@dfs/navigation/roots'
import {COLORS} from '@dfs/styles/colors'
import {combineStyles} from '@dfs/styles/combineStyles'
import {scaledWidth} from '@dfs/styles/size'
import type {ReactNode} from 'react'
import {type StyleProp, View, type ViewStyle} from 'react-native'
import {UngatedWrapper} from './UngatedWrapper'

/** Offers to sign up or log in, in place of what only a signed-in player sees. */
export function UnAuthedOnboardingButtons({
  children,
  style,
}: {
  /**
   * Left out, a signed-in player gets an empty view that still carries the style.
   */
  children?: ReactNode
  /**
   * Goes on the outer view, so it applies to the children and the buttons alike.
   */
  style?: StyleProp<ViewStyle>
}) {
  // Built on each render, but mounted only when UngatedWrapper picks the fallback.
  const buttons = (
    <View style={themedStyles.row}>
      <PrimaryButton
        text={{i18nKey: 'lobby.unAuthenticated.signUp'}}
        style={themedStyles.button}
        onPress={goToOnboarding}
      />
      <SecondaryButton
        text={{i18nKey: 'lobby.unAuthenticated.login'}}
        style={themedStyles.button}
        onPress={setNestedOnboardingRoot}
      />
    </View>
  )
  return (
    <View style={style}>
      <UngatedWrapper fallback={buttons}>{children}</UngatedWrapper>
    </View>
  )
}

/**
 * Two buttons of 160 with margins of 4 on each side take 336 layout units.
 */
export const {styles: themedStyles} = combineStyles({
  defaultStyles: {
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      paddingVertical: scaledWidth(8),
      backgroundColor: COLORS.BASE_BACKGROUND,
    },
    button: {width: scaledWidth(160), marginHorizontal: scaledWidth(4)},
  },
})
