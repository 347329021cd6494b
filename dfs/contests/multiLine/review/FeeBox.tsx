/*
 * Draws the box in which the fee is typed, with the possible payout in a second half once there is
 * one. A press anywhere on the box focuses the field, so the whole box works as the input. What is
 * typed goes through the setters of review.fee, and the payout for it returns in review.
 */
import {EntryFeeInput} from '@dfs/components/EntryFeeInput/EntryFeeInput'
import {TextWrapper} from '@dfs/components/TextWrapper/TextWrapper'
import {FeeNews} from '@dfs/contests/FeeNews'
import {useSendGAEntryFeeEvents} from '@dfs/useCases/attribution/useSendGAEntryFeeEvents'
import type {TextInputElement} from '@platform/primitives'
import {useRef} from 'react'
import {Pressable, View} from 'react-native'
import type {Review} from './EntryPanel'
import {styles} from './styles'

const TEXTS = 'pickSelection.multiLineReviewEntry'

/** The fee as it is typed, and what the entry would pay for it. */
export function FeeBox({review}: {review: Review}) {
  // Without a payout its half isn't rendered, and the fee's half, which has flex 1, takes the full
  // width.
  const {fee, payout} = review
  // Once the maximum is exceeded, the label changes to another text and to the error colour;
  // maxEntryFee is passed to both texts.
  const {entryFee, maxEntryFee, hasExceededMax} = fee
  // Sent from two places, the field's onPressIn and the box's onPress. The focus check in onPress
  // keeps one press on the field from being counted by both.
  const {sendEntryFeeKeyboardInputEvent} = useSendGAEntryFeeEvents()
  // A second ref next to fee.field: this one gives the element that can be asked for its focus and
  // given it.
  const input = useRef<TextInputElement>(null)
  return (
    <Pressable
      accessible={false}
      tabIndex={-1}
      style={[styles.fee, entryFee && styles.chosenFee]}
      onPress={() => {
        // A browser tells the box of a press on the field, too.
        if (input.current?.isFocused()) return
        input.current?.focus()
        sendEntryFeeKeyboardInputEvent()
      }}
    >
      <FeeNews fee={fee} />
      <View style={styles.feeHalf}>
        <TextWrapper
          interceptTouch
          i18nKey={`${TEXTS}.${hasExceededMax ? 'entryFeeExceeded' : 'entryFee'}`}
          additionalOptions={{maxEntryFee}}
          style={[styles.label, hasExceededMax && styles.exceeded]}
        />
        <EntryFeeInput
          ref={fee.field}
          entryFeeRef={input}
          onPressIn={sendEntryFeeKeyboardInputEvent}
          entryFee={entryFee}
          setEntryFee={fee.set}
          setExceededMax={fee.setExceededMax}
          {...fee.limits}
          style={styles.input}
          textStyle={styles.inputText}
          prependStyle={!entryFee && styles.invisible}
        />
      </View>
      {payout && (
        <View style={styles.feeHalf}>
          <TextWrapper
            interceptTouch
            i18nKey={`${TEXTS}.payout.${review.prizeType}`}
            style={styles.label}
          />
          <TextWrapper
            interceptTouch
            i18nKey={`${TEXTS}.buttons.potentialPayout`}
            additionalOptions={{potentialPayout: payout}}
            style={styles.payout}
          />
        </View>
      )}
    </Pressable>
  )
}
