import {matchupFinders} from './matchups'
import {scheduleRows} from './scheduleRows'

/** All that the app works out from league matchups. */
export const MatchupUtils = {...matchupFinders, ...scheduleRows}
