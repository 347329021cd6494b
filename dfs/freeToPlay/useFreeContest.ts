/*
 * Joins three sources into the answers of one free contest: the contest from its fetch, the
 * player's entry from the store, and what was typed, which is kept under the contest's id. A read
 * fetches contest and entry side by side and puts both into the store, from where the entry comes
 * back through the selector. The caller says how an entry turns into answers and how entered and
 * typed ones combine; saving is left to useSaveEntry.
 */
import {titleOverride} from '@dfs/navigation/titles'
import {getUserId} from '@dfs/services/signedInUser'
import {store, useSelected} from '@dfs/store'
import type {FantasyContest, FantasyEntry} from '@dfs/store/records'
import {selectContestEntry} from '@dfs/store/selectors'
import {setContest} from '@dfs/store/slices/contests'
import {setEntry} from '@dfs/store/slices/entries'
import {useClientBackendService} from '@dfs/useCases/useService'
import {start} from '@platform/async/start'
import {useNavigation} from '@platform/navigation'
import {useRead} from '@platform/reads/useRead'
import {useKept} from '@platform/visit/useKept'
import isEmpty from 'lodash/isEmpty'
import {useEffect, useMemo} from 'react'
import {type FreeContestType, useSaveEntry} from './useSaveEntry'

export type FreeContestProps = {
  contestId: string
  /** What the top bar says already. */
  title?: string
}

type ByQuestion<Answer> = Readonly<Record<string, Answer>>

/**
 * A free contest, the one entry that the player may have in it, and what they have typed
 * since.
 */
export function useFreeContest<
  Contest extends FantasyContest,
  Answer extends Record<string, unknown>,
>({
  contestId,
  title,
  type,
  fetchContest,
  answersIn,
  combine,
}: FreeContestProps & {
  type: FreeContestType
  fetchContest: () => Promise<{contest?: Contest; error: Error | null}>
  /** Nothing without an entry. The same function each time. */
  answersIn: (entry: FantasyEntry | null) => ByQuestion<Answer> | undefined
  /** What was typed stays, whatever is entered elsewhere. The same function each time. */
  combine: (
    contest: Contest,
    entered: ByQuestion<Answer> | undefined,
    typed: ByQuestion<Answer>,
  ) => ByQuestion<Answer>
}) {
  const clientBackendService = useClientBackendService()
  const {mergeOptions} = useNavigation()
  const entry = useSelected(selectContestEntry, {contestId})

  /** It may have been made or changed elsewhere, or by a press that got no answer. */
  const readEntry = async () => {
    const {entries} = await clientBackendService.getFTPEntryHistoryRest({
      userId: getUserId() ?? '',
    })
    const own = entries.find(found => found.contestId === contestId)
    // Without an entry for this contest the store stays as it is, so one already there is not
    // removed.
    if (own) store.dispatch(setEntry({entry: own}))
  }

  const {
    answer: contest,
    hasFailed,
    readNow,
  } = useRead({
    key: ['fantasy', 'free contest', contestId],
    ask: async () => {
      // If either of the two rejects, the whole read fails, even when the contest itself has come.
      const [{contest, error}] = await Promise.all([
        fetchContest(),
        readEntry(),
      ])
      // fetchContest can hand its error back as a result; throwing it makes the read count as
      // failed.
      if (!contest) throw error ?? new Error('No such free contest')
      return contest
    },
    take: contest => store.dispatch(setContest({contest})),
  })

  // A title that was passed in stays, and the contest's own is set only in its absence.
  const ownTitle = title ? undefined : contest?.title
  useEffect(() => {
    const options = titleOverride(ownTitle)
    if (options) start(mergeOptions(options))
  }, [mergeOptions, ownTitle])

  const entered = useMemo(() => answersIn(entry), [answersIn, entry])
  const [typed, setTyped] = useKept<ByQuestion<Answer>>(
    `typed answers of ${contestId}`,
    {},
  )
  const answers = useMemo(
    () => (contest ? combine(contest, entered, typed) : {}),
    [contest, combine, entered, typed],
  )
  const hasEntered = !!entered
  const {isEditing, isSaving, save} = useSaveEntry({
    type,
    contestId,
    hasEntered,
    hasTyped: !isEmpty(typed),
    readEntry,
  })

  // A failed refresh is not reported while there is a contest to show.
  return {
    contest,
    hasFailed: hasFailed && !contest,
    reload: readNow,
    hasEntered,
    answers,
    setTyped,
    isEditing,
    isSaving,
    // Combines anew with the entry that save hands over, which may be newer than the one this
    // render saw. What was typed is still that of this render.
    submit: () =>
      save(own => (contest ? combine(contest, answersIn(own), typed) : {})),
  }
}
