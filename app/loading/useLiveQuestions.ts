import {useConfig} from '@app/config/useConfig'
import {useRedux} from '@app/store'
import {selectCurrentContestId} from '@app/store/selectors'
import {useRead} from '@platform/reads/useRead'
import {liveQuestions} from './liveQuestions'

/** Loads the current contest's live questions; events tell only of later ones. */
export function useLiveQuestions(): void {
  const url = useConfig()?.defaults?.urls?.graphql
  useRead(liveQuestions(url, useRedux(selectCurrentContestId)))
}
