import {TrifectaContestCardPrimaryButtonVariant} from '@app/constants/variants'
import {
  type HomeRoyaleCard,
  type HomeTrifectaCard,
  hasEntered,
} from '@app/domain/homeCards'
import {millisecondsInDay} from '@app/domain/prompts'
import {lowBalance} from '@app/play/wager/stakes'
import type {GolfSettingsState} from '@app/store/slices/settings'
import type {ContinuePlaySettings} from '@services/shared/RemoteConfig'
import type {GolfEntry} from '@services/shared/records'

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
  entries,
  balance,
  hasQuestions,
  now,
}: {
  settings: ContinuePlaySettings
  remembered: Remembered
  groupId: string | undefined
  /** Whether the royale has been new to the player since the home screen came. */
  isEligible: boolean
  hasPicks: boolean
  entries: readonly GolfEntry[]
  /** In the royale, in cents. */
  balance: number | undefined
  hasQuestions: boolean
  now: number
}): boolean {
  if (!groupId || !hasPicks || !hasQuestions) return false
  if (entries.some(entry => entry.groupIds?.includes(groupId))) return false
  if (lowBalance(balance)) return false
  if (settings.enforceLastSeen && !isEligible) return false
  const pause = Number(settings.lastSeenInterval ?? Number.NaN)
  const lastSeen = Number(remembered?.lastSeen ?? 0)
  return now - lastSeen > pause * millisecondsInDay
}
