/*
 * Picks the colours that show how an entry or a single choice has turned out. An indicator gives a
 * record of surface, shadow and text colours, a scoring result one text colour; what neither
 * function knows falls back to a neutral answer.
 */
import {ScoringResult} from '@dfs/enums/choices'
import {EntryIndicator} from '@dfs/enums/entries'
import type {TextStyle, ViewStyle} from 'react-native'
import {COLORS} from './colors'
import {ENTRIES} from './presets'

type IndicatorColors = {
  backgroundColor?: string
  shadowStyle?: ViewStyle
  alternateTextStyle?: TextStyle
}

/**
 * These shadows are shared with the presets. A caller may replace shadowStyle in its record, but a
 * change inside it would reach the other users.
 */
const {WIN, REDEMPTION_WIN, RESCUE_WIN} = ENTRIES.DROP_SHADOW

function winColors(color: string, shadowStyle: ViewStyle): IndicatorColors {
  return {backgroundColor: color, shadowStyle, alternateTextStyle: {color}}
}

/** A fresh record each time: callers replace its fields. */
export function getColorsForIndicator(
  indicator: string | undefined,
): IndicatorColors {
  switch (indicator) {
    case EntryIndicator.live:
      return {backgroundColor: COLORS.ERROR_ON_DARK}
    case EntryIndicator.win:
      return winColors(COLORS.SUCCESS, WIN)
    case EntryIndicator.redemptionWin:
      return winColors(COLORS.REDEMPTION_WIN, REDEMPTION_WIN)
    case EntryIndicator.rescueWin:
      return winColors(COLORS.RESCUE, RESCUE_WIN)
    case EntryIndicator.lose:
    case EntryIndicator.tied:
    case EntryIndicator.canceled:
      return {backgroundColor: COLORS.DARK_GREY_2}
    default:
      return {}
  }
}

/** A miss is only a warning while the entry can still change. */
export function getColorForScoringResult(
  result: string | undefined,
  indicator: string | undefined,
): string {
  if (result === ScoringResult.correct) return COLORS.SUCCESS
  // A miss in a live entry gives WARNING; the same miss in a lost entry gives SECONDARY_TEXT.
  if (result === ScoringResult.incorrect && indicator === EntryIndicator.live) {
    return COLORS.WARNING
  }
  return COLORS.SECONDARY_TEXT
}
