/*
 * Starts AppsFlyer, passes on its install and link callbacks, and reports sign-ups, deposits and
 * contest entries to it. Events go out through one helper that swallows failures, so reporting
 * can't break the action it describes.
 */
import {Currency} from '@dfs/enums/wallet'
import type {Amount} from '@dfs/formats/decimals'
import {centsToDollars} from '@dfs/formats/money'
import {LibrarySetup} from '@dfs/setup/LibrarySetup'
import {
  type AttributionLink,
  appsFlyer,
  type InstallData,
} from '@platform/appsFlyer'
import {start} from '@platform/async/start'

const TRACKING_WAIT_SECONDS = 30

type EntryEvent = {
  /** In cents. */
  entryFee: Amount
  contestId: string
  entryId: string
  entryStatus: string
  /**
   * Picks the event's name and isn't sent as a value.
   */
  isFirstEntry?: boolean
}

type SignUpEvent = {
  method: string
  referredBy?: string | null
  channel?: string | null
  campaign?: string | null
}

/**
 * Resolves even when sending fails. Callers can await it for order, but can't learn from it
 * whether the event arrived.
 */
async function logEvent(
  name: string,
  values: Record<string, unknown>,
): Promise<void> {
  await appsFlyer.logEvent(name, values).catch(() => {})
}

const revenue = (dollars: number | string) => ({
  af_revenue: String(dollars),
  af_currency: Currency.usd,
})

/** Tells the campaign that brought a player what the player does. */
export class AppsflyerService {
  /**
   * Doesn't wait for the start to finish. An empty devKey falls back to the configured key just as
   * a missing one does, and only the exact text true turns debugging on.
   */
  init(devKey?: string): void {
    const config = LibrarySetup.getInstance().envConfig()
    start(
      appsFlyer.start({
        devKey: devKey || config.appsFlyerKey,
        appId: config.appsFlyerId,
        isDebug: config.appsFlyerDebug === 'true',
        trackingWaitSeconds: TRACKING_WAIT_SECONDS,
        listensForInstalls: true,
        listensForLinks: true,
      }),
    )
  }

  onInstall(callback: (install: InstallData) => void): () => void {
    return appsFlyer.onInstallConversionData(callback)
  }

  handleAttribution(callback: (data: unknown) => void): () => void {
    return appsFlyer.onAppOpenAttribution(callback)
  }

  handleDeepLink(callback: (link: AttributionLink) => void): () => void {
    return appsFlyer.onDeepLink(callback)
  }

  /**
   * The fee arrives in cents and is reported in dollars: 500 is sent as 5.
   */
  async logEntryEvent(entry: EntryEvent): Promise<void> {
    await logEvent(entry.isFirstEntry ? 'first_entry' : 'entry_made', {
      af_price: centsToDollars(entry.entryFee),
      af_currency: Currency.usd,
      contest_id: entry.contestId,
      entry_id: entry.entryId,
      entry_status: entry.entryStatus,
    })
  }

  /** The player's first entry counts as both. */
  async countEntry({isFirstEntry, ...entry}: EntryEvent): Promise<void> {
    // Sends first_entry, then entry_made. The flag was taken out of entry by the destructuring
    // above, so the second call can't pick first_entry again.
    if (isFirstEntry) await this.logEntryEvent({...entry, isFirstEntry})
    await this.logEntryEvent(entry)
  }

  /** In dollars. */
  async logDeposit(amount: number | string): Promise<void> {
    await logEvent('deposit', revenue(amount))
  }

  /** In dollars. */
  async logFirstDeposit(amount: number | string): Promise<void> {
    await logEvent('af_purchase', revenue(amount))
  }

  async logSignUp(signUp: SignUpEvent): Promise<void> {
    await logEvent('af_complete_registration', {
      af_registration_method: signUp.method,
      channel: signUp.channel,
      campaign: signUp.campaign,
      referredBy: signUp.referredBy,
    })
  }
}
