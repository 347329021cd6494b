import type {BranchService, LinkHandler} from './BranchService'

export class BranchManager {
  private readonly service: BranchService

  constructor({branchService}: {branchService: BranchService}) {
    this.service = branchService
  }

  /** The returned function removes these handlers again. */
  subscribe(handlers: LinkHandler[] = []): () => void {
    return this.service.subscribe(handlers)
  }
}
