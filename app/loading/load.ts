import {type GolfThunk, store} from '@app/store'
import type {Subject} from '@platform/reads/asking'

/**
 * A part of the store and the work that fills it: for `useRead` while somebody looks at it,
 * for `readNow` and `readSoon` when something has changed. Nothing is loaded while one of the
 * things that it is of isn't known.
 */
export const load = <Result>(
  name: string,
  of: readonly (string | number | boolean | null | undefined)[],
  work: () => GolfThunk<Result>,
): Subject<Result> => ({
  key: of.some(part => part === undefined || part === null || part === '')
    ? undefined
    : ['golf', name, ...of],
  ask: () => store.dispatch(work()),
})
