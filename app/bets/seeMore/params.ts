import type {Wager} from '@services/shared/records'

/** What the list of all wagers on a question is opened with. */
export type SeeMoreParams = {
  contestId: string
  groupId: string
  questionId: string
  /** Whose wagers; everybody's when there are none. */
  userIds: string[]
  /** Those that are newer than the last scoring. */
  initialWagers: Wager[]
}
