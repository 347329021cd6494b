import {start} from '@platform/async/start'
import {ScreenFailure} from '@platform/boundary/ScreenFailure'
import {links} from '@platform/links'
import {isSamePage, mayOpen, originOf} from '@platform/links/address'
import {settings} from '@platform/settings'
import {useImperativeHandle, useReducer, useRef, useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {WebView} from 'react-native-webview'
import {isSafePage, mayLoad} from './safeAddress'
import type {WebPageProps} from './types'

export type {WebPageHandle, WebPageProps} from './types'

const EMPTY_PAGE = 'about:blank'

/** A web page inside the app. */
export function WebPage({
  source,
  ref,
  style,
  loading,
  isScrollable = true,
  playsInlineVideo,
  scriptAfterLoad,
  shouldLoad,
  onAddressChange,
  onMessage,
  onLoadEnd,
  onError,
  onHttpError,
}: WebPageProps) {
  const view = useRef<WebView>(null)
  const [hasLoaded, setHasLoaded] = useState(false)
  const [attempt, countAttempt] = useReducer((count: number) => count + 1, 0)
  const loadAnew = () => {
    setHasLoaded(false)
    countAttempt()
  }
  useImperativeHandle(
    ref,
    () => ({
      run: call => view.current?.injectJavaScript(`${call}; true`),
      focus: () => view.current?.requestFocus(),
    }),
    [],
  )

  const page =
    'html' in source || isSafePage(source.uri) ? source : {uri: EMPTY_PAGE}
  /**
   * A message names the page's address, on Android only its origin. Our own text has
   * neither: it is "about:blank" on iPhones and "null" on Android.
   */
  const isOwn = (url: string | undefined) =>
    !url ||
    ('html' in page
      ? url === 'null' || url.startsWith('about:')
      : originOf(url) === originOf(page.uri))

  const admits = ({
    url,
    // Android asks for nothing else, and doesn't say so.
    isTopFrame = true,
  }: {
    url: string
    isTopFrame?: boolean
  }) => {
    // An e-mail address or a telephone number is no page.
    if (!mayOpen(url, 'inApp') && mayOpen(url, 'system')) {
      start(links.openURL(url).catch(() => {}))
      return false
    }
    const isFirst = 'uri' in page && isSamePage(url, page.uri)
    const isWanted = isFirst || (shouldLoad?.({url, isTopFrame}) ?? true)
    return isWanted && mayLoad(url)
  }

  return (
    <View style={[styles.page, style]}>
      <WebView
        key={attempt}
        ref={view}
        source={page}
        style={styles.view}
        // With a narrower list it would open the other links itself.
        originWhitelist={['*']}
        // A computer that is attached could read along, banks' pages too.
        webviewDebuggingEnabled={settings.buildKind === 'development'}
        cacheEnabled={false}
        textZoom={100}
        automaticallyAdjustContentInsets
        javaScriptCanOpenWindowsAutomatically
        mediaPlaybackRequiresUserAction={false}
        allowsInlineMediaPlayback={playsInlineVideo}
        scrollEnabled={isScrollable}
        nestedScrollEnabled
        injectedJavaScript={scriptAfterLoad}
        onShouldStartLoadWithRequest={admits}
        onNavigationStateChange={({url}) => onAddressChange?.(url)}
        onMessage={({nativeEvent: {data, url}}) => {
          if (isOwn(url)) onMessage?.(data)
        }}
        onLoadEnd={() => {
          setHasLoaded(true)
          onLoadEnd?.()
        }}
        onError={({nativeEvent}) => onError?.(nativeEvent)}
        onHttpError={({nativeEvent}) => onHttpError?.(nativeEvent)}
        renderError={() => <ScreenFailure onRetry={loadAnew} />}
        // Phones end a page that lies behind another app, such as the bank's, and leave it white.
        onRenderProcessGone={loadAnew}
        onContentProcessDidTerminate={loadAnew}
      />
      {!hasLoaded && loading && <View style={styles.loading}>{loading}</View>}
    </View>
  )
}

const styles = StyleSheet.create({
  page: {flex: 1},
  // A fully opaque web view makes some Android phones crash while it leaves.
  view: {flex: 1, opacity: 0.99},
  loading: StyleSheet.absoluteFill,
})
