/*
 * Shows the line for players without an account at the foot of the log-in. Pressing it pops the
 * current screen instead of pushing a new one, so it depends on what lies beneath in the stack.
 */
import {TextWrapper} from '@dfs/components/TextWrapper/TextWrapper'
import {COLORS} from '@dfs/styles/colors'
import {start} from '@platform/async/start'
import {useNavigation} from '@platform/navigation'
import {StyleSheet} from 'react-native'
import {themedStyles} from '../styles'

/** The sign-up lies under the log-in. */
export function NoAccountFooter() {
  const {pop} = useNavigation()
  return (
    <TextWrapper
      i18nKey="onboarding.noAccount"
      style={[themedStyles.footer, styles.footer]}
      alternateStyle={styles.link}
      onPress={() => start(pop())}
    />
  )
}

const styles = StyleSheet.create({
  footer: {marginTop: 24},
  link: {color: COLORS.PRIMARY_TEXT, textDecorationLine: 'underline'},
})
