import type {ContestSchedule, Group} from '@services/shared/records'
import {
  createContext,
  type Dispatch,
  type RefObject,
  type SetStateAction,
  useContext,
} from 'react'

export type LeagueData = {
  /** As typed. */
  name?: string
  size?: number
  selectedTournaments?: ContestSchedule
}

export type WantedLeague = {
  groupName: string
  contestIds: ContestSchedule | undefined
  groupSize: number
}

/** What became of the last request for a league. */
export type Attempt = {
  wanted: WantedLeague
  /** The player's leagues before it. */
  knownIds: string[]
  /** Missing while nobody knows whether the server has made it. */
  group?: Group
}

type CreateLeagueFlow = {
  leagueData: LeagueData
  setLeagueData: Dispatch<SetStateAction<LeagueData>>
  attempt: RefObject<Attempt | undefined>
}

/** Lives as long as the flow is shown. */
export const CreateLeagueContext = createContext<CreateLeagueFlow>({
  leagueData: {},
  setLeagueData: () => {},
  attempt: {current: undefined},
})

export const useCreateLeagueContext = () => useContext(CreateLeagueContext)
