import {res} from '@app/constants/res'
import {useSetupDFSTokens} from '@app/session/useSetupDFSTokens'
import {Colors} from '@app/theme/Colors'
import {ModalButton} from '@app/ui/ModalButton'
import {PeltoText} from '@app/ui/PeltoText'
import {goToLobby} from '@dfs/navigation/fantasySection'
import {useI18n} from '@services/i18n/useI18n'
import {StyleSheet, View} from 'react-native'

/** So far it keeps the fantasy side signed in and opens it; its cards aren't built yet. */
export function Home() {
  const i18nManager = useI18n()
  useSetupDFSTokens()
  return (
    <View style={styles.page}>
      <PeltoText overrideText="Home" style={styles.title} />
      <ModalButton
        label={i18nManager.t('lobby.home.DFSCard.playButton')}
        onPress={goToLobby}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 24,
    backgroundColor: Colors.background,
  },
  title: {
    color: Colors.darkBlue,
    fontFamily: res.Fonts.SuperetteMedium,
    fontSize: 28,
  },
})
