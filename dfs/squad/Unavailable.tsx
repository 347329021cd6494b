/*
 * Fills a page with an icon, a title and a subtitle, all centred, for places with nothing to
 * choose from. The texts come from the caller as finished strings; the colours depend on the
 * product.
 */
import {Products} from '@dfs/enums/products'
import {NoQuestionsIcon} from '@dfs/icons/NoQuestionsIcon'
import {COLORS} from '@dfs/styles/colors'
import {combineStyles} from '@dfs/styles/combineStyles'
import {scaledWidth} from '@dfs/styles/size'
import {Typography} from '@dfs/styles/typography'
import {ScrollView, Text} from '@platform/primitives'

/** What stands where there is nobody to pick. */
export function Unavailable({
  title,
  subtitle,
}: {
  title: string
  subtitle: string
}) {
  return (
    <ScrollView style={styles.screen} contentContainerStyle={styles.content}>
      <NoQuestionsIcon width={scaledWidth(327)} />
      <Text accessibilityRole="header" style={styles.title}>
        {title}
      </Text>
      <Text style={styles.subtitle}>{subtitle}</Text>
    </ScrollView>
  )
}

/**
 * `flexGrow: 1` lets short content fill the height, without which `justifyContent` would have no
 * spare room to centre in; taller content still scrolls. The entry under `appStyles` lists just
 * the colours that differ.
 */
const {styles} = combineStyles({
  defaultStyles: {
    screen: {flex: 1, backgroundColor: COLORS.BASE_CONTAINER_BACKGROUND},
    content: {
      flexGrow: 1,
      alignItems: 'center',
      justifyContent: 'center',
      gap: scaledWidth(16),
      padding: scaledWidth(24),
    },
    title: Typography.TITLE,
    subtitle: {...Typography.BODY, textAlign: 'center'},
  },
  appStyles: {
    [Products.ostrel]: {
      screen: {backgroundColor: COLORS.BASE_BACKGROUND},
      title: {color: COLORS.SECONDARY_TEXT},
    },
  },
})
