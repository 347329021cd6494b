/*
 * Shows the page about Vask: a logo over a centred text that carries a link, on a drawn backdrop.
 * The styles at the end pick the logo's size by screen ratio and the text colour by edition.
 */
import {BackgroundSvg, BackgroundSvgPaths} from '@dfs/assets/BackgroundSvg'
import vask3d from '@dfs/assets/vask3d.png'
import {TextWrapper} from '@dfs/components/TextWrapper/TextWrapper'
import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {Products} from '@dfs/enums/products'
import {pageOptions} from '@dfs/navigation/pageOptions'
import {COLORS} from '@dfs/styles/colors'
import {combineStyles} from '@dfs/styles/combineStyles'
import {Ratios} from '@dfs/styles/ratios'
import {scaledWidth} from '@dfs/styles/size'
import {Typography} from '@dfs/styles/typography'
import {useConfigService} from '@dfs/useCases/useService'
import {MediaQueryStyleSheet} from '@platform/mediaQuery'
import {Picture} from '@platform/picture'
import {View} from 'react-native'

export function AboutVask() {
  // The address goes into the text as the option vaskUrl, so the wording decides where the link
  // stands.
  const vaskUrl = useConfigService().getUrl('vaskLandingPage')
  return (
    <View style={styles.page}>
      <BackgroundSvg
        background={BackgroundSvgPaths.BACKGROUND_1}
        top={scaledWidth(20)}
      />
      <Picture source={vask3d} style={styles.logo} />
      <TextWrapper
        i18nKey="helpCenter.aboutVask.body"
        additionalOptions={{vaskUrl}}
        style={styles.body}
        urlStyle={styles.link}
      />
    </View>
  )
}

AboutVask.screenName = NAVIGATION_SCREENS.HELP_CENTER.ABOUT_VASK
AboutVask.options = pageOptions('helpCenter.aboutVask.title')

/**
 * Keeps the picture at 65 to 72: a width of 194 gives a height of about 214.9, and 150 gives about
 * 166.2, both before scaling.
 */
const logoSize = (width: number) => ({
  width: scaledWidth(width),
  height: scaledWidth((width * 72) / 65),
})

/**
 * The component above may use this constant because it reads it only when it renders, after the
 * module has run. The smaller logo replaces width and height and names no margin.
 */
const {styles} = combineStyles({
  defaultStyles: MediaQueryStyleSheet.create(
    {
      page: {
        flex: 1,
        alignItems: 'center',
        backgroundColor: COLORS.BASE_BACKGROUND,
      },
      logo: {...logoSize(194), marginTop: scaledWidth(30)},
      body: {
        ...Typography.BODY,
        width: scaledWidth(311),
        marginTop: scaledWidth(30),
        textAlign: 'center',
        color: COLORS.TERTIARY_TEXT,
      },
      link: {color: COLORS.BRAND_PRIMARY, textDecorationLine: 'none'},
    },
    Ratios.TWELVE_BY_EIGHT_AND_BELOW({logo: logoSize(150)}),
  ),
  // That edition has no backdrop.
  appStyles: {[Products.ostrel]: {body: {color: COLORS.PRIMARY_TEXT}}},
})
