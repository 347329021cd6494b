/*
 * Draws one white, pill-shaped button for a way to sign in, with an icon slot before its label.
 * The slot holds a spinner while busy, a drawn phone for the phone type, and otherwise a picture
 * whose address comes from the configuration.
 */
import {useConfig} from '@app/config/useConfig'
import {Colors} from '@app/theme/Colors'
import {Button} from '@app/ui/Button'
import {Icon} from '@app/ui/Icon'
import {PeltoFastImage} from '@app/ui/PeltoFastImage'
import {PeltoText} from '@app/ui/PeltoText'
import {ActivityIndicator} from '@platform/primitives'
import {StyleSheet, View} from 'react-native'
import {styles as buttonStyles} from '../kit/buttonStyles'
import {COLUMN, W} from '../kit/measures'
import type {Provider} from './providers'

/**
 * All but 'phone' are looked up among the configured icons, so a new type needs an entry there or
 * a branch of its own in the button.
 */
export type SocialLoginType = Provider | 'email' | 'phone'

type SocialLoginButtonProps = {
  text: string
  onPress: () => void
  type: SocialLoginType
  /** For a long label. */
  leftAlign?: boolean
  disabled?: boolean
  /**
   * Swaps the icon for the spinner and sets aria-busy, but doesn't block presses; for that the
   * caller passes disabled as well.
   */
  isBusy?: boolean
}

export function SocialLoginButton({
  text,
  onPress,
  type,
  leftAlign = false,
  disabled,
  isBusy = false,
}: SocialLoginButtonProps) {
  // Without a configuration this is undefined, and the label then stands beside an empty picture.
  const icons = useConfig()?.defaults?.providers
  return (
    <Button
      aria-busy={isBusy}
      disabled={disabled}
      containerStyle={[styles.pill, leftAlign && styles.leftAligned]}
      onPress={onPress}
    >
      <View style={styles.icon}>
        {isBusy ? (
          <ActivityIndicator color={Colors.darkGolfBlue} />
        ) : type === 'phone' ? (
          <Icon name="phone" size={30} color={Colors.darkGolfBlue} />
        ) : (
          <PeltoFastImage
            url={icons?.[type]}
            resizeMode="contain"
            style={styles.icon}
          />
        )}
      </View>
      <PeltoText style={styles.label}>{text}</PeltoText>
    </Button>
  )
}

/**
 * The icon's box is 30 by 30 whatever it holds, so the label doesn't shift when the spinner comes
 * and goes. With a W of 400 the left padding is 80, or 40 when left-aligned.
 */
const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    width: COLUMN,
    minHeight: 46,
    paddingLeft: W / 5,
    borderRadius: 30,
    backgroundColor: Colors.white,
  },
  leftAligned: {paddingLeft: W / 10},
  icon: {width: 30, height: 30, justifyContent: 'center'},
  label: {
    ...buttonStyles.buttonText,
    fontSize: 0.04 * W,
    color: Colors.darkGolfBlue,
  },
})
