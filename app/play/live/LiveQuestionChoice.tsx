/*
 * Draws one choice of a live question as a tile, with its odds above its title. Pressing it only
 * hands the id to the parent.
 */
import {getOddsInfo} from '@app/play/wager/oddsInfo'
import {panel, text} from '@app/theme/look'
import {Button} from '@app/ui/Button'
import {PeltoText} from '@app/ui/PeltoText'
import type {GolfChoice} from '@services/shared/records'
import {StyleSheet} from 'react-native'

type LiveQuestionChoiceProps = {
  choice: GolfChoice
  /**
   * LiveQuestion passes a function that may refuse the choice, so a press doesn't always lead to
   * the slider.
   */
  collapseToggle: (choiceId: string) => void
}

export function LiveQuestionChoice({
  choice,
  collapseToggle,
}: LiveQuestionChoiceProps) {
  return (
    <Button
      containerStyle={styles.tile}
      onPress={() => collapseToggle(choice._id)}
    >
      <PeltoText style={styles.odds}>
        {getOddsInfo({odds: choice.choiceData?.odds}).oddsText}
      </PeltoText>
      <PeltoText style={styles.title}>{choice.title}</PeltoText>
    </Button>
  )
}

/**
 * Two tiles take 97% of a row, which leaves a gap of 3% between them and sends a third to the next
 * row.
 */
const styles = StyleSheet.create({
  tile: {
    ...panel.row,
    width: '48.5%',
    flexDirection: 'column',
    justifyContent: 'center',
    minHeight: 84,
    paddingVertical: 8,
  },
  odds: {...text.note, alignSelf: 'flex-end'},
  title: {...text.label, textAlign: 'center'},
})
