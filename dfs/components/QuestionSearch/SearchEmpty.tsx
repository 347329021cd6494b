/*
 * Tells the player that nothing matches the term, which is quoted in the message, above a wide
 * picture; whether there are results is for the caller to decide.
 */
import {NotFoundIcon} from '@dfs/icons/NotFoundIcon'
import {scaledWidth} from '@dfs/styles/size'
import {useI18nService} from '@dfs/useCases/useService'
import {Text} from '@platform/primitives'
import {View} from 'react-native'
import {styles} from './styles'

export function SearchEmpty({searchTerm}: {searchTerm: string}) {
  const i18nService = useI18nService()
  return (
    <View style={styles.empty}>
      <Text style={styles.emptyText}>
        {i18nService.t('pickSelection.search.noResults.body', {searchTerm})}
      </Text>
      <NotFoundIcon width={scaledWidth(305)} />
    </View>
  )
}
