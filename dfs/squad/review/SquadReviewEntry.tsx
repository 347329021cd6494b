/*
 * Puts the chosen squad above a panel where the fee is set and the entry is placed. useSquadReview
 * is called once here and its result is passed down, so the header, the typing view and the
 * placing view act on the same fee and milestones. The fee's isCustom decides which of the two
 * views is rendered.
 */
import {ModalHeader} from '@dfs/components/ModalHeader/ModalHeader'
import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import type {ScreenProps} from '@platform/navigation'
import {ScrollView} from '@platform/primitives'
import {useRef, useState} from 'react'
import {View} from 'react-native'
import {filledSlots} from '../bottomBar/slots'
import {SquadTiles} from '../SquadTiles'
import type {MarkedThreshold} from '../thresholds'
import {CustomFee} from './CustomFee'
import {FeeHeader} from './FeeHeader'
import {PlaceEntry} from './PlaceEntry'
import {styles} from './styles'
import {useSquadReview} from './useSquadReview'

/** Where a squad becomes a paid entry. */
export function SquadReviewEntry({
  componentId,
  contestId,
  thresholds,
}: ScreenProps & {
  contestId: string
  /**
   * The milestones as quoted before this screen; without them the review shows the first ones it
   * fetches.
   */
  thresholds?: readonly MarkedThreshold[] | null
}) {
  const review = useSquadReview({componentId, contestId, thresholds})
  const [hasTooltip, setHasTooltip] = useState(false)
  // Remembers what the touch found, as hideTooltip runs before the info button's press. With the
  // tooltip open it stores true and hides it, and the press then sets !true, so it stays hidden;
  // from closed, the press sets !false and opens it.
  const hadTooltip = useRef(false)
  /** Any touch hides it, one on its own button included. */
  const hideTooltip = () => {
    hadTooltip.current = hasTooltip
    setHasTooltip(false)
    // Returning true would claim the touch here and keep it from the buttons and pills below.
    return false
  }
  return (
    <View style={styles.screen}>
      <ModalHeader
        componentId={componentId}
        title={{i18nKey: 'squad.reviewEntry.title'}}
      />
      <ScrollView
        keyboardShouldPersistTaps="handled"
        // The panel rises with the keyboard by itself.
        automaticallyAdjustKeyboardInsets={false}
        contentContainerStyle={styles.scrolled}
      >
        <View
          // What is being placed stays as it was sent.
          style={[styles.entry, review.isBusy && styles.resting]}
          onStartShouldSetResponderCapture={hideTooltip}
        >
          <SquadTiles slots={filledSlots(contestId, review.picks)} />
          <View style={styles.panel}>
            <FeeHeader
              review={review}
              hasTooltip={hasTooltip}
              toggleTooltip={() => setHasTooltip(!hadTooltip.current)}
            />
            {review.fee.isCustom ? (
              <CustomFee review={review} />
            ) : (
              <PlaceEntry review={review} contestId={contestId} />
            )}
          </View>
        </View>
      </ScrollView>
    </View>
  )
}

SquadReviewEntry.screenName = NAVIGATION_SCREENS.SQUAD.REVIEW_ENTRY
