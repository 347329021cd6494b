/*
 * Reads the wheel's configuration and replaces unusable values by defaults. The timing, easing and
 * haptics keys each pass a validator; the two thresholds are read as they are. Nothing is kept
 * between calls, so a changed configuration shows only in a new call.
 */
import type {ConfigService} from '@dfs/services/ConfigService'
import {
  easingFunctions,
  hapticsVersions,
  type SpinEasing,
  wheelsSettingsDefaults,
} from '@dfs/wheels/wheel/settings'
import type {HapticKind} from '@platform/haptics'
import {winningImagePaths} from './winningImages'

const KEYS = 'defaults.wheels'

/**
 * NaN is turned down as well, since it isn't greater than 0.
 */
const isPositive = (value: unknown) => typeof value === 'number' && value > 0

/** How the wheel turns and what it celebrates, as configured. */
export function spinSettings(
  configuration: Pick<ConfigService, 'getValue' | 'getAndValidateValue'>,
  system: string,
): {
  /** In milliseconds. */
  duration: number
  minWheelSpins: number
  easing: SpinEasing
  haptics: boolean
  hapticsVersion: HapticKind
  /** The least multipliers that are celebrated so. */
  confettiThreshold: number
  imageThreshold: number
} {
  const read = <T>(
    name: string,
    defaultValue: T,
    validator: (value: unknown) => boolean,
  ) =>
    configuration.getAndValidateValue({
      key: `${KEYS}.${name}`,
      defaultValue,
      validator,
    })

  const defaults = wheelsSettingsDefaults
  // The range check lets a fraction such as 2.5 through. No entry has that index, so the lookup
  // below falls back to the first easing.
  const index = read<number>(
    'easingFunctionIndex',
    defaults.easingFunctionIndex,
    value =>
      typeof value === 'number' && value >= 0 && value < easingFunctions.length,
  )
  // The value is an object by system, such as {ios: 'soft'}. The default is built in the same
  // shape, so ticks[system] reads either.
  const ticks = read<Record<string, HapticKind>>(
    'hapticsVersion',
    {[system]: defaults.hapticsVersion},
    value => {
      // A plain string such as 'soft' has no property 'ios', so it is turned down like null, and
      // so is a kind that the system's list lacks.
      const chosen = (value as Record<string, HapticKind> | null)?.[system]
      return !!chosen && !!hapticsVersions[system]?.includes(chosen)
    },
  )
  // The duration is configured in seconds, and its default is too, since both are multiplied here:
  // 7 becomes 7000.
  return {
    duration: 1000 * read<number>('duration', defaults.duration, isPositive),
    minWheelSpins: read<number>(
      'minWheelSpins',
      defaults.minWheelSpins,
      isPositive,
    ),
    easing: (easingFunctions[index] ?? easingFunctions[0]).easing,
    haptics: read<boolean>(
      'haptics',
      defaults.haptics,
      value => typeof value === 'boolean',
    ),
    hapticsVersion: ticks[system] ?? defaults.hapticsVersion,
    confettiThreshold: configuration.getValue(`${KEYS}.confettiThreshold`, 3.5),
    imageThreshold: configuration.getValue(`${KEYS}.imageThreshold`, 10),
  }
}

/** The pictures that may celebrate, in the table's order. */
export function celebrationImages(
  configuration: Pick<ConfigService, 'getAndValidateValue'>,
) {
  const supported = configuration.getAndValidateValue<readonly string[]>({
    key: `${KEYS}.supportedCelebrationImages`,
    defaultValue: winningImagePaths.map(({id}) => id),
    // An empty list doesn't switch the pictures off: it fails here, and the default with all ids
    // takes its place.
    validator: value => Array.isArray(value) && value.length > 0,
  })
  // Filtering the table, not mapping the list, sets the order, drops unknown ids and keeps an id
  // listed twice from giving two pictures.
  return winningImagePaths.filter(({id}) => supported.includes(id))
}
