import {links} from '@platform/links'
import {render, screen} from '@testing-library/react-native'
import {WebPage} from './index'

test('e-mail addresses leave the page, and its own address is no other page', () => {
  const openURL = jest.spyOn(links, 'openURL').mockResolvedValue()
  const shouldLoad = jest.fn(() => false)
  render(
    <WebPage source={{uri: 'https://pelto.test'}} shouldLoad={shouldLoad} />,
  )
  const view = screen.UNSAFE_getByType('WebView' as never)
  const mayLoad = (url: string): boolean =>
    view.props.onShouldStartLoadWithRequest({url, isTopFrame: true})

  expect(mayLoad('https://pelto.test/')).toBe(true)
  expect(mayLoad('mailto:help@pelto.test')).toBe(false)
  expect(openURL).toHaveBeenCalledWith('mailto:help@pelto.test')
  expect(shouldLoad).not.toHaveBeenCalled()
  expect(mayLoad('https://other.test')).toBe(false)
})

test('only web pages load, and other sites can’t speak for our own', () => {
  const onMessage = jest.fn()
  render(<WebPage source={{html: '<p>Pay</p>'}} onMessage={onMessage} />)
  const view = screen.UNSAFE_getByType('WebView' as never)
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

  for (const url of ['about:blank', 'https://bank.test/']) {
    view.props.onMessage({nativeEvent: {data: url, url}})
  }
  expect(onMessage.mock.calls).toEqual([['about:blank']])
})
