/*
 * Chooses one text, has it drawn with the golf markers, and decides what a press on each marked
 * span does. The text comes from the override, then the translated key, then the children. Styles
 * are handed on by kind of span, while `pressOf` turns a span into its press handler. Phone
 * numbers, mail addresses and, unless the caller says otherwise, external links all end in
 * `openInBrowser`.
 */
import {start} from '@platform/async/start'
import {links} from '@platform/links'
import {MarkupText} from '@platform/markup/MarkupText'
import {golfMarkers} from '@platform/markup/markers'
import type {Span} from '@platform/markup/parseMarkup'
import type {TextProps} from '@platform/primitives'
import type {TextOptions} from '@platform/texts'
import type {TextKey} from '@services/i18n/I18nManager'
import {useI18n} from '@services/i18n/useI18n'
import type {ReactNode} from 'react'
import type {StyleProp, TextStyle} from 'react-native'

type SpanStyle = StyleProp<TextStyle>
type OpenAddress = (url: string) => void

export type TextWrapperProps = Omit<TextProps, 'children'> & {
  /** Shown in place of everything else. */
  overrideText?: string
  /** Of the golf texts; shown in place of the children. */
  i18nKey?: TextKey
  additionalOptions?: TextOptions
  children?: ReactNode
  openGenericWebView?: OpenAddress
  openExternalWebView?: OpenAddress
  /** The styles of numbered spans. */
  styleList?: readonly SpanStyle[]
  textStyle?: SpanStyle
  urlStyle?: SpanStyle
  phoneStyle?: SpanStyle
  emailStyle?: SpanStyle
  boldStyle?: SpanStyle
  italicsStyle?: SpanStyle
  alternateStyle?: SpanStyle
}

/** A text with inline markup; children other than one text are drawn as they are. */
export function TextWrapper({
  overrideText,
  i18nKey,
  additionalOptions,
  children,
  openGenericWebView,
  openExternalWebView = openInBrowser,
  styleList,
  textStyle,
  style,
  urlStyle,
  phoneStyle,
  emailStyle,
  boldStyle,
  italicsStyle,
  alternateStyle,
  ...textProps
}: TextWrapperProps) {
  const i18n = useI18n()

  // Phone and mail spans build their address from the text they show: "555-0199" opens
  // "tel:555-0199". Links carry an address of their own, apart from their label.
  const pressOf = ({kind, text, opens}: Span) => {
    if (kind === 'phone') return () => openInBrowser(`tel:${text}`)
    if (kind === 'email') return () => openInBrowser(`mailto:${text}`)
    // Only the external opener has a default, so an internal link needs `openGenericWebView` from
    // the caller.
    const open = opens?.by === 'app' ? openGenericWebView : openExternalWebView
    // Gives undefined when the span opens nothing or has no opener, which leaves it without a
    // press handler.
    return opens && open && (() => open(opens.address))
  }

  // The caller's other properties come first, so they can't replace the markers, the span styles
  // or `pressOf`. In the style list `style` follows `textStyle` and wins where both set the same
  // property.
  return (
    <MarkupText
      {...textProps}
      markers={golfMarkers}
      style={[textStyle, style]}
      spanStyles={{
        link: urlStyle,
        phone: phoneStyle,
        email: emailStyle,
        bold: boldStyle,
        italics: italicsStyle,
        alternate: alternateStyle,
        numbered: styleList,
      }}
      pressOf={pressOf}
    >
      {overrideText ||
        (i18nKey ? i18n.t(i18nKey, additionalOptions) : children)}
    </MarkupText>
  )
}

/** An address that nothing opens is left alone. */
function openInBrowser(url: string): void {
  start(links.openURL(url).catch(() => {}))
}
