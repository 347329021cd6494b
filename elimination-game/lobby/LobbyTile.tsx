// No screen uses it.

import {useOneAtATime} from '@platform/async/useOneAtATime'
import {Pressable, StyleSheet} from 'react-native'
import {reserveEntry} from '../operations/getEntry'
import {land} from '../operations/land'
import {res} from '../store/res'
import {entriesSelector} from '../store/selectors'
import {useSelected} from '../store/store'
import {useTexts} from '../texts/initI18n'
import {hp, wp} from '../theme/sizes'
import {ThemedText} from './ThemedText'
import {useCountdown} from './useCountdown'

export type LobbyTileProps = {contestId: string; onPress: () => void}

/** Holds the place of a full tile, to try the game's entries out. */
export function LobbyTile({contestId, onPress}: LobbyTileProps) {
  // The count is undefined until it is known, and the last line then ends after its label.
  const {entriesCount} = useSelected(entriesSelector, contestId)
  const status: string = res.EntryStatus.Reserved
  // Each text also serves as its React key, which works because the labels in front differ.
  const lines = [
    'Prize Amount: 1000',
    `Scheduled for: ${contestId}`,
    `Status: ${status}`,
    'Title: Test',
    `Total Count: ${entriesCount ?? ''}`,
  ]
  // The reserve button lies inside the pressable tile. React Native gives a touch to the innermost
  // pressable, so reserving doesn't call the tile's onPress.
  return (
    <Pressable accessibilityRole="button" onPress={onPress} style={styles.tile}>
      {lines.map(line => (
        <ThemedText key={line} theme="light">
          {line}
        </ThemedText>
      ))}
      {status === res.EntryStatus.Reserved ? (
        <ReserveButton contestId={contestId} />
      ) : (
        <StartingIn />
      )}
    </Pressable>
  )
}

function ReserveButton({contestId}: {contestId: string}) {
  const t = useTexts()
  // The catch comes before the promise reaches run, so a failed reservation ends quietly there
  // instead of rejecting.
  const {run} = useOneAtATime()
  return (
    <Pressable
      accessibilityRole="button"
      onPress={() => run(() => land(reserveEntry(contestId)).catch(() => {}))}
      style={styles.button}
    >
      <ThemedText theme="dark">
        {t('progressiveElimination.lobbyTile.reserveYourEntry')}
      </ThemedText>
    </Pressable>
  )
}

function StartingIn() {
  // The target is 23:59 UTC of the current UTC day: at 18:30 UTC on 5 March it is 5 hours and 29
  // minutes away. As a string it stays equal between renders of the same day, so useCountdown
  // doesn't restart its interval each time it renders.
  const endOfDay = `${new Date().toISOString().slice(0, 10)}T23:59:00.000Z`
  const line = `Starting in: ${useCountdown(endOfDay)}`
  return <ThemedText theme="light">{line}</ThemedText>
}

const styles = StyleSheet.create({
  tile: {
    width: wp(75),
    height: hp(30),
    padding: 12,
    gap: 4,
    borderWidth: StyleSheet.hairlineWidth,
    backgroundColor: '#FFF',
  },
  button: {
    alignItems: 'center',
    width: 150,
    marginTop: 8,
    padding: 8,
    borderWidth: 1,
    backgroundColor: '#100667',
  },
})
