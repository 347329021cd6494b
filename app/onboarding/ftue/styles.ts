/*
 * Holds the styles of the introduction's panel, pages, dots and skip button. Nearly all measures
 * are shares of `W` and `H`, worked out once when the module loads, so they don't follow a later
 * change of the window.
 */
import {res} from '@app/constants/res'
import {Colors} from '@app/theme/Colors'
import {isIOS} from '@platform/device/os'
import {StyleSheet} from 'react-native'
import {H, W} from '../kit/measures'
import {slideTextSize} from './slideText'

/**
 * Shared out between pager and controls as minimum heights. With H at 800 it is 320: about 213 for
 * the pager and 107 for the controls. Below an H of 630 a third is less than 84, and the controls
 * keep 84.
 */
const PANEL = 0.4 * H

export const styles = StyleSheet.create({
  logo: {alignItems: 'center', paddingTop: 0.15 * H},

  panel: {
    position: 'absolute',
    bottom: 0,
    width: '100%',
    borderTopLeftRadius: 40,
    borderTopRightRadius: 40,
    overflow: 'hidden',
    backgroundColor: Colors.background,
  },
  // On a phone turned sideways a text needs more than its share of the height.
  pager: {flexGrow: 0, flexShrink: 0, minHeight: (PANEL * 2) / 3},
  // At least the dots and the last page's button.
  controls: {minHeight: Math.max(84, PANEL / 3), alignItems: 'center'},
  row: {
    width: '100%',
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
  },
  next: {position: 'absolute', right: 0.06 * W},

  dots: {flexDirection: 'row'},
  dotActiveContainer: {marginHorizontal: 5},

  page: {width: W, paddingHorizontal: 0.12 * W, paddingTop: 0.03 * H},
  title: {
    marginBottom: 0.01 * H,
    fontFamily: res.Fonts.SuperetteSemiBold,
    fontSize: 0.06 * W,
    textAlign: 'center',
    color: Colors.darkGolfBlue,
  },
  text: {
    ...slideTextSize({width: W, height: H}, isIOS),
    fontFamily: res.Fonts.FoundersGroteskRegular,
    textAlign: 'center',
    color: Colors.darkTeal,
  },
  brand: {fontFamily: res.Fonts.SuperetteMedium},

  skip: {
    padding: 12,
    fontFamily: res.Fonts.FoundersGroteskMedium,
    fontSize: 18,
    color: Colors.darkTeal,
  },
})
