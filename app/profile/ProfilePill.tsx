/*
 * Draws a wide, rounded button that swaps its content for a small spinner while its press is under
 * way. The one busy flag does three things together: it disables the button, marks it as busy for
 * screen readers and replaces the children. The caller's style comes last in the list, so it wins
 * over the shape and the colours set here.
 */
import {res} from '@app/constants/res'
import {wp} from '@app/domain/screenShares'
import {Palette} from '@app/theme/Palette'
import {Button} from '@app/ui/Button'
import {Spinner} from '@app/ui/Spinner'
import type {ReactNode} from 'react'
import {type StyleProp, StyleSheet, type ViewStyle} from 'react-native'

type ProfilePillProps = {
  onPress: () => void
  /** Its press is under way. */
  isBusy?: boolean
  style?: StyleProp<ViewStyle>
  children: ReactNode
}

/** The wide button of the profile's pages. */
export function ProfilePill({
  onPress,
  isBusy = false,
  style,
  children,
}: ProfilePillProps) {
  return (
    <Button
      aria-busy={isBusy}
      containerStyle={[profilePill.shape, styles.button, style]}
      disabled={isBusy}
      onPress={onPress}
    >
      {isBusy ? <Spinner size="small" /> : children}
    </Button>
  )
}

/**
 * Exported so that the sponsor's frame and the button labels keep the same look as this pill. The
 * height follows from the width: a pill 342 wide is 342 / 4.75 = 72 high.
 */
export const profilePill = StyleSheet.create({
  shape: {aspectRatio: 4.75, borderRadius: wp(50), width: '90%'},
  label: {
    color: Palette.profile.buttonText,
    fontFamily: res.Fonts.FoundersGroteskMedium,
    fontSize: wp(4.5),
    textAlign: 'center',
  },
})

const styles = StyleSheet.create({
  button: {
    alignItems: 'center',
    backgroundColor: Palette.profile.lightBackground,
    borderColor: Palette.profile.imageBackground,
    borderWidth: 0.56,
    justifyContent: 'center',
    overflow: 'hidden',
    paddingHorizontal: wp(5),
  },
})
