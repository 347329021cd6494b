import {ContestTypeVariant} from '@app/constants/variants'
import {useRedux} from '@app/store'
import {useRead} from '@platform/reads/useRead'
import {managers} from '@services/registry/managers'
import {answered} from '@services/shared/answered'

const NONE: string[] = []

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
  const {answer} = useRead({
    key: isSignedIn ? ['golf', 'pickEm contests'] : undefined,
    ask: fetchPickEmContestIds,
    // There are others every day.
    refresh: useRedux(state => state.ui.catchUps),
  })
  return answer ?? NONE
}
