/*
 * Offers another spin, a different amount or closing, in a drawer that slides up after a spin. It
 * stays mounted while hidden, so its state has to be put right each time it opens. A press on the
 * paid button passes only when the drawer is shown, its quote has stood unchanged for a while, and
 * no earlier press or payment is running.
 */
import {PrimaryButton} from '@dfs/components/Buttons/PrimaryButton'
import {SecondaryButton} from '@dfs/components/Buttons/SecondaryButton'
import {GAEvents} from '@dfs/enums/analytics'
import {ContestRenderTypes} from '@dfs/enums/contests'
import type {Amount} from '@dfs/formats/decimals'
import {useAppDispatch, useStoreSelector} from '@dfs/store'
import {selectUserBalance} from '@dfs/store/selectors'
import {clearPicks} from '@dfs/store/slices/pickEm'
import {
  useGoogleAnalyticsService,
  useI18nService,
} from '@dfs/useCases/useService'
import {start} from '@platform/async/start'
import {useHasSettled} from '@platform/async/useHasSettled'
import {Navigation} from '@platform/navigation'
import {ScrollView, Text} from '@platform/primitives'
import {useEffect, useState} from 'react'
import Animated, {
  cancelAnimation,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {DRAWER_HEIGHT, styles} from './drawerStyles'

const SLIDE_MS = 300

/** What a player may do after a spin. */
export function SpinAgainDrawer({
  showDrawer,
  spinAgain,
  entryFee,
  quote,
  isLoading,
  contestId,
  componentId,
}: {
  showDrawer: boolean
  spinAgain: () => Promise<void>
  /** In cents. */
  entryFee: Amount
  /** What the next spin may pay. */
  quote: unknown
  isLoading: boolean
  contestId: string
  /** Of the spin's page. */
  componentId: string
}) {
  const i18nService = useI18nService()
  const analytics = useGoogleAnalyticsService()
  const dispatch = useAppDispatch()
  const balance = useStoreSelector(selectUserBalance)?.currentBalance
  const {bottom} = useSafeAreaInsets()
  const [isPressed, setIsPressed] = useState(false)
  const [wasShown, setWasShown] = useState(showDrawer)
  // Compares with the last render, so that a press from the previous round no longer blocks the
  // button when the drawer opens again.
  if (wasShown !== showDrawer) {
    setWasShown(showDrawer)
    if (showDrawer) setIsPressed(false)
  }

  // The value is false while hidden and text while shown, so both opening and a different quote
  // start the wait. As text, a new quote object with the same content counts as no change.
  const hasSettled = useHasSettled(showDrawer && JSON.stringify(quote))
  const slide = useSharedValue(0)
  useEffect(() => {
    slide.set(withTiming(showDrawer ? 1 : 0, {duration: SLIDE_MS}))
    return () => cancelAnimation(slide)
  }, [showDrawer, slide])
  // The bottom inset is added here and again as padding of the choices, so they stay clear of the
  // system's bar.
  const height = DRAWER_HEIGHT + bottom
  // With a height of 400, the drawer is 400 down and out of its area at 0, 100 down at 0.75, and
  // in place at 1.
  const slid = useAnimatedStyle(() => ({
    transform: [{translateY: (1 - slide.get()) * height}],
  }))

  // All three choices call this, but only the paid button is disabled by isPressed. The analytics
  // call is not awaited, so it holds up nothing.
  const press = (event: GAEvents) => {
    setIsPressed(true)
    start(analytics.logEvent(event))
  }
  // Until the drawer is shown and settled it takes no touches, and while hidden it is also kept
  // from screen readers, because it is still in the tree.
  return (
    <Animated.View
      aria-hidden={!showDrawer}
      importantForAccessibility={showDrawer ? 'auto' : 'no-hide-descendants'}
      style={[
        styles.drawer,
        {height},
        !(showDrawer && hasSettled) && {pointerEvents: 'none'},
        slid,
      ]}
    >
      <ScrollView
        contentContainerStyle={[styles.choices, {paddingBottom: bottom}]}
      >
        <Text style={styles.balance}>
          {i18nService.t('wheels.balance', {balance})}
        </Text>
        <PrimaryButton
          text={
            isLoading
              ? {i18nKey: 'pickSelection.review.processing'}
              : {i18nKey: 'wheels.spinAgain', additionalOptions: {entryFee}}
          }
          disabled={isLoading || isPressed || !hasSettled}
          visualDisable={isPressed && !isLoading}
          style={styles.button}
          onPress={() => {
            press(GAEvents.WHEELS_RESULTS_SPIN_AGAIN)
            // Frees the button whether the spin succeeds or fails, so a failed one can be tried
            // again.
            start(spinAgain().finally(() => setIsPressed(false)))
          }}
        />
        <SecondaryButton
          text={{i18nKey: 'wheels.chooseDifferentAmount'}}
          disabled={isLoading}
          style={[styles.button, styles.otherAmount]}
          onPress={() => {
            press(GAEvents.WHEELS_RESULTS_DIFFERENT_AMOUNT)
            // Goes back to the review with the picks still in the store; only closing clears them.
            start(Navigation.pop(componentId))
          }}
        />
        <SecondaryButton
          text={{i18nKey: 'wheels.close'}}
          disabled={isLoading}
          style={[styles.button, styles.close]}
          onPress={() => {
            // The picks go before the modal is dismissed, so what lies behind it no longer finds
            // them in the store.
            dispatch(
              clearPicks({
                contestId,
                contestRenderType: ContestRenderTypes.wheels,
              }),
            )
            press(GAEvents.WHEELS_RESULTS_CLOSE)
            start(Navigation.dismissModal(componentId))
          }}
        />
      </ScrollView>
    </Animated.View>
  )
}
