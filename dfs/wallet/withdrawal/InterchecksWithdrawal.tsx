/*
 * Embeds a web page in which the player names a bank account, and turns what that page does into
 * the next step of the withdrawal. Its messages either set the height of its frame or report an
 * error, which gives the withdrawal up. Once its address becomes the success address, the account
 * is saved and the confirmation page is pushed. Both endings pass through end, which takes the web
 * page off the screen and covers the rest with a spinner.
 */
import {LoadingSpinner} from '@dfs/components/LoadingSpinner/LoadingSpinner'
import {TextWrapper} from '@dfs/components/TextWrapper/TextWrapper'
import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {pageOptions} from '@dfs/navigation/pageOptions'
import {useKeyboardHeight} from '@dfs/useCases/screen/useKeyboardHeight'
import {useConfigService, useI18nService} from '@dfs/useCases/useService'
import {useWithdrawal} from '@dfs/useCases/wallet/useWithdrawal'
import {useLatest} from '@platform/async/latest'
import {start} from '@platform/async/start'
import {isIOS} from '@platform/device/os'
import {useNavigation} from '@platform/navigation'
import {ScrollView, type ScrollViewElement, Text} from '@platform/primitives'
import {WebPage, type WebPageHandle} from '@platform/webView'
import {useOutcome} from '@platform/webView/useOutcome'
import type Decimal from 'decimal.js'
import debounce from 'lodash/debounce'
import {useEffect, useRef, useState} from 'react'
import {View} from 'react-native'
import {pageMessage} from '../pageMessage'
import {walletStyles} from '../styles'
import {callOffWithdrawals} from './callOffWithdrawals'
import {afterLoad, tellHeight} from './interchecksScripts'
import {confirmationPage, type WithdrawalCallbacks} from './nextPage'
import {styles} from './styles'

const TEXTS = 'wallet.withdrawals.interchecks'
/**
 * Stands until the page has reported a height of its own.
 */
const FIRST_HEIGHT = 300
/** What the page draws around its widget. */
const AROUND_WIDGET = 60

/** Where a player names the account for a direct deposit. */
export function InterchecksWithdrawal({
  withdrawalRequestId,
  totalAmount,
  withdrawalAmount,
  interchecksPaymentUIUrl,
  interchecksSuccessUIUrl,
  onSuccess,
  onError,
}: WithdrawalCallbacks & {
  withdrawalRequestId: string
  totalAmount: Decimal
  withdrawalAmount: Decimal
  interchecksPaymentUIUrl: string
  /** A path of the payment service. */
  interchecksSuccessUIUrl?: string
}) {
  const i18nService = useI18nService()
  const configService = useConfigService()
  const {push, pop} = useNavigation()
  const {withdrawalSetInterchecksAccount} = useWithdrawal()
  const latest = useLatest()
  const keyboardHeight = useKeyboardHeight()
  const scroll = useRef<ScrollViewElement>(null)
  const page = useRef<WebPageHandle>(null)
  const outcome = useOutcome()
  const [height, setHeight] = useState(FIRST_HEIGHT)
  const [isEnding, setIsEnding] = useState(false)
  // The state initializer makes one debounced function for the whole life of the component; one
  // made at each render would have its own timer and hold nothing back. A height is applied after
  // 250 ms of quiet, and during a steady stream of reports after 1000 ms at the latest.
  const [settleHeight] = useState(() =>
    debounce(setHeight, 250, {maxWait: 1000}),
  )
  // A height still waiting when the screen goes is dropped, so no state is set after unmounting.
  useEffect(() => () => settleHeight.cancel(), [settleHeight])

  const payment = configService.getUrl('payment') ?? ''
  // This very string is sent along as the redirect and later compared with the address the page
  // reports, so both uses have to stay the same to the letter.
  const successAddress = `${payment}${interchecksSuccessUIUrl ?? ''}`
  // Encoding keeps the success address within one parameter: an & in it becomes %26 and can't
  // start a second one.
  const address = `${interchecksPaymentUIUrl}?redirectUrl=${encodeURIComponent(successAddress)}`

  // The page is popped before onError is called, so the error is told once the player is back on
  // the screen below. An error the web page reports arrives here without details, and onError then
  // gets undefined.
  const giveUp = async (error?: unknown) => {
    start(callOffWithdrawals())
    await pop()
    onError(error)
  }

  // An empty result from latest ends this quietly, with neither an error nor a new page. An error
  // in the request gives the withdrawal up, and otherwise the callbacks travel on to the
  // confirmation page.
  const saveAccount = async () => {
    scroll.current?.scrollTo({y: 0, animated: true})
    const request = await latest(() =>
      withdrawalSetInterchecksAccount(withdrawalRequestId),
    )
    if (!request) return
    if (request.error) return giveUp(request.error)
    await push(confirmationPage(request, {onSuccess, onError}))
  }

  const end = (work: () => Promise<void>) =>
    outcome.end(() => {
      setIsEnding(true)
      start(work)
    })

  // A text that pageMessage makes nothing of leaves all three fields undefined, and nothing
  // happens. An error wins over a height. Number.isFinite turns down strings, so "420" is ignored,
  // while the number 420 sets a height of 480.
  const hear = (text: string) => {
    const {type, value, error} = pageMessage(text) ?? {}
    if (error) end(() => giveUp())
    else if (type === 'HEIGHT' && Number.isFinite(value)) {
      settleHeight(Number(value) + AROUND_WIDGET)
    }
  }

  // Compared without signs: of a total of -100 and a withdrawal of -60, 60 is less than 100, so
  // the refund notice shows. With equal amounts it stays away.
  const isRefundedInPart = withdrawalAmount.abs().lessThan(totalAmount.abs())

  // The web page doesn't scroll by itself, so its frame must be as high as its content and the
  // outer ScrollView does the moving. On iOS an empty view as high as the keyboard makes room to
  // scroll the fields above it.
  return (
    <View style={walletStyles.screen}>
      <ScrollView
        ref={scroll}
        contentContainerStyle={[walletStyles.content, {minHeight: height}]}
        keyboardShouldPersistTaps="handled"
      >
        <Text accessibilityRole="header" style={walletStyles.title}>
          {i18nService.t(`${TEXTS}.title`)}
        </Text>
        <TextWrapper
          i18nKey={`${TEXTS}.amount`}
          additionalOptions={{amount: totalAmount.abs()}}
          style={walletStyles.withdrawing}
          alternateStyle={walletStyles.withdrawnAmount}
        />
        {isRefundedInPart && (
          <Text style={styles.notice}>
            {i18nService.t(`${TEXTS}.refundDisclaimer`)}
          </Text>
        )}
        <View style={{height}}>
          {!isEnding && (
            <WebPage
              ref={page}
              source={{uri: address}}
              isScrollable={false}
              loading={<LoadingSpinner loading />}
              scriptAfterLoad={afterLoad}
              onMessage={hear}
              onAddressChange={url => {
                // Another address may bring content of another size, so the height is asked for
                // again at each change.
                page.current?.run(tellHeight)
                if (url === successAddress) end(saveAccount)
              }}
            />
          )}
        </View>
        {isIOS && <View style={{height: keyboardHeight}} />}
      </ScrollView>
      <LoadingSpinner loading={isEnding} container={walletStyles.busy} />
    </View>
  )
}

InterchecksWithdrawal.screenName =
  NAVIGATION_SCREENS.WALLET.INTERCHECKS_WITHDRAWALS
InterchecksWithdrawal.options = pageOptions('wallet.withdrawals.title')
