/*
 * Lays out the lower panel of the review screen from one review object: a scrolling part with the
 * problem, balance, fee and prize types, and below it the buttons, which don't scroll. The panel
 * keeps no state itself; the boxes inside get the same review object and call its functions, and
 * the new values come back through the next render.
 */
import {PrimaryButton} from '@dfs/components/Buttons/PrimaryButton'
import {TextWrapper} from '@dfs/components/TextWrapper/TextWrapper'
import {PlaceButton} from '@dfs/contests/PlaceButton'
import {PickEmPrizeTypes} from '@dfs/enums/entries'
import {useStoreSelector} from '@dfs/store'
import {selectUserBalance} from '@dfs/store/selectors'
import {useKeyboardHeight} from '@dfs/useCases/screen/useKeyboardHeight'
import {start} from '@platform/async/start'
import {isIOS} from '@platform/device/os'
import {Notice} from '@platform/notice/Notice'
import {ScrollView} from '@platform/primitives'
import {View} from 'react-native'
import {FeeBox} from './FeeBox'
import {FeePills} from './FeePills'
import {PrizeTypeBox} from './PrizeTypeBox'
import {styles} from './styles'
import {usePanelSpace} from './usePanelSpace'
import type {useReviewEntry} from './useReviewEntry'

const TEXTS = 'pickSelection.multiLineReviewEntry'

/**
 * Derived from the hook, so a field added there reaches the boxes that import this type. They
 * import it as a type only, which leaves no import cycle at run time.
 */
export type Review = ReturnType<typeof useReviewEntry>

/** What the entry costs and pays, and the button that places it. */
export function EntryPanel({review}: {review: Review}) {
  const {problem, quote, prizeType, isBusy, canPlace, placeEntry, close} =
    review
  // The dashes stand in only for a missing balance: with ?? a balance of 0 is still shown as 0.
  const balance = useStoreSelector(selectUserBalance)?.currentBalance ?? '--'
  // Besides the margin, this decides whether the fee pills are shown: they give up their room as
  // soon as the height isn't 0.
  const keyboardHeight = useKeyboardHeight()
  // On iOS the whole panel moves up by the keyboard's height. The scroll view's own keyboard
  // insets are switched off, or room would be made twice.
  const marginBottom = isIOS ? keyboardHeight : 0
  const isCoverage = prizeType === PickEmPrizeTypes.flex
  // True brings the button for adding picks. It is also the key of PlaceButton, so a change makes
  // React mount a new one and drop the old one's state.
  const needsPicks = !!problem || !quote
  return (
    <View
      style={[styles.panel, {paddingBottom: usePanelSpace(), marginBottom}]}
    >
      <ScrollView
        keyboardShouldPersistTaps="handled"
        automaticallyAdjustKeyboardInsets={false}
        style={styles.choices}
        contentContainerStyle={styles.choiceList}
      >
        {problem && (
          <Notice>
            <TextWrapper {...problem} style={styles.problem} />
          </Notice>
        )}
        <TextWrapper
          i18nKey={`${TEXTS}.balance`}
          additionalOptions={{balance}}
          style={styles.balance}
        />
        <FeeBox review={review} />
        {keyboardHeight === 0 && <FeePills review={review} />}
        <View accessibilityRole="radiogroup" style={styles.prizeTypes}>
          <PrizeTypeBox type={PickEmPrizeTypes.default} review={review} />
          <PrizeTypeBox type={PickEmPrizeTypes.flex} review={review} />
        </View>
        {(quote?.correlationFactor ?? 1) !== 1 && (
          <TextWrapper
            i18nKey={`${TEXTS}.correlationAdjusted`}
            style={styles.note}
          />
        )}
      </ScrollView>
      <PlaceButton
        // Without the other button it stands in its place.
        key={String(needsPicks)}
        isBusy={isBusy}
        isWaiting={review.isWaiting}
        fee={review.fee}
        canPlace={canPlace}
        odds={quote}
        text={`${TEXTS}.buttons.submit`}
        style={[styles.button, isCoverage && styles.coverageButton]}
        onPress={placeEntry}
      />
      {needsPicks && (
        <PrimaryButton
          text={{i18nKey: `${TEXTS}.buttons.addPicks`}}
          style={styles.button}
          onPress={() => start(close())}
        />
      )}
    </View>
  )
}
