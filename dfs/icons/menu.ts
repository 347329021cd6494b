/*
 * Builds the menu's one-colour icons from their outlines through the shared glyph builder. The
 * entries differ in box, in whether the root carries a fill, and in whether a missing colour has a
 * substitute.
 */
import {COLORS} from '@dfs/styles/colors'
import {scaledWidth} from '@dfs/styles/size'
import * as art from './artwork/menu'
import {glyph} from './drawing'

const {ICON_STROKE, PRIMARY_TEXT} = COLORS

export const CommentIcon = glyph(art.comment, {
  box: [24, 24],
  paints: 'path, bare root',
  fallback: ICON_STROKE,
})
/**
 * The offset makes the view box '0 -28.5 256 256': the window starts above the artwork's origin,
 * which moves the picture down without changing its square size.
 */
export const Discord = glyph(art.discord, {box: [256, 256], top: -28.5})
export const DocumentIcon = glyph(art.document, {
  box: [24, 24],
  paints: 'path, bare root',
  fallback: ICON_STROKE,
})
export const EmailIcon = glyph(art.email, {box: [20, 20]})
export const PhoneIcon = glyph(art.phone, {box: [12, 20]})
export const Envelope = glyph(art.envelope, {
  box: [24, 18],
  paints: 'path, bare root',
})
/**
 * Unlike the tab's clock of the same name, this one has no fallback and no special treatment of an
 * empty colour.
 */
export const History = glyph(art.history, {box: [24, 24]})
export const InviteFriends = glyph(art.inviteFriends, {box: [24, 24]})
/**
 * Wider than high: width 50 gives height 44.
 */
export const Landmark = glyph(art.landmark, {
  box: [25, 22],
  fallback: PRIMARY_TEXT,
})
export const LightningIcon = glyph(art.lightning, {
  box: [24, 24],
  paints: 'path, bare root',
})
export const Logout = glyph(art.logout, {box: [24, 24], paints: 'root'})
export const RateApp = glyph(art.rateApp, {
  box: [24, 24],
  paints: 'path, bare root',
  // A browser would squeeze it for its margin's sake.
  style: {marginBottom: scaledWidth(10), flexShrink: 0},
})
export const ResponsibleGamingLogo = glyph(art.responsibleGaming, {
  box: [24, 24],
  paints: 'path, bare root',
})
export const Withdraw = glyph(art.withdraw, {
  box: [24, 24],
  paints: 'path, bare root',
})
