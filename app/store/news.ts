import {makeNews} from '@platform/reads/news'
import {makeStoreNews} from '@platform/reads/storeNews'
import {store} from './store'

const {getState} = store

// Each of these is read in several ways, and changed by live events and presses.
export const contestNews = makeStoreNews(() => getState().contests)
export const questionNews = makeStoreNews(() => getState().questions)
export const choiceNews = makeStoreNews(() => getState().choices)
export const leagueNews = makeStoreNews(() => getState().leagues)
export const membershipNews = makeStoreNews(() => getState().leagueMemberships)
export const matchupNews = makeStoreNews(() => getState().matchups)
export const entryNews = makeStoreNews(() => getState().entries)

/** How many play in a group. */
export const countNews = makeNews<{_id: string; count: number}>()
