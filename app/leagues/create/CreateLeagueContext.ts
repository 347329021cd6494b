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

/** A league that the server has made, and whose invite is still missing. */
type MadeLeague = {wanted: WantedLeague; group: Group}

export type CreateLeagueFlow = {
  leagueData: LeagueData
  setLeagueData: Dispatch<SetStateAction<LeagueData>>
  /** The player's leagues before. */
  knownIds: readonly string[]
  made: RefObject<MadeLeague | undefined>
}

/** Lives as long as the flow is shown. */
export const CreateLeagueContext = createContext<CreateLeagueFlow>({
  leagueData: {},
  setLeagueData: () => {},
  knownIds: [],
  made: {current: undefined},
})

export const useCreateLeagueContext = () => useContext(CreateLeagueContext)
