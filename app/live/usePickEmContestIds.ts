import {ContestTypeVariant} from '@app/constants/variants'
import {keepAsking} from '@platform/async/untilAnswered'
import {managers} from '@services/registry/managers'
import {answered} from '@services/shared/answered'
import {useEffect, useState} from 'react'

async function fetchPickEmContestIds(): Promise<string[]> {
  const {contests} = await answered(
    managers
      .get('contestManager')
      .getContests({statuses: ['active', 'upcoming'], apiVersion: 'v4'}),
  )
  return (contests ?? [])
    .filter(({type}) => type === ContestTypeVariant.pickEm)
    .map(({_id}) => _id)
}

/**
 * The pick'em contests of this run, read once. At a cold start the first read
 * comes too early; `isReady` says when the next one can succeed.
 */
export function usePickEmContestIds(isReady: boolean): string[] {
  const [contestIds, setContestIds] = useState<string[]>()

  // biome-ignore lint/correctness/useExhaustiveDependencies: being ready asks at once
  useEffect(() => {
    if (contestIds) return
    return keepAsking(async () => setContestIds(await fetchPickEmContestIds()))
  }, [contestIds, isReady])

  return contestIds ?? NONE
}

const NONE: string[] = []
