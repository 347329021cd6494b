/*
 * Calls makeAttempts once on loading, so its importers share the result.
 */
import {type Attempt, makeAttempts} from '@dfs/services/makeAttempts'

export const beginPaidAttempt = makeAttempts()

export type PaidAttempt = Attempt
