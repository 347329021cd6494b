import {Colors} from './Colors'

const font = (fontFamily: string) =>
  ({fontFamily, fontWeight: 'normal'}) as const

/** The navigation container's theme; screens read its two text styles back. */
export const Navigation = {
  dark: true,
  colors: {
    primary: '#363534',
    background: Colors.background,
    card: Colors.background,
    text: '#363534',
    border: '',
    notification: '',
  },
  /** Of what the navigators write by themselves, such as the tabs' labels. */
  fonts: {
    regular: font('FoundersGrotesk-Regular'),
    medium: font('FoundersGrotesk-Medium'),
    bold: font('FoundersGrotesk-Semibold'),
    heavy: font('FoundersGrotesk-Bold'),
  },
  peltoNavHeader: {
    color: Colors.peltoPink,
    fontWeight: '500',
    fontSize: 30,
    fontFamily: 'Superette-Medium',
  },
  prominentDisplayText: {
    fontSize: 25,
    lineHeight: 29,
    textAlign: 'center',
    color: Colors.darkGolfBlue,
    fontFamily: 'FoundersGrotesk-Semibold',
  },
} as const
