import type {GolfEnvironment} from '@services/environments/types'

/** The back-end that a build belongs to unless an internal link says otherwise. */
export const buildEnvironment = (process.env.EXPO_PUBLIC_GOLF_ENVIRONMENT ??
  'production') as GolfEnvironment
