import {useRedux} from '@app/store'
import {selectCurrentLeagueId} from '@app/store/selectors'
import {useKept} from '@platform/visit/useKept'
import {useWagerDesk} from './WagerDesk'

/** What is chosen of a question or a list, also after a reload, unless it was being placed. */
export function useKeptChoice(place: string) {
  const leagueId = useRedux(selectCurrentLeagueId)
  const {underWay} = useWagerDesk()
  return useKept<string | undefined>(
    `golf choice ${leagueId} ${place}`,
    undefined,
    choiceId => !choiceId || !(choiceId in underWay),
  )
}
