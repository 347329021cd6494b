/*
 * Shows the choices of a round side by side, each with its title and the number of players who
 * took it. Question, choices, counts and the player's own selection are read from the store; from
 * them it derives what each `ChoiceButton` may do and how it looks. A tap comes back through
 * `choose`, which checks the store once more before it starts the pick. The coins appear for
 * active players and for those who have a pick; others see only titles and counts.
 */
import {start} from '@platform/async/start'
import {Text} from '@platform/primitives'
import {StyleSheet, View} from 'react-native'
import {tapPick} from '../operations/tapPick'
import {soundService} from '../sounds/soundService'
import type {EliminationChoice, EliminationQuestion} from '../store/records'
import {res} from '../store/res'
import {
  entriesSelector,
  gameSelector,
  questionsForContestSelector,
  selectCurrentAnswer,
} from '../store/selectors'
import {store, useSelected, useStoreSelector} from '../store/store'
import {useTexts} from '../texts/initI18n'
import {Colors} from '../theme/colors'
import {hpPixels, wpPixels} from '../theme/sizes'
import {ChoiceButton} from './ChoiceButton'
import {PlayerPicks} from './PlayerPicks'
import {isDecided} from './roundTitle'

const {Available, Locked} = res.QuestionStatus

type ChoiceProps = {
  contestId: string
  question: EliminationQuestion
  /** Still in the game. */
  isActivePlayer: boolean
}

/** The two sides of the live round. */
export function Choice({contestId, question, isActivePlayer}: ChoiceProps) {
  const t = useTexts()
  const {isMuted} = useStoreSelector(gameSelector)
  const {_id: questionId, choiceIds = [], status} = question
  const {choices} = useSelected(questionsForContestSelector, contestId)
  const {entryChoiceCount} = useSelected(entriesSelector, contestId)
  // Stays undefined until there are counts for this question. Once there are, a choice without an
  // entry is passed on as 0, so "not known yet" and "nobody" remain distinct.
  const counts = entryChoiceCount?.[questionId]
  const {selection} = useSelected(selectCurrentAnswer, {questionId})
  const pick = selection?.choiceId
  const hasPick = !!pick
  const isRoundOver = isDecided(question, choices)

  const choose = (choiceId: string) => {
    // Both sides may be tapped before the screen is drawn again.
    const known = selectCurrentAnswer({questionId})(store.getState())
    // `selection` from the last render may be stale here, which is why the store is read directly.
    // Without this check a second tap before the redraw could start another pick.
    if (known.selection) return
    if (!isMuted) soundService.playSound('choose')
    start(tapPick(contestId, questionId, choiceId))
  }

  // With a pick, it is the other side that goes gray. Without one, both sides do once the question
  // is locked, but only for an active player; someone already out sees the titles in full white.
  const isOutOfPlay = (id: string) =>
    hasPick ? pick !== id : isActivePlayer && status === Locked

  return (
    <View style={styles.row}>
      {choiceIds.map(id => {
        // The question may name a choice that is not in the store; the side is then drawn with an
        // empty title.
        const choice: EliminationChoice | undefined = choices[id]
        const title = choice?.title ?? ''
        const isGrayedOut = isOutOfPlay(id)
        const color = isGrayedOut ? Colors.TRANSPARENT_WHITE : Colors.WHITE
        return (
          <View key={id} style={styles.side}>
            {(hasPick || isActivePlayer) && (
              <ChoiceButton
                choice={{id, title}}
                disabled={status !== Available || hasPick}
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
            <PlayerPicks count={counts && (counts[id] ?? 0)} color={color} />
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

/**
 * `orStrip` lies across the whole row on top of the sides, so it is drawn with
 * `pointerEvents="none"` to let taps reach the coins.
 */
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
