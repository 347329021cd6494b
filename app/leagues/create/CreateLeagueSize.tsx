/*
 * Stores the chosen size beside what the flow already holds, then moves on to the schedule;
 * LeagueSizeView draws the choices and reports the pressed one.
 */
import {res} from '@app/constants/res'
import {useNavigation} from '@react-navigation/native'
import {useCreateLeagueContext} from './CreateLeagueContext'
import {LeagueSizeView} from './LeagueSizeView'

export function CreateLeagueSize() {
  const navigation = useNavigation()
  const {setLeagueData} = useCreateLeagueContext()
  const choose = (size: number) => {
    setLeagueData(data => ({...data, size}))
    navigation.navigate(res.Navigation.CreateLeagueSchedule)
  }
  return <LeagueSizeView handleSizeSelect={choose} />
}
