import {HostText} from '@dfs/components/TextWrapper/HostText'
import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {Typography} from '@dfs/styles/typography'
import {StyleSheet} from 'react-native'

export function TopBarText({
  text,
  overrideText,
}: {
  text?: string
  overrideText?: string
}) {
  return (
    <HostText
      numberOfLines={1}
      text={overrideText ?? {i18nKey: text}}
      style={styles.title}
    />
  )
}

TopBarText.screenName = NAVIGATION_SCREENS.ONBOARDING.TOP_BAR_TEXT

const styles = StyleSheet.create({
  title: {...Typography.TITLE, fontSize: 20},
})
