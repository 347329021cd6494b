import {TrifectaContestCardPrimaryButtonVariant} from '@app/constants/variants'
import type {ScoringData} from '@app/domain/entries'
import {
  type HomeRoyaleCard,
  type HomeTrifectaCard,
  hasEntered,
} from '@app/domain/homeCards'
import {millisecondsInDay} from '@app/domain/prompts'
import {lowBalance} from '@app/play/wager/stakes'
import {UNKNOWN, type Unknown} from '@app/store/known/unknown'
import type {GolfSettingsState} from '@app/store/slices/settings'
import type {ContinuePlaySettings} from '@services/shared/RemoteConfig'

type Remembered = GolfSettingsState['continuePlay']

const PLAYABLE = 'lobby.home.tarnelLive.playButton'

/** The royale that the player can join now. */
export const joinableRoyale = (cards: readonly HomeRoyaleCard[]) =>
  cards.find(
    card => card.centerButtonI18nPath === PLAYABLE && !hasEntered(card),
  )

export const hasOpenPicks = (cards: readonly HomeTrifectaCard[]) =>
  cards.some(
    ({primaryButtonActionVariant}) =>
      primaryButtonActionVariant ===
      TrifectaContestCardPrimaryButtonVariant.goToEditPicks,
  )

/** Whether the player was never reminded, or last of another royale. */
export const isNewTo = (
  remembered: Remembered,
  groupId: string | undefined,
): boolean =>
  !!groupId &&
  (!Number(remembered?.lastSeen) ||
    (!!remembered?.groupId && remembered.groupId !== groupId))

/** Whether the player is to be reminded of the royale now. */
export function isReminderDue({
  settings,
  remembered,
  groupId,
  isEligible,
  hasPicks,
  entry,
  hasQuestions,
  now,
}: {
  settings: ContinuePlaySettings
  remembered: Remembered
  groupId: string | undefined
  /** Whether the royale has been new to the player since the home screen came. */
  isEligible: boolean
  hasPicks: boolean
  /** In the royale. */
  entry: ScoringData | Unknown
  hasQuestions: boolean
  now: number
}): boolean {
  if (!groupId || !hasPicks || !hasQuestions) return false
  if (entry === UNKNOWN || entry.entryId) return false
  if (lowBalance(entry.balance)) return false
  if (settings.enforceLastSeen && !isEligible) return false
  const pause = Number(settings.lastSeenInterval ?? Number.NaN)
  const lastSeen = Number(remembered?.lastSeen ?? 0)
  return now - lastSeen > pause * millisecondsInDay
}
