/*
 * Derives the schema's table from the library's, renaming one key.
 */
import {SportsDataStatistics as library} from '../statistics'
import type {ValueOf} from '../valueOf'

/**
 * Takes the old key out, so the result holds its value once; a second copy would fail the test.
 */
const {PLAYER_180S, ...sameKeys} = library

export const SportsDataStatistics = {...sameKeys, PLAYER_180_S: PLAYER_180S}
export type SportsDataStatistics = ValueOf<typeof SportsDataStatistics>
