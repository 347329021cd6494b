/*
 * Gets a quote for the stored picks from the contest service and keeps it in the store. The picks
 * and their multipliers are part of the read's key, so a change in either leads to a new read.
 * Callers get the quote back through the selectors, not from the read. An effect clears it when
 * there are too few picks or the read has failed.
 */
import {prizeDataFrom} from '@dfs/contests/multiLineQuote'
import {formatSelections} from '@dfs/contests/submission'
import {ContestRenderTypes} from '@dfs/enums/contests'
import {PickEmPrizeTypes} from '@dfs/enums/entries'
import {store, useSelected} from '@dfs/store'
import {
  selectPickEmChoiceMultipliers,
  selectPickEmPrizeData,
  selectPickEmRawMultipliers,
  selectPickEmSelections,
} from '@dfs/store/selectors'
import {addPrizeData, clearPrizeData} from '@dfs/store/slices/pickEm'
import {useRead} from '@platform/reads/useRead'
import {useEffect} from 'react'
import {useConfigService, useContestService} from '../useService'

/** With fewer picks nothing can be won. */
const LEAST_PICKS = 2

/** What the player's picks would pay, asked for anew with each change of them. */
export function useGetMultiLineMultipliers({
  contestId,
  isSecondary = false,
  contestRenderType = ContestRenderTypes.multiLine,
}: {
  contestId: string
  /** Only shows the quote that another screen keeps up to date. */
  isSecondary?: boolean
  contestRenderType?: ContestRenderTypes
}) {
  const contestService = useContestService()
  const configService = useConfigService()
  const contest = {contestId, contestRenderType}
  const multipliers = useSelected(selectPickEmPrizeData, contest)
  const rawMultipliers = useSelected(selectPickEmRawMultipliers, contest)
  const byChoice = useSelected(selectPickEmChoiceMultipliers, contest) ?? {}
  const picks = useSelected(selectPickEmSelections, contest) ?? {}
  // Both maps must be full enough: two picks of which only one has a known multiplier give false,
  // and no quote is asked for.
  const isEnough = [byChoice, picks].every(
    known => Object.keys(known).length >= LEAST_PICKS,
  )

  // An undefined key means that nothing is read.
  const {isReading, error, readNow} = useRead({
    key: isEnough
      ? ['fantasy', 'quote', contestId, contestRenderType, picks, byChoice]
      : undefined,
    joins: isSecondary,
    ask: async signal => {
      const groupId = configService.getValue<string>('defaults.groupId', '')
      const isWheel = contestRenderType === ContestRenderTypes.wheels
      const {prizesPerGroup, correlationFactorPerPrizeType} =
        await contestService.getMultiLineMultipliers({
          contestId,
          groupId,
          selections: formatSelections(picks),
          signal,
          ...(isWheel && {prizeType: PickEmPrizeTypes.wheels}),
        })
      const prizes = prizesPerGroup[groupId]
      // Thrown so that it becomes the read's error, which also clears the stored quote.
      if (!prizes) throw new Error('The quote lacks our group')
      return {
        prizeData: prizeDataFrom(prizes, correlationFactorPerPrizeType),
        rawMultipliers: prizesPerGroup,
      }
    },
    take: quote => store.dispatch(addPrizeData({...contest, ...quote})),
  })

  // A secondary user never clears, since the quote belongs to the screen that keeps it up to date.
  const hasNone = !isSecondary && (!isEnough || !!error)
  useEffect(() => {
    if (hasNone) store.dispatch(clearPrizeData({contestId, contestRenderType}))
  }, [hasNone, contestId, contestRenderType])

  return {
    multipliers,
    rawMultipliers,
    isLoading: isReading,
    error,
    getMultiLinePaytables: readNow,
  }
}
