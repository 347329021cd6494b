import {Text} from '@platform/primitives'
import type {I18nManager} from '@services/i18n/I18nManager'
import type {PopupContent} from '@services/popup/PopupProvider'
import {createElement} from 'react'

const notice =
  (texts: 'notices.joinedLeague' | 'notices.lostInvite') =>
  (i18n: I18nManager, league: string | null | undefined): PopupContent => ({
    title: i18n.t(`${texts}.title`),
    // An element, since the popup reads the marks in a text, and players name leagues.
    body: createElement(Text, null, i18n.t(`${texts}.body`, {league})),
    okButtonLabel: i18n.t('words.ok'),
  })

export const joinedLeague = notice('notices.joinedLeague')

/** To a new player, whom it would have led into the league. */
export const lostInvite = notice('notices.lostInvite')
