/*
 * Pairs constant tables for display choices with types of the same name. The 'as const' keeps the
 * literal strings in the types; it does not freeze the objects at run time.
 */
import type {ValueOf} from './valueOf'

export const AppThemes = {
  LIGHT: 'light',
  DARK: 'dark',
} as const
export type AppThemes = ValueOf<typeof AppThemes>

export const ButtonTypes = {
  PRIMARY: 'primary',
  SECONDARY: 'secondary',
} as const
export type ButtonTypes = ValueOf<typeof ButtonTypes>

export const ButtonAlignments = {
  VERTICAL: 'vertical',
  HORIZONTAL: 'horizontal',
} as const
export type ButtonAlignments = ValueOf<typeof ButtonAlignments>

export const NagAlertTypes = {
  SYSTEM: 'system',
  INFO: 'info',
  SUCCESS: 'success',
  WARNING: 'warning',
  ERROR: 'error',
} as const
export type NagAlertTypes = ValueOf<typeof NagAlertTypes>

/**
 * 'native' is a value of its own: comparing with it does not match 'ios' or 'android'.
 */
export const Platforms = {
  IOS: 'ios',
  ANDROID: 'android',
  NATIVE: 'native',
  WINDOWS: 'windows',
  MACOS: 'macos',
  WEB: 'web',
} as const
export type Platforms = ValueOf<typeof Platforms>

/** The side on which a button draws its icon. */
export const Positions = {
  TOP: 'top',
  RIGHT: 'right',
  BOTTOM: 'bottom',
  LEFT: 'left',
} as const
export type Positions = ValueOf<typeof Positions>

/** The icon of the button in a top bar. */
export const PressableIconTypes = {
  CONTACT_SUPPORT: 'comment',
  INFO: 'info',
  TOLVANE_HEADER: 'tolvaneHeaderIcon',
  SETTINGS: 'settings',
} as const
export type PressableIconTypes = ValueOf<typeof PressableIconTypes>

/**
 * The schema's Sorting has the keys ASC and DESC for these same two values, so a changed value
 * must be changed in both.
 */
export const Sorting = {
  ASCENDING: 'asc',
  DESCENDING: 'desc',
} as const
export type Sorting = ValueOf<typeof Sorting>

/**
 * Keys are lower case here and upper case in the schema's ImageType; the values agree.
 */
export const ImageType = {
  image: 'image',
  svg: 'svg',
} as const
export type ImageType = ValueOf<typeof ImageType>
