/*
 * Draws a question as a card with its answers as tiles and one panel for the stake below them all.
 * The selected id comes from the shared picking state, and each tile gets it together with the
 * function that handles a press.
 */
import {panel, space} from '@app/theme/look'
import type {GolfQuestion} from '@services/shared/records'
import {StyleSheet, View} from 'react-native'
import {ChoicePanel} from './ChoicePanel'
import {GenericWageringChoice} from './GenericWageringChoice'
import {usePicking} from './picking'
import {QuestionBar} from './QuestionBar'
import {useChoose} from './useChoose'

type GenericMultipleChoiceWageringProps = {
  question: GolfQuestion
  rowKey: string
}

/** A question with any number of answers. */
export function GenericMultipleChoiceWagering({
  question,
  rowKey,
}: GenericMultipleChoiceWageringProps) {
  const {selectedChoiceId} = usePicking()
  const collapseToggle = useChoose()
  const choices = question.choices ?? []
  // A choice of another question leaves this one collapsed, and so does a question without
  // choices, as every is true for an empty list.
  const isCollapsed = choices.every(({_id}) => _id !== selectedChoiceId)

  // The panel knows the ids of all the answers, so going from one to another keeps it open and
  // only changes what it shows.
  return (
    <View style={styles.card}>
      <QuestionBar question={question} />
      <View style={styles.choices}>
        {choices.map(choice => (
          <GenericWageringChoice
            key={choice._id}
            choice={choice}
            collapsed={isCollapsed}
            collapseToggle={collapseToggle}
            selectedChoiceId={selectedChoiceId}
          />
        ))}
      </View>
      <ChoicePanel
        choiceIds={choices.map(({_id}) => _id)}
        question={question}
        rowKey={rowKey}
      />
    </View>
  )
}

/**
 * Two tiles of 48.5% leave 3% between them, and a third wraps to the next line.
 */
const styles = StyleSheet.create({
  card: {...panel.card, padding: 12},
  choices: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    rowGap: space.line,
    marginTop: 12,
  },
})
