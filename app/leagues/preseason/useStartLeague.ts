/*
 * Leads from the manager's press to the start of the season. startLeague runs check, which ends in
 * one of three popups: no schedule, tournaments that can't be played, or the question whether to
 * begin. Only the last leads on to activateLeague, by its OK button. The hook is therefore busy in
 * two separate stretches, the check and the activation, and idle while the popup waits for an
 * answer.
 */
import {res} from '@app/constants/res'
import {useGolfDispatch} from '@app/store'
import {returnToGolf} from '@dfs/navigation/golfRoot'
import {useLatest} from '@platform/async/latest'
import {start} from '@platform/async/start'
import {useOneAtATime} from '@platform/async/useOneAtATime'
import {within} from '@platform/async/within'
import {useNavigation} from '@react-navigation/native'
import {useI18n} from '@services/i18n/useI18n'
import {usePopupToggle} from '@services/popup/PopupProvider'
import {lostError} from '@services/shared/offlineError'
import type {Group} from '@services/shared/records'
import {scheduledIds} from '../home/schedule'
import {dropUnplayable, findUnplayable} from './unplayable'
import {useActivateLeague} from './useActivateLeague'

const {LeagueSettingSchedule, LeagueSettingStack} = res.Navigation
const TEXTS = 'leagueHome.inactive'
/**
 * The limit for reading the scheduled tournaments, so that the card doesn't stay busy for as long
 * as an answer is missing.
 */
const LONGEST_CHECK_MS = 15_000

/** Checks the schedule first, then asks whether the manager means it. */
export function useStartLeague(league: Group) {
  const dispatch = useGolfDispatch()
  const navigation = useNavigation()
  const i18n = useI18n()
  const {togglePopup} = usePopupToggle()
  const latest = useLatest()
  const {isBusy: isChecking, run} = useOneAtATime()
  const {isLoading, activateLeague} = useActivateLeague({leagueId: league._id})

  const check = async () => {
    const schedule = league.details?.contestSchedule
    // Has to come before the tournaments are read: findUnplayable rejects when none come, and the
    // manager would see a general error instead of hearing that the schedule is empty.
    if (scheduledIds(schedule).length === 0) {
      togglePopup(true, {
        body: i18n.t(`${TEXTS}.error.noSchedule`),
        okButtonLabel: i18n.t(`${TEXTS}.error.noScheduleButton`),
      })
      return
    }
    const unplayable = await latest(() =>
      within(LONGEST_CHECK_MS, dispatch(findUnplayable(schedule))),
    )
    // No result ends the check without a popup. An empty array is something else: all tournaments
    // can be played, and the question follows.
    if (!unplayable) return
    if (unplayable.length > 0) {
      // Not awaited, so the popup comes at once. For a schedule of a, b and c with b over, a and c
      // are sent as the new one; if the server refuses, the store keeps all three.
      start(dispatch(dropUnplayable(league, unplayable)))
      togglePopup(true, {
        body: i18n.t(`${TEXTS}.error.invalidContestInSchedule`),
        okButtonLabel: i18n.t(
          `${TEXTS}.error.invalidContestInScheduleEditButton`,
        ),
        okPressed: () => {
          // The popup may stand over the fantasy section.
          returnToGolf()
          navigation.navigate(LeagueSettingStack, {
            screen: LeagueSettingSchedule,
            params: {groupId: league._id},
          })
        },
        altOkButtonLabel: i18n.t(
          `${TEXTS}.error.invalidContestInScheduleCancelButton`,
        ),
      })
      return
    }
    // Up to here nothing has been sent to start the league; that is left to the OK button.
    togglePopup(true, {
      body: i18n.t(`${TEXTS}.leagueStartWarning`),
      okButtonLabel: i18n.t(`${TEXTS}.leagueStartWarningOk`),
      okPressed: activateLeague,
      altOkButtonLabel: i18n.t(`${TEXTS}.leagueStartWarningCancel`),
    })
  }

  const startLeague = () => {
    // The check is over while the league is being activated, so its own runner would let a press
    // through and ask the question again.
    if (isLoading) return
    // A read that failed and any other error in the check end up in the popup, so the manager
    // isn't left without an answer. lostError is only asked once something has gone wrong.
    start(
      run(() =>
        check().catch(async () =>
          togglePopup(true, i18n.getErrorMessage(await lostError())),
        ),
      ),
    )
  }

  return {isBusy: isChecking || isLoading, startLeague}
}
