import {StatusBar, type StyleProp, type ViewStyle} from 'react-native'
import {Spinner} from './Spinner'
import {WrappedWebView} from './WrappedWebView'

type WebViewScreenProps = {
  route: {params?: {uri?: string; style?: StyleProp<ViewStyle>}}
}

/** The page that the route was opened with. */
export function WebViewScreen({route}: WebViewScreenProps) {
  const {uri = '', style} = route.params ?? {}
  return (
    <>
      {/* The onboarding's pages below have a dark one. */}
      <StatusBar barStyle="dark-content" />
      <WrappedWebView source={{uri}} style={style} loading={<Spinner />} />
    </>
  )
}
