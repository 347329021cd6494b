import {Fonts} from '@app/constants/appearance'
import {Colors} from '@app/theme/Colors'
import {Palette} from '@app/theme/Palette'
import {MediaQueryStyleSheet} from '@platform/mediaQuery'
import {W} from './measures'

/** The onboarding button; the permission screens build theirs from it too. */
export const styles = MediaQueryStyleSheet.create(
  {
    container: {
      minWidth: 0.6 * W,
      borderRadius: 20,
      justifyContent: 'center',
      alignItems: 'center',
    },
    acceptNotifications: {
      minHeight: 50,
      borderRadius: 30,
      backgroundColor: Colors.white,
    },
    innerContainer: {
      minWidth: 0.6 * W,
      width: '100%',
      minHeight: 50,
      borderRadius: 30,
      justifyContent: 'center',
      alignItems: 'center',
      backgroundColor: Palette.vaskButton.backgroundColor,
    },
    mainButton: {borderWidth: 0, elevation: 1},
    borderedButton: {
      borderWidth: 1.5,
      borderRadius: 30,
      borderColor: Colors.tabBarYellow,
    },
    buttonText: {
      fontFamily: Fonts.FoundersGroteskSemiBold,
      fontSize: 17,
      color: Palette.vaskButton.textColor,
    },
    visibleDisable: {
      opacity: 0.6,
      borderRadius: 30,
      backgroundColor: 'lightgrey',
      elevation: 0,
    },
  },
  {
    '@media (max-device-width: 350)': {
      buttonText: {fontSize: 15},
      container: {minWidth: 0.65 * W},
    },
  },
)
