/*
 * Draws a backdrop picture with a logo and a button, and a press on the button runs
 * goToDFSProfile. It doesn't check whether fantasy is on; BetTabs does that before showing it.
 */
import {hp} from '@app/domain/screenShares'
import {Colors} from '@app/theme/Colors'
import {text} from '@app/theme/look'
import {Button} from '@app/ui/Button'
import {PeltoText} from '@app/ui/PeltoText'
import people from '@assets/images/backgroundPeople.png'
import logo from '@assets/images/dailyFantasyProfileWhite.png'
import {goToDFSProfile} from '@dfs/navigation/fantasySection'
import {Picture} from '@platform/picture'
import {StyleSheet} from 'react-native'

/** The way to the player’s fantasy picks. */
export function BannerDFS() {
  return (
    <Picture fit="stretch" source={people} style={styles.banner}>
      <Picture fit="contain" source={logo} style={styles.logo} />
      <Button containerStyle={styles.button} onPress={goToDFSProfile}>
        <PeltoText i18nKey="betsTab.bannerText" style={styles.label} />
      </Button>
    </Picture>
  )
}

/**
 * The logo is 80 high at most: where hp(9.5) gives 60 it is 60, where it gives 90 it stays at 80.
 * The button has a minimum height only, so a longer label can make it grow.
 */
const styles = StyleSheet.create({
  banner: {alignItems: 'center', gap: 8, paddingVertical: 10},
  logo: {height: Math.min(80, hp(9.5)), width: 200},
  button: {
    alignItems: 'center',
    backgroundColor: Colors.white,
    borderRadius: 22,
    justifyContent: 'center',
    minHeight: 44,
    width: '60%',
  },
  label: {...text.label, textTransform: 'uppercase'},
})
