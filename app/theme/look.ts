import {res} from '@app/constants/res'
import {StyleSheet} from 'react-native'
import {Colors} from './Colors'

/** Distances of the golf screens, in layout units. */
export const space = {
  /** Between the window's edge and what a screen shows. */
  edge: 20,
  /** The same for lists, whose rows need the width. */
  listEdge: 12,
  /** Between two cards or two parts of a screen. */
  gap: 16,
  /** Between the lines of one card. */
  line: 8,
} as const

const {
  FoundersGroteskMedium: medium,
  FoundersGroteskRegular: regular,
  FoundersGroteskSemiBold: semibold,
} = res.Fonts

/** The type sizes of the golf screens. */
export const text = StyleSheet.create({
  title: {
    color: Colors.darkBlue,
    fontFamily: semibold,
    fontSize: 24,
    lineHeight: 28,
  },
  heading: {
    color: Colors.darkBlue,
    fontFamily: medium,
    fontSize: 20,
    lineHeight: 24,
  },
  label: {
    color: Colors.darkBlue,
    fontFamily: medium,
    fontSize: 17,
    lineHeight: 21,
  },
  body: {
    color: Colors.darkBlue,
    fontFamily: regular,
    fontSize: 17,
    lineHeight: 22,
  },
  note: {
    color: Colors.textGray,
    fontFamily: regular,
    fontSize: 14,
    lineHeight: 18,
  },
})

/** What the golf screens are made of. */
export const panel = StyleSheet.create({
  page: {flex: 1, backgroundColor: Colors.background},
  /** For the inside of a page that scrolls. */
  content: {gap: space.gap, padding: space.edge},
  card: {
    backgroundColor: Colors.white,
    borderColor: Colors.borderGray,
    borderRadius: 15,
    borderWidth: 1,
    padding: space.gap,
  },
  /** A row or choice within a card. */
  row: {
    alignItems: 'center',
    backgroundColor: Colors.barelyBlue,
    borderRadius: 10,
    flexDirection: 'row',
    minHeight: 48,
    paddingHorizontal: 12,
  },
  chosen: {backgroundColor: Colors.darkBlue},
})
