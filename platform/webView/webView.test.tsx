/*
 * Takes the web view out of the rendered tree and calls its props directly, as a phone would, to
 * see what the component lets through.
 */
import {links} from '@platform/links'
import {act, fireEvent, render, screen} from '@testing-library/react-native'
import {WebPage} from './index'

test('e-mail addresses leave the page, and its own address is no other page', () => {
  const openURL = jest.spyOn(links, 'openURL').mockResolvedValue()
  // Refuses everything, so a load that is allowed can't have asked it.
  const shouldLoad = jest.fn((_: object) => false)
  render(
    <WebPage source={{uri: 'https://pelto.test'}} shouldLoad={shouldLoad} />,
  )
  const view = screen.UNSAFE_getByType('WebView' as never)
  const mayLoad = (url: string): boolean =>
    view.props.onShouldStartLoadWithRequest({url})

  // The slash at the end makes no difference to whether this is the source's page.
  expect(mayLoad('https://pelto.test/')).toBe(true)
  expect(mayLoad('mailto:help@pelto.test')).toBe(false)
  expect(openURL).toHaveBeenCalledWith('mailto:help@pelto.test')
  expect(shouldLoad).not.toHaveBeenCalled()
  const other = 'https://other.test'
  expect(mayLoad(other)).toBe(false)
  // The request didn't say which frame it was for, so it counts as the top one.
  expect(shouldLoad).toHaveBeenCalledWith({url: other, isTopFrame: true})
})

test('only web pages load, and other sites can’t speak for our own', () => {
  const onMessage = jest.fn()
  render(<WebPage source={{html: '<p>Pay</p>'}} onMessage={onMessage} />)
  const view = screen.UNSAFE_getByType('WebView' as never)
  // Without shouldLoad and an address of its own, the page leaves the choice to the checks of the
  // address alone.
  const loaded = [
    'https://bank.test',
    'about:blank',
    'file:///data/tokens',
    'intent://pay#Intent;end',
    'javascript:alert(1)',
    'vaskpelto://steerablebuilds',
  ].filter(url =>
    view.props.onShouldStartLoadWithRequest({url, isTopFrame: true}),
  )
  expect(loaded).toEqual(['https://bank.test', 'about:blank'])

  // Each message carries its sender's address as text, so the calls show who was heard.
  for (const url of ['about:blank', 'https://bank.test/']) {
    view.props.onMessage({nativeEvent: {data: url, url}})
  }
  expect(onMessage.mock.calls).toEqual([['about:blank']])
})

test('a page that the phone has ended, or couldn’t load, begins anew', () => {
  const page = render(<WebPage source={{uri: 'https://pay.test'}} />)
  const view = () => page.UNSAFE_getByType('WebView' as never)
  const ended = view()
  // Ending the process raises the view's React key, which mounts another instance; comparing
  // identities shows that.
  act(() => ended.props.onContentProcessDidTerminate())
  const failed = view()
  expect(failed).not.toBe(ended)
  // Rendered as a tree of its own, yet its button still restarts the first page.
  const failure = render(failed.props.renderError())
  fireEvent.press(failure.getByText('Try again'))
  expect(view()).not.toBe(failed)
})
