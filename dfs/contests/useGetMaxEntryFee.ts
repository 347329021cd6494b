import {ContestRenderTypes} from '@dfs/enums/contests'
import type {PickEmPrizeTypes} from '@dfs/enums/entries'
import type {PrizesPerGroup, Selections} from '@dfs/services/ContestService'
import {useStoreSelector} from '@dfs/store'
import {selectUserId} from '@dfs/store/selectors'
import {useConfigService, useContestService} from '@dfs/useCases/useService'
import {readNow} from '@platform/reads'
import type {Subject} from '@platform/reads/subject'
import {useRead} from '@platform/reads/useRead'
import isEmpty from 'lodash/isEmpty'
import {useState} from 'react'

/** The most that the player may still stake on these picks, in cents. */
export function useGetMaxEntryFee({
  contestId,
  selections = {},
  prizeType,
  fallbackMaxEntryFee,
  prizesPerGroup,
  contestRenderType = ContestRenderTypes.multiLine,
}: {
  contestId: string
  selections?: Selections
  prizeType: PickEmPrizeTypes
  fallbackMaxEntryFee: number
  /** What the picks were quoted. Without it, nothing but a squad's maximum is read by itself. */
  prizesPerGroup?: PrizesPerGroup
  contestRenderType?: ContestRenderTypes
}) {
  const contestService = useContestService()
  const configService = useConfigService()
  const userId = useStoreSelector(selectUserId)

  const picks = {contestId, prizeType, selections, prizesPerGroup}
  const subject: Subject<number> = {
    key:
      userId && !isEmpty(selections)
        ? ['fantasy', 'max fee', picks]
        : undefined,
    ask: async signal => {
      const groupId = configService.getValue<string>('defaults.groupId', '')
      const asked = {...picks, userId, groupId, signal}
      return (await contestService.getMaxEntryFee(asked)).maxEntryFee
    },
  }
  const isReady =
    !!prizesPerGroup || contestRenderType === ContestRenderTypes.squad
  const {answer, isLoading, isReading, error} = useRead({
    ...subject,
    key: isReady ? subject.key : undefined,
  })

  // The last one stays until that of other picks is known.
  const [known, keep] = useState<number>()
  const newest = error ? undefined : answer
  if (!isLoading && newest !== known) keep(newest)

  return {
    /** 0 until something is known. */
    maxEntryFee: known ?? fallbackMaxEntryFee,
    /** Only the server can say so. */
    hasNothingLeft: known === 0,
    isLoading: isReading,
    getMaxEntryFee: async () => (await readNow(subject)) ?? 0,
    error,
  }
}
