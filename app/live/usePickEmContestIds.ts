import {ContestTypeVariant} from '@app/constants/variants'
import {useRedux} from '@app/store'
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

/** The pick'em contests that are on, read for whoever is signed in. */
export function usePickEmContestIds(isSignedIn: boolean): string[] {
  const [contestIds, setContestIds] = useState<string[]>([])
  const catchUps = useRedux(state => state.ui.catchUps)

  // biome-ignore lint/correctness/useExhaustiveDependencies: there are others every day
  useEffect(() => {
    if (!isSignedIn) return
    return keepAsking(async () => setContestIds(await fetchPickEmContestIds()))
  }, [isSignedIn, catchUps])

  return contestIds
}
