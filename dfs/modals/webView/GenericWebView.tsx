/*
 * Shows a web page in a modal, under a header and a loading bar that goes away once the page is
 * there. With isUrlExternal set, the first page loads here and later pages go to the system
 * through links. The end of a load both completes the bar and flips hasFirstPage, which shouldLoad
 * consults for each request.
 */
import {ModalHeader} from '@dfs/components/ModalHeader/ModalHeader'
import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {AppThemes} from '@dfs/enums/interface'
import type {WebViewOptions} from '@dfs/navigation/modals'
import {COLORS} from '@dfs/styles/colors'
import {combineStyles} from '@dfs/styles/combineStyles'
import {wp} from '@dfs/styles/size'
import {start} from '@platform/async/start'
import {links} from '@platform/links'
import type {ScreenProps} from '@platform/navigation'
import {WebPage} from '@platform/webView'
import {useRef} from 'react'
import {Animated, View} from 'react-native'
import {useLoadingBar} from './useLoadingBar'

/** A web page over the app. */
export function GenericWebView({
  componentId,
  source,
  isUrlExternal = false,
  playInlineVideo,
}: ScreenProps & WebViewOptions) {
  const bar = useLoadingBar()
  // A ref, because shouldLoad must see the new value at once and nothing drawn depends on it. It
  // never goes back to false.
  const hasFirstPage = useRef(false)

  const shouldLoad = ({
    url,
    isTopFrame,
  }: {
    url: string
    isTopFrame: boolean
  }) => {
    // Phones ask for the page itself too, and for what it embeds.
    if (!isUrlExternal || !isTopFrame || !hasFirstPage.current) return true
    // Reached once the first page has ended loading, so redirects on the way to it still open
    // here. A link that can't be opened is dropped silently: the page in view stays, as false also
    // keeps the web view from loading it.
    start(links.openURL(url).catch(() => {}))
    return false
  }

  return (
    <View style={themedStyles.screen}>
      <ModalHeader
        componentId={componentId}
        showLogo
        barStyle={AppThemes.LIGHT}
      />
      {!bar.hasLoaded && (
        <Animated.View style={[themedStyles.bar, bar.style]} />
      )}
      <WebPage
        source={{uri: source}}
        playsInlineVideo={playInlineVideo}
        shouldLoad={shouldLoad}
        onLoadEnd={() => {
          hasFirstPage.current = true
          bar.finish()
        }}
      />
    </View>
  )
}

GenericWebView.screenName = NAVIGATION_SCREENS.GENERAL.WEBVIEW

export const {styles: themedStyles} = combineStyles({
  defaultStyles: {
    screen: {flex: 1, backgroundColor: COLORS.BASE_BACKGROUND},
    bar: {height: wp(2.5), backgroundColor: COLORS.BRAND_PRIMARY},
  },
})
