/*
 * Shows the game's page once useTrifectaPage has its address; until then there is a spinner, or a
 * failure with a retry if the wait gets too long. The same waiting view is the web view's loading
 * content, so one wait passes into the other without a visible change. Texts from the page go
 * through readPageMessage and are either logged or taken as the wish to close. Load and HTTP
 * errors close the screen too.
 */
import {res} from '@app/constants/res'
import {Subject} from '@app/lib/Subject'
import {CustomBackWithOnPress} from '@app/navigation/headerButtons'
import {panel} from '@app/theme/look'
import {FailedContent} from '@app/ui/FailedContent'
import {Spinner} from '@app/ui/Spinner'
import {WrappedWebView} from '@app/ui/WrappedWebView'
import {eventLogger} from '@platform/eventLogger'
import {useFocusEffect, useNavigation} from '@react-navigation/native'
import {useCallback} from 'react'
import {StyleSheet, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {readPageMessage} from './pageMessage'
import {type TrifectaParams, useTrifectaPage} from './useTrifectaPage'

const hideTabBar = (isHidden: boolean) =>
  Subject.next(res.Events.isTabBarHidden, {isHidden})

/** The game of three picks: a web page that fills the screen. */
export function TrifectaWebView({route}: {route: {params?: TrifectaParams}}) {
  const navigation = useNavigation()
  const {uri, hasFailed, retry} = useTrifectaPage(route.params)
  const {top, bottom} = useSafeAreaInsets()

  // Tied to focus and not to mounting, so the tab bar comes back when another screen covers this
  // one. useCallback keeps the effect the same between renders; otherwise each render would show
  // and hide the bar again.
  useFocusEffect(
    useCallback(() => {
      hideTabBar(true)
      return () => hideTabBar(false)
    }, []),
  )

  const leave = () => {
    // Skipped when there is no screen to go back to.
    if (navigation.canGoBack()) navigation.goBack()
  }
  const hear = (text: string) => {
    const message = readPageMessage(text)
    // Both "close" and "{}" end here. A payload without a name does not: it is logged below under
    // an empty name.
    if (!message) return leave()
    const {name = '', payload} = message
    if (name === 'ERROR') eventLogger.error(payload)
    else eventLogger.event(name, payload as Record<string, unknown>)
  }
  // The page has its own way back, but only once it is there.
  const waiting = (
    <View style={panel.page}>
      {hasFailed ? <FailedContent onRetry={retry} /> : <Spinner />}
      <View style={styles.back}>
        <CustomBackWithOnPress onPress={leave} />
      </View>
    </View>
  )

  return (
    <View style={[panel.page, {paddingBottom: bottom, paddingTop: top}]}>
      {uri ? (
        <WrappedWebView
          source={{uri, headers: {'Content-Type': '*'}}}
          loading={waiting}
          onError={leave}
          onHttpError={leave}
          onMessage={hear}
        />
      ) : (
        waiting
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  back: {alignSelf: 'flex-start', minHeight: 44},
})
