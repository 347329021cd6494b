import type {ContestSchedule} from '@services/shared/records'
import {
  createContext,
  type Dispatch,
  type SetStateAction,
  useContext,
} from 'react'

export type ScheduleType = 'tournament' | 'featured' | 'playoff'

export type LeagueData = {
  /** As typed. */
  name?: string
  size?: number
  /** Says what is ticked at first, also of tournaments that come later. */
  scheduleType?: ScheduleType
  /** Once the player has changed that. */
  selectedTournaments?: ContestSchedule
}

export type WantedLeague = {
  groupName: string
  contestIds: ContestSchedule | undefined
  groupSize: number
}

type CreateLeagueFlow = {
  leagueData: LeagueData
  setLeagueData: Dispatch<SetStateAction<LeagueData>>
  /** The player's leagues before. */
  knownIds: readonly string[]
}

/** Lives as long as the flow is shown. */
export const CreateLeagueContext = createContext<CreateLeagueFlow>({
  leagueData: {},
  setLeagueData: () => {},
  knownIds: [],
})

export const useCreateLeagueContext = () => useContext(CreateLeagueContext)
