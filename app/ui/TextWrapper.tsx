import {start} from '@platform/async/start'
import {links} from '@platform/links'
import {Text, type TextProps} from '@platform/primitives'
import type {TextOptions} from '@platform/texts'
import {useI18n} from '@services/i18n/useI18n'
import {type ReactNode, useMemo} from 'react'
import {type StyleProp, StyleSheet, type TextStyle} from 'react-native'
import {parseMarkup, type Span, type SpanKind} from './markup'

type SpanStyle = StyleProp<TextStyle>
type OpenAddress = (url: string) => void

export type TextWrapperProps = Omit<TextProps, 'children'> & {
  /** Shown in place of everything else. */
  overrideText?: string | null
  /** Of the golf texts; shown in place of the children. */
  i18nKey?: string | null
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
  styleList = [],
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
  const content =
    overrideText || (i18nKey ? i18n.t(i18nKey, additionalOptions) : children)
  const spans = useMemo(
    () => typeof content === 'string' && parseMarkup(content, styleList.length),
    [content, styleList.length],
  )

  const styles: Record<Exclude<SpanKind, 'numbered'>, SpanStyle> = {
    link: urlStyle,
    phone: phoneStyle,
    email: emailStyle,
    bold: boldStyle,
    italics: italicsStyle,
    alternate: alternateStyle,
  }
  const styleOf = ({kind, number = 0}: Span) =>
    kind === 'numbered' ? styleList[number] : kind && styles[kind]

  const openers = {
    app: openGenericWebView,
    browser: openExternalWebView,
    system: openInBrowser,
  }
  const pressOf = ({opens}: Span) => {
    const open = opens && openers[opens.by]
    return open && {role: 'link' as const, onPress: () => open(opens.address)}
  }

  // Phones find a bold span's font by its family, so each names the one around it.
  const {fontFamily} = StyleSheet.flatten([textStyle, style]) ?? {}

  return (
    <Text {...textProps} style={[textStyle, style]}>
      {spans
        ? spans.map((span, index) =>
            span.kind ? (
              <Text
                // biome-ignore lint/suspicious/noArrayIndexKey: spans keep their places
                key={index}
                style={[{fontFamily}, styleOf(span)]}
                {...pressOf(span)}
              >
                {span.text}
              </Text>
            ) : (
              span.text
            ),
          )
        : content}
    </Text>
  )
}

/** An address that nothing opens is left alone. */
function openInBrowser(url: string): void {
  start(links.openURL(url).catch(() => {}))
}
