import {StyleSheet, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {ProgressiveEliminationScreen} from './game/ProgressiveEliminationScreen'
import type {GameProps} from './game/useGame'
import {SSEListener} from './liveEvents/SSEListener'
import {Modal} from './modal/Modal'
import {ModalProvider} from './modal/ModalProvider'
import {ReconnectingSheet} from './modal/ReconnectingSheet'
import {applicationSelector} from './store/selectors'
import {useStoreSelector} from './store/store'
import {Colors} from './theme/colors'

/** The game of one contest, as a whole screen. It stands inside the game's wrapper. */
export function ProgressiveEliminationHome(props: GameProps) {
  const {isInitialized} = useStoreSelector(applicationSelector)
  const {top, bottom} = useSafeAreaInsets()
  if (!isInitialized) return null
  return (
    <View style={[styles.page, {paddingTop: top, paddingBottom: bottom}]}>
      <SSEListener contestId={props.contestId} />
      <ModalProvider>
        <View style={styles.game}>
          <ProgressiveEliminationScreen {...props} />
          <Modal />
          <ReconnectingSheet onExitPress={props.onClosePress} />
        </View>
      </ModalProvider>
    </View>
  )
}

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: Colors.HEADER_BACKGROUND},
  game: {flex: 1, overflow: 'hidden'},
})
