/*
 * Gathers the layout, text and field styles that the onboarding screens draw from, then overrules
 * some of them for low or narrow devices. Lengths are shares of `W` and `H`, computed once when
 * the module loads, and fields and buttons share the width `COLUMN`. The space above the middle
 * group comes from one of two places: on iOS from the padding of `subContainer`, elsewhere from
 * the margin of `groupMiddle`. Small print grows with the window but never falls below
 * `SMALLEST_TEXT`: at a W of 400, 0.023 * 400 = 9.2 becomes 12.
 */
import {Fonts} from '@app/constants/appearance'
import {Colors} from '@app/theme/Colors'
import {Palette} from '@app/theme/Palette'
import {isIOS} from '@platform/device/os'
import {MediaQueryStyleSheet} from '@platform/mediaQuery'
import {COLUMN, H, W} from './measures'

/**
 * Only the colours made for these screens; those shared with other parts of the theme, such as
 * `vaskButton` and `disclaimerText`, are still read from `Palette` itself.
 */
const {onboarding} = Palette

/** Below this a text can't be read on a small phone. */
const SMALLEST_TEXT = 12

/**
 * Gives the side of the check box, which `aspectRatio: 1` makes a square. The share of the width
 * shrinks in steps as the window gets wider, so the box stays near 16 on a phone. It runs once,
 * while the style sheet below is built, and its result stays fixed from then on.
 */
function checkBoxWidth(): number {
  // The narrowest windows take the largest share: 320 gives 14.08 and 360 gives 15.84.
  if (W < 361) return 0.044 * W
  // The side drops a little at each limit, since only the share changes there: 361 gives 14.44,
  // 419 gives 16.76 and 420 gives 13.86. Beyond that it grows without an upper limit, so a window
  // of 800 gets 26.4.
  return W < 420 ? 0.04 * W : 0.033 * W
}

