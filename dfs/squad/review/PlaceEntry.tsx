/*
 * Offers the fee as a large amount and as pills, shows what the milestones pay for it, and ends in
 * the button that places the entry. Its state comes from the review: a pill chooses a fee, while
 * the amount itself and the last pill switch to typing, upon which the parent renders CustomFee in
 * place of this. If loading the milestones fails, a retry takes the place button's spot.
 */
import {PillButton} from '@dfs/components/Buttons/PillButton'
import {LoadingSpinner} from '@dfs/components/LoadingSpinner/LoadingSpinner'
import {TextWrapper} from '@dfs/components/TextWrapper/TextWrapper'
import {PlaceButton} from '@dfs/contests/PlaceButton'
import {useI18nService} from '@dfs/useCases/useService'
import {PressableOpacity} from '@platform/primitives/PressableOpacity'
import {View} from 'react-native'
import {SquadThresholdTable} from '../SquadThresholdTable'
import {ThresholdLoadingError} from '../ThresholdLoadingError'
import {styles} from './styles'
import type {SquadReview} from './useSquadReview'

const TEXTS = 'squad.reviewEntry'

/** The fee, what each milestone pays for it, and the button that pays. */
export function PlaceEntry({
  review,
  contestId,
}: {
  review: SquadReview
  contestId: string
}) {
  const i18nService = useI18nService()
  // The milestones lead to a table once some are shown, a spinner while there are none and nothing
  // has failed, and an error with a retry after a failure. A failed refetch keeps the table above
  // the error, since the shown ones outlive it.
  const {fee, milestones, canPlace, placeEntry} = review
  // With configured fees of 100 and 500, an entryFee of 500 selects its own pill and 750 selects
  // the last one, because isOther means a fee outside the configured list.
  const {entryFee, pills, startTyping} = fee
  return (
    <>
      <PressableOpacity
        accessibilityLabel={i18nService.t(`${TEXTS}.typeAmount`)}
        onPress={startTyping}
      >
        <TextWrapper
          interceptTouch
          i18nKey={`${TEXTS}.entryFee`}
          additionalOptions={{entryFee}}
          style={styles.fee}
        />
      </PressableOpacity>
      <View style={styles.pills}>
        {pills.map(amount => (
          <PillButton
            key={amount}
            title={i18nService.t(`${TEXTS}.defaultEntryFee`, {amount})}
            isSelected={fee.isFee(amount)}
            style={styles.pill}
            onPress={() => fee.choose(amount)}
          />
        ))}
        <PillButton
          title={i18nService.t(`${TEXTS}.otherEntryFee`)}
          isSelected={fee.isOther}
          style={styles.pill}
          onPress={startTyping}
        />
      </View>
      {milestones.shown ? (
        <SquadThresholdTable
          disableDirection
          contestId={contestId}
          thresholds={milestones.shown}
          highlightColumn="payouts"
          entryFee={entryFee}
        />
      ) : (
        !milestones.hasFailed && (
          <View style={styles.waiting}>
            <LoadingSpinner loading={milestones.isLoading} />
          </View>
        )
      )}
      {milestones.hasFailed ? (
        <ThresholdLoadingError
          isLoading={milestones.isLoading}
          tryAgain={milestones.tryAgain}
        />
      ) : (
        <PlaceButton
          isBusy={review.isBusy}
          isWaiting={review.isWaiting}
          fee={fee}
          canPlace={canPlace}
          odds={milestones.shown}
          text={`${TEXTS}.${review.isReady ? 'submitButton' : 'disabledButton'}`}
          style={styles.button}
          onPress={placeEntry}
        />
      )}
    </>
  )
}
