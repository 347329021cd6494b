import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import type {ModalOptions} from '@dfs/setup/hostTypes'
import type {EntryOwner} from '@dfs/store/records'
import {isDefined} from '@platform/values/isDefined'

/** The entry that a message or a link leads to, if it is named in full. */
export function namedEntry({
  entryId,
  contestId,
  user,
}: Record<string, unknown>): ModalOptions | undefined {
  if (!isDefined(entryId) || !isDefined(contestId)) return undefined
  return {
    screen: NAVIGATION_SCREENS.ENTRIES.MODAL,
    props: {
      entryId: String(entryId),
      contestId: String(contestId),
      user: (user ?? null) as EntryOwner | null,
    },
  }
}
