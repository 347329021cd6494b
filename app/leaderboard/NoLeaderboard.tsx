import {hp} from '@app/domain/screenShares'
import {space, text} from '@app/theme/look'
import {MissingContent} from '@app/ui/MissingContent'
import {useI18n} from '@services/i18n/useI18n'
import clamp from 'lodash/clamp'
import {StyleSheet} from 'react-native'

/** On a small phone the message needs the room. */
const PICTURE = clamp(hp(100) - 420, 100, hp(35))

/** Before there is anything to rank. */
export function NoLeaderboard() {
  return (
    <MissingContent
      imageSize={PICTURE}
      message={useI18n().t('leaderboard.noContests')}
      styles={{containerStyle: styles.column, messageStyle: styles.message}}
    />
  )
}

const styles = StyleSheet.create({
  column: {gap: space.gap, marginTop: hp(5), padding: space.edge},
  message: {...text.body, textAlign: 'center'},
})
