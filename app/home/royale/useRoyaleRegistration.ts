import {isFilteredString} from '@app/domain/reading'
import {type RoyalePlace, takeRoyalePlace} from '@app/play/takeRoyalePlace'
import {useGolfDispatch} from '@app/store'
import {useI18n} from '@services/i18n/useI18n'
import {usePopupToggle} from '@services/popup/PopupProvider'
import {useRef} from 'react'

/** Takes a place in a royale, once for each card. */
export function useRoyaleRegistration(place: RoyalePlace) {
  const dispatch = useGolfDispatch()
  const i18n = useI18n()
  const {togglePopup} = usePopupToggle()
  const hasPlace = useRef(false)

  /** Whether the player has a place now. The player is told of a refusal. */
  const reserve = async (): Promise<boolean> => {
    const taken = await dispatch(takeRoyalePlace(place))
    hasPlace.current = taken?.state === 'done'
    if (taken?.error?.errorCode) {
      togglePopup(true, i18n.getErrorMessage(taken.error))
    }
    return hasPlace.current
  }

  return {
    /** For a royale that runs: the player goes on to it. */
    reserveToPlay: async () =>
      hasPlace.current || !isFilteredString(place.groupId) || (await reserve()),

    /** For one that is still to come. */
    async reserveAhead(): Promise<void> {
      if (hasPlace.current || !isFilteredString(place.groupId)) return
      if (!(await reserve())) return
      togglePopup(true, {
        title: i18n.t('lobby.home.tarnelLive.reserveSuccessTitle'),
        body: i18n.t('lobby.home.tarnelLive.reserveSuccessBody'),
        okButtonLabel: i18n.t('lobby.home.tarnelLive.reserveSuccessConfirm'),
      })
    },
  }
}
