/*
 * Draws a matchup: two golfers side by side and, below them, one panel for the stake that serves
 * both. The selection comes from the shared picking state and goes down to the two sides, whose
 * presses go to the function from useChoose. The question's title stands above only for the first
 * matchup of a list.
 */
import {Colors} from '@app/theme/Colors'
import {panel, space, text} from '@app/theme/look'
import {PeltoText} from '@app/ui/PeltoText'
import type {GolfQuestion} from '@services/shared/records'
import {StyleSheet, View} from 'react-native'
import {ChoicePanel} from './ChoicePanel'
import {MatchupChoice} from './MatchupChoice'
import {usePicking} from './picking'
import {useChoose} from './useChoose'

type MatchupWageringProps = {
  question: GolfQuestion
  /** All matchups of a list ask the same: only the first one says it. */
  index?: number
  rowKey: string
}

/** Which of two golfers plays better. */
export function MatchupWagering({
  question,
  index = 0,
  rowKey,
}: MatchupWageringProps) {
  const {selectedChoiceId} = usePicking()
  const collapseToggle = useChoose()
  const choices = question.choices ?? []
  // With fewer than two choices the rest are undefined, and MatchupChoice draws an empty place for
  // them.
  const [first, second] = choices
  // The same for both sides, so they can't disagree. If the selected id belongs to another
  // matchup, collapsed is true and neither side fades.
  const pair = {
    collapsed: choices.every(({_id}) => _id !== selectedChoiceId),
    collapseToggle,
    selectedChoiceId,
  }

  // The panel gets the ids of the choices, so changing from one golfer to the other leaves it
  // open.
  return (
    <View style={styles.question}>
      {index === 0 && (
        <View style={styles.pill}>
          <PeltoText style={styles.title}>{question.title}</PeltoText>
        </View>
      )}
      <View style={styles.box}>
        <View style={styles.pair}>
          <MatchupChoice choice={first} {...pair} />
          <PeltoText i18nKey="pickSelection.vs" style={text.note} />
          <MatchupChoice choice={second} {...pair} />
        </View>
        <ChoicePanel
          choiceIds={choices.map(({_id}) => _id)}
          question={question}
          rowKey={rowKey}
        />
      </View>
    </View>
  )
}

/**
 * The box holds the pair and the panel together, so the card grows as the panel opens, while the
 * title stays outside it.
 */
const styles = StyleSheet.create({
  question: {gap: space.gap},
  pill: {
    alignSelf: 'center',
    backgroundColor: Colors.darkBlue,
    borderRadius: 20,
    paddingHorizontal: 18,
    paddingVertical: 8,
  },
  title: {...text.label, color: Colors.white, textAlign: 'center'},
  box: {...panel.card, padding: 8},
  pair: {alignItems: 'center', flexDirection: 'row', gap: 6},
})
