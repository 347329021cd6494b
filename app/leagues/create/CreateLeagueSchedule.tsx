/*
 * Lets the player say which tournaments the league starts from, or create it right away without
 * picking them. Each of the three options stores its schedule type and goes on to the tournament
 * picker, where that type decides what is ticked at first. The link below them skips the picker
 * and creates the league from the data gathered so far. While that runs, a loading page takes the
 * place of the choices.
 */
import {res} from '@app/constants/res'
import {panel, text} from '@app/theme/look'
import {Button} from '@app/ui/Button'
import {LoadingPage} from '@app/ui/LoadingPage'
import {PeltoText} from '@app/ui/PeltoText'
import {ScrollView} from '@platform/primitives'
import {useNavigation} from '@react-navigation/native'
import type {TextIn} from '@services/i18n/I18nManager'
import {useI18n} from '@services/i18n/useI18n'
import {StyleSheet} from 'react-native'
import {usePGATournaments} from '../tournaments/usePGATournaments'
import {type ScheduleType, useCreateLeagueContext} from './CreateLeagueContext'
import {choicePage} from './choicePage'
import {LeagueScheduleOptions} from './LeagueScheduleOptions'
import {useCreateAndShow} from './useCreateAndShow'

const {Tournament, Featured, Playoff} = res.Games.Type

export function CreateLeagueSchedule() {
  const i18n = useI18n()
  const navigation = useNavigation()
  const {setLeagueData} = useCreateLeagueContext()
  const {data: games} = usePGATournaments()
  const {isCreating, createAndShow} = useCreateAndShow()

  const option = (
    name: TextIn<'createLeague.schedule'>,
    scheduleType: ScheduleType,
    count?: number,
  ) => ({
    label: i18n.t(`createLeague.schedule.${name}`),
    // There always are some: an empty list hasn't come yet.
    subLabel:
      count === undefined || games.length === 0
        ? undefined
        : i18n.t('createLeague.schedule.tournament', {count}),
    onPress: () => {
      // Drops the earlier picks, since useWantedSchedule prefers them to the schedule type: with
      // them kept, pressing another option would change nothing in the picker.
      setLeagueData(({selectedTournaments: _, ...data}) => ({
        ...data,
        scheduleType,
      }))
      navigation.navigate(res.Navigation.CreateLeagueTourneys)
    },
  })
  // Used for its count only; the picker works out its own ticks from the stored type.
  const featured = games.filter(({isFeatured}) => isFeatured)

  // Stands after all hooks, which have to run in the same order in each render.
  if (isCreating) return <LoadingPage />
  return (
    <ScrollView contentContainerStyle={choicePage.column} style={panel.page}>
      <PeltoText
        i18nKey="createLeague.schedule.header"
        style={choicePage.header}
      />
      <LeagueScheduleOptions
        scheduleOptions={[
          option('full', Tournament, games.length),
          option('featured', Featured, featured.length),
          option('makeYourOwn', Playoff),
        ]}
      />
      <Button containerStyle={styles.later} onPress={() => createAndShow()}>
        <PeltoText
          i18nKey="createLeague.schedule.later"
          style={styles.laterText}
        />
      </Button>
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  later: {alignItems: 'center', justifyContent: 'center', minHeight: 48},
  laterText: {...text.body, textDecorationLine: 'underline'},
})
