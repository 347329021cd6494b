/*
 * Stacks the host's video page, the end-of-round list and the game bar in one area. The video is
 * mounted once the stream's name, its account and the server's address are known. When its page
 * has loaded, it waits, fades in and reports to the parent. The list appears for a resolved round
 * whose two sides have their results.
 */
import {isBrowser} from '@platform/device/os'
import {WebPage} from '@platform/webView'
import {useEffect, useEffectEvent, useState} from 'react'
import {Animated, StyleSheet, View} from 'react-native'
import {useGetConfig} from '../config/useGetConfig'
import {res} from '../store/res'
import {
  contestSelector,
  questionsForContestSelector,
  selectLiveQuestion,
} from '../store/selectors'
import {useSelected} from '../store/store'
import {EndOfRoundList} from './EndOfRoundList'
import {GameBar} from './GameBar'
import {isDecided} from './roundTitle'

/** The page shows its player before the picture is there. */
const PICTURE_DELAY = 3000
const FADE_MS = 500

type LiveStreamProps = {
  waitingRoom: boolean
  contestId: string
  /**
   * Called with true when the fade-in starts, not when it ends.
   */
  setHasStreamLoaded: (hasLoaded: boolean) => void
}

/** The host's live video, with what belongs over it. */
export function LiveStream({
  waitingRoom,
  contestId,
  setHasStreamLoaded,
}: LiveStreamProps) {
  const {urls} = useGetConfig()
  const question = useSelected(selectLiveQuestion, contestId)
  const {choices} = useSelected(questionsForContestSelector, contestId)
  const {streamName, accountId, displayEndOfGameMessaging} =
    useSelected(contestSelector, contestId)?.extendedFields ?? {}
  const hasStream = !!streamName && !!accountId && !!urls?.clientBackend
  // Until the result is there, the lists are those of the round before.
  const isResolved =
    question?.status === res.QuestionStatus.Resolved &&
    isDecided(question, choices) &&
    displayEndOfGameMessaging !== true

  // The video's key is made of stream name and account, so another stream gets a new Video, with
  // its opacity and load state back at the start.
  return (
    <View style={styles.area}>
      {hasStream && (
        <Video
          key={`${streamName} ${accountId}`}
          uri={`${urls.clientBackend}/?streamName=${streamName}&streamAccountId=${accountId}`}
          onShown={() => setHasStreamLoaded(true)}
        />
      )}
      {isResolved && <EndOfRoundList />}
      <GameBar
        round={question?.questionGrouping?.identifier}
        waitingRoom={waitingRoom}
      />
    </View>
  )
}

function Video({uri, onShown}: {uri: string; onShown: () => void}) {
  // The initializer runs once, so the same animated value lasts through the renders.
  const [opacity] = useState(() => new Animated.Value(0))
  const [hasLoaded, setHasLoaded] = useState(false)
  // LiveStream passes a new function at each render. As a dependency of the effect it would
  // restart the wait each time; the effect event calls the latest one without being a dependency.
  const shown = useEffectEvent(onShown)

  useEffect(() => {
    if (!hasLoaded) return
    const wait = setTimeout(() => {
      // Browsers have no native animation driver, so there the fade runs in JavaScript.
      Animated.timing(opacity, {
        toValue: 1,
        duration: FADE_MS,
        useNativeDriver: !isBrowser,
      }).start()
      shown()
    }, PICTURE_DELAY)
    return () => clearTimeout(wait)
  }, [hasLoaded, opacity])

  return (
    <Animated.View style={[StyleSheet.absoluteFill, {opacity}]}>
      <WebPage
        source={{uri}}
        playsInlineVideo
        isScrollable={false}
        onLoadEnd={() => setHasLoaded(true)}
      />
    </Animated.View>
  )
}

const styles = StyleSheet.create({area: {width: '100%', height: '100%'}})
