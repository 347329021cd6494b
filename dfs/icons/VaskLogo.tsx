/*
 * Shows the logo for the current edition and hides a support tool behind it. Taps are counted
 * silently, and a long press opens a popup with the app and device details once enough taps have
 * come in. The popup can copy the same text to the clipboard, so players can pass it on.
 */
import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {Products} from '@dfs/enums/products'
import {showPopup} from '@dfs/navigation/messages'
import {getDeviceInfo} from '@dfs/setup/device'
import {LibrarySetup} from '@dfs/setup/LibrarySetup'
import {useI18nService} from '@dfs/useCases/useService'
import {start} from '@platform/async/start'
import {clipboard} from '@platform/clipboard'
import {Picture} from '@platform/picture'
import {PressableOpacity} from '@platform/primitives/PressableOpacity'
import {useRef} from 'react'
import fullLogo from '../assets/ostrel/ostrel_x_vask_full.png'
import {VaskFantasyLogoSVG} from './brand'
import {logoStyles} from './brandStyles'
import {ProductSelect} from './ProductSelect'

const TAPS_FOR_DEVICE_INFO = 5

/** The title of every top bar. Support asks players to tap and hold it. */
export function VaskLogo() {
  const i18nService = useI18nService()
  // A ref, since counting changes nothing on screen and needs no new render. It lives as long as
  // the mounted logo, so a remount starts again from zero.
  const taps = useRef(0)
  return (
    <PressableOpacity
      accessibilityLabel={i18nService.t('labels.logo')}
      style={logoStyles.logoContainer}
      onPress={() => {
        taps.current += 1
      }}
      onLongPress={() => {
        // The count isn't cleared here, so after the fifth tap each further long press opens the
        // popup again.
        if (taps.current >= TAPS_FOR_DEVICE_INFO) start(showDeviceInfo())
      }}
    >
      <ProductSelect
        overrides={{
          [Products.ostrel]: (
            <Picture source={fullLogo} style={logoStyles.logo} fit="contain" />
          ),
        }}
      >
        <VaskFantasyLogoSVG />
      </ProductSelect>
    </PressableOpacity>
  )
}

VaskLogo.screenName = NAVIGATION_SCREENS.GENERAL.VASK_LOGO

/**
 * Waits for the device details before it builds the text, so the popup appears complete or, if
 * that lookup fails, not at all.
 */
async function showDeviceInfo(): Promise<void> {
  const {appVersion, appBuildNumber, platformVersion, idfv} =
    await getDeviceInfo()
  const {environment} = LibrarySetup.getInstance().envConfig()
  // Sets off the last three lines; the test beside this component expects these eight spaces.
  const indent = ' '.repeat(8)
  const content = [
    `Version: ${appVersion}`,
    `Build Number: ${appBuildNumber}`,
    `${indent}Platform Version: ${platformVersion}`,
    `${indent}Device Id: ${idfv}`,
    `${indent}Environment: ${environment}`,
  ].join('\n')
  showPopup({
    title: 'Device Info',
    content,
    buttons: [
      {type: 'secondary', text: 'Cancel'},
      {
        type: 'primary',
        text: 'Copy',
        // Copies the very string on display, indents included.
        onPress: () => clipboard.setText(content),
      },
    ],
  })
}
