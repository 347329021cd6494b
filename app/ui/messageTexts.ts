import {res} from '@app/constants/res'
import {wp} from '@app/domain/screenShares'
import {Colors} from '@app/theme/Colors'
import {StyleSheet} from 'react-native'

/** What the popup and the modals write their messages in. */
export const messageTexts = StyleSheet.create({
  title: {
    color: Colors.darkBlue,
    fontFamily: res.Fonts.FoundersGroteskMedium,
    fontSize: 25,
    textAlign: 'center',
  },
  body: {
    color: Colors.darkBlue,
    fontFamily: res.Fonts.FoundersGroteskRegular,
    fontSize: wp(5),
    textAlign: 'center',
  },
})
