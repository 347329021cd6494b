import {type GolfThunk, store} from '@app/store'
import type {Subject} from '@platform/reads/subject'

/**
 * A part of the store and the work that fills it: for `useRead` while somebody looks at it,
 * for `readNow` and `readSoon` when something has changed. Nothing is loaded while one of the
 * things that it is of isn't known yet: it is undefined, or an empty id. Where there may be none
 * for good, that needs a value of its own.
 */
export const load = <Result>(
  name: string,
  of: readonly (string | number | boolean | undefined)[],
  work: () => GolfThunk<Result>,
): Subject<Result> => ({
  key: of.some(part => part === undefined || part === '')
    ? undefined
    : ['golf', name, ...of],
  ask: () => store.dispatch(work()),
})
