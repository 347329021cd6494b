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
  /** While nobody was subscribed, as when the fantasy onboarding stands in golf's place. */
  private readonly missed: LinkOpening[] = []

  constructor(private readonly using: Collaborators) {
    using.branchEngine.subscribe(opening => this.onOpened(opening))
  }

  /** The returned function ends it. The next one also hears of what nobody was told. */
  subscribe(handlers: readonly LinkHandler[] = []): () => void {
    const list = [...handlers]
    this.lists.add(list)
    queueMicrotask(() => {
      for (const opening of this.missed.splice(0)) this.onOpened(opening)
    })
    return () => this.lists.delete(list)
  }

  private onOpened(opening: LinkOpening): void {
    const {error, params, uri} = opening
    if (error) {
      this.logError(error, {params, uri})
      return
    }
    if (this.lists.size === 0) {
      this.missed.push(opening)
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
