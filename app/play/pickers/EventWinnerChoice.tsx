/*
 * Draws a golfer as a card: a pressable row with picture, name and odds, and below it the panel
 * for the stake. Whether the card is open follows from the selectedChoiceId of the shared picking
 * state, not from state of its own. A press passes the choice's id to the function from useChoose,
 * and a changed selection then reaches both the row and the panel.
 */
import {Colors} from '@app/theme/Colors'
import {text} from '@app/theme/look'
import {Button} from '@app/ui/Button'
import {Text} from '@platform/primitives'
import type {GolfChoice, GolfQuestion} from '@services/shared/records'
import {StyleSheet, View} from 'react-native'
import {ChoiceOdds} from './ChoiceOdds'
import {ChoicePanel} from './ChoicePanel'
import {GolferPicture} from './GolferPicture'
import {getPlayerInfo} from './getPlayerInfo'
import {usePicking} from './picking'
import {useChoose} from './useChoose'

type EventWinnerChoiceProps = {
  question: GolfQuestion
  choice: GolfChoice
  rowKey: string
}

/** A golfer who may win. */
export function EventWinnerChoice({
  question,
  choice,
  rowKey,
}: EventWinnerChoiceProps) {
  const collapseToggle = useChoose()
  const isOpen = usePicking().selectedChoiceId === choice._id
  const player = choice.choiceData?.players?.[0]
  // Without a player neither the row nor the panel is drawn. The hooks have to stay above this
  // return, so that they run in the same order in every render.
  if (!player) return null

  // The panel gets just this one id, so it opens for this golfer alone. The same comparison turns
  // the odds to their short form.
  return (
    <View style={styles.card}>
      <Button
        aria-expanded={isOpen}
        containerStyle={[styles.golfer, isOpen && styles.open]}
        onPress={() => collapseToggle(choice._id)}
      >
        <GolferPicture player={player} size={48} />
        <Text numberOfLines={2} style={styles.name}>
          {getPlayerInfo({player}).nameText}
        </Text>
        <ChoiceOdds choice={choice} isShort={isOpen} />
      </Button>
      <ChoicePanel
        choiceIds={[choice._id]}
        question={question}
        rowKey={rowKey}
      />
    </View>
  )
}

/**
 * The overflow clips the tinted row and the panel to the card's round corners.
 */
const styles = StyleSheet.create({
  card: {
    backgroundColor: Colors.white,
    borderColor: Colors.borderGray,
    borderRadius: 15,
    borderWidth: 1,
    overflow: 'hidden',
  },
  golfer: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: 12,
    minHeight: 72,
    paddingHorizontal: 12,
    paddingVertical: 8,
  },
  open: {
    backgroundColor: Colors.barelyBlue,
    borderBottomColor: Colors.borderGray,
    borderBottomWidth: 1,
  },
  name: {...text.label, flex: 1},
})
