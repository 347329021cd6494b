import {start} from '@platform/async/start'
import type {branch, LinkOpening, LinkParameters} from '@platform/branch'
import type {AnalyticsManager} from '@services/analytics/AnalyticsManager'
import type {LoggingManager} from '@services/logging/LoggingManager'
import {withoutSecrets} from './withoutSecrets'

export type LinkHandler = (
  error: LinkOpening['error'],
  params: LinkParameters | undefined,
) => void

type Collaborators = {
  analyticsManager: AnalyticsManager
  loggingManager: LoggingManager
  branchEngine: typeof branch
}

/** Tells the screens of each link that opens the app, and reports campaigns. */
export class BranchService {
  private readonly lists = new Set<readonly LinkHandler[]>()
  private stopListening: (() => void) | undefined

  constructor(private readonly using: Collaborators) {}

  /**
   * The returned function ends it. While nobody is subscribed, a link waits for
   * the next one who is.
   */
  subscribe(handlers: readonly LinkHandler[]): () => void {
    const list = [...handlers]
    this.lists.add(list)
    this.stopListening ??= this.using.branchEngine.subscribe(opening =>
      this.onOpened(opening),
    )
    return () => {
      this.lists.delete(list)
      if (this.lists.size > 0) return
      this.stopListening?.()
      this.stopListening = undefined
    }
  }

  private onOpened({error, params, uri}: LinkOpening): void {
    if (error) {
      this.logError(error, {params, uri})
      return
    }
    for (const list of [...this.lists]) this.tell(list, error, params)
    this.reportCampaign(params)
  }

  /** A handler that throws stops the ones after it in its list. */
  private tell(
    list: readonly LinkHandler[],
    error: LinkOpening['error'],
    params: LinkParameters | undefined,
  ): void {
    try {
      for (const handler of list) handler(error, params)
    } catch (failure) {
      this.logError(failure, {params})
    }
  }

  private reportCampaign(params: LinkParameters | undefined): void {
    const campaign = params?.['~campaign']
    if (params?.['+clicked_branch_link'] !== true || !campaign) return
    start(
      this.using.analyticsManager.dispatchAnalyticsEvent({
        eventType: 'AttributionDataDetectedA',
        data: {
          attribution: {
            branchCampaignId: campaign,
            branchChannelId: params['~channel'] || null,
            branchPayload: JSON.stringify(withoutSecrets(params)),
          },
        },
      }),
    )
  }

  private logError(error: unknown, context: Partial<LinkOpening>): void {
    this.using.loggingManager.logError({
      error,
      context: {method: 'BranchService.subscribe', ...withoutSecrets(context)},
    })
  }
}
