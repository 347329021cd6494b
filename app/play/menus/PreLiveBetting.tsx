/*
 * Shows the text for the time before a round and, below it, a row with one button for each kind of
 * wager. The contest's fields from the store decide the text, which buttons are active and what an
 * inactive one will explain. A press on an active button hands its view to setPlayView.
 */
import {DynamicInfoScreen} from '@app/play/DynamicInfoScreen'
import type {PlayView} from '@app/play/playViews'
import {useRedux} from '@app/store'
import {
  selectCurrentContestExtendedFields,
  selectIsCurrentLeagueSubContest,
} from '@app/store/selectors'
import {space} from '@app/theme/look'
import {useI18n} from '@services/i18n/useI18n'
import {StyleSheet, View} from 'react-native'
import {isBettingOver, KINDS, takesWagers, viewOfKind} from './sections'
import {WagerTypeSelectionButton} from './WagerTypeSelectionButton'

type PreLiveBettingProps = {setPlayView: (view: PlayView) => void}

/** What can be wagered on before the next round. */
export function PreLiveBetting({setPlayView}: PreLiveBettingProps) {
  const i18n = useI18n()
  const fields = useRedux(selectCurrentContestExtendedFields)
  // In a royale viewOfKind skips the menu between: 'props' leads straight to 'singleRoundProps',
  // elsewhere to the 'props' menu.
  const isRoyale = useRedux(selectIsCurrentLeagueSubContest)
  const {lobbyInfo} = fields

  // An empty lobbyInfo counts as none and gives the default text. A kind is active as soon as one
  // of its two lists has the status 'active'.
  return (
    <View style={styles.menu}>
      {lobbyInfo ? (
        <DynamicInfoScreen
          dynamicCopy={i18n.t('lobby.play.lobbyInfo', {
            overrideText: lobbyInfo,
          })}
        />
      ) : (
        <DynamicInfoScreen i18nKey="lobby.play.defaultText.preLiveBetting" />
      )}
      <View style={styles.buttons}>
        {KINDS.map(kind => (
          <WagerTypeSelectionButton
            key={kind}
            active={takesWagers(fields, kind)}
            isBettingOver={isBettingOver(fields)}
            label={i18n.t(`lobby.play.labels.${kind}`)}
            setPlayView={setPlayView}
            type={viewOfKind(kind, isRoyale)}
          />
        ))}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  menu: {flex: 1},
  buttons: {
    flexDirection: 'row',
    gap: space.line,
    padding: space.edge,
    paddingTop: space.line,
  },
})
