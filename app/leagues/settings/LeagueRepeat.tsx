/*
 * Draws a page that names the coming season and offers two buttons. One only goes back, the other
 * renews the league. The renewal and its busy state come from a hook, and this component just
 * hands them to the button.
 */
import {useRedux} from '@app/store'
import {selectCurrentLeague} from '@app/store/selectors'
import {panel, space} from '@app/theme/look'
import {Navigation as theme} from '@app/theme/Navigation'
import {GolfButton} from '@app/ui/GolfButton'
import {PeltoText} from '@app/ui/PeltoText'
import {useNavigation} from '@react-navigation/native'
import {useI18n} from '@services/i18n/useI18n'
import {StyleSheet, View} from 'react-native'
import {useRenewLeague} from './useRenewLeague'

/** Of leagues that are older than the field. */
const FIRST_SEASON = 2021

/** Asks whether the finished league goes on. */
export function LeagueRepeat() {
  const i18n = useI18n()
  const navigation = useNavigation()
  const {details} = useRedux(selectCurrentLeague)
  const {isRenewing, renewLeague} = useRenewLeague()
  // Number keeps the sum arithmetic if the year is a text: '2023' gives 2024, where adding 1 to
  // the text itself would give '20231'. A missing or empty year takes the first season, so the
  // next is 2022.
  const nextYear = Number(details?.seasonYear || FIRST_SEASON) + 1
  // The year goes into the explanation as an option of its translation, and the second button
  // shows that it is busy for as long as isRenewing is true.
  return (
    <View style={[panel.page, styles.page]}>
      <PeltoText
        additionalOptions={{nextYear}}
        i18nKey="leagueHome.leagueSettings.repeatLeagueExplainer"
        style={theme.prominentDisplayText}
      />
      <View style={styles.buttons}>
        <GolfButton
          kind="light"
          label={i18n.t('leagueHome.leagueSettings.repeatCancel')}
          style={styles.button}
          onPress={navigation.goBack}
        />
        <GolfButton
          isBusy={isRenewing}
          label={i18n.t('leagueHome.leagueSettings.repeatContinue')}
          style={styles.button}
          onPress={renewLeague}
        />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  page: {gap: space.edge * 2, justifyContent: 'center', padding: space.edge},
  buttons: {flexDirection: 'row', gap: space.gap},
  button: {flex: 1, paddingHorizontal: 8},
})
