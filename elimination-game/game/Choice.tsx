import {Text} from '@platform/primitives'
import {StyleSheet, View} from 'react-native'
import {submitEntryAnswer} from '../operations/submitEntryAnswer'
import {soundService} from '../sounds/soundService'
import type {EliminationChoice} from '../store/records'
import {res} from '../store/res'
import {
  entriesSelector,
  gameSelector,
  questionsForContestSelector,
  selectCurrentAnswer,
} from '../store/selectors'
import {useSelected, useStoreSelector} from '../store/store'
import {useTexts} from '../texts/initI18n'
import {Colors} from '../theme/colors'
import {hpPixels, wpPixels} from '../theme/sizes'
import {ChoiceButton} from './ChoiceButton'
import {PlayerPicks} from './PlayerPicks'
import {isScored} from './roundTitle'

type ChoiceProps = {
  contestId: string
  questionId: string
  choiceIds: string[]
  /** Still in the game. */
  isActivePlayer: boolean
  isQuestionLocked: boolean
}

/** The two sides of the live round. */
export function Choice({
  contestId,
  questionId,
  choiceIds,
  isActivePlayer,
  isQuestionLocked,
}: ChoiceProps) {
  const t = useTexts()
  const {isMuted} = useStoreSelector(gameSelector)
  const {choices} = useSelected(questionsForContestSelector, contestId)
  const {entry, entryChoiceCount} = useSelected(entriesSelector, contestId)
  const {selection} = useSelected(selectCurrentAnswer, {questionId})
  const pick = selection?.choiceId
  const hasPick = !!pick
  const isRoundOver = choiceIds.slice(0, 2).every(id => isScored(choices[id]))

  const choose = (choiceId: string) => {
    if (!isMuted) soundService.playSound('choose')
    // Nothing is lost by a failure: the sides stay open until the round locks.
    submitEntryAnswer(contestId, entry?._id ?? '', questionId, choiceId).catch(
      () => {},
    )
  }

  const isOutOfPlay = (id: string) =>
    hasPick ? pick !== id : isActivePlayer && isQuestionLocked

  return (
    <View style={styles.row}>
      {choiceIds.map(id => {
        const choice: EliminationChoice | undefined = choices[id]
        const title = choice?.title ?? ''
        const isGrayedOut = isOutOfPlay(id)
        const color = isGrayedOut ? Colors.TRANSPARENT_WHITE : Colors.WHITE
        return (
          <View key={id} style={styles.side}>
            {(hasPick || isActivePlayer) && (
              <ChoiceButton
                choice={{id, title}}
                disabled={isQuestionLocked || hasPick || isRoundOver}
                isMuted={isMuted}
                isCorrectAnswer={
                  isRoundOver &&
                  choice?.answerDetails?.scoring?.result === res.Result.Correct
                }
                isGrayedOut={isGrayedOut}
                isRoundOver={isRoundOver}
                isSelectedAnswer={pick === id}
                shouldDisplayGlow={hasPick}
                onOptionPress={choose}
              />
            )}
            <Text style={[styles.title, {color}]}>{title.toUpperCase()}</Text>
            <PlayerPicks
              count={entryChoiceCount?.[questionId]?.[id] ?? 0}
              color={color}
            />
          </View>
        )
      })}
      {isActivePlayer && (
        <View pointerEvents="none" style={styles.orStrip}>
          <Text style={styles.or}>{t('progressiveElimination.game.or')}</Text>
        </View>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    justifyContent: 'space-evenly',
    width: '100%',
  },
  side: {alignItems: 'center', gap: hpPixels(4)},
  title: {
    fontSize: wpPixels(16),
    fontWeight: '700',
    textAlign: 'center',
    marginTop: hpPixels(6),
  },
  orStrip: {
    position: 'absolute',
    bottom: hpPixels(50),
    left: 0,
    right: 0,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
  },
  or: {color: Colors.WHITE, fontSize: wpPixels(16), fontWeight: '700'},
})
