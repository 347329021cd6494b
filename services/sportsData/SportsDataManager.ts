/*
 * Builds a manager over the sports data service from its three method names.
 */
import {managerOver} from '@services/registry/managerOver'
import type {SportsDataService} from './SportsDataService'

export class SportsDataManager extends managerOver<SportsDataService>()(
  'sportsDataService',
  ['getPlayers', 'getTeams', 'getGames'],
) {}
