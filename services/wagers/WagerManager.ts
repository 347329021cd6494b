/*
 * Stands between the app and WagerService and fills in the paging before a question is passed on.
 * Four methods send their argument through paged; getWagersSincePass and getPendingWagersForUser
 * hand it on unchanged, as their addresses have no page. The requests themselves are made by the
 * service.
 */
import type {Pass} from '@services/shared/records'
import type {
  OfEntry,
  OfMembers,
  OfPlayer,
  Page,
  WagerService,
} from './WagerService'

/**
 * Callers may leave out page and count, though the service's types demand both.
 */
type Paged<Asked> = Asked & Partial<Page>

/** The first ten, unless another page is asked for. */
const paged = <Asked extends Partial<Page>>(asked: Asked) => ({
  ...asked,
  page: asked.page ?? 1,
  count: asked.count ?? 10,
})

/** Reads placed wagers. */
export class WagerManager {
  private readonly service: WagerService

  constructor({wagerService}: {wagerService: WagerService}) {
    this.service = wagerService
  }

  /**
   * Asked with page 3 and no count, this requests page 3 with ten wagers. A page given as
   * undefined becomes 1, but a 0 is passed on.
   */
  getWagersForEntry = (asked: Paged<OfEntry>) =>
    this.service.getWagersForEntry(paged(asked))

  getGroupedWagers = (asked: Paged<OfMembers>) =>
    this.service.getGroupedWagers(paged(asked))

  getWagersForQuestion = (asked: Paged<OfMembers & {questionId: string}>) =>
    this.service.getWagersForQuestion(paged(asked))

  getWagersSincePass = (asked: OfPlayer & {pass: Pass}) =>
    this.service.getWagersSincePass(asked)

  getPendingWagersForUser = (asked: OfPlayer) =>
    this.service.getPendingWagersForUser(asked)

  getCompletedWagers = (asked: Paged<OfPlayer & {pass: Pass}>) =>
    this.service.getCompletedWagers(paged(asked))
}
