/*
 * Turns the result of a wager into a message and decides what follows when it is closed: going
 * home, a question for a rating, or nothing more. A result may carry later news, which then
 * replaces the first message.
 */
import {hp, wp} from '@app/domain/screenShares'
import {failures, type SubmissionResult} from '@app/play/questions/submitWager'
import {goHome} from '@app/tabs/goHome'
import {start} from '@platform/async/start'
import {useNavigation} from '@react-navigation/native'
import {useI18n} from '@services/i18n/useI18n'
import {useMessages} from './useMessages'
import {useRateApp} from './useRateApp'
import {useRatePrompt} from './useRatePrompt'

/** What the player is told after a wager, and asked then. */
export function useOutcome() {
  const i18n = useI18n()
  const navigation = useNavigation()
  const {show, ...messages} = useMessages()
  const {getShouldShowRateApp, userRatedAppMutate} = useRateApp()
  const askForRating = useRatePrompt(show, userRatedAppMutate)

  function titleOf({error}: SubmissionResult): string {
    if (!error) return i18n.t('pickSelection.pickIsIn')
    // An error without a text of its own, or without a code, gets the default one.
    const key = `errorMessaging.${error.errorCode}.content`
    return i18n.t(i18n.exists(key) ? key : 'errorMessaging.default.content')
  }

  function tell(result: SubmissionResult, asksForRating: boolean): void {
    const leave = () => {
      if (result.error?.errorCode === failures.noEntry) goHome(navigation)
    }
    const takeBack = show(closing => ({
      title: titleOf(result),
      okButtonLabel: i18n.t('pickSelection.ok'),
      customModalDimension: {width: wp(80), height: hp(20)},
      okPressed: closing(() => {
        leave()
        if (asksForRating) askForRating()
      }),
      onDismissed: closing(leave),
    }))
    start(async () => {
      const news = await result.news
      if (!news) return
      // Does nothing if the player has closed the message already; the news is told either way.
      takeBack()
      // Later news goes the same way but never asks for a rating.
      tell(news, false)
    })
  }

  return {...messages, tell, getShouldShowRateApp}
}
