import {Text, type TextProps} from '@platform/primitives'
import {type ReactNode, useMemo} from 'react'
import {type StyleProp, StyleSheet, type TextStyle} from 'react-native'
import type {Markers, SpanKind} from './markers'
import {parseMarkup, type Span} from './parseMarkup'

type SpanStyle = StyleProp<TextStyle>

export type SpanStyles = {
  [kind in Exclude<SpanKind, 'numbered'>]?: SpanStyle
} & {
  /** By their numbers. */
  numbered?: readonly SpanStyle[]
}

/** A text with inline markup; children other than one text are drawn as they are. */
export function MarkupText({
  markers,
  spanStyles = {},
  pressOf,
  children,
  ...props
}: Omit<TextProps, 'children'> & {
  markers: Markers
  spanStyles?: SpanStyles
  /** What a press on a span does; nothing for one that is only text. */
  pressOf: (span: Span) => (() => void) | undefined
  children?: ReactNode
}) {
  const {numbered = []} = spanStyles
  const spans = useMemo(
    () =>
      typeof children === 'string'
        ? parseMarkup(children, markers, numbered.length)
        : undefined,
    [children, markers, numbered.length],
  )
  const styleOf = ({kind, number = 0}: Span) =>
    kind === 'numbered' ? numbered[number] : kind && spanStyles[kind]

  // Phones find a bold span's font by its family, so each names the one around it.
  const {fontFamily} = StyleSheet.flatten(props.style) ?? {}

  return (
    <Text {...props}>
      {spans
        ? spans.map((span, index) => {
            if (!span.kind) return span.text
            const onPress = pressOf(span)
            return (
              <Text
                // biome-ignore lint/suspicious/noArrayIndexKey: spans keep their places
                key={index}
                style={[{fontFamily}, styleOf(span)]}
                {...(onPress && {role: 'link', onPress})}
              >
                {span.text}
              </Text>
            )
          })
        : children}
    </Text>
  )
}