/** What the onboarding screens share, by the part that it plays on them. */
export const commonStyles = MediaQueryStyleSheet.create(
  {
    container: {
      position: 'absolute',
      top: 0,
      right: 0,
      bottom: 0,
      left: 0,
      width: '100%',
      height: '100%',
    },
    imageBackgroundContainer: {height: '100%'},
    imageBackground: {width: '100%', height: '100%', paddingTop: 0.15 * H},

    subContainer: {
      width: W,
      // A form that is longer than a small phone can be scrolled.
      minHeight: H,
      justifyContent: 'flex-end',
      alignItems: 'center',
      paddingTop: isIOS ? 0.12 * H : 0,
    },
    groupMiddle: {
      flexGrow: 1,
      alignItems: 'center',
      marginTop: isIOS ? 0 : 0.08 * H,
    },
    fieldsContainer: {
      justifyContent: 'space-evenly',
      alignItems: 'center',
      marginTop: 0.025 * H,
    },
    addedTopMargin: {marginTop: 0.05 * H},
    textFieldsContainer: {alignItems: 'center'},
    validationContainer: {width: COLUMN},
    promptSpace: {width: COLUMN, alignItems: 'center', alignSelf: 'center'},
    inviteContainer: {width: COLUMN, marginBottom: 0.025 * H},

    bigButtonSpace: {
      flexGrow: 2,
      justifyContent: 'center',
      alignItems: 'center',
      marginVertical: '30%',
    },
    medButtonSpace: {marginTop: 0.04 * H},
    buttonSpace: {
      flexDirection: 'row',
      justifyContent: 'center',
      marginVertical: 0.028 * H,
    },
    buttonSize: {width: COLUMN},
    borderlessButton: {width: COLUMN, alignItems: 'center'},
    borderlessButtonText: {
      fontFamily: Fonts.FoundersGroteskBold,
      fontSize: 18,
      color: Palette.vaskButton.textColor,
    },
    link: {
      fontFamily: Fonts.FoundersGroteskRegular,
      fontSize: 16,
      color: Colors.white,
      textDecorationLine: 'underline',
    },
    urlStyle: {textDecorationLine: 'underline'},

    alreadyHaveAccountContainer: {marginTop: 0.028 * H},
    alreadyHaveAccountText: {
      fontFamily: Fonts.FoundersGroteskRegular,
      fontSize: 0.039 * W,
      textAlign: 'center',
      color: onboarding.subText,
    },
    invitedToALeagueText: {
      fontFamily: Fonts.FoundersGroteskMedium,
      fontSize: 0.05 * W,
      textAlign: 'center',
      color: onboarding.subText,
    },
    groupNameText: {
      fontFamily: Fonts.FoundersGroteskBold,
      fontSize: 0.0425 * W,
      lineHeight: 0.0475 * W,
      textAlign: 'center',
      color: Palette.vaskButton.textColor,
    },
    subHeader: {
      fontFamily: Fonts.FoundersGroteskMedium,
      fontSize: 0.05 * W,
      color: onboarding.subText,
    },
    fieldTitle: {
      fontFamily: Fonts.FoundersGroteskMedium,
      fontSize: 0.045 * W,
      textAlign: 'center',
      color: Palette.disclaimerText,
    },
    fieldSubText: {
      fontFamily: Fonts.FoundersGroteskMedium,
      fontSize: 0.035 * W,
      textAlign: 'center',
      color: Palette.disclaimerText,
    },
    italicText: {fontStyle: 'italic'},

    textInputBox: {
      width: COLUMN,
      alignItems: 'flex-start',
      borderRadius: 30,
      backgroundColor: onboarding.textInput.backgroundColor,
      // Not `marginVertical`: in a browser a field couldn't overrule one of the two.
      marginTop: 0.012 * H,
      marginBottom: 0.012 * H,
    },
    textInput: {
      width: '100%',
      height: 46,
      paddingLeft: 25,
      paddingRight: 20,
      fontFamily: Fonts.FoundersGroteskMedium,
      // A phone's browser zooms into fields with smaller text.
      fontSize: 16,
      color: onboarding.darkText,
    },
    /** Below the field, where its message stands on the dark picture. */
    disclaimerBox: {
      width: COLUMN,
      minHeight: 32,
      paddingTop: 3,
      paddingLeft: 25,
      paddingRight: 10,
    },
    validationText: {
      fontFamily: Fonts.FoundersGroteskRegular,
      fontSize: Math.max(SMALLEST_TEXT, 0.023 * W),
      lineHeight: 14,
      color: onboarding.validationError,
    },
    validationTextBlock: {
      fontFamily: Fonts.FoundersGroteskRegular,
      fontSize: 0.04 * W,
      textAlign: 'center',
      color: onboarding.validationError,
    },

    signUpDisclaimerBox: {marginTop: isIOS ? 0.025 * H : 0.1 * H},
    disclaimerLine: {flexDirection: 'row', width: COLUMN},
    disclaimerText: {
      fontFamily: Fonts.FoundersGroteskRegular,
      fontSize: Math.max(SMALLEST_TEXT, 0.026 * W),
      lineHeight: 15,
      color: Palette.disclaimerText,
    },
    checkBoxContainer: {
      width: checkBoxWidth(),
      aspectRatio: 1,
      marginHorizontal: 0.03 * W,
      borderWidth: 1,
      borderRadius: 4,
      borderColor: onboarding.checkbox.borderColor,
      backgroundColor: Colors.white,
    },
    checkbox: {width: 16, height: 16},
  },
  {
    '@media (max-device-height: 700)': {
      groupMiddle: {marginTop: 0.04 * H},
      borderlessButtonText: {fontSize: 16},
      signUpDisclaimerBox: {marginTop: 0.0075 * H},
      buttonSpace: {marginVertical: 0.02 * H},
      textInputBox: {marginTop: 0.01 * H, marginBottom: 0.01 * H},
    },
    // After the heights: on a small phone that is narrow too, the width decides.
    '@media (max-device-width: 350)': {
      subContainer: {paddingTop: isIOS ? 0.08 * H : 0},
      groupMiddle: {marginTop: 0.025 * H},
      borderlessButtonText: {fontSize: 16},
      buttonSpace: {marginVertical: 0.015 * H},
    },
    '@media (min-device-height: 800)': {borderlessButtonText: {fontSize: 16}},
  },
)
