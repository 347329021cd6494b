/*
 * Checks the family and weight that `phoneFont` settles on, and that each `bold` in the table
 * names a listed family.
 */
import {StyleSheet, type TextStyle} from 'react-native'
import {families} from './families'
import {phoneFont} from './phoneFont'

// Weight 700 reaches the bold limit of 600 and 500 does not. "SFPro-Regular" is not in the table,
// so its style comes back unchanged, as does one without a family.
test.each<[TextStyle, TextStyle]>([
  [
    {fontFamily: 'RobotoCondensed-Regular', fontWeight: '700'},
    {fontFamily: 'RobotoCondensed-Bold', fontWeight: 'normal'},
  ],
  [
    {fontFamily: 'RobotoCondensed-Regular', fontWeight: '500'},
    {fontFamily: 'RobotoCondensed-Regular', fontWeight: 'normal'},
  ],
  // Asked for a weight, Android would draw the system's font.
  [
    {fontFamily: 'Superette-Bold', fontWeight: 'bold'},
    {fontFamily: 'Superette-Bold', fontWeight: 'normal'},
  ],
  [
    {fontFamily: 'SFPro-Regular', fontWeight: '700'},
    {fontFamily: 'SFPro-Regular', fontWeight: '700'},
  ],
  [{fontWeight: 'bold'}, {fontWeight: 'bold'}],
])('%j is drawn as %j', (asked, drawn) => {
  // Flattening lets the appended entry override the asked one, while the colour must survive.
  expect(StyleSheet.flatten(phoneFont([{color: 'red'}, asked]))).toEqual({
    color: 'red',
    ...drawn,
  })
})

test('every bold family has a file', () => {
  const bolds = Object.values(families).flatMap(({bold}) => bold ?? [])
  expect(bolds.filter(name => !families[name])).toEqual([])
})
