/*
 * Puts the fantasy part of the backend together: it first adds the contest queries to the backend,
 * then hands the same app and backend to each area in turn, so that all of them work on one shared
 * world.
 */
import type {Area} from '../Backend'
import {addContestQueries} from './contests/contestQueries'
import {contestRoutes} from './contests/contestRoutes'
import {questionTools} from './contests/questionTools'
import {quotes} from './contests/quotes'
import {entryRoutes} from './entries/entryRoutes'
import {lobby} from './lobby/lobby'
import {sportsbook} from './sportsbook'
import {deposits} from './wallet/deposits'
import {limits} from './wallet/limits'
import {walletRoutes} from './wallet/walletRoutes'
import {withdrawals} from './wallet/withdrawals'

/** The real-money fantasy games and their wallet. */
export const fantasy: Area = (app, backend) => {
  addContestQueries(backend)
  const areas = [
    lobby,
    contestRoutes,
    quotes,
    entryRoutes,
    questionTools,
    walletRoutes,
    deposits,
    withdrawals,
    limits,
    sportsbook,
  ]
  for (const area of areas) area(app, backend)
}
