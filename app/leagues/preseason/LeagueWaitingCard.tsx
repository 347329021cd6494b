/*
 * Tells players who can't start the league themselves that it is waiting for its manager. It reads
 * nothing and takes no press: firstCard chooses it when enough members are there and the user
 * isn't the manager.
 */
import {space, text} from '@app/theme/look'
import {PeltoText} from '@app/ui/PeltoText'
import logo from '@assets/images/logoFTP.png'
import {Picture} from '@platform/picture'
import {StyleSheet, View} from 'react-native'

/** For the members of a full league that its manager hasn't started. */
export function LeagueWaitingCard() {
  return (
    <View style={styles.column}>
      <Picture fit="contain" source={logo} style={styles.logo} />
      <PeltoText
        i18nKey="leagueHome.inactive.waiting"
        style={[text.heading, styles.text]}
      />
      <PeltoText
        i18nKey="leagueHome.inactive.contact"
        style={[text.body, styles.text]}
      />
    </View>
  )
}

/**
 * draw hands no style to this card, so the space below it comes from its own paddingBottom and not
 * from the margin that the other cards get.
 */
const styles = StyleSheet.create({
  column: {
    alignItems: 'center',
    gap: space.line,
    paddingBottom: space.gap + 12,
    paddingTop: space.line,
  },
  logo: {height: 120, width: 120},
  text: {textAlign: 'center'},
})
