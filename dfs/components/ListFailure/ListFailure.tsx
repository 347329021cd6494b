/*
 * Shows a general error title and a reload button in the place of a list. It holds no state: the
 * caller starts the new read in onRetry and decides when this goes away.
 */
import {SecondaryButton} from '@dfs/components/Buttons/SecondaryButton'
import {combineStyles} from '@dfs/styles/combineStyles'
import {scaledWidth} from '@dfs/styles/size'
import {Typography} from '@dfs/styles/typography'
import {useI18nService} from '@dfs/useCases/useService'
import {Text} from '@platform/primitives'
import {View} from 'react-native'

/** What couldn't be read is not empty. */
export function ListFailure({onRetry}: {onRetry: () => void}) {
  const i18nService = useI18nService()
  return (
    <View style={styles.failure}>
      <Text style={styles.title}>
        {i18nService.t('errorMessaging.default.title')}
      </Text>
      <SecondaryButton
        text={{i18nKey: 'lobby.tryReload'}}
        style={styles.button}
        onPress={onRetry}
      />
    </View>
  )
}

/**
 * May stand below the component, because the styles are read only when it renders, after the
 * module has run.
 */
const {styles} = combineStyles({
  defaultStyles: {
    failure: {
      alignItems: 'center',
      gap: scaledWidth(24),
      width: '100%',
      paddingVertical: scaledWidth(90),
    },
    title: Typography.TITLE,
    button: {width: scaledWidth(311)},
  },
})
