/*
 * Embeds the processor's card form as a web page and translates its messages into callbacks. hear
 * receives each message: some adjust the height or the scroll position, some report whether the
 * fields are valid, and some carry the outcome of a token request. The request runs the other way,
 * when requestCardToken turns true and the effect calls a function in the page. Every outcome, the
 * time-out included, passes through finish, which ignores what comes before the request and lets
 * one result through.
 */
import {LoadingSpinner} from '@dfs/components/LoadingSpinner/LoadingSpinner'
import {explainSecurityCode} from '@dfs/components/PaymentCards/cardPopups'
import {PaySafeErrors, PaySafeFormResponses} from '@dfs/enums/payments'
import {showNagAlert} from '@dfs/navigation/messages'
import {scaledWidth} from '@dfs/styles/size'
import {useI18nService} from '@dfs/useCases/useService'
import {Text} from '@platform/primitives'
import {WebPage, type WebPageHandle} from '@platform/webView'
import {useOutcome} from '@platform/webView/useOutcome'
import {useEffect, useEffectEvent, useMemo, useRef, useState} from 'react'
import {View} from 'react-native'
import {memberOf, pageMessage, textIn} from '../pageMessage'
import {styles} from './styles'
import {useGeneratePaySafeCardForm} from './useGeneratePaySafeCardForm'

/** Until the page has told its own. */
const FIRST_HEIGHT = 226
/** How far above a field the page around it begins to show. */
const ABOVE_FIELD = scaledWidth(236)

/** By then the processor has answered, or won't any more. */
const TOKEN_WAIT_MS = 30_000

type CardError = {errorCode: string; message?: string}

export type TokenResult = {
  token?: string
  holderName?: string
  error?: CardError
}

/** The page on which the player types the card, as part of a screen. */
export function PaySafeCardForm({
  paySafeToken,
  paySafeEnv,
  requestCardToken = false,
  onInputValidation,
  onTokenReturn,
  onError,
  inputFocus,
}: {
  paySafeToken?: string
  paySafeEnv?: string
  /** Asks the page for a token, once. */
  requestCardToken?: boolean
  onInputValidation: (isValid: boolean) => void
  onTokenReturn: (result: TokenResult) => void
  onError: (error: unknown) => void
  /** Where to scroll so that a field can be seen; 0 is where it is. */
  inputFocus: (y: number) => void
}) {
  const i18nService = useI18nService()
  const generate = useGeneratePaySafeCardForm()
  const page = useRef<WebPageHandle>(null)
  // A ref and not state, because finish has to see the new value at once and nothing on screen
  // depends on it.
  const hasAsked = useRef(false)
  const token = useOutcome()
  const [height, setHeight] = useState(FIRST_HEIGHT)
  const [hasFailed, setHasFailed] = useState(false)

  // Stays undefined until both values are there, which shows the spinner. Remembering it keeps the
  // same html through renders caused by a new height or new callbacks.
  const html = useMemo(
    () =>
      paySafeToken && paySafeEnv
        ? generate({paySafeToken, paySafeEnv})
        : undefined,
    [generate, paySafeToken, paySafeEnv],
  )

  /** A card is charged for a press alone, whatever else the page says and how often. */
  const finish = (result: TokenResult) => {
    if (hasAsked.current) token.end(() => onTokenReturn(result))
  }
  const refuse = (message?: string) =>
    finish({error: {errorCode: PaySafeErrors.CARD_TOKEN_FAILURE, message}})

  // Sees the latest onTokenReturn without being a dependency of the effect below. As a dependency,
  // a new callback from the parent would run that effect again and ask for a second token.
  const giveUp = useEffectEvent(() => refuse())
  useEffect(() => {
    if (!requestCardToken) return
    // Set before the page is asked, as finish drops results until then. If no page is mounted yet,
    // the call is skipped and the timer still ends the wait with a failure.
    hasAsked.current = true
    page.current?.run('getCardToken()')
    const timer = setTimeout(giveUp, TOKEN_WAIT_MS)
    // Runs on unmount or when the request is withdrawn, not when a token arrives. The timer may
    // therefore still fire after a success, and token.end is what keeps that from reporting twice.
    return () => clearTimeout(timer)
  }, [requestCardToken])

  const hear = (text: string) => {
    const message = pageMessage(text)
    // Text that pageMessage can't make a message of is ignored and changes nothing.
    if (!message) return
    const {type, value, error} = message
    const because = textIn(error, 'displayMessage')
    page.current?.focus()

    switch (type) {
      case PaySafeFormResponses.VIEW_HEIGHT:
        // Rounded up so that the last fraction isn't cut off: 301.2 becomes 302. Without a value
        // the first height applies.
        return setHeight(Math.ceil(Number(value ?? FIRST_HEIGHT)))
      case PaySafeFormResponses.INPUT_FOCUS:
        // Turns the field's top into a scroll target some way above it: if ABOVE_FIELD came to
        // 236, a top of 500 would give 264.
        return inputFocus(Number(memberOf(value, 'top') ?? 0) - ABOVE_FIELD)
      case PaySafeFormResponses.SHOW_CVV_INFO:
        return explainSecurityCode()
      case PaySafeFormResponses.UNSUPPORTED_CARD_TYPE:
        showNagAlert({
          type: 'error',
          i18nKey: 'wallet.creditCardInput.unsupporatedCardError',
        })
        return onInputValidation(false)
      case PaySafeFormResponses.INPUTS_VALID:
        return onInputValidation(true)
      case PaySafeFormResponses.INPUTS_INVALID:
        return onInputValidation(false)
      case PaySafeFormResponses.INPUT_FORM_CREATION_ERROR:
        // Not set back, so the failure text replaces the page for as long as this component is
        // mounted.
        setHasFailed(true)
        return onError({
          errorCode: PaySafeErrors.INPUT_FORM_CREATION_ERROR,
          message: because,
        })
      case PaySafeFormResponses.CARD_TOKEN_FAILURE:
        return refuse(because)
      case PaySafeFormResponses.CARD_TOKEN_SUCCESS:
        // A success without a token still ends the request; AddNewCard then treats it as a
        // failure.
        return finish({
          token: textIn(value, 'token'),
          holderName: textIn(value, 'holderName'),
        })
      default:
        // A type not listed above also makes the form invalid, so the button stays disabled until
        // the page reports valid fields again.
        if (error) onError(error)
        return onInputValidation(false)
    }
  }

  const content = () => {
    if (hasFailed || html === '') {
      return (
        <Text style={styles.failure}>
          {i18nService.t('wallet.creditCardInput.paySafeLoadFailure')}
        </Text>
      )
    }
    if (!html) return <LoadingSpinner loading container={styles.loading} />
    return (
      <WebPage
        ref={page}
        source={{html}}
        isScrollable={false}
        loading={<LoadingSpinner loading container={styles.loading} />}
        // The processor's fields are frames of their own; the page itself stays.
        shouldLoad={({url, isTopFrame}) =>
          !isTopFrame || url.startsWith('about:')
        }
        onMessage={hear}
      />
    )
  }

  // flexBasis follows height as well, so a flex parent starts from the height that the page has
  // reported.
  return (
    <View style={[styles.form, {height, flexBasis: height}]}>{content()}</View>
  )
}
