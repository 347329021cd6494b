/*
 * Shows the fee part of the review: news about the fee, a header line with hint, the amounts to
 * choose from, and the button that places the entry. All of it is driven by the review object from
 * the screen above, which also owns the hint. Typing swaps the tiles for an input, and the header
 * text and the back arrow change with it.
 */
import {LoadingSpinner} from '@dfs/components/LoadingSpinner/LoadingSpinner'
import {Tooltip} from '@dfs/components/Tooltip/Tooltip'
import {FeeNews} from '@dfs/contests/FeeNews'
import {PlaceButton} from '@dfs/contests/PlaceButton'
import {LeftArrowIcon} from '@dfs/icons/interface'
import {Information} from '@dfs/icons/messages'
import {COLORS} from '@dfs/styles/colors'
import {scaledWidth} from '@dfs/styles/size'
import {useKeyboardHeight} from '@dfs/useCases/screen/useKeyboardHeight'
import {useI18nService} from '@dfs/useCases/useService'
import {isIOS} from '@platform/device/os'
import {useWayBack} from '@platform/navigation'
import {ScrollView, Text} from '@platform/primitives'
import {PressableOpacity} from '@platform/primitives/PressableOpacity'
import {View} from 'react-native'
import {CustomFee} from './CustomFee'
import {FeeTiles} from './FeeTiles'
import {styles} from './styles'
import type {useWheelsReview} from './useWheelsReview'

const TEXTS = 'wheels.reviewEntry'

/** What a spin costs, and the button that pays for it. */
export function FeePanel({
  review,
  hasHint,
  toggleHint,
}: {
  review: ReturnType<typeof useWheelsReview>
  hasHint: boolean
  toggleHint: () => void
}) {
  const i18nService = useI18nService()
  const keyboardHeight = useKeyboardHeight()
  const {fee, maxMultiplier, isLoading, isBusy} = review
  const {entryFee, minEntryFee, maxEntryFee, isTyping, isUsedUp} = fee
  // A forced fee can't be left for the tiles, so it gets neither the arrow nor a handler for going
  // back.
  const canStopTyping = isTyping && !fee.isForced
  // Called on every render with a changing argument, because a hook must not be called
  // conditionally.
  useWayBack(canStopTyping ? fee.stopTyping : undefined)
  // Only a last limit of 'min' selects the text about the minimum; any other value, or none, gives
  // the general one.
  const limit =
    fee.lastLimit === 'min' ? 'chooseCustomAmountMin' : 'chooseCustomAmount'
  // While typing, or when the fee is fixed or used up, the header shows the text about the limits
  // instead of asking for a choice.
  const hasChoice = !isTyping && !fee.isFixed && !isUsedUp
  // On iOS the panel is raised by the keyboard's height while typing. The scroll view below has
  // its own keyboard insets turned off, so the height isn't added twice.
  const liftedBy = isIOS && isTyping ? keyboardHeight : 0

  // Called as a function, not rendered as a component: a component created on each render would be
  // a new type to React, which would then remount the input and lose its focus.
  const amounts = () => {
    // Asked first, so that a fee which is still loading shows the spinner whatever else is set.
    if (isLoading) {
      return (
        <View style={styles.waiting}>
          <LoadingSpinner loading />
        </View>
      )
    }
    if (isUsedUp) return null
    // Both take the same props, which is why one line can render either.
    const Amounts = isTyping ? CustomFee : FeeTiles
    return <Amounts fee={fee} maxMultiplier={maxMultiplier} isBusy={isBusy} />
  }

  // With taps set to "handled", a press on a tile counts even while the keyboard is open, instead
  // of merely closing it.
  return (
    <View style={[styles.panel, {marginBottom: liftedBy}]}>
      <FeeNews fee={fee} />
      <View style={styles.panelHeader}>
        {canStopTyping && (
          <PressableOpacity
            accessibilityLabel={i18nService.t('wheels.back')}
            hitSlop={scaledWidth(12)}
            style={styles.back}
            onPress={fee.stopTyping}
          >
            <LeftArrowIcon
              width={scaledWidth(24)}
              color={COLORS.PRIMARY_TEXT}
            />
          </PressableOpacity>
        )}
        <Text style={styles.label}>
          {i18nService.t(`${TEXTS}.${hasChoice ? 'chooseAmount' : limit}`, {
            maxEntryFee,
            minEntryFee,
          })}
        </Text>
        <View style={styles.info}>
          {hasHint && (
            <View style={styles.hint}>
              <Tooltip
                text={i18nService.t('pickSelection.review.info')}
                containerStyle={styles.bubble}
              />
            </View>
          )}
          <PressableOpacity
            accessibilityLabel={i18nService.t(`${TEXTS}.aboutAmount`)}
            hitSlop={scaledWidth(12)}
            onPress={toggleHint}
          >
            <Information
              width={scaledWidth(18)}
              color={COLORS.SECONDARY_TEXT}
            />
          </PressableOpacity>
        </View>
      </View>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        automaticallyAdjustKeyboardInsets={false}
        style={styles.amounts}
      >
        {amounts()}
      </ScrollView>
      <PlaceButton
        isBusy={isBusy}
        isWaiting={isLoading}
        fee={fee}
        canPlace={review.canPlace}
        odds={maxMultiplier}
        text={`${TEXTS}.${entryFee?.gt(0) ? 'submitEntryButton' : 'chooseAmountButton'}`}
        style={styles.button}
        onPress={review.placeEntry}
      />
    </View>
  )
}
