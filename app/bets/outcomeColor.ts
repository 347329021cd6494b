/*
 * Gives the color for a wager's result; a push and a wager without a result both give undefined,
 * so callers can't tell them apart.
 */
import {Palette} from '@app/theme/Palette'
import type {WagerResult} from '@services/shared/enums'

const {wonGreen, lostRed, canceledOrange} = Palette.questionComponent

/** None where nothing has changed. */
const COLORS: Record<WagerResult, string | undefined> = {
  won: wonGreen,
  lost: lostRed,
  push: undefined,
  canceled: canceledOrange,
}

export const outcomeColor = (wagerResult: WagerResult | undefined) =>
  wagerResult && COLORS[wagerResult]
