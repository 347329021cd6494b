import {isBrowser} from '@platform/device/os'
import {View, type ViewProps} from 'react-native'
import {useSaying} from './useReadOut'

/** Around words that change in their place, or are drawn: screen readers read out each new `text`. */
export function News({text, ...props}: ViewProps & {text: string}) {
  useSaying(() => text)
  // iPhones know no live regions, and Android would say it twice.
  return <View aria-live={isBrowser && text ? 'polite' : 'off'} {...props} />
}
