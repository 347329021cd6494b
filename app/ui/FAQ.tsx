import {managers} from '@services/registry/managers'
import {StyleSheet, View} from 'react-native'
import {Spinner} from './Spinner'
import {WrappedWebView} from './WrappedWebView'

/** The page of frequent questions that the configuration names. */
export function FAQ() {
  const config = managers.get('configManager').getCurrentConfig()
  const uri = config?.defaults?.urls?.faqContent ?? ''
  return (
    <View style={styles.page}>
      <WrappedWebView source={{uri}} loading={<Spinner />} />
    </View>
  )
}

const styles = StyleSheet.create({page: {flex: 1, padding: 10}})
