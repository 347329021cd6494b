/*
 * Shows the contest's header above a stage with either a loading modal or the open game. The outer
 * component runs what must not wait for the game: contest set-up, profile and app phases. OpenGame
 * adds the reservation, the tapped pick, the leaderboard and the closing, which therefore start
 * when it mounts. It then chooses between splash and live view by the contest's state, and lays
 * the countdown over the live view.
 */
import {Picture} from '@platform/picture'
import {LoopedVideo} from '@platform/video'
import {useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {useGetConfig} from '../config/useGetConfig'
import {LoadingModal} from '../modal/LoadingModal'
import {AnimatedGlare} from '../motion/AnimatedGlare'
import {Presence} from '../motion/Presence'
import {useGetLeaderboard} from '../operations/useGetLeaderboard'
import {res} from '../store/res'
import {
  contestSelector,
  entriesSelector,
  gameSelector,
  selectLiveQuestion,
} from '../store/selectors'
import {useSelected, useStoreSelector} from '../store/store'
import {Colors} from '../theme/colors'
import {Images} from '../theme/images'
import {ContestHeader} from './ContestHeader'
import {CountdownTimer} from './CountdownTimer'
import {GameInfoCard} from './GameInfoCard'
import {LiveStream} from './LiveStream'
import {Splash} from './Splash'
import {useContestSetup, useProfile} from './setUpContest'
import {
  type GameProps,
  useAppPhases,
  useClosing,
  useHostStart,
  useReservation,
} from './useGame'
import {useTappedPick} from './useTappedPick'

/** One contest, from the wait for its host to its winners. */
export function ProgressiveEliminationScreen({
  isOpen,
  ...props
}: GameProps & {
  /** The game is known. */
  isOpen: boolean
}) {
  const {contestId, userId, profile, onClosePress, onLogEvent} = props
  // Among other things this puts the active contest's id in the store, by which GameBar finds its
  // question.
  useContestSetup(contestId, userId)
  useProfile(profile)
  useAppPhases(props)

  return (
    <View style={styles.screen}>
      <ContestHeader
        contestId={contestId}
        onClosePress={onClosePress}
        onLogEvent={onLogEvent}
      />
      <Picture source={Images.splash} style={styles.stage}>
        {isOpen ? <OpenGame {...props} /> : <LoadingModal />}
      </Picture>
    </View>
  )
}

function OpenGame(props: GameProps) {
  const {contestId, onLogEvent} = props
  const contest = useSelected(contestSelector, contestId)
  const {entry} = useSelected(entriesSelector, contestId)
  const question = useSelected(selectLiveQuestion, contestId)
  const {isInWaitingRoom} = useStoreSelector(gameSelector)
  const {urls} = useGetConfig()
  // Kept here because LiveStream sets it while the looped video, which it removes, is drawn
  // outside LiveStream.
  const [hasStreamLoaded, setHasStreamLoaded] = useState(false)

  // These hooks run even while contest and entry are missing, because React needs the same hooks
  // in the same order at each render. They get undefined for what isn't known yet.
  const hasHostTimeElapsed = useHostStart(
    contest?.extendedFields?.hostStartTime,
  )
  useReservation(contestId, contest?.status, entry?.entryStatus)
  useTappedPick(contestId)
  useGetLeaderboard(contestId)
  useClosing(props, contest?.status)

  // An upcoming contest whose waiting room is enabled already gets the live view. So does a
  // contest that isn't in the store, since its status is undefined and not Upcoming.
  const isBeforeGame =
    contest?.status === res.Status.Upcoming && !contest.waitingRoom?.enabled
  // In the waiting room the countdown goes once the host's time has passed. It comes back when a
  // question is available for picks.
  const isCountingDown =
    (isInWaitingRoom && !hasHostTimeElapsed) ||
    question?.status === res.QuestionStatus.Available

  // The keys tell Presence that the splash and the live view are different children, so one can
  // leave while the other enters. The inner Presence stays mounted with or without a countdown,
  // which lets the countdown leave with its animation.
  return (
    <>
      {!hasStreamLoaded && !!urls?.preWaitingRoomVideo && (
        <LoopedVideo
          uri={urls.preWaitingRoomVideo}
          style={StyleSheet.absoluteFill}
        />
      )}
      <Presence enter="right" exit="left" style={StyleSheet.absoluteFill}>
        {isBeforeGame ? (
          <Splash key="splash" contestId={contestId} />
        ) : (
          <View key="live" style={styles.live}>
            <View style={styles.stream}>
              <LiveStream
                waitingRoom={isInWaitingRoom}
                contestId={contestId}
                setHasStreamLoaded={setHasStreamLoaded}
              />
            </View>
            <View style={styles.card}>
              <GameInfoCard
                contestId={contestId}
                hasHostTimeElapsed={hasHostTimeElapsed}
                onLogEvent={onLogEvent}
              />
              <AnimatedGlare delay={500} position={{top: -30, left: 0}} />
              <AnimatedGlare position={{top: -60, right: 0}} />
            </View>
            <Presence
              enter="fade"
              exit="right"
              style={[StyleSheet.absoluteFill, styles.countdown]}
            >
              {isCountingDown && <CountdownTimer key="countdown" />}
            </Presence>
          </View>
        )}
      </Presence>
    </>
  )
}

/**
 * Stream and card divide the height 0.6 to 0.48: of 540 units the stream gets 300 and the card
 * 240.
 */
const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: Colors.WHITE},
  stage: {flex: 1, width: '100%'},
  live: {flex: 1},
  stream: {flex: 0.6, width: '100%'},
  card: {
    flex: 0.48,
    width: '100%',
    zIndex: 1,
    backgroundColor: Colors.TRANSPARENT,
  },
  countdown: {zIndex: 15, elevation: 15},
})
