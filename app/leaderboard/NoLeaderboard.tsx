import {hp} from '@app/domain/screenShares'
import {space, type as text} from '@app/theme/look'
import {MissingContent} from '@app/ui/MissingContent'
import {useI18n} from '@services/i18n/useI18n'
import {StyleSheet} from 'react-native'

/** Before there is anything to rank. */
export function NoLeaderboard() {
  return (
    <MissingContent
      imageSize={Math.min(280, hp(30))}
      message={useI18n().t('leaderboard.noContests')}
      styles={{containerStyle: styles.column, messageStyle: styles.message}}
    />
  )
}

const styles = StyleSheet.create({
  column: {gap: space.gap, marginTop: hp(5), padding: space.edge},
  message: {...text.body, textAlign: 'center'},
})
