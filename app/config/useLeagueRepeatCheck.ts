import {useConfig} from './useConfig'

/** Whether a league can go on for another season. */
export const useLeagueRepeatCheck = () =>
  useConfig()?.defaults?.settings?.leagueRepeatAvailable
