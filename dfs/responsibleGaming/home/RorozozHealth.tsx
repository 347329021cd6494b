/*
 * Shows the partner's text cut to a fixed height, with a bar below that expands or collapses it.
 * One flag decides the clipping styles, the arrow, the label and the expanded state for
 * accessibility, so they change together. The parent owns the scroll view and passes in the way to
 * move it.
 */
import {TextWrapper} from '@dfs/components/TextWrapper/TextWrapper'
import {AngleUp} from '@dfs/icons/AngleUp'
import {AngleDown} from '@dfs/icons/interface'
import {COLORS} from '@dfs/styles/colors'
import {scaledWidth} from '@dfs/styles/size'
import {useConfigService, useI18nService} from '@dfs/useCases/useService'
import {PressableOpacity} from '@platform/primitives/PressableOpacity'
import {useState} from 'react'
import {View} from 'react-native'
import {styles} from './styles'

const TEXTS = 'profile.responsibleGaming.rorozozHealth'

/** The partner that treats problem gambling; only its beginning shows at first. */
export function RorozozHealth({
  scrollToTop,
}: {
  scrollToTop: (options: {animated: boolean}) => void
}) {
  const i18nService = useI18nService()
  const configService = useConfigService()
  const [isExpanded, setIsExpanded] = useState(false)
  // The default covers a configuration without this address, so the texts get a string either way.
  const {rorozozHealth: rorozozUrl = ''} =
    configService.getResponsibleGamingUrls()
  const Angle = isExpanded ? AngleUp : AngleDown

  // Each paragraph is given the address, whether or not its text has a place for it.
  const paragraph = (key: string) => (
    <TextWrapper
      i18nKey={`${TEXTS}.${key}`}
      additionalOptions={{rorozozUrl}}
      style={styles.paragraph}
      urlStyle={styles.link}
    />
  )
  const header = (key: string) => (
    <TextWrapper
      accessibilityRole="header"
      i18nKey={`${TEXTS}.${key}`}
      style={styles.paragraphHeader}
    />
  )

  // The whole text is rendered even when collapsed; the styles merely clip it.
  return (
    <View style={[styles.partner, !isExpanded && styles.collapsedPartner]}>
      <View style={[styles.partnerText, !isExpanded && styles.collapsedText]}>
        {paragraph('firstParagraph')}
        {header('secondParagraphHeader')}
        {paragraph('secondParagraph')}
        {header('thirdParagraphHeader')}
        {paragraph('thirdParagraph')}
        {paragraph('numberedList')}
      </View>
      <PressableOpacity
        accessibilityLabel={i18nService.t(
          `${TEXTS}.${isExpanded ? 'showLess' : 'showMore'}`,
        )}
        aria-expanded={isExpanded}
        style={styles.expand}
        onPress={() => {
          setIsExpanded(!isExpanded)
          // Runs on opening and on closing alike. Collapsing makes the page much shorter, so the
          // scroll position is reset along with it.
          scrollToTop({animated: true})
        }}
      >
        <Angle width={scaledWidth(20)} color={COLORS.WHITE} />
      </PressableOpacity>
    </View>
  )
}
