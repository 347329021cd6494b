/*
 * Asks whether the player enjoys the app and leads on from the answer: a yes is reported and opens
 * the store page, a no brings up a second message that offers chat or email. Both go through the
 * given show, so they queue with the news of wagers.
 */
import {useConfig} from '@app/config/useConfig'
import {openOutside} from '@app/profile/home/openOutside'
import {writeToSupport} from '@app/profile/home/writeToSupport'
import {start} from '@platform/async/start'
import {isAndroid, isIOS} from '@platform/device/os'
import {supportChat} from '@platform/supportChat'
import type {TextIn} from '@services/i18n/I18nManager'
import {useI18n} from '@services/i18n/useI18n'
import type {ShowMessage} from './useMessages'

/** Whoever likes the app is sent to the store, everybody else to the support. */
export function useRatePrompt(
  show: ShowMessage,
  onRated: () => void,
): () => void {
  const i18n = useI18n()
  const urls = useConfig()?.defaults?.urls
  const text = (name: TextIn<'liveBetRateApp'>) =>
    i18n.t(`liveBetRateApp.${name}`)

  function openStore() {
    // Reported on the press itself, whether or not a rating follows in the store.
    onRated()
    const phoneStore = isIOS ? urls?.iosAppStore : urls?.androidAppStore
    // Platforms other than iOS and Android use the general rating page.
    const page = isIOS || isAndroid ? phoneStore : urls?.appStoreRatingUrl
    start(openOutside(page ?? '', {method: 'rateLink.onPress()'}))
  }

  const askForFeedback = () =>
    show(() => ({
      title: text('shareFeedback'),
      okButtonLabel: text('liveChat'),
      okPressed: () => start(supportChat.present),
      altOkButtonLabel: text('email'),
      altOkPressed: () => writeToSupport(i18n),
    }))

  return () =>
    show(closing => ({
      title: text('enjoyingPelto'),
      okButtonLabel: text('yes'),
      okPressed: openStore,
      altOkButtonLabel: text('no'),
      altOkPressed: closing(askForFeedback),
    }))
}
