/*
 * Shows the menu of one kind of wager: a section for each of its lists, with a title, an
 * explanation and a button that opens the list. The sections come from subTypesOf, and the state
 * of each button from sectionOf, which looks it up in the contest's fields. Pressing a button
 * passes the list's own name to setPlayView as the next view.
 */
import {wp} from '@app/domain/screenShares'
import type {PlayView} from '@app/play/playViews'
import {useRedux} from '@app/store'
import {selectCurrentContestExtendedFields} from '@app/store/selectors'
import {space, text} from '@app/theme/look'
import {PeltoText} from '@app/ui/PeltoText'
import {ScrollView} from '@platform/primitives'
import {useI18n} from '@services/i18n/useI18n'
import {StyleSheet, View} from 'react-native'
import {BetNowButton} from './BetNowButton'
import {SomewhatUnderlinedHeader} from './SomewhatUnderlinedHeader'
import {isKind, sectionOf, subTypesOf} from './sections'

type SubTypeSelectorScreenProps = {
  playView: PlayView
  setPlayView: (view: PlayView) => void
}

/** One kind of wager: on the whole tournament, or on the next round. */
export function SubTypeSelectorScreen({
  playView,
  setPlayView,
}: SubTypeSelectorScreenProps) {
  const i18n = useI18n()
  const fields = useRedux(selectCurrentContestExtendedFields)
  const {roundIndex} = fields

  // For a view that is no kind, the heading is left out and subTypesOf gives an empty list, so the
  // menu stays empty. A list without section info gets {}, which leaves its button without a
  // countdown. The key on each section also matters to BetNowButton, which remembers a status:
  // going from one kind to another mounts new buttons, so no list inherits the status of another.
  return (
    <ScrollView style={styles.menu} contentContainerStyle={styles.content}>
      {isKind(playView) && (
        <PeltoText i18nKey={`wagering.${playView}`} style={text.title} />
      )}
      <View style={styles.sections}>
        {subTypesOf(playView).map(subType => (
          <View key={subType} style={styles.section}>
            <SomewhatUnderlinedHeader
              title={i18n.t(`wagering.${subType}.title`, {roundIndex})}
            />
            <PeltoText
              i18nKey={`wagering.${subType}.explainer`}
              style={styles.explanation}
            />
            <BetNowButton
              info={sectionOf(fields, subType)}
              onPress={() => setPlayView(subType)}
            />
          </View>
        ))}
      </View>
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  menu: {flex: 1},
  content: {alignItems: 'center', padding: space.edge},
  sections: {gap: wp(20), width: '100%'},
  section: {gap: space.gap},
  explanation: {...text.body, textAlign: 'center'},
})
