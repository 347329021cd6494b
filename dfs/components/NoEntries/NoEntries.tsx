/*
 * Shows a centred title, an optional second line and, unless it is hidden, a button that leads to
 * the lobby. The texts come in as translation keys and are looked up here. The button selects
 * another bottom tab rather than opening a screen.
 */
import {SecondaryButton} from '@dfs/components/Buttons/SecondaryButton'
import {COLORS} from '@dfs/styles/colors'
import {combineStyles} from '@dfs/styles/combineStyles'
import {scaledWidth} from '@dfs/styles/size'
import {Typography} from '@dfs/styles/typography'
import {useI18nService} from '@dfs/useCases/useService'
import {start} from '@platform/async/start'
import {useNavigation} from '@platform/navigation'
import {Text} from '@platform/primitives'
import {View} from 'react-native'

/** What a list of entries shows while it is empty. */
export function NoEntries({
  titleKey,
  subTitleKey,
  hideButton = false,
}: {
  titleKey: string
  /**
   * When missing, the line is left out together with its margin.
   */
  subTitleKey?: string
  hideButton?: boolean
}) {
  const i18nService = useI18nService()
  const navigation = useNavigation()
  // The lobby is taken to be the tab at index 0, so a new order of the tabs would change where
  // this button leads.
  const goToLobby = () =>
    start(navigation.mergeOptions({bottomTabs: {currentTabIndex: 0}}))
  return (
    <View style={styles.container}>
      <Text style={styles.title}>{i18nService.t(titleKey)}</Text>
      {!!subTitleKey && (
        <Text style={styles.subtitle}>{i18nService.t(subTitleKey)}</Text>
      )}
      {!hideButton && (
        <SecondaryButton
          text={{i18nKey: 'entries.empty.goToLobby'}}
          style={styles.button}
          onPress={goToLobby}
        />
      )}
    </View>
  )
}

/**
 * The top padding sets how far down the title stands, so its place doesn't depend on the height of
 * the list around it.
 */
const {styles} = combineStyles({
  defaultStyles: {
    container: {
      width: '100%',
      alignItems: 'center',
      paddingTop: scaledWidth(90),
      paddingHorizontal: scaledWidth(16),
      backgroundColor: COLORS.BASE_BACKGROUND,
    },
    title: {...Typography.TITLE, marginBottom: scaledWidth(24)},
    subtitle: {
      ...Typography.BODY,
      textAlign: 'center',
      marginBottom: scaledWidth(24),
    },
    button: {width: scaledWidth(311)},
  },
})
