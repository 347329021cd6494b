import type {
  PastResultCardVariant,
  PastResultsButtonActionVariant,
} from '@app/constants/variants'
import type {TextKey} from '@services/i18n/I18nManager'

/** One finished game, as the server wants it shown. */
export type PastResultsItem = {
  cardVariant: PastResultCardVariant
  /** A league's season; else the name of the contest. */
  seasonYearOrContestName?: string
  groupName?: string
  userPlace?: number
  /** How many places there are; "0" while the result is being worked out. */
  totalCount?: string
  winnerUsername?: string
  /** The button's text. */
  buttoni18nPath?: TextKey
  buttonActionVariant?: PastResultsButtonActionVariant
  sortByDate?: string
  groupId?: string
  entryId?: string
  contestId?: string
  contestPass?: string | number
  leaderboardType?: string
}

export type PastResultsAnswer = {
  ProfilePastResultsControl?: {pastResultsItems?: PastResultsItem[]}
}

export const pastResultsQuery = `query ProfilePastResultsControl {
  ProfilePastResultsControl {
    pastResultsItems {
      cardVariant
      seasonYearOrContestName
      groupName
      userPlace
      totalCount
      winnerUsername
      buttoni18nPath
      buttonActionVariant
      sortByDate
      groupId
      entryId
      contestId
      contestPass
      leaderboardType
    }
  }
}`
