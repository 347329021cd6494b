/*
 * Tells the player that a list couldn't be loaded and offers another try. It holds no state: the
 * caller's onRetry does the reading.
 */
import {SecondaryButton} from '@dfs/components/Buttons/SecondaryButton'
import {useI18nService} from '@dfs/useCases/useService'
import {Text} from '@platform/primitives'
import {View} from 'react-native'
import {styles} from './styles'

/** A list that couldn't be read is not an empty one. */
export function ListFailure({onRetry}: {onRetry: () => void}) {
  // Translates the title here, while the button is handed its key.
  const i18nService = useI18nService()
  return (
    <View style={styles.failure}>
      <Text style={styles.failureTitle}>
        {i18nService.t('errorMessaging.default.title')}
      </Text>
      <SecondaryButton
        text={{i18nKey: 'lobby.tryReload'}}
        style={styles.failureButton}
        onPress={onRetry}
      />
    </View>
  )
}
