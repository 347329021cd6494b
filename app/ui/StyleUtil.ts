/*
 * Picks styles for several views without drawing anything. The two tab functions deal out the same
 * four styles in opposite ways, so exactly one of standings and schedule gets the active pair. The
 * other helpers build a new style object and leave the one they were given unchanged.
 */
import type {SponsorPlacement} from '@app/domain/sponsors'
import type {StyleProp, TextStyle, ViewStyle} from 'react-native'

type TabStyles = {
  activeButtonView: StyleProp<ViewStyle>
  activeButtonText: StyleProp<TextStyle>
  inactiveButtonView: StyleProp<ViewStyle>
  inactiveButtonText: StyleProp<TextStyle>
}

export const StyleUtil = {
  groupHomeStandingsActiveStyles: (styles: TabStyles) => ({
    standingsView: styles.activeButtonView,
    standingsText: styles.activeButtonText,
    scheduleView: styles.inactiveButtonView,
    scheduleText: styles.inactiveButtonText,
  }),

  groupHomeScheduleActiveStyles: (styles: TabStyles) => ({
    standingsView: styles.inactiveButtonView,
    standingsText: styles.inactiveButtonText,
    scheduleView: styles.activeButtonView,
    scheduleText: styles.activeButtonText,
  }),

  /** The style on the advertisement's own background, if it has one. */
  advertisementBackgroundStyleConcatenation(
    style: ViewStyle,
    ad: SponsorPlacement | undefined,
  ): ViewStyle {
    const backgroundColor = ad?.data?.extendedFields?.backgroundColor
    // The advertisement's colour is spread last and so replaces one already in `style`. A missing
    // or empty colour gives a plain copy.
    return backgroundColor ? {...style, backgroundColor} : {...style}
  },

  /** A count that isn't known keeps its place. */
  playerCountViewStyle: (style: ViewStyle, isVisible: boolean): ViewStyle => ({
    opacity: isVisible ? 1 : 0,
    ...style,
  }),
}
