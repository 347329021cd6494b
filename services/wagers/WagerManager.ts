import type {
  OfEntry,
  OfMembers,
  OfPlayer,
  Page,
  WagerService,
} from './WagerService'

type Pass = string | number

const paged = <Asked extends Partial<Page>>({
  page = 1,
  count = 10,
  ...asked
}: Asked) => ({...asked, page, count})

/** Reads placed wagers, the first ten unless another page is asked for. */
export class WagerManager {
  private readonly service: WagerService

  constructor({wagerService}: {wagerService: WagerService}) {
    this.service = wagerService
  }

  getWagersForEntry(asked: OfEntry & Partial<Page>) {
    return this.service.getWagersForEntry(paged(asked))
  }

  getGroupedWagers(asked: OfMembers & Partial<Page>) {
    return this.service.getGroupedWagers(paged(asked))
  }

  getWagersForQuestion(
    asked: OfMembers & Partial<Page> & {questionId: string},
  ) {
    return this.service.getWagersForQuestion(paged(asked))
  }

  getWagersSincePass(asked: OfPlayer & {pass: Pass}) {
    return this.service.getWagersSincePass(asked)
  }

  getPendingWagersForUser(asked: OfPlayer) {
    return this.service.getPendingWagersForUser(asked)
  }

  getCompletedWagers(asked: OfPlayer & Partial<Page> & {pass: Pass}) {
    return this.service.getCompletedWagers(paged(asked))
  }
}
