/*
 * Lists the picks and below them either the fee panel or the way back to picking more. Data and
 * actions come from one call of `useWheelsReview`, and its result is handed on to the panel, so
 * both show the same state. While `hasLegs` is false no panel is drawn, and with it there is no
 * button to pay with. The only state kept here is when the hint was opened.
 */
import {PrimaryButton} from '@dfs/components/Buttons/PrimaryButton'
import {DismissKeyboardView} from '@dfs/components/Inputs/DismissKeyboardView'
import {TextWrapper} from '@dfs/components/TextWrapper/TextWrapper'
import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {ReloadEntry} from '@dfs/contests/multiLine/review/ReloadEntry'
import {PickScroll} from '@dfs/contests/PickScroll'
import {LogoHeader} from '@dfs/wheels/LogoHeader'
import type {ScreenProps} from '@platform/navigation'
import {PressableOpacity} from '@platform/primitives/PressableOpacity'
import {useState} from 'react'
import {View} from 'react-native'
import {EntrySelection, EntrySelectionPlaceholder} from './EntrySelection'
import {FeePanel} from './FeePanel'
import {styles} from './styles'
import {useWheelsReview} from './useWheelsReview'

/** The last look at the picks before a spin is paid for. */
export function WheelsReviewEntry({
  componentId,
  contestId,
}: ScreenProps & {contestId: string}) {
  const review = useWheelsReview({componentId, contestId})
  const {picks, hasLegs, fee, isBusy, close, removePick} = review
  // The hint goes with the next thing that the player does.
  const moment = `${fee.entryFee} ${fee.isTyping}`
  // Keeps the moment at which the hint was opened instead of a flag. Opened at "500 false", it is
  // gone as soon as the fee is 1000, since "1000 false" no longer matches, and no effect is needed
  // to reset it.
  const [hintedAt, setHintedAt] = useState<string>()
  const hasHint = hintedAt === moment

  // Called only when there are enough picks. A failed load replaces the whole panel, so no fee can
  // be chosen or paid until a retry has worked.
  const panel = () =>
    review.hasFailed ? (
      <ReloadEntry isLoading={review.isLoading} onPress={review.retry} />
    ) : (
      <FeePanel
        review={review}
        hasHint={hasHint}
        toggleHint={() => setHintedAt(hasHint ? undefined : moment)}
      />
    )

  // A press that nothing else takes clears the hint. Picks are keyed by their question, which
  // occurs once among them, so removing one leaves the other bars mounted. The placeholder and the
  // button below it both close the review.
  return (
    <DismissKeyboardView onPress={() => setHintedAt(undefined)}>
      <View style={styles.screen}>
        <LogoHeader componentId={componentId} />
        <PickScroll
          shown={picks.length}
          keyboardShouldPersistTaps="handled"
          style={[styles.picks, isBusy && styles.resting]}
          contentContainerStyle={styles.pickList}
        >
          {picks.map(pick => (
            <EntrySelection
              key={pick.questionId}
              isPromo={pick.isPromo}
              playerTitle={pick.playerTitle}
              questionTitle={pick.questionTitle}
              playerImage={pick.playerImage}
              cancelButton={() => removePick(pick)}
            />
          ))}
          {!hasLegs && (
            <>
              <PressableOpacity onPress={close}>
                <EntrySelectionPlaceholder />
              </PressableOpacity>
              <TextWrapper
                i18nKey="wheels.reviewEntry.makeMorePicks"
                style={styles.morePicks}
              />
              <PrimaryButton
                text={{i18nKey: 'wheels.reviewEntry.addAPickButton'}}
                style={styles.button}
                onPress={close}
              />
            </>
          )}
        </PickScroll>
        {hasLegs && panel()}
      </View>
    </DismissKeyboardView>
  )
}

WheelsReviewEntry.screenName = NAVIGATION_SCREENS.WHEELS.REVIEW_ENTRY
