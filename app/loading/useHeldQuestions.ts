/*
 * Has useRead load the held questions of whichever contest is the current one.
 */
import {useRedux} from '@app/store'
import {selectCurrentContestId} from '@app/store/selectors'
import {useRead} from '@platform/reads/useRead'
import {heldQuestions} from './heldQuestions'

export function useHeldQuestions(): void {
  useRead(heldQuestions(useRedux(selectCurrentContestId)))
}
