import type {ReactNode, Ref} from 'react'
import type {StyleProp, ViewStyle} from 'react-native'

export type PageMessage = {
  text: string
  /** Not from another site that the page has led to. */
  fromOwnPage: boolean
}

export type WebPageHandle = {
  /** A call of one of the page's own functions, such as "getCardToken()". */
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
   * Asked before each load; iPhones ask for frames inside the page too, and a
   * browser never asks.
   */
  shouldLoad?: (request: {url: string; isTopFrame: boolean}) => boolean
  onAddressChange?: (url: string) => void
  onMessage?: (message: PageMessage) => void
  onLoadEnd?: () => void
  /** A browser reports neither of these two. */
  onError?: (failure: {title: string; url: string; code: number}) => void
  onHttpError?: (failure: {
    title: string
    url: string
    statusCode: number
  }) => void
}
