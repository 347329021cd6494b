/*
 * Shows advice on responsible play, a list of help resources and a button that closes the modal.
 * The addresses come from the configuration, while the wording comes from translations; RESOURCES
 * pairs the two by key. Pressing a resource opens its link, and a link that can't be opened ends
 * in a notice.
 */
import {InlineTextButton} from '@dfs/components/Buttons/InlineTextButton'
import {PrimaryButton} from '@dfs/components/Buttons/PrimaryButton'
import {ModalHeader} from '@dfs/components/ModalHeader/ModalHeader'
import {TextWrapper} from '@dfs/components/TextWrapper/TextWrapper'
import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {showNagAlert} from '@dfs/navigation/messages'
import {COLORS} from '@dfs/styles/colors'
import {combineStyles} from '@dfs/styles/combineStyles'
import {scaledWidth, wp} from '@dfs/styles/size'
import {Typography} from '@dfs/styles/typography'
import {useConfigService, useI18nService} from '@dfs/useCases/useService'
import {start} from '@platform/async/start'
import {links} from '@platform/links'
import {Navigation, type ScreenProps} from '@platform/navigation'
import {ScrollView, Text} from '@platform/primitives'
import {View} from 'react-native'
import {RESOURCES, shownPart} from './links'

const TEXTS = 'profile.responsibleGaming'

/**
 * Catches a failed opening itself, so the promise given to start doesn't reject for that reason.
 * The default lets a resource with no configured address take the same route instead of needing a
 * check at each button.
 */
async function webSupport(link = ''): Promise<void> {
  try {
    await links.openURL(link)
  } catch {
    // Shown as information that dismisses itself, because the player can simply go on reading.
    const i18nKey = 'helpCenter.contact.linkError'
    showNagAlert({type: 'info', i18nKey, autoDismiss: true})
  }
}

/** What players can do about their play, and who helps them. */
export function ResponsibleGamingInfo({componentId}: ScreenProps) {
  const i18nService = useI18nService()
  const configService = useConfigService()
  // Looked up by the second key of each RESOURCES row, while the first key picks the text. The row
  // for pgcbSelfExclusionPDF, for example, shows that text and opens the address under
  // pennsylvaniaSelfExclusionPdf.
  const addresses = configService.getResponsibleGamingUrls()

  // The telephone link is passed twice: whole as the target, and cut by shownPart as the visible
  // name, so tel:123 is displayed as 123. The support mail is passed only in its cut form. Missing
  // addresses become empty strings before they reach the text. The closing button stands outside
  // the scroll view and so stays in view however long the list grows.
  return (
    <View style={styles.screen}>
      <ModalHeader
        componentId={componentId}
        title={{i18nKey: `${TEXTS}.title`}}
      />
      <ScrollView style={styles.scroll} contentContainerStyle={styles.content}>
        <TextWrapper
          i18nKey={`${TEXTS}.info.descriptionPart1`}
          additionalOptions={{
            supportEmail: shownPart(configService.getUrl('supportEmail')),
            supportPhoneUrl: addresses.phoneUrl ?? '',
            supportPhoneName: shownPart(addresses.phoneUrl),
            supportWebUrl: addresses.nationalCouncilProblemGaming ?? '',
          }}
          style={styles.description}
          urlStyle={styles.link}
          emailStyle={styles.link}
        />
        <View style={styles.divider} />
        <Text accessibilityRole="header" style={styles.heading}>
          {i18nService.t(`${TEXTS}.resources.title`)}
        </Text>
        {RESOURCES.map(([text, link]) => (
          <InlineTextButton
            key={text}
            style={styles.resource}
            onPress={() => start(webSupport(addresses[link]))}
          >
            {i18nService.t(`${TEXTS}.resources.${text}`)}
          </InlineTextButton>
        ))}
      </ScrollView>
      <View style={styles.bottom}>
        <PrimaryButton
          text={{i18nKey: `${TEXTS}.info.button`}}
          style={styles.button}
          onPress={() => start(Navigation.dismissModal(componentId))}
        />
      </View>
    </View>
  )
}

ResponsibleGamingInfo.screenName =
  NAVIGATION_SCREENS.RESPONSIBLE_GAMING.RESPONSIBLE_GAMING_INFO

/**
 * Declared after the component that uses it, which works because the styles are read on rendering,
 * when the module has finished loading.
 */
const {styles} = combineStyles({
  defaultStyles: {
    screen: {
      flex: 1,
      alignItems: 'center',
      backgroundColor: COLORS.BASE_BACKGROUND,
    },
    scroll: {width: scaledWidth(343)},
    content: {paddingTop: scaledWidth(23), paddingBottom: scaledWidth(30)},
    description: {
      ...Typography.TITLE,
      fontSize: scaledWidth(16),
      lineHeight: scaledWidth(22),
      textAlign: 'left',
    },
    link: {color: COLORS.BRAND_PRIMARY, textDecorationLine: 'none'},
    divider: {
      height: 1,
      marginTop: scaledWidth(32),
      marginBottom: scaledWidth(16),
      backgroundColor: COLORS.BASE_BORDER,
    },
    heading: {
      ...Typography.TITLE,
      fontSize: scaledWidth(16),
      textAlign: 'left',
    },
    resource: {
      ...Typography.TEXT_LINK,
      marginVertical: scaledWidth(5),
      color: COLORS.BRAND_PRIMARY,
      textDecorationLine: 'none',
    },
    bottom: {
      alignItems: 'center',
      width: wp(100),
      paddingVertical: scaledWidth(24),
      borderTopWidth: 1,
      borderTopColor: COLORS.BASE_BORDER,
    },
    button: {width: scaledWidth(311)},
  },
})
