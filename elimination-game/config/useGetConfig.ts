import type {GameConfig} from '../store/slices/config'
import {type GameState, useStoreSelector} from '../store/store'

const DEFAULTS: GameConfig = {
  groupId: '',
  urls: {},
  colorScheme: {light: {}, dark: {}},
  sequenceAnimationStart: 3,
  timerSoundDelay: 1500,
}

/** A section that is there gets no default key by key. */
export const selectConfig = ({config}: GameState): GameConfig =>
  config.config?.defaults?.progressiveElimination ?? DEFAULTS

export const useGetConfig = () => useStoreSelector(selectConfig)
