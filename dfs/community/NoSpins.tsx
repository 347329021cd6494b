/*
 * Stands in for the list of spins when it was read and is empty. The logo is nested in the wide
 * picture of people, and a line of text follows below.
 */
import people from '@assets/images/backgroundPeople.png'
import logo from '@dfs/assets/vask3d.png'
import {TextWrapper} from '@dfs/components/TextWrapper/TextWrapper'
import {Picture} from '@platform/picture'
import {View} from 'react-native'
import {styles} from './styles'

export function NoSpins() {
  return (
    <View style={styles.noSpins}>
      <Picture source={people} fit="cover" style={styles.people}>
        <Picture source={logo} fit="contain" style={styles.logo} />
      </Picture>
      <TextWrapper i18nKey="community.noSpins" style={styles.soon} />
    </View>
  )
}
