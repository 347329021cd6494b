/*
 * Shows a web view on an address taken from the configuration, with the spinner handed over as its
 * loading element.
 */
import {useConfig} from '@app/config/useConfig'
import {StyleSheet, View} from 'react-native'
import {Spinner} from './Spinner'
import {WrappedWebView} from './WrappedWebView'

/** The page of frequent questions that the configuration names. */
export function FAQ() {
  // A gap at any level of the configuration gives an empty address instead of an exception.
  const uri = useConfig()?.defaults?.urls?.faqContent ?? ''
  return (
    <View style={styles.page}>
      <WrappedWebView source={{uri}} loading={<Spinner />} />
    </View>
  )
}

const styles = StyleSheet.create({page: {flex: 1, padding: 10}})
