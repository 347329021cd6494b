import {res} from '@app/constants/res'
import {wp} from '@app/domain/screenShares'
import {Colors} from '@app/theme/Colors'
import {Button} from '@app/ui/Button'
import {PeltoText} from '@app/ui/PeltoText'
import picture from '@assets/images/backgroundDFSCard.png'
import {goToLobby} from '@dfs/navigation/fantasySection'
import {eventLogger} from '@platform/eventLogger'
import {ImageBackground, StyleSheet} from 'react-native'

/** The way into the fantasy section. */
export function DFSCard() {
  return (
    <ImageBackground
      source={picture}
      imageStyle={styles.picture}
      style={styles.card}
    >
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
    </ImageBackground>
  )
}

const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    width: wp(100) - 40,
    height: wp(65),
    justifyContent: 'flex-end',
    margin: 20,
    paddingBottom: 16,
  },
  picture: {borderRadius: 15},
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
