import {CloseModalButton} from '@dfs/components/ModalHeader/CloseModalButton'
import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import type {WebViewOptions} from '@dfs/navigation/modals'
import {start} from '@platform/async/start'
import {links} from '@platform/links'
import type {ScreenProps} from '@platform/navigation'
import {WebPage} from '@platform/webView'
import {StyleSheet, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'

/** A web page over the app, with a way to close it. */
export function GenericWebView({
  componentId,
  source,
  isUrlExternal,
  playInlineVideo,
}: ScreenProps & WebViewOptions) {
  const {top} = useSafeAreaInsets()
  return (
    <View style={[styles.screen, {paddingTop: top}]}>
      <CloseModalButton modalComponentId={componentId} />
      <WebPage
        style={styles.screen}
        source={{uri: source}}
        playsInlineVideo={playInlineVideo}
        shouldLoad={({url, isTopFrame}) => {
          if (!isUrlExternal || !isTopFrame || url === source) return true
          start(links.openURL(url))
          return false
        }}
      />
    </View>
  )
}

GenericWebView.screenName = NAVIGATION_SCREENS.GENERAL.WEBVIEW

const styles = StyleSheet.create({screen: {flex: 1}})
