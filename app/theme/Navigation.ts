import {DefaultTheme} from '@react-navigation/native'
import {Colors} from './Colors'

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
  fonts: DefaultTheme.fonts,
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
