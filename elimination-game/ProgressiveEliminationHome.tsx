/*
 * Shows nothing until the store is initialized, then mounts one Game for the contest and player.
 * There useConnection feeds two sides: its connection state decides what the screen, the winners'
 * sheet and the reconnecting sheet show, and the rest of its result goes to the SSEListener. The
 * sheets and the screen share one ModalProvider, while the listener stands outside it.
 */
import {StyleSheet, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {ProgressiveEliminationScreen} from './game/ProgressiveEliminationScreen'
import {useConnection} from './game/useConnection'
import type {GameProps} from './game/useGame'
import {SSEListener} from './liveEvents/SSEListener'
import {Modal} from './modal/Modal'
import {ModalProvider} from './modal/ModalProvider'
import {ReconnectingSheet} from './modal/ReconnectingSheet'
import {WinnersSheet} from './modal/WinnersSheet'
import {applicationSelector} from './store/selectors'
import {useStoreSelector} from './store/store'
import {Colors} from './theme/colors'

/** The game of one contest, as a whole screen. It stands inside the game's wrapper. */
export function ProgressiveEliminationHome(props: GameProps) {
  const {isInitialized} = useStoreSelector(applicationSelector)
  const {contestId, userId} = props
  // Another contest or player changes the key, so React mounts a fresh Game and no hook state is
  // carried over.
  return isInitialized && <Game key={`${contestId} ${userId}`} {...props} />
}

function Game(props: GameProps) {
  const {contestId, userId, onClosePress} = props
  const {top, bottom} = useSafeAreaInsets()
  const {connection, ...hearing} = useConnection(contestId, userId)
  // Every state but 'opening' counts as open, so a later loss of connection doesn't unmount the
  // winners' sheet.
  const isOpen = connection !== 'opening'
  return (
    <View style={[styles.page, {paddingTop: top, paddingBottom: bottom}]}>
      <SSEListener contestId={contestId} {...hearing} />
      <ModalProvider>
        <View style={styles.game}>
          <ProgressiveEliminationScreen {...props} isOpen={isOpen} />
          {isOpen && <WinnersSheet {...props} />}
          <Modal />
          <ReconnectingSheet
            connection={connection}
            onExitPress={onClosePress}
          />
        </View>
      </ModalProvider>
    </View>
  )
}

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: Colors.HEADER_BACKGROUND},
  game: {flex: 1, overflow: 'hidden'},
})
