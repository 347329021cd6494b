/*
 * Shows a top bar's title on one line, taken either as given or from a translation key. The length
 * of the finished title decides its size, and a colour from the caller is laid over the themed
 * one.
 */
import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {Products} from '@dfs/enums/products'
import {COLORS} from '@dfs/styles/colors'
import {combineStyles} from '@dfs/styles/combineStyles'
import {scaledWidth} from '@dfs/styles/size'
import {Typography} from '@dfs/styles/typography'
import {useI18nService} from '@dfs/useCases/useService'
import {isAndroid} from '@platform/device/os'
import {Navigation} from '@platform/navigation'
import {Text} from '@platform/primitives'
import {View} from 'react-native'

/** A text with more characters is drawn smaller. */
const LONGEST_TITLE = 30

/** The title of a top bar. */
export function TopBarText({
  text,
  overrideText,
  alignCenter = false,
  color,
}: {
  /** A text's key. */
  text?: string
  /** Shown as it is, even when it is empty. */
  overrideText?: string
  /**
   * Makes a difference on Android, where the title otherwise starts at the left; elsewhere the
   * container centres it already.
   */
  alignCenter?: boolean
  /** On a bar with a colour of its own. */
  color?: string
}) {
  const i18nService = useI18nService()
  // With `??`, an empty `overrideText` still wins over the key and leaves the title blank. The
  // length is measured after translation, so one key can give different sizes by language: 30
  // characters keep the full size, 31 get the smaller one.
  const title = overrideText ?? (text ? i18nService.t(text) : '')
  return (
    <View
      style={[themedStyles.container, alignCenter && themedStyles.alignCenter]}
    >
      <Text
        accessibilityRole="header"
        numberOfLines={1}
        style={[
          themedStyles.title,
          title.length > LONGEST_TITLE && themedStyles.longTitle,
          !!color && {color},
        ]}
      >
        {title}
      </Text>
    </View>
  )
}

TopBarText.screenName = NAVIGATION_SCREENS.ONBOARDING.TOP_BAR_TEXT

/**
 * On Android the container takes the bar's height so that `justifyContent` can centre the title
 * vertically. That height is read once, as the module loads.
 */
export const {styles: themedStyles} = combineStyles({
  defaultStyles: {
    container: isAndroid
      ? {
          height: Navigation.constants().topBarHeight,
          alignItems: 'flex-start',
          justifyContent: 'center',
        }
      : {alignItems: 'center'},
    alignCenter: {alignItems: 'center'},
    title: Typography.TITLE,
    longTitle: {fontSize: scaledWidth(19)},
  },
  appStyles: {
    [Products.ostrel]: {title: {color: COLORS.TERTIARY_TEXT}},
  },
})
