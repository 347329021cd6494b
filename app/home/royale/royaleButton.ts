import type {RoyaleCenterButtonActionVariant as Action} from '@app/constants/variants'
import type {TextKey} from '@services/i18n/I18nManager'

/** The server may send an action that the app doesn't know: it has no text. */
export const royaleButtonText: Record<Action, TextKey> = {
  goToPlay: 'lobby.home.trifecta.playButton',
  reserveAndGoToPlay: 'lobby.home.trifecta.playButton',
  reserve: 'lobby.home.tarnelLive.reserveButton',
  alreadyReserved: 'lobby.home.tarnelLive.reservedButton',
}

/** Before the start, a card only takes reservations; then it must offer the game. */
export const changesAtStart = (action: Action | undefined): boolean =>
  action === 'reserve' || action === 'alreadyReserved'
