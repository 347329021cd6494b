/*
 * Reports product events and user properties to the analytics library. Money comes in as cents and
 * leaves in dollars through inDollars. Where a method wraps its calls in quietly, they run in
 * sequence and a failure ends the sequence without reaching the caller; the remaining methods
 * return the promise of the analytics call, rejection included. No state is kept here.
 */
import {GAEvents, GAUserProperty} from '@dfs/enums/analytics'
import type {ContestTypes} from '@dfs/enums/contests'
import type {Amount} from '@dfs/formats/decimals'
import {centsToDollars} from '@dfs/formats/money'
import {analytics} from '@platform/analytics'

type Cents = Amount
type Payment = {amount: Cents; method: string}

type EntryEvent = {
  contestType: ContestTypes
  entryFee: Cents
  legs: number
  prizeType?: string
}

/** What a paid and a free entry say of the player. */
const playedProperty: Record<ContestTypes, GAUserProperty | undefined> = {
  evergreen: GAUserProperty.HAS_PLAYED,
  squad: GAUserProperty.HAS_PLAYED,
  multiLine: undefined,
  pickEm: GAUserProperty.HAS_PLAYED_FTP,
  progressiveElimination: GAUserProperty.HAS_PLAYED_FTP,
}

/**
 * Milliseconds since 1970 as text, because user property values are texts. A property stamped with
 * it holds the time of the latest such event.
 */
const now = () => String(Date.now())

/** Leaves out an amount of nothing. */
function inDollars<Name extends string>(name: Name, cents: Cents) {
  // The result is meant for spreading: with nothing to report, the key is absent and not zero.
  const dollars = centsToDollars(cents)
  return dollars ? {[name]: dollars} : {}
}

/** No event is worth a player's trouble. */
async function quietly(work: () => Promise<void>): Promise<void> {
  // Work must return a promise, since the catch hangs on it. Steps after a rejected one are
  // skipped.
  await work().catch(() => {})
}

/** Product events and what is known of the player, in the vendor's terms. */
export class GoogleAnalyticsService {
  setUserProperty(name: GAUserProperty, value: string): Promise<void> {
    return quietly(() => analytics.setUserProperty(name, value))
  }

  setUserProperties(properties: Record<string, string | null>): Promise<void> {
    return quietly(() => analytics.setUserProperties(properties))
  }

  logLobbyHeroClick(type: string, contestId?: string | null): Promise<void> {
    // Null, undefined and an empty id all leave contestId out of the event.
    const contest = contestId ? {contestId} : {}
    return quietly(() =>
      analytics.logEvent(GAEvents.HERO_CLICK, {type, ...contest}),
    )
  }

  logDeposit({
    amount,
    method,
    isFirstDeposit,
  }: Payment & {isFirstDeposit?: boolean}): Promise<void> {
    const deposit = {...inDollars('amount', amount), method}
    return quietly(async () => {
      await analytics.logEvent(GAEvents.DEPOSIT, deposit)
      await analytics.setUserProperty(GAUserProperty.HAS_DEPOSITED, now())
      // A first deposit is logged twice, as a deposit and as a first deposit, with the same amount
      // and method. Totals of both events must not be added up.
      if (isFirstDeposit) {
        await analytics.logEvent(GAEvents.FIRST_DEPOSIT, deposit)
      }
    })
  }

  logWithdrawal({amount, method}: Payment): Promise<void> {
    const withdrawal = {...inDollars('amount', amount), method}
    return quietly(async () => {
      await analytics.logEvent(GAEvents.WITHDRAWAL, withdrawal)
      await analytics.setUserProperty(GAUserProperty.HAS_WITHDRAWN, now())
    })
  }

  logEntry({
    contestType,
    entryFee,
    legs,
    prizeType,
  }: EntryEvent): Promise<void> {
    const fee = inDollars('entryFee', entryFee)
    // Undefined for multiLine, so such an entry logs its event and sets no property; a squad entry
    // also stamps HAS_PLAYED, a pickEm entry HAS_PLAYED_FTP.
    const property = playedProperty[contestType]
    return quietly(async () => {
      await analytics.logEvent(GAEvents.ENTRY, {
        contestType,
        legs,
        prizeType,
        ...fee,
      })
      if (property) await analytics.setUserProperty(property, now())
    })
  }

  async logSearch({
    searchKey,
    searchTerm,
  }: {
    searchKey?: string | null
    searchTerm?: string | null
  }): Promise<void> {
    // An empty or missing term sends nothing, even when there is a searchKey.
    if (!searchTerm) return
    // Key 'team' and term 'bears' give 'team-bears'; without a key it is 'bears'.
    const search_term = searchKey ? `${searchKey}-${searchTerm}` : searchTerm
    await analytics.logSearch({search_term})
  }

  logContactSupport(method: string): Promise<void> {
    return analytics.logEvent(GAEvents.CONTACT_SUPPORT, {method})
  }

  login({userId, method}: {userId: string; method: string}): Promise<void> {
    return quietly(async () => {
      // The id goes first, so that the login event that follows is counted for this user.
      await analytics.setUserId(userId)
      await analytics.logEvent(GAEvents.LOGIN, {method})
      await analytics.setUserProperty(GAUserProperty.AUTH_METHOD, method)
    })
  }

  logVerificationAttempt(success: boolean): Promise<void> {
    return quietly(async () => {
      await analytics.logEvent(GAEvents.USER_VERIFICATION, {
        success: String(success),
      })
      // A failed attempt logs its event but leaves an earlier IS_VERIFIED untouched.
      if (success) {
        await analytics.setUserProperty(GAUserProperty.IS_VERIFIED, 'true')
      }
    })
  }

  logSignUp(method: string): Promise<void> {
    return analytics.logSignUp({method})
  }

  logEvent(name: string, parameters?: Record<string, unknown>): Promise<void> {
    return analytics.logEvent(name, parameters)
  }
}
