import {type AccountsWorld, makeAccounts} from './accounts/accountsWorld'
import {
  type ConfigurationWorld,
  makeConfigurationWorld,
} from './configuration/configurationWorld'
import {type EliminationGame, makeGame} from './elimination/game'
import {type FantasyWorld, makeFantasyWorld} from './fantasy/fantasyWorld'
import type {GolfWorld} from './golf/golfWorld'
import {playSeason} from './golf/season/playSeason'

/**
 * Everything the back-end knows. Each area owns one member and may read the
 * others, so that no two answers contradict each other.
 */
export type World = {
  accounts: AccountsWorld
  configuration: ConfigurationWorld
  elimination: EliminationGame
  fantasy: FantasyWorld
  golf: GolfWorld
}

/** The same moment always makes the same world. */
export function makeWorld(now: Date): World {
  const accounts = makeAccounts(now)
  return {
    accounts,
    configuration: makeConfigurationWorld(),
    elimination: makeGame(now),
    fantasy: makeFantasyWorld(now),
    golf: playSeason(now, accounts),
  }
}
