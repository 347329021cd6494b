export type Member = {
  id: string
  userId: string
  /** Nothing until the player takes another name for this league. */
  displayName?: string
}

export type Schedule = {
  regularSeasonSchedule: string[]
  /** Null for a league that ends with its regular season. */
  playoffSchedule: string[] | null
}

/** A league, or a royale, which lives for one contest and has only entries. */
export type Group = {
  id: string
  name: string
  type: 'standard' | 'matchup' | 'subContest'
  status:
    | 'registration'
    | 'active'
    | 'incomplete'
    | 'seasonCompleted'
    | 'closed'
  accessLevel: 'inviteOnly' | 'public'
  managerId?: string
  members: Member[]
  registration: {
    minUsers: number
    maxUsers: number
    joinable: boolean
    leaveable: boolean
  }
  schedule: Schedule
  seasonYear: number
  previousGroupIds: string[]
  createdAt: Date
  royale?: {contestId: string; startsAt: Date; prize: Prize}
}

/** The picture's path lies under the address for media. */
export type Prize = {label: string; picture: string}

export const POINTS = {win: 50, tie: 25, places: [50, 25, 10]}

export const isRunning = ({type, status}: Group) =>
  type === 'matchup' && (status === 'registration' || status === 'active')
