/*
 * Draws a picture card with a single button that leads to the fantasy lobby. A press logs the
 * event and then navigates; the card takes no props and keeps no state, so whether it is shown is
 * for its parent to decide.
 */
import {res} from '@app/constants/res'
import {wp} from '@app/domain/screenShares'
import {Colors} from '@app/theme/Colors'
import {Button} from '@app/ui/Button'
import {PeltoText} from '@app/ui/PeltoText'
import picture from '@assets/images/backgroundDFSCard.png'
import {goToLobby} from '@dfs/navigation/fantasySection'
import {eventLogger} from '@platform/eventLogger'
import {Picture} from '@platform/picture'
import {StyleSheet} from 'react-native'

/** The way into the fantasy section. */
export function DFSCard() {
  return (
    <Picture source={picture} style={styles.card}>
      <Button
        containerStyle={styles.button}
        onPress={() => {
          eventLogger.event(res.customAppEvents.homeScreenCtaDFS)
          goToLobby()
        }}
      >
        <PeltoText
          i18nKey="lobby.home.DFSCard.playButton"
          style={styles.label}
        />
      </Button>
    </Picture>
  )
}

/**
 * The 40 taken off the card's width are its two side margins of 20; change them together. The
 * height is a share made by wp as well, so the card grows with the screen.
 */
const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    borderRadius: 15,
    width: wp(100) - 40,
    height: wp(65),
    justifyContent: 'flex-end',
    marginBottom: 20,
    marginHorizontal: 20,
    paddingBottom: 16,
  },
  button: {
    backgroundColor: Colors.white,
    borderRadius: 24,
    paddingHorizontal: 40,
    paddingVertical: 14,
  },
  label: {
    color: Colors.darkBlue,
    fontFamily: res.Fonts.FoundersGroteskMedium,
    fontSize: 18,
  },
})
