/*
 * Lists the help pages under a picture: one row pushes the page about Vask, two open a document in
 * a web view. The rows are built anew on each render from the translated texts and go to the list
 * as a single section.
 */
import {BackgroundSvg, BackgroundSvgPaths} from '@dfs/assets/BackgroundSvg'
import {List} from '@dfs/components/Lists/List'
import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {Products} from '@dfs/enums/products'
import {VaskIcon} from '@dfs/icons/brand'
import {DocumentIcon} from '@dfs/icons/menu'
import {BlueHelp} from '@dfs/icons/messages'
import {openWebView} from '@dfs/navigation/modals'
import {pageOptions} from '@dfs/navigation/pageOptions'
import {COLORS} from '@dfs/styles/colors'
import {combineStyles} from '@dfs/styles/combineStyles'
import {scaledWidth} from '@dfs/styles/size'
import {useConfigService, useI18nService} from '@dfs/useCases/useService'
import {start} from '@platform/async/start'
import {useNavigation} from '@platform/navigation'
import {ScrollView} from '@platform/primitives'
import {View} from 'react-native'

export function HelpCenter() {
  const i18nService = useI18nService()
  const configService = useConfigService()
  const {push} = useNavigation()
  // The key does three jobs: 'terms' identifies the row, picks the text helpCenter.menu.terms and
  // names the address to open. A further document needs both a text and an address under its key.
  const document = (key: 'terms' | 'privacy') => ({
    key,
    text: i18nService.t(`helpCenter.menu.${key}`),
    icon: <DocumentIcon width={scaledWidth(24)} color={styles.icon.color} />,
    // The address is looked up at the press, not while rendering.
    onPress: () => openWebView({source: configService.getUrl(key) ?? ''}),
  })
  const about = {
    key: 'about',
    text: i18nService.t('helpCenter.menu.about'),
    icon: <VaskIcon />,
    onPress: () =>
      start(push({name: NAVIGATION_SCREENS.HELP_CENTER.ABOUT_VASK})),
  }

  // The backdrop lies outside the ScrollView and so stays put while picture and list scroll.
  return (
    <View style={styles.page}>
      <BackgroundSvg background={BackgroundSvgPaths.BACKGROUND_4} />
      <ScrollView>
        <View style={styles.picture}>
          <BlueHelp width={scaledWidth(120)} />
        </View>
        <List
          data={[
            {
              key: 'support',
              data: [about, document('terms'), document('privacy')],
            },
          ]}
        />
      </ScrollView>
    </View>
  )
}

HelpCenter.screenName = NAVIGATION_SCREENS.HELP_CENTER.HOME
HelpCenter.options = pageOptions('helpCenter.menu.title')

/**
 * The icon entry is never used as a style: document reads its colour and hands it to DocumentIcon,
 * so an edition can change it here like the page background.
 */
const {styles} = combineStyles({
  defaultStyles: {
    page: {flex: 1, backgroundColor: COLORS.BASE_SURFACE},
    picture: {alignItems: 'center', marginVertical: scaledWidth(24)},
    icon: {color: COLORS.SECONDARY_TEXT},
  },
  appStyles: {
    [Products.ostrel]: {
      page: {backgroundColor: COLORS.BASE_BACKGROUND},
      icon: {color: COLORS.BRAND_PRIMARY},
    },
  },
})
