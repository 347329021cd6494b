/*
 * Shows one large button for each setting that this player may open in the current league. It
 * collects the league, the player and whether a repeat is possible, leaves the choice and order to
 * settingButtons, and uses each returned route both as key and as target of the press.
 */
import {useLeagueRepeatCheck} from '@app/config/useLeagueRepeatCheck'
import {useRedux} from '@app/store'
import {
  selectCurrentLeague,
  selectRenewedLeagueIds,
  selectUserId,
} from '@app/store/selectors'
import {panel} from '@app/theme/look'
import {PeltoText} from '@app/ui/PeltoText'
import {ScrollView} from '@platform/primitives'
import {useNavigation} from '@react-navigation/native'
import {useI18n} from '@services/i18n/useI18n'
import {BigChoice} from '../create/BigChoice'
import {choicePage} from '../create/choicePage'
import {settingButtons} from './settingButtons'

export function LeagueSettingsHome() {
  const i18n = useI18n()
  const navigation = useNavigation()
  const league = useRedux(selectCurrentLeague)
  const userId = useRedux(selectUserId)
  const isRenewed = useRedux(selectRenewedLeagueIds).has(league._id ?? '')
  // The hook has to stand first: behind `!isRenewed &&` it would be skipped in some renders, which
  // React's rules of hooks forbid.
  const mayRepeat = useLeagueRepeatCheck() && !isRenewed
  return (
    <ScrollView contentContainerStyle={choicePage.column} style={panel.page}>
      <PeltoText
        i18nKey="createLeague.name.settings"
        style={choicePage.header}
      />
      {settingButtons({league, userId, mayRepeat}).map(button => (
        <BigChoice
          key={button.route}
          label={i18n.t(`leagueHome.leagueSettings.buttons.${button.text}`)}
          onPress={() => navigation.navigate(button.route)}
        />
      ))}
    </ScrollView>
  )
}
