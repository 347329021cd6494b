import type {Pass} from '@services/shared/records'
import type {
  OfEntry,
  OfMembers,
  OfPlayer,
  Page,
  WagerService,
} from './WagerService'

/** Reads placed wagers, the first ten unless another page is asked for. */
export class WagerManager {
  private readonly service: WagerService

  constructor({wagerService}: {wagerService: WagerService}) {
    this.service = wagerService
  }

  getWagersForEntry({
    contestId,
    entryId,
    page = 1,
    count = 10,
  }: OfEntry & Partial<Page>) {
    return this.service.getWagersForEntry({contestId, entryId, page, count})
  }

  getGroupedWagers({
    contestId,
    groupId,
    pass,
    page = 1,
    count = 10,
    userIds,
  }: OfMembers & Partial<Page>) {
    const asked = {contestId, groupId, pass, page, count, userIds}
    return this.service.getGroupedWagers(asked)
  }

  getWagersForQuestion({
    contestId,
    groupId,
    questionId,
    pass,
    page = 1,
    count = 10,
    userIds,
  }: OfMembers & Partial<Page> & {questionId: string}) {
    const asked = {contestId, groupId, questionId, pass, page, count, userIds}
    return this.service.getWagersForQuestion(asked)
  }

  getWagersSincePass({
    contestId,
    groupId,
    userId,
    pass,
  }: OfPlayer & {pass: Pass}) {
    return this.service.getWagersSincePass({contestId, groupId, userId, pass})
  }

  getPendingWagersForUser({contestId, groupId, userId}: OfPlayer) {
    return this.service.getPendingWagersForUser({contestId, groupId, userId})
  }

  getCompletedWagers({
    contestId,
    groupId,
    userId,
    pass,
    page = 1,
    count = 10,
  }: OfPlayer & Partial<Page> & {pass: Pass}) {
    const asked = {contestId, groupId, userId, pass, page, count}
    return this.service.getCompletedWagers(asked)
  }
}
