/*
 * Reads the device's details and offers them in two forms: a short version for the page, and a
 * popup with the full report, which can be copied. Both rest on the same device value, so before
 * it is read version is undefined and showReport ends without a popup.
 */
import {makeDeviceInfoDisplay} from '@app/domain/deviceReport'
import {wp} from '@app/domain/screenShares'
import {useHapticFeedback} from '@app/lib/useHapticFeedback'
import {start} from '@platform/async/start'
import {clipboard} from '@platform/clipboard'
import {useI18n} from '@services/i18n/useI18n'
import {usePopupToggle} from '@services/popup/PopupProvider'
import {managers} from '@services/registry/managers'
import {StyleSheet} from 'react-native'
import {useDeviceInfo} from '../useDeviceInfo'

/** The app's version, and what the support wants to know about the device. */
export function useDeviceReport() {
  const i18n = useI18n()
  const {togglePopup} = usePopupToggle()
  const feel = useHapticFeedback()
  const device = useDeviceInfo()

  async function show(): Promise<void> {
    if (!device) return
    const baseURL = managers.get('networkingManager').baseURL ?? ''
    // Made once per popup, so the text that is copied is the very text the player saw.
    const report = await makeDeviceInfoDisplay(device, baseURL)
    // Comes after the report is made, so the player feels it as the popup opens, not at the press.
    feel()
    togglePopup(true, {
      title: i18n.t('notices.deviceInfo.title'),
      body: report,
      bodyStyle: styles.report,
      okButtonLabel: i18n.t('words.ok'),
      altOkButtonLabel: i18n.t('words.copy'),
      altOkPressed: () => {
        feel()
        start(clipboard.setText(report))
      },
    })
  }

  return {
    version: device && `${device.appVersion}.${device.appBuildNumber}`,
    showReport: () => start(show),
  }
}

const styles = StyleSheet.create({
  // With a width the long id breaks instead of leaving the popup.
  report: {lineHeight: 22, marginTop: 12, textAlign: 'left', width: wp(70)},
})
