/*
 * Gives a function that opens a popup with the points of a league.
 */
import {useI18n} from '@services/i18n/useI18n'
import {usePopupToggle} from '@services/popup/PopupProvider'
import type {GroupDetails} from '@services/shared/records'
import {pointsTexts} from './pointsTexts'

/** Explains what a league's points are given for. */
export function useTotalInfo(
  scoringSettings: GroupDetails['scoringSettings'],
): () => void {
  const i18n = useI18n()
  const {togglePopup} = usePopupToggle()
  // The text is built on the press and not in each render, from the settings last passed in.
  return () =>
    togglePopup(true, {
      body: pointsTexts(i18n, scoringSettings),
      okButtonLabel: i18n.t('leagueHome.standings.okButtonLabel'),
    })
}
