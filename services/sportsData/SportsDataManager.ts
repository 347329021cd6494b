import {managerOver} from '@services/registry/managerOver'
import type {SportsDataService} from './SportsDataService'

export class SportsDataManager extends managerOver<SportsDataService>()(
  'sportsDataService',
  {
    getPlayers: ['league', 'playerIds', 'apiVersion', 'view'],
    getTeams: ['league', 'teamIds', 'apiVersion'],
    getGames: ['league', 'gameIds', 'view', 'apiVersion'],
  },
) {}
