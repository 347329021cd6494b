/*
 * Fills the screen with a banner, an enlarged spinner and two lines of text. It has no state,
 * timer or callback of its own, so whoever opens it must also close it.
 */
import {LoadingSpinner} from '@dfs/components/LoadingSpinner/LoadingSpinner'
import {FONT_WEIGHTS} from '@dfs/constants/fonts'
import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {COLORS} from '@dfs/styles/colors'
import {combineStyles} from '@dfs/styles/combineStyles'
import {scaledWidth} from '@dfs/styles/size'
import {Typography} from '@dfs/styles/typography'
import {useI18nService} from '@dfs/useCases/useService'
import type {Options} from '@platform/navigation'
import {Text} from '@platform/primitives'
import {View} from 'react-native'
import {UserProfileBanner} from '../banner/UserProfileBanner'

/**
 * The start of both translation keys, as in `wallet.paymentProcessing.almostThere`.
 */
const TEXTS = 'wallet.paymentProcessing'

/** Covers the deposit screen until the money has come; only that screen closes it. */
export function PaymentProcessing() {
  const i18nService = useI18nService()
  return (
    <View style={styles.screen}>
      <UserProfileBanner displayDepositButton={false} />
      <View style={styles.half}>
        <LoadingSpinner loading indicator={styles.spinner} />
      </View>
      <View style={[styles.half, styles.texts]}>
        <Text style={styles.title}>
          {i18nService.t(`${TEXTS}.almostThere`)}
        </Text>
        <Text style={styles.text}>{i18nService.t(`${TEXTS}.pleaseWait`)}</Text>
      </View>
    </View>
  )
}

PaymentProcessing.screenName = NAVIGATION_SCREENS.WALLET.PAYMENT_PROCESSING
// The back button in the bar, the tabs, the hardware button, the back gesture and the swipe on a
// modal are separate ways out, and each needs its own switch. One left on would be enough to
// uncover the deposit screen.
PaymentProcessing.options = {
  topBar: {backButton: {visible: false}},
  bottomTabs: {visible: false},
  // Under it a second deposit could begin while the first one is on its way.
  hardwareBackButton: {popStackOnPress: false, dismissModalOnPress: false},
  popGesture: false,
  modal: {swipeToDismiss: false},
} satisfies Options

/**
 * Both halves have `flex: 1` and so share the height under the banner equally. The spinner grows
 * by a transform, which leaves the layout around it unchanged.
 */
const {styles} = combineStyles({
  defaultStyles: {
    screen: {flex: 1, backgroundColor: COLORS.BLACK},
    half: {flex: 1},
    spinner: {transform: [{scale: 2}]},
    texts: {paddingHorizontal: scaledWidth(20)},
    title: {
      ...Typography.TITLE,
      fontSize: scaledWidth(24),
      fontWeight: FONT_WEIGHTS.BOLD,
      color: COLORS.WHITE,
    },
    text: {
      ...Typography.BODY,
      marginTop: scaledWidth(50),
      color: COLORS.PLACEHOLDER_TEXT,
      textAlign: 'center',
    },
  },
})
