import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {showNagAlert} from '@dfs/navigation/messages'
import {openModalV2, openWebView} from '@dfs/navigation/modals'
import type {I18NType} from '@dfs/setup/hostTypes'
import {useI18nService} from '@dfs/useCases/useService'
import {start} from '@platform/async/start'
import {links} from '@platform/links'
import {MarkupText} from '@platform/markup/MarkupText'
import {fantasyMarkers} from '@platform/markup/markers'
import type {Span} from '@platform/markup/parseMarkup'
import type {TextProps} from '@platform/primitives'
import type {ReactNode} from 'react'
import type {StyleProp, TextStyle} from 'react-native'

type SpanStyle = StyleProp<TextStyle>

export type TextWrapperProps = I18NType & {
  /** Shown in place of everything else, unless it is empty. */
  overrideText?: string
  /** Shown when neither a text nor a key is given. */
  children?: ReactNode
  textStyle?: SpanStyle
  /** Laid over `textStyle`. */
  style?: SpanStyle
  urlStyle?: SpanStyle
  phoneStyle?: SpanStyle
  emailStyle?: SpanStyle
  italicsStyle?: SpanStyle
  alternateStyle?: SpanStyle
  boldStyle?: SpanStyle
  /** The styles of numbered spans. */
  styleList?: readonly SpanStyle[]
  /** For a press on an alternate span. */
  onPress?: () => void
  /** Runs once a span has opened contact support or responsible gaming. */
  dismiss?: () => void
  /** Leaves every touch to what lies beneath. */
  interceptTouch?: boolean
  accessibilityRole?: TextProps['accessibilityRole']
}

export function TextWrapper({
  overrideText,
  i18nKey,
  additionalOptions,
  children,
  textStyle,
  style,
  urlStyle,
  phoneStyle,
  emailStyle,
  italicsStyle,
  alternateStyle,
  boldStyle,
  styleList,
  onPress,
  dismiss,
  interceptTouch = false,
  accessibilityRole,
}: TextWrapperProps) {
  const i18nService = useI18nService()

  const pressOf = (span: Span) => {
    if (interceptTouch) return
    if (span.kind === 'alternate') return onPress
    return OPENERS[span.kind ?? '']?.(span, dismiss)
  }

  return (
    <MarkupText
      markers={fantasyMarkers}
      accessibilityRole={accessibilityRole}
      style={[textStyle, style, interceptTouch && {pointerEvents: 'none'}]}
      spanStyles={{
        link: urlStyle,
        support: urlStyle,
        responsibleGaming: urlStyle,
        settings: urlStyle,
        phone: phoneStyle,
        email: emailStyle,
        italics: italicsStyle,
        alternate: alternateStyle,
        bold: boldStyle,
        numbered: styleList,
      }}
      pressOf={pressOf}
    >
      {overrideText ||
        (i18nKey?.length
          ? i18nService.t(i18nKey, additionalOptions)
          : children)}
    </MarkupText>
  )
}

type Opener = (span: Span, dismiss?: () => void) => (() => void) | undefined

/** What a press on a span opens, by its kind. */
const OPENERS: Record<string, Opener | undefined> = {
  link: ({opens}) =>
    opens &&
    (() =>
      opens.by === 'app'
        ? openWebView({source: opens.address, showCloseIcon: true})
        : leave(links.openURL(opens.address))),

  support: (_, dismiss) => () => {
    openModalV2({screen: NAVIGATION_SCREENS.HELP_CENTER.CONTACT_SUPPORT})
    dismiss?.()
  },

  responsibleGaming: (_, dismiss) => () => {
    openModalV2({
      screen: NAVIGATION_SCREENS.RESPONSIBLE_GAMING.HOME,
      props: {isModal: true},
    })
    dismiss?.()
  },

  settings: () => () => leave(links.openSettings()),

  phone:
    ({text}) =>
    () =>
      leave(links.openURL(`tel:${text}`), 'helpCenter.contact.phoneError'),

  email:
    ({text}) =>
    () =>
      leave(links.openURL(`mailto:${text}`), 'helpCenter.contact.mailToError'),
}

/** Without a message, what the phone can't open is left alone. */
function leave(opening: Promise<void>, failureKey?: string): void {
  start(
    opening.catch(() => {
      if (!failureKey) return
      showNagAlert({type: 'info', i18nKey: failureKey, autoDismiss: true})
    }),
  )
}
