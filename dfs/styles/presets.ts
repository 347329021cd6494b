/*
 * Ready-made style records built from the palette and from sizes scaled to the screen. They are
 * computed once, when the module is loaded, and shared by whoever imports them. Two small helpers,
 * filled and shadow, make the coloured variants for picks and entries.
 */
import type {ViewStyle} from 'react-native'
import {COLORS} from './colors'
import {scaledWidth} from './size'

/**
 * A drawn width of 24 becomes 24 / 375, or 6.4 percent of the screen's width.
 */
export const Icons = {
  PRIMARY: {width: scaledWidth(24), color: COLORS.PRIMARY_TEXT},
  SECONDARY: {width: scaledWidth(24), color: COLORS.SECONDARY_TEXT},
} as const

export const Inputs = {
  BASE: {
    height: scaledWidth(42),
    paddingVertical: scaledWidth(10),
    paddingHorizontal: scaledWidth(12),
    borderRadius: 3,
    backgroundColor: COLORS.BASE_SURFACE,
  },
  ERROR: {
    borderColor: COLORS.ERROR,
    borderWidth: scaledWidth(2),
    // A browser draws its mark of the focus over the border.
    outlineColor: COLORS.ERROR,
  },
} satisfies Record<string, ViewStyle>

export const BASE_CONTAINER = {
  flex: 1,
  justifyContent: 'flex-start',
  backgroundColor: COLORS.BASE_CONTAINER_BACKGROUND,
} satisfies ViewStyle

export const FLEX_SPACER = {flexGrow: 1} satisfies ViewStyle

/** Without a colour: every shadow below gives it one. */
export const DROP_SHADOW = {
  shadowOffset: {width: scaledWidth(0), height: scaledWidth(0)},
  shadowRadius: scaledWidth(5),
  shadowOpacity: 1,
} satisfies ViewStyle

/**
 * The border takes the colour of the surface, so a border width set elsewhere doesn't show as an
 * outline.
 */
const filled = (color: string) =>
  ({backgroundColor: color, borderColor: color}) satisfies ViewStyle

const shadow = (color: string) =>
  ({...DROP_SHADOW, shadowColor: color}) satisfies ViewStyle

/**
 * The radius stands after the spread and so replaces the 5 of DROP_SHADOW with 8.
 */
export const PICK_SELECTION = {
  DROP_SHADOW: {...shadow(COLORS.DROP_SHADOW), shadowRadius: scaledWidth(8)},
  SELECTED_CHOICE: {
    FLEX_BUTTON: filled(COLORS.COVERAGE),
    BUTTON: filled(COLORS.PRIMARY_DOWN),
    TEXT: {color: COLORS.SECONDARY_TEXT},
  },
}

export const ENTRIES = {
  DROP_SHADOW: {
    WIN: shadow(COLORS.SUCCESS),
    REDEMPTION_WIN: shadow(COLORS.REDEMPTION_WIN),
    RESCUE_WIN: shadow(COLORS.RESCUE),
    /** The player's own entry among other players' wins. */
    USER_HIGHLIGHT: shadow(COLORS.DROP_SHADOW),
    LOSS: shadow(COLORS.ERROR),
    SELECTED: shadow(COLORS.PRIMARY_CTA),
  },
  SELECTED_CHOICE: {
    BUTTON: filled(COLORS.BRAND_TERTIARY),
    TEXT: {color: COLORS.SECONDARY_TEXT},
  },
}
