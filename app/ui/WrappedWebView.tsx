import {afterTransition} from '@platform/async/afterTransition'
import {WebPage, type WebPageProps} from '@platform/webView'
import {useFocusEffect, useNavigation} from '@react-navigation/native'
import {useCallback, useEffect, useState} from 'react'

/**
 * A web page that comes once its screen stands still and goes as soon as the
 * screen starts to leave; under another screen it stays as it is.
 */
export function WrappedWebView(props: WebPageProps) {
  const [isReady, setIsReady] = useState(false)
  const navigation = useNavigation()

  useFocusEffect(useCallback(() => afterTransition(() => setIsReady(true)), []))
  useEffect(
    () => navigation.addListener('beforeRemove', () => setIsReady(false)),
    [navigation],
  )

  return isReady && <WebPage {...props} />
}
