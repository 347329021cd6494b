/*
 * Draws one answer as a tile with its title and odds. It holds no state: the parent tells which
 * choice is selected, and a press reports this tile's id back through collapseToggle.
 */
import {Colors} from '@app/theme/Colors'
import {panel, text} from '@app/theme/look'
import {Button} from '@app/ui/Button'
import {PeltoText} from '@app/ui/PeltoText'
import {whetherChosen} from '@platform/primitives/whetherChosen'
import type {GolfChoice} from '@services/shared/records'
import {StyleSheet} from 'react-native'
import {ChoiceOdds} from './ChoiceOdds'

type GenericWageringChoiceProps = {
  choice: GolfChoice
  /** No answer of the question is chosen. */
  collapsed: boolean
  collapseToggle: (choiceId: string) => void
  selectedChoiceId: string | undefined
}

export function GenericWageringChoice({
  choice,
  collapsed,
  collapseToggle,
  selectedChoiceId,
}: GenericWageringChoiceProps) {
  const isChosen = choice._id === selectedChoiceId
  // The short odds depend on collapsed and not on isChosen, so one chosen answer shortens them on
  // all tiles of the question.
  return (
    <Button
      {...whetherChosen(isChosen)}
      containerStyle={[styles.tile, isChosen && styles.chosen]}
      onPress={() => collapseToggle(choice._id)}
    >
      <PeltoText numberOfLines={3} style={styles.title}>
        {choice.title}
      </PeltoText>
      <ChoiceOdds choice={choice} isShort={!collapsed} />
    </Button>
  )
}

/**
 * The border is 2 wide in both states, so choosing a tile changes its colour without moving
 * anything. The growing title pushes the odds to the bottom of the tile.
 */
const styles = StyleSheet.create({
  tile: {
    ...panel.row,
    borderColor: Colors.barelyBlue,
    borderWidth: 2,
    // Two to a row: beside the odds, a small phone would break the title's words.
    alignItems: 'stretch',
    flexDirection: 'column',
    width: '48.5%',
    gap: 6,
    minHeight: 68,
    padding: 8,
  },
  chosen: {borderColor: Colors.textBlue},
  title: {...text.label, flexGrow: 1, fontSize: 15, lineHeight: 18},
})
