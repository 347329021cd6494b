/*
 * Gathers icons, translated labels and the script's address, and has cardPage write them into the
 * card form's page. The hook returns a function, because the key and the environment come with the
 * call. Icons are drawn once for each mounted component, while labels are translated at each call.
 */
import {Products} from '@dfs/enums/products'
import {
  AmexIcon,
  DiscoverIcon,
  MasterCardIcon,
  VisaIcon,
} from '@dfs/icons/cards'
import {InfoIcon, WarningIcon} from '@dfs/icons/messages'
import {Product} from '@dfs/setup/Product'
import {COLORS} from '@dfs/styles/colors'
import {scaledWidth} from '@dfs/styles/size'
import {useI18nService} from '@dfs/useCases/useService'
import {settings} from '@platform/settings'
import {useCallback, useState} from 'react'
import {cardPage} from './cardPage'
import {svgToWeb} from './svgToWeb'

const TEXTS = 'wallet.creditCardInput'
const BADGE = {width: scaledWidth(32)}

/**
 * Keys other than info and warning become element ids in the page, so AmericanExpress has to keep
 * this spelling although its icon is called AmexIcon.
 */
const drawIcons = () => ({
  info: svgToWeb(
    InfoIcon({
      width: 22,
      color: Product.select({
        [Products.ostrel]: COLORS.SECONDARY_TEXT,
        default: COLORS.PRIMARY_TEXT,
      }),
    }),
  ),
  warning: svgToWeb(WarningIcon({width: 16, color: COLORS.ERROR_ON_DARK})),
  Visa: svgToWeb(VisaIcon(BADGE)),
  AmericanExpress: svgToWeb(AmexIcon(BADGE)),
  MasterCard: svgToWeb(MasterCardIcon(BADGE)),
  Discover: svgToWeb(DiscoverIcon(BADGE)),
})

/** Writes the card form's page; nothing in a build without the processor's script. */
export function useGeneratePaySafeCardForm() {
  const i18nService = useI18nService()
  // drawIcons is passed and not called, so React runs it for the first state and not at each
  // render.
  const [icons] = useState(drawIcons)

  // Stays the same function until the i18n service changes, so effects may depend on it.
  return useCallback(
    ({paySafeToken, paySafeEnv}: {paySafeToken: string; paySafeEnv: string}) =>
      settings.cardFieldsScript &&
      cardPage({
        script: settings.cardFieldsScript,
        key: paySafeToken,
        environment: paySafeEnv,
        icons,
        labels: {
          name: i18nService.t(`${TEXTS}.name`),
          number: i18nService.t(`${TEXTS}.number`),
          cardError: i18nService.t(`${TEXTS}.cardError`),
          expiryDate: i18nService.t(`${TEXTS}.expiryDate`),
          cvv: i18nService.t(`${TEXTS}.cvv`),
          cvvInfo: i18nService.t(`${TEXTS}.cvvInfo.title`),
          zip: i18nService.t(`${TEXTS}.zipCode`),
        },
      }),
    [i18nService, icons],
  )
}
