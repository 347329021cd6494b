/*
 * Draws the banner that slides in at the top of the window when a live question calls for it.
 * Whether it is wanted comes from useNewQuestionToast; useSlideIn turns that wish into an offset
 * and tells when there is nothing to draw. The body of the banner opens the question, while the
 * cross only closes it.
 */
import {res} from '@app/constants/res'
import {Colors} from '@app/theme/Colors'
import {CloseIcon} from '@app/ui/CloseIcon'
import {PeltoText} from '@app/ui/PeltoText'
import {useReadOut} from '@platform/notice/useReadOut'
import {PressableOpacity} from '@platform/primitives/PressableOpacity'
import {Pulse} from '@platform/pulse'
import {widthPercentage} from '@platform/screen'
import {useI18n} from '@services/i18n/useI18n'
import {useEffect} from 'react'
import {Animated, StyleSheet} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {loadAlertSound} from './alertSound'
import {useNewQuestionToast} from './useNewQuestionToast'
import {useSlideIn} from './useSlideIn'

/**
 * With the cross at its default size of 24, presses count over about 54 by 54 units: 20 + 24 + 10
 * across and 10 + 24 + 20 down.
 */
const CROSS_REACH = {top: 10, left: 20, right: 10, bottom: 20}

/** The banner for a new live question, over everything else. */
export function PeltoToastView() {
  const {isShown, close, openQuestion} = useNewQuestionToast()
  const {isAway, offset} = useSlideIn(isShown)
  const i18n = useI18n()
  const {top} = useSafeAreaInsets()
  const readOut = useReadOut()
  // Runs once per mount, even while the banner is away, so the sound is ready before the first
  // question.
  useEffect(loadAlertSound, [])
  // Must stay below the hooks above, which React needs to run in the same order on each draw.
  if (isAway) return null

  // The inset is added here and padded away again in the content: with an inset of 50 and a share
  // of 180, the banner is 230 high and its text is centred in the lower 180.
  const height = top + widthPercentage(45)
  return (
    <Animated.View
      ref={readOut}
      role="alert"
      style={[styles.banner, {height, transform: [{translateX: offset}]}]}
    >
      <PressableOpacity
        activeOpacity={0.8}
        style={[styles.content, {paddingTop: top}]}
        onPress={openQuestion}
      >
        <PeltoText
          i18nKey="wagering.newQuestionAvailable"
          style={[styles.title, {fontSize: widthPercentage(6)}]}
        />
        <Pulse style={styles.pill}>
          <PeltoText
            i18nKey="wagering.checkItOut"
            style={[styles.label, {fontSize: widthPercentage(4)}]}
          />
        </Pulse>
      </PressableOpacity>
      <PressableOpacity
        accessibilityLabel={i18n.t('words.close')}
        hitSlop={CROSS_REACH}
        style={[styles.cross, {top: top + 12}]}
        onPress={close}
      >
        <CloseIcon color={Colors.darkGolfBlue} />
      </PressableOpacity>
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  banner: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    zIndex: 1000,
    backgroundColor: Colors.winningSliderBackground,
  },
  content: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 16,
  },
  cross: {position: 'absolute', right: 16},
  title: {
    color: Colors.darkGolfBlue,
    fontFamily: res.Fonts.FoundersGroteskSemiBold,
  },
  pill: {
    paddingVertical: 8,
    paddingHorizontal: 24,
    borderWidth: 1,
    borderRadius: 20,
    borderColor: Colors.peltoPink,
    backgroundColor: Colors.background,
  },
  label: {
    color: Colors.darkGolfBlue,
    fontFamily: res.Fonts.FoundersGroteskBold,
  },
})
