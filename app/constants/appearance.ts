/**
 * Holds constants for text styles, font families and screen heights; the heights in the media
 * queries partly repeat those in the table at the end, such as 592, 667 and 896, so a change to
 * one may concern the other.
 */
export const DynamicTextOptions = {
  boldStyle: {fontWeight: 'bold'},
  italicsStyle: {fontStyle: 'italic'},
  alternateStyle: {fontFamily: 'Superette-Medium'},
} as const

/**
 * Keys and values differ in spelling: SemiBold in the key is Semibold in the family name.
 */
export const Fonts = {
  FoundersGroteskBold: 'FoundersGrotesk-Bold',
  FoundersGroteskSemiBold: 'FoundersGrotesk-Semibold',
  FoundersGroteskRegular: 'FoundersGrotesk-Regular',
  FoundersGroteskMedium: 'FoundersGrotesk-Medium',
  SuperetteMedium: 'Superette-Medium',
  SuperetteBold: 'Superette-Bold',
  SuperetteSemiBold: 'Superette-Semibold',
} as const

/** Style overrides by the device's height in layout units. */
export const MediaQueries = {
  NEXUS_5_AND_SHORTER: '@media (max-device-height: 592)',
  IPHONE_11_AND_TALLER: '@media (min-device-height: 896)',
  IPHONE_SE_AND_SHORTER: '@media (max-device-height: 667)',
  IPHONE_SE_HEIGHT: '@media (device-height: 667)',
  PIXEL_3_AND_SHORTER: '@media (max-device-height: 760)',
  PIXEL_2_AND_SHORTER: '@media (max-device-height: 684)',
} as const

/** In layout units. */
export const ScreenHeight = {
  smallest: 592,
  small: 667,
  medium: 700,
  large: 896,
  largest: 1018,
} as const
