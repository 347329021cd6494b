import {ENTRIES} from '@dfs/styles/presets'
import type {ViewStyle} from 'react-native'

const {WIN, LOSS, SELECTED} = ENTRIES.DROP_SHADOW

const SHADOWS: Readonly<Record<string, ViewStyle | undefined>> = {
  correct: WIN,
  incorrect: LOSS,
  tied: SELECTED,
}

/** How a choice has ended; none while that is open. */
export const scoringShadow = (result: string | undefined) =>
  SHADOWS[result ?? '']
