/**
 * Shared by both pulses; a swell and its shrinking take 650 ms.
 */
export const BEAT_MS = 325
export const SWELL = 1.1
