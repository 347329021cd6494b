/*
 * Collects what a phone announces while a view's words change, once through the hook and once
 * through the component.
 */
import {render, renderHook} from '@testing-library/react-native'
import {createElement} from 'react'
import {AccessibilityInfo, type View} from 'react-native'
import {News} from './News'
import {useReadOut} from './useReadOut'
import type {Shown} from './wordsIn'

/**
 * The child of type 3 makes `wordsIn` take the whole `textContent`; a `view` has none and joins
 * its children's words with blanks.
 */
const text = (textContent: string): Shown => ({
  nodeType: 1,
  textContent,
  childNodes: [{nodeType: 3, textContent, childNodes: []}],
})
const view = (...childNodes: Shown[]) =>
  ({nodeType: 1, textContent: '', childNodes}) as unknown as View

const heard = () =>
  jest
    .spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions')
    .mockReset()

test('a phone says each new message once, one text after the other', () => {
  const say = heard()
  const {result, rerender} = renderHook(useReadOut)
  const shown = [
    view(text('Declined.'), text('Try another card.')),
    view(text('Declined.'), text('Try another card.')),
    null,
    view(text('Too low')),
  ]
  // The second view has the same words and stays silent. Null reads as no words, and then "Too
  // low" is new.
  for (const current of shown) {
    result.current.current = current
    rerender({})
  }
  expect(say.mock.calls.map(([words]) => words)).toEqual([
    'Declined. Try another card.',
    'Too low',
  ])
})

test('what a wheel pays is said after each spin, also the same twice', () => {
  const say = heard()
  const {rerender} = render(createElement(News, {text: ''}))
  // The empty text clears what was said last, so the "$5" after it is announced again, while the
  // second in a row isn't.
  for (const text of ['$5', '$5', '', '$5']) {
    rerender(createElement(News, {text}))
  }
  expect(say.mock.calls.map(([words]) => words)).toEqual(['$5', '$5'])
})
