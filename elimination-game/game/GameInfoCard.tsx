/*
 * Lays out the card that tells the player what is going on: a title and, below it, the sides of
 * the live round, an invite button or a spinning coin. With a live question the title comes from
 * roundTitle, without one from waitingTitle. Question, answer and entry are read from the store,
 * so the card follows them without new props. An alert lies on top for a while when a living
 * player misses a round that locks.
 */
import {News} from '@platform/notice/News'
import {useEffect, useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {useGetConfig} from '../config/useGetConfig'
import {Ground} from '../drawings/Ground'
import {splitGameCardTitleText} from '../formats/formatters'
import {PrimaryModalButton} from '../modal/buttons'
import {SpinningCoin} from '../motion/SpinningCoin'
import {res} from '../store/res'
import {
  answerSelector,
  entriesSelector,
  gameSelector,
  questionsForContestSelector,
  selectCurrentAnswer,
  selectLiveQuestion,
} from '../store/selectors'
import {useSelected, useStoreSelector} from '../store/store'
import {useTexts} from '../texts/initI18n'
import {hp, hpPixels} from '../theme/sizes'
import {useGetTheme} from '../theme/useGetTheme'
import {BackgroundTimer} from './BackgroundTimer'
import {Choice} from './Choice'
import {GameAlert} from './GameAlert'
import {GameInfoCardTitle} from './GameInfoCardTitle'
import {roundTitle, waitingTitle} from './roundTitle'
import {shareGame} from './shareGame'

const ALERT_MS = 5000

type GameInfoCardProps = {
  contestId: string
  /** The host's start time has passed. */
  hasHostTimeElapsed: boolean
  onLogEvent: (name: string) => void
}

/** What is going on, and the live round's sides. */
export function GameInfoCard({
  contestId,
  hasHostTimeElapsed,
  onLogEvent,
}: GameInfoCardProps) {
  const t = useTexts()
  const theme = useGetTheme()
  const {urls} = useGetConfig()
  const {isInWaitingRoom} = useStoreSelector(gameSelector)
  const {entry} = useSelected(entriesSelector, contestId)
  const {choices} = useSelected(questionsForContestSelector, contestId)
  const question = useSelected(selectLiveQuestion, contestId)
  // Without a live question the id is undefined. The result is read without a check below, so this
  // relies on getting an object even then.
  const answer = useSelected(selectCurrentAnswer, {questionId: question?._id})
  // Somebody without an entry counts as not alive, and so gets the share button during a round and
  // no alert.
  const isAlive = entry?.entryStillAlive ?? false
  const isLocked = question?.status === res.QuestionStatus.Locked
  const hasPick = !!answer.selection?.choiceId
  const isAlertShown = useEliminationAlert(isAlive && isLocked && !hasPick)

  // The title is one string here. News gets it whole, while the drawing splits it into lines.
  const title = question
    ? roundTitle({question, choices, answer, isAlive}, t)
    : waitingTitle({isInWaitingRoom, hasHostTimeElapsed}, t)

  const invite = () => {
    onLogEvent('mirell_share_tap')
    const message = isInWaitingRoom
      ? t('progressiveElimination.game.shareMessageWaitingRoom')
      : t('progressiveElimination.game.shareMessage')
    const link = urls?.deepLink
    // The check keeps a missing link from turning into the text "undefined?contestId=...". For
    // contest c1 a link L becomes L?contestId=c1.
    shareGame(message, link && `${link}?contestId=${contestId}`)
  }
  const shareButton = (label: string) => (
    <PrimaryModalButton
      label={label}
      testID="share-btn"
      onPress={invite}
      theme={theme}
    />
  )

  return (
    <View style={styles.card}>
      <Ground />
      <BackgroundTimer />
      <View style={styles.content}>
        <News text={title} style={styles.titles}>
          {splitGameCardTitleText(title).map((line, index) => (
            <GameInfoCardTitle
              // biome-ignore lint/suspicious/noArrayIndexKey: a line's text changes in its place
              key={index}
              label={line}
              fontSize={hpPixels(40)}
            />
          ))}
        </News>
        {question ? (
          <>
            <Choice
              contestId={contestId}
              question={question}
              isActivePlayer={isAlive}
            />
            {!isAlive && !hasPick && (
              <View style={styles.belowSides}>
                {shareButton(t('progressiveElimination.game.share'))}
              </View>
            )}
          </>
        ) : isInWaitingRoom ? (
          shareButton(t('progressiveElimination.waitingRoom.inviteFriends'))
        ) : (
          <SpinningCoin size={hpPixels(189)} />
        )}
      </View>
      {isAlertShown && (
        <View style={styles.alert}>
          <GameAlert text={t('progressiveElimination.game.autoEliminated')} />
        </View>
      )}
    </View>
  )
}

/** For a while, once a player who has played before lets a round lock without a pick. */
function useEliminationAlert(hasMissedRound: boolean): boolean {
  // Without a single answer in the store there is no alert, so a newcomer who misses a first round
  // isn't told off.
  const hasPlayed = useStoreSelector(answerSelector).answers.length > 0
  const [isShown, setIsShown] = useState(false)
  const isDue = hasMissedRound && hasPlayed
  // This only switches the alert on. It stays for its full time even if the round resolves
  // meanwhile, and it doesn't come back while isDue stays true: isDue has to turn false and then
  // true again, as in a later round.
  useEffect(() => {
    if (isDue) setIsShown(true)
  }, [isDue])
  // The time counts from the moment the alert appears. Clearing the timer on unmount keeps it from
  // setting the state of a card that is gone.
  useEffect(() => {
    if (!isShown) return
    const hide = setTimeout(() => setIsShown(false), ALERT_MS)
    return () => clearTimeout(hide)
  }, [isShown])
  return isShown
}

const styles = StyleSheet.create({
  card: {flex: 1, width: '100%', overflow: 'hidden'},
  content: {flex: 1, alignItems: 'center', paddingBottom: hp(2)},
  titles: {
    flex: 1,
    justifyContent: 'center',
    gap: 5,
    width: '100%',
    marginTop: hpPixels(28),
    marginBottom: hpPixels(8),
  },
  belowSides: {marginTop: hpPixels(16)},
  alert: {
    position: 'absolute',
    top: hpPixels(100),
    left: 0,
    right: 0,
    alignItems: 'center',
  },
})
