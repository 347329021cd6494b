import {useRedux} from '@app/store'
import {selectCurrentLeagueId} from '@app/store/selectors'
import {keep, recall} from '@platform/visit'
import {useEffect, useState} from 'react'
import {useWagerDesk} from './WagerDesk'

/** What is chosen of a question or a list, also after a reload, unless it was being placed. */
export function useKeptChoice(place: string) {
  const name = `golf choice ${useRedux(selectCurrentLeagueId)} ${place}`
  const {underWay} = useWagerDesk()
  const [choiceId, setChoiceId] = useState(
    () => recall(name) as string | undefined,
  )
  useEffect(
    () =>
      keep(name, () =>
        choiceId && choiceId in underWay ? undefined : choiceId,
      ),
    [name, choiceId, underWay],
  )
  return [choiceId, setChoiceId] as const
}
