/*
 * Shows one live question as a card with its clock and, below it, either the choices or the slider
 * for a stake on the chosen one. The kept choice id decides between the two: pressing a tile sets
 * it, the X clears it. The timer drives the rest: when it reaches zero, useLock marks the question
 * as locked in the store and the card gives way to NoQuestionsAvailable. An answered question, or
 * one without choices, shows the same notice.
 */
import {res} from '@app/constants/res'
import {NoQuestionsAvailable} from '@app/play/DynamicInfoScreen'
import {QuestionBar} from '@app/play/pickers/QuestionBar'
import {useNoBalancePopup} from '@app/play/pickers/useNoBalancePopup'
import {getOddsInfo} from '@app/play/wager/oddsInfo'
import {type Balance, lowBalance} from '@app/play/wager/stakes'
import {useKeptChoice} from '@app/play/wager/useKeptChoice'
import {useWagerDesk} from '@app/play/wager/WagerDesk'
import {WageringSlider} from '@app/play/wager/WageringSlider'
import {useGolfDispatch} from '@app/store'
import {updateQuestionStatus} from '@app/store/slices/questions'
import {Colors} from '@app/theme/Colors'
import {panel, space, text} from '@app/theme/look'
import {Button} from '@app/ui/Button'
import {OnceRead} from '@app/ui/OnceRead'
import {PeltoText} from '@app/ui/PeltoText'
import {Text} from '@platform/primitives'
import {useI18n} from '@services/i18n/useI18n'
import type {GolfQuestion} from '@services/shared/records'
import {useEffect} from 'react'
import {StyleSheet, View} from 'react-native'
import {digitSizeHelper} from './digitSizeHelper'
import {LiveQuestionChoice} from './LiveQuestionChoice'
import {useSecondsTimer} from './useSecondsTimer'

type LiveQuestionProps = {
  question: GolfQuestion
  /**
   * May still be unknown, as the question is shown before the entry has been read.
   */
  balance: Balance
  isAnswered: boolean
  /** In the list. */
  position: number
}

/** A question with a running clock. */
export function LiveQuestion({
  question,
  balance,
  isAnswered,
  position,
}: LiveQuestionProps) {
  const {_id, lockBehavior} = question
  const choices = question.choices ?? []
  const {lockTime, answerSeconds = 0} = lockBehavior?.details ?? {}
  // While the timer has no total, NaN makes both comparisons below false: the question isn't
  // shown, but it isn't locked either. A default of 0 would lock it at once.
  const {totalMs = Number.NaN, seconds} = useSecondsTimer(
    lockTime,
    answerSeconds,
  )
  const i18n = useI18n()
  const showNoBalance = useNoBalancePopup()
  const [choiceId, setChoiceId] = useKeptChoice(_id)
  // A kept id that is no longer among the choices finds nothing, so the tiles come back.
  const choice = choices.find(one => one._id === choiceId)
  // Keyed by choice id: while a wager on this choice is under way, the X is disabled and the
  // choice can't be taken back.
  const {underWay} = useWagerDesk()
  // Has to run before the return below, because at zero the card is no longer shown and the lock
  // must still be dispatched.
  useLock(_id, totalMs <= 0)

  const isShown = totalMs > 0 && !isAnswered && choices.length > 0
  if (!isShown) {
    return (
      <OnceRead of={[]}>
        <NoQuestionsAvailable isLive />
      </OnceRead>
    )
  }

  // With too low a balance a press opens the popup and leaves the choice unset, so the slider
  // doesn't appear.
  const choose = (chosen: string) =>
    lowBalance(balance) ? showNoBalance() : setChoiceId(chosen)

  return (
    <View style={styles.card}>
      <QuestionBar question={question}>
        <View accessibilityRole="timer" style={styles.clock}>
          <Text style={[styles.seconds, {fontSize: digitSizeHelper(seconds)}]}>
            {seconds}
          </Text>
        </View>
      </QuestionBar>
      {choice ? (
        <View>
          <View style={styles.line}>
            <PeltoText
              additionalOptions={{title: choice.title}}
              i18nKey="pickSelection.liveQuestions.choiceTitle"
              style={styles.answer}
            />
            <Button
              accessibilityLabel={i18n.t(
                'pickSelection.liveQuestions.chooseAgain',
              )}
              disabled={choice._id in underWay}
              hitSlop={10}
              onPress={() => setChoiceId(undefined)}
            >
              <Text style={text.label}>{' X '}</Text>
            </Button>
          </View>
          <PeltoText
            additionalOptions={{
              displayOdds: getOddsInfo({odds: choice.choiceData?.odds})
                .oddsText,
            }}
            i18nKey="pickSelection.liveQuestions.choiceOdds"
            style={text.body}
          />
          <WageringSlider
            balance={balance}
            choiceId={choice._id}
            containerStyle={styles.slider}
            odds={choice.choiceData?.odds}
            position={position}
            questionId={_id}
          />
        </View>
      ) : (
        <View style={styles.choices}>
          {choices.map(one => (
            <LiveQuestionChoice
              key={one._id}
              choice={one}
              collapseToggle={choose}
            />
          ))}
        </View>
      )}
    </View>
  )
}

/** A question that locks leaves the list, also before the server says so. */
function useLock(questionId: string, isOver: boolean): void {
  // The effect depends on isOver rather than on the remaining time, so the ticks of the clock
  // don't rerun it: one dispatch follows when time runs out, or on mounting if it already has.
  const dispatch = useGolfDispatch()
  useEffect(() => {
    if (!isOver) return
    const status = res.Questions.Status.Locked
    dispatch(updateQuestionStatus({questionId, status}))
  }, [dispatch, questionId, isOver])
}

/**
 * The digits change size with their number, 30 being drawn in the size for two, so the fixed line
 * height of the label style is taken out again. The clock's radius is half its width, which makes
 * it round.
 */
const styles = StyleSheet.create({
  card: {...panel.card, gap: 12},
  clock: {
    alignItems: 'center',
    backgroundColor: Colors.darkBlue,
    borderRadius: 28,
    height: 56,
    justifyContent: 'center',
    width: 56,
  },
  seconds: {
    ...text.label,
    color: Colors.white,
    fontVariant: ['tabular-nums'],
    lineHeight: undefined,
  },
  choices: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    rowGap: space.line,
  },
  line: {
    alignItems: 'center',
    flexDirection: 'row',
    justifyContent: 'space-between',
    minHeight: 32,
  },
  answer: {...text.label, flexShrink: 1},
  slider: {paddingBottom: 0, paddingHorizontal: 0},
})
