/*
 * Shows a web page in an iframe. The source becomes the frame's attributes together with the
 * origin that its messages must carry, and a listener on the window checks each message against
 * both the frame and that origin before a callback hears of it. Calls into the page go the other
 * way, through the handle, as posted messages.
 */
import {makeUUID} from '@platform/uuid'
import {
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useRef,
  useState,
} from 'react'
import {StyleSheet, View} from 'react-native'
import {frameBridge, isFrameMessage} from './frameBridge'
import {isSafePage} from './safeAddress'
import type {WebPageProps} from './types'

export type {WebPageHandle, WebPageProps} from './types'

const SANDBOX = 'allow-scripts allow-forms allow-popups'

type Frame = {
  /** What the browser calls the sender of its messages. */
  origin: string
  attributes: {src?: string; srcDoc?: string; sandbox: string}
}

/**
 * A page that we write ourselves, and one of our own address, must not reach
 * the app's storage, so the browser treats them as from nowhere.
 */
function frameFor(
  source: WebPageProps['source'],
  key: string,
): Frame | undefined {
  if ('html' in source) {
    const srcDoc = frameBridge(key) + source.html
    return {origin: 'null', attributes: {srcDoc, sandbox: SANDBOX}}
  }
  // Without a frame nothing is drawn, not even the loading view.
  if (!isSafePage(source.uri)) return undefined
  const {origin} = new URL(source.uri)
  return origin === location.origin
    ? {origin: 'null', attributes: {src: source.uri, sandbox: SANDBOX}}
    : {
        origin,
        attributes: {
          src: source.uri,
          sandbox: `${SANDBOX} allow-same-origin`,
        },
      }
}

/** No page may claim to be another site's; one without a site of its own can't tell. */
const isAddressOf = (address: string, {origin}: MessageEvent<unknown>) =>
  origin === 'null' || address.startsWith(`${origin}/`)

/** A web page inside the app. */
export function WebPage({
  source,
  ref,
  style,
  loading,
  isScrollable = true,
  onAddressChange,
  onMessage,
  onLoadEnd,
}: WebPageProps) {
  const element = useRef<HTMLIFrameElement>(null)
  const [hasLoaded, setHasLoaded] = useState(false)
  // Kept for the component's life: a new key would change the text in srcDoc and load the frame
  // again.
  const [key] = useState(makeUUID)
  const frame = frameFor(source, key)

  useImperativeHandle(
    ref,
    () => ({
      run(call) {
        // "getCardToken()" sends the name getCardToken; a call with arguments or a dot before the
        // name sends nothing. The target is "*" because a frame of origin "null" can't be
        // addressed by it.
        const name = /^\s*(\w+)\(\)/.exec(call)?.[1]
        const page = element.current?.contentWindow
        if (name) page?.postMessage({webPage: 'call', name}, '*')
      },
      focus: () => element.current?.focus(),
    }),
    [],
  )

  // Sees the newest props at each message, though the listener is added just once.
  const hear = useEffectEvent((event: MessageEvent<unknown>) => {
    const isFromFrame = event.source === element.current?.contentWindow
    if (!isFromFrame || !isFrameMessage(event.data)) return
    const {webPage, text} = event.data
    if (webPage === 'address') {
      // The address is held against the sender's origin, not the frame's first one, so a move to
      // another site is still reported.
      if ('uri' in source && isAddressOf(text, event)) onAddressChange?.(text)
      return
    }
    const isOwn = 'uri' in source || event.data.key === key
    // The window stays the same when the frame moves to another site; the origin tells them apart.
    if (isOwn && event.origin === frame?.origin) onMessage?.(text)
  })
  useEffect(() => {
    window.addEventListener('message', hear)
    return () => window.removeEventListener('message', hear)
  }, [])

  return (
    <View style={[styles.page, style]}>
      {frame && (
        <iframe
          ref={element}
          title="Web page"
          {...frame.attributes}
          allow="autoplay; fullscreen"
          referrerPolicy="no-referrer"
          scrolling={isScrollable ? 'auto' : 'no'}
          style={{border: 0, flex: 1, width: '100%'}}
          onLoad={() => {
            setHasLoaded(true)
            onLoadEnd?.()
          }}
        />
      )}
      {frame && !hasLoaded && loading && (
        <View style={styles.loading}>{loading}</View>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  page: {flex: 1},
  loading: StyleSheet.absoluteFill,
})
