import {ContestRenderTypes} from '@dfs/enums/contests'
import type {PickEmPrizeTypes} from '@dfs/enums/entries'
import type {PrizesPerGroup, Selections} from '@dfs/services/ContestService'
import {useStoreSelector} from '@dfs/store'
import {selectUserId} from '@dfs/store/selectors'
import {useAskAgain} from '@dfs/useCases/useAskAgain'
import {useNewestRead} from '@dfs/useCases/useNewestRead'
import {useConfigService, useContestService} from '@dfs/useCases/useService'
import {start} from '@platform/async/start'
import {useCallback, useEffect, useEffectEvent, useState} from 'react'

/** The most that the player may still stake on these picks, in cents. */
export function useGetMaxEntryFee({
  contestId,
  selections,
  prizeType,
  fallbackMaxEntryFee,
  prizesPerGroup,
  contestRenderType = ContestRenderTypes.multiLine,
  disableAutoLoad = false,
}: {
  contestId: string
  /** Pass the same record as long as the picks are the same. */
  selections?: Selections
  prizeType: PickEmPrizeTypes
  fallbackMaxEntryFee: number
  prizesPerGroup?: PrizesPerGroup
  contestRenderType?: ContestRenderTypes
  disableAutoLoad?: boolean
}) {
  const contestService = useContestService()
  const configService = useConfigService()
  const userId = useStoreSelector(selectUserId)
  // Only the server can say that nothing is left; a fallback of 0 stands for none.
  const fallback = fallbackMaxEntryFee || undefined
  const [maxEntryFee, setMaxEntryFee] = useState<number>()
  const {read, drop, isLoading, error} = useNewestRead()

  const getMaxEntryFee = useCallback(
    async (controller?: AbortController): Promise<number> => {
      if (!userId || !selections) return 0
      let fee = fallbackMaxEntryFee
      const {error: failure} = await read(
        own =>
          contestService.getMaxEntryFee({
            contestId,
            userId,
            groupId: configService.getValue<string>('defaults.groupId', ''),
            prizeType,
            selections,
            prizesPerGroup,
            controller: own,
          }),
        answer => {
          fee = answer.maxEntryFee ?? fallbackMaxEntryFee
          setMaxEntryFee(answer.maxEntryFee ?? fallback)
        },
        controller,
      )
      if (failure) setMaxEntryFee(fallback)
      return fee
    },
    [
      contestService,
      configService,
      read,
      contestId,
      userId,
      selections,
      prizeType,
      prizesPerGroup,
      fallbackMaxEntryFee,
      fallback,
    ],
  )

  const load = useEffectEvent(() => {
    setMaxEntryFee(known => known ?? fallback)
    start(getMaxEntryFee())
  })
  const picked = Object.keys(selections ?? {}).join()
  const {multiLine, wheels} = ContestRenderTypes
  const needsQuote =
    contestRenderType === multiLine || contestRenderType === wheels
  const isReady = !!picked && (!needsQuote || !!prizesPerGroup)

  // biome-ignore lint/correctness/useExhaustiveDependencies: another choice or quote has another maximum
  useEffect(() => {
    if (disableAutoLoad || !isReady) return
    load()
    return drop
  }, [
    disableAutoLoad,
    isReady,
    picked,
    prizeType,
    prizesPerGroup,
    contestRenderType,
    drop,
  ])

  useAskAgain(error, () => getMaxEntryFee())

  return {
    /** 0 until something is known. */
    maxEntryFee: maxEntryFee ?? 0,
    hasNothingLeft: maxEntryFee === 0,
    isLoading,
    getMaxEntryFee,
    error,
  }
}
