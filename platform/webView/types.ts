import type {ReactNode, Ref} from 'react'
import type {StyleProp, ViewStyle} from 'react-native'

export type WebPageHandle = {
  /**
   * A call of one of the page's own functions, such as "getCardToken()". A phone
   * runs any script, a browser nothing else.
   */
  run(call: string): void
  focus(): void
}

export type WebPageProps = {
  /** An address that may not be opened in the app shows an empty page. */
  source: {uri: string; headers?: Record<string, string>} | {html: string}
  ref?: Ref<WebPageHandle>
  style?: StyleProp<ViewStyle>
  /** Drawn over the page until it has loaded once. */
  loading?: ReactNode
  isScrollable?: boolean
  playsInlineVideo?: boolean
  /** Run in the page after each load; a browser can't. */
  scriptAfterLoad?: string
  /**
   * Asked before each load of another page; iPhones ask for frames inside the page too, and a
   * browser never asks.
   */
  shouldLoad?: (request: {url: string; isTopFrame: boolean}) => boolean
  /** Every address that the page moves to. */
  onAddressChange?: (url: string) => void
  /** What the page posts; other sites that it has led to aren't heard. */
  onMessage?: (text: string) => void
  onLoadEnd?: () => void
  /** A browser reports neither of these two. */
  onError?: (failure: {title: string; url: string; code: number}) => void
  onHttpError?: (failure: {
    title: string
    url: string
    statusCode: number
  }) => void
}
