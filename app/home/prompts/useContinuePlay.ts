/*
 * Watches the store for the moment when the reminder is due, shows it once and remembers when and
 * for which royale. The store supplies the royale, the picks, the questions and the entry;
 * isReminderDue weighs them each time one of them changes. Remembering changes the store in turn,
 * so the visible state keeps the reminder from starting over. The caller gets that state with the
 * ways to close it or to play.
 */
import {res} from '@app/constants/res'
import {preLiveQuestionTypes} from '@app/domain/preLiveQuestions'
import {useQuestionsByLabel} from '@app/loading/useQuestionsByLabel'
import {batch, useGolfDispatch, useRedux} from '@app/store'
import {useEntry} from '@app/store/known/entry'
import {
  selectAvailableQuestions,
  selectCurrentContest,
} from '@app/store/selectors'
import {
  setContinuePlayLastSeen,
  setContinuePlayLastSeenRoundId,
} from '@app/store/slices/settings'
import {setCurrentLeagueId} from '@app/store/slices/ui'
import {eventLogger} from '@platform/eventLogger'
import {useNavigation} from '@react-navigation/native'
import type {ContinuePlaySettings} from '@services/shared/RemoteConfig'
import {useEffect, useEffectEvent, useRef, useState} from 'react'
import {
  hasOpenPicks,
  isNewTo,
  isReminderDue,
  joinableRoyale,
} from './continuePlayRules'

const {subContest} = res.Wagering.types

/** Reminds a player who has made trifecta picks of the royale that is open. */
export function useContinuePlay(settings: ContinuePlaySettings) {
  const dispatch = useGolfDispatch()
  const navigation = useNavigation()
  const royale = useRedux(state =>
    joinableRoyale(state.homeScreen.homeRoyaleControl.royaleCards),
  )
  const hasPicks = useRedux(state =>
    hasOpenPicks(state.homeScreen.HomeTrifectaCardControl.cards),
  )
  const remembered = useRedux(state => state.settings.continuePlay)
  const contest = useRedux(selectCurrentContest)
  const hasQuestions = useRedux(
    state => Object.keys(selectAvailableQuestions(state)).length > 0,
  )
  const [isVisible, setIsVisible] = useState(false)

  const groupId = royale?.groupId
  const isNew = isNewTo(remembered, groupId)
  // Keeps a yes for as long as the hook lives. Storing the reminder makes isNew false, but the
  // royale has still been new since the screen came.
  const isEligible = useRef(false)
  // Asks for questions only while the royale is new; otherwise the decision rests on those already
  // in the store.
  useQuestionsByLabel({
    contestId: contest?._id,
    label: preLiveQuestionTypes,
    enabled: isNew,
  })

  // May be UNKNOWN at first, which holds the reminder back; the effect runs again when the entry
  // changes.
  const entry = useEntry({type: subContest, groupId})

  const consider = useEffectEvent(() => {
    if (isNew) isEligible.current = true
    // Read once, so that the moment judged is also the moment stored.
    const now = Date.now()
    const isDue = isReminderDue({
      settings,
      remembered,
      groupId,
      isEligible: isEligible.current,
      hasPicks,
      entry,
      hasQuestions,
      now,
    })
    // Showing it is remembered, which brings us here again.
    if (isVisible || !isDue || !groupId) return
    setIsVisible(true)
    eventLogger.event(res.customAppEvents.homeScreenCypModal)
    batch(() => {
      // Stored as a string; the rules turn it back with Number.
      dispatch(setContinuePlayLastSeen(String(now)))
      dispatch(setContinuePlayLastSeenRoundId(groupId))
    })
  })
  // biome-ignore lint/correctness/useExhaustiveDependencies: what the decision hangs on
  useEffect(consider, [
    settings,
    remembered,
    groupId,
    hasPicks,
    entry,
    hasQuestions,
  ])

  const close = () => setIsVisible(false)
  return {
    isVisible,
    prizeLabel: royale?.prizeLabel,
    close,
    play() {
      // The league is chosen before the navigation, so that the play screen finds it set. If the
      // royale has gone meanwhile, the league stays as it was.
      if (groupId) dispatch(setCurrentLeagueId({currentLeagueId: groupId}))
      close()
      navigation.navigate(res.Navigation.Play)
    },
  }
}
