/*
 * Joins the picks and prize settings of the store with the multipliers from the server, and shows
 * the outcome in a bar that opens the review when pressed. What it shows is settled by legsOf,
 * which counts the picks, and missingText, which says what is wrong. The bar is up only while
 * there is at least one leg.
 */
import {FixedShadow} from '@dfs/components/FixedShadow/FixedShadow'
import {SlideUp} from '@dfs/components/SlideUp/SlideUp'
import {ContestRenderTypes} from '@dfs/enums/contests'
import {PickEmPrizeTypes} from '@dfs/enums/entries'
import {AngleUp} from '@dfs/icons/AngleUp'
import {useSelected} from '@dfs/store'
import {
  selectMultiLinePrizeProperties,
  selectPickEmSelections,
} from '@dfs/store/selectors'
import {COLORS} from '@dfs/styles/colors'
import {scaledWidth} from '@dfs/styles/size'
import {useGetMultiLineMultipliers} from '@dfs/useCases/contests/useGetMultiLineMultipliers'
import {PressableOpacity} from '@platform/primitives/PressableOpacity'
import {useDeferredValue} from 'react'
import {View} from 'react-native'
import {InvalidEntryInfo} from './InvalidEntryInfo'
import {MultiLineEntryPreview} from './MultiLineEntryPreview'
import {legsOf, missingText} from './preview'
import {styles} from './styles'
import {useOpenReview} from './useOpenReview'
import {WheelsEntryPreview} from './WheelsEntryPreview'

/** What the picks would pay, or what they lack. It keeps their quote up to date. */
export function MultiLineBottomBar({
  contestId,
  contestRenderType = ContestRenderTypes.multiLine,
}: {
  contestId: string
  contestRenderType?: ContestRenderTypes
}) {
  const contest = {contestId, contestRenderType}
  const {prizeType, minLegs, maxLegs} = useSelected(
    selectMultiLinePrizeProperties,
    contest,
  )
  const picks = useSelected(selectPickEmSelections, contest)
  const {multipliers, error, ...read} = useGetMultiLineMultipliers(contest)
  // A failed read counts as finished. Otherwise, with enough legs and no quote, missingText would
  // return nothing and the bar would seem to be loading still, instead of saying that it was
  // unable to load.
  const isLoading = read.isLoading && !error

  const quote = multipliers?.[prizeType]
  // A quote's count wins over the stored one: with 4 picks and eligibleAnswers of 3 there are 3
  // legs. Until a quote comes, the stored picks are counted.
  const legs = legsOf(quote, Object.keys(picks ?? {}).length)
  const isWheel =
    contestRenderType === ContestRenderTypes.wheels ||
    prizeType === PickEmPrizeTypes.wheels
  const isCoverage = prizeType === PickEmPrizeTypes.flex
  const openReview = useOpenReview(contest, {isWheel, legs, maxLegs})
  // With minLegs of 3 and 2 legs this asks for one more pick, whether or not a quote is there.
  const missing = missingText({
    prizeType,
    legs,
    minLegs,
    isLoading,
    hasFailed: !!error,
    quote,
  })

  // The missing text goes first, for wheels too, so a preview appears only when nothing is
  // lacking.
  const content = () => {
    if (missing) return <InvalidEntryInfo missing={missing} />
    if (isWheel) return <WheelsEntryPreview />
    return (
      <MultiLineEntryPreview
        currentLegs={legs}
        quote={quote}
        isLoading={isLoading}
        isCoverage={isCoverage}
      />
    )
  }
  // A pick is drawn first, and the bar after it.
  return useDeferredValue(
    <SlideUp
      isShown={legs > 0}
      style={[styles.place, isWheel && styles.wheelsPlace]}
    >
      <FixedShadow style={[styles.shadow, isCoverage && styles.coverageShadow]}>
        <PressableOpacity
          activeOpacity={0.8}
          style={[styles.bar, isCoverage && styles.coverageBar]}
          onPress={openReview}
        >
          <View style={styles.angle}>
            <AngleUp width={scaledWidth(18)} color={COLORS.SECONDARY_TEXT} />
          </View>
          {content()}
        </PressableOpacity>
      </FixedShadow>
    </SlideUp>,
  )
}
