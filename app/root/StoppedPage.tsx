/*
 * Draws a title, a text and at most one button in the middle of a full page. It keeps no state:
 * LoadFailure and MinVersion hand in words already translated, and whoever draws it says when the
 * button is busy.
 */
import {res} from '@app/constants/res'
import {Colors} from '@app/theme/Colors'
import {Button} from '@app/ui/Button'
import {Notice} from '@platform/notice/Notice'
import {ActivityIndicator, Text} from '@platform/primitives'
import {StyleSheet} from 'react-native'

/** Says why the app goes no further, and offers the one thing that helps. */
export function StoppedPage({
  title,
  text,
  button,
  isBusy = false,
  onPress,
}: {
  title: string
  text: string
  /**
   * The button's label. While busy, an activity indicator stands in its place.
   */
  button: string
  /**
   * Blocks further presses while an attempt is running. It shows only together with onPress, since
   * otherwise no button is drawn.
   */
  isBusy?: boolean
  /** Without it there is nothing to offer. */
  onPress?: () => void
}) {
  return (
    <Notice style={styles.page}>
      <Text style={styles.title}>{title}</Text>
      <Text style={styles.text}>{text}</Text>
      {onPress && (
        <Button
          containerStyle={styles.button}
          disabled={isBusy}
          onPress={onPress}
        >
          {isBusy ? (
            <ActivityIndicator color={Colors.white} />
          ) : (
            <Text style={styles.label}>{button}</Text>
          )}
        </Button>
      )}
    </Notice>
  )
}

/**
 * The button's least height and width keep it from shrinking when the label gives way to the
 * indicator.
 */
const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 16,
    padding: 32,
    backgroundColor: Colors.background,
  },
  title: {
    color: Colors.darkBlue,
    fontFamily: res.Fonts.SuperetteMedium,
    fontSize: 28,
    textAlign: 'center',
  },
  text: {
    color: Colors.darkBlue,
    fontFamily: res.Fonts.FoundersGroteskRegular,
    fontSize: 18,
    textAlign: 'center',
  },
  button: {
    justifyContent: 'center',
    minHeight: 48,
    minWidth: 200,
    borderRadius: 12,
    backgroundColor: Colors.darkBlue,
  },
  label: {
    color: Colors.white,
    fontFamily: res.Fonts.FoundersGroteskMedium,
    fontSize: 18,
    textAlign: 'center',
  },
})
