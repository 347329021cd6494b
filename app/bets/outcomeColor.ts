import {Palette} from '@app/theme/Palette'
import {ENUMS} from '@services/shared/enums'

const {won, lost, canceled} = ENUMS.wagerResults
const {wonGreen, lostRed, canceledOrange} = Palette.questionComponent

const COLORS: Record<string, string> = {
  [won]: wonGreen,
  [lost]: lostRed,
  [canceled]: canceledOrange,
}

/** Nothing for a wager that is open or has changed nothing. */
export const outcomeColor = (wagerResult: string | undefined) =>
  COLORS[wagerResult ?? '']
