import {prizeDataFrom} from '@dfs/contests/multiLineQuote'
import {quoteReadOf} from '@dfs/contests/quoteReads'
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
import {start} from '@platform/async/start'
import {sameValue} from '@platform/store/sameValue'
import {useCallback, useEffect, useSyncExternalStore} from 'react'
import {useAskAgain} from '../useAskAgain'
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
  const byChoice = useSelected(selectPickEmChoiceMultipliers, contest)
  const {read, drop, watch, state} = quoteReadOf(contest)
  const {isLoading, error} = useSyncExternalStore(watch, state)

  const getMultiLinePaytables = useCallback(
    async ({controller}: {controller?: AbortController} = {}) => {
      const view = {contestId, contestRenderType}
      const picksNow = () => selectPickEmSelections(view)(store.getState())
      const asked = picksNow()
      if (Object.keys(asked ?? {}).length < LEAST_PICKS) return
      // Another screen may have asked for newer picks meanwhile.
      const isStillAsked = () => sameValue(asked, picksNow())
      const groupId = configService.getValue<string>('defaults.groupId', '')
      const isWheel = contestRenderType === ContestRenderTypes.wheels

      const {error: failure} = await read(
        async own => {
          const {prizesPerGroup, correlationFactorPerPrizeType} =
            await contestService.getMultiLineMultipliers({
              contestId,
              groupId,
              selections: formatSelections(asked ?? {}),
              controller: own,
              ...(isWheel && {prizeType: PickEmPrizeTypes.wheels}),
            })
          const prizes = prizesPerGroup[groupId]
          if (!prizes) throw new Error('The quote lacks our group')
          return {
            prizeData: prizeDataFrom(prizes, correlationFactorPerPrizeType),
            rawMultipliers: prizesPerGroup,
          }
        },
        quote => {
          if (isStillAsked()) store.dispatch(addPrizeData({...view, ...quote}))
        },
        controller,
      )
      if (!failure) return
      if (isStillAsked()) store.dispatch(clearPrizeData(view))
      return {error: failure}
    },
    [contestService, configService, read, contestId, contestRenderType],
  )

  useEffect(() => {
    if (isSecondary) return
    drop()
    if (Object.keys(byChoice ?? {}).length < LEAST_PICKS) {
      store.dispatch(clearPrizeData({contestId, contestRenderType}))
      return
    }
    const controller = new AbortController()
    start(getMultiLinePaytables({controller}))
    return () => controller.abort()
  }, [
    byChoice,
    isSecondary,
    contestId,
    contestRenderType,
    getMultiLinePaytables,
    drop,
  ])

  useAskAgain(isSecondary ? null : error, () => getMultiLinePaytables())

  return {multipliers, rawMultipliers, isLoading, error, getMultiLinePaytables}
}
