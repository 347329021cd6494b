import type {branch, LinkOpening, LinkParameters} from '@platform/branch'
import type {AnalyticsManager} from '@services/analytics/AnalyticsManager'
import type {LoggingManager} from '@services/logging/LoggingManager'

export type LinkHandler = (
  error: LinkOpening['error'],
  params: LinkParameters | undefined,
) => void

type Collaborators = {
  analyticsManager: AnalyticsManager
  loggingManager: LoggingManager
  branchEngine: typeof branch
}

/** Tells handlers of each link that opens the app. Nothing is told yet. */
export class BranchService {
  constructor(protected readonly using: Collaborators) {}

  subscribe(_: LinkHandler[]): () => void {
    return () => {}
  }
}
