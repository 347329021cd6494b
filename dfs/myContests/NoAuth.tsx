/*
 * Shows a translated line above the onboarding buttons. EntriesList and EntryHistory return it
 * before their lists, each passing on the key of the text that suits it.
 */
import {UnAuthedOnboardingButtons} from '@dfs/components/SignedInGate/UnAuthedOnboardingButtons'
import {useI18nService} from '@dfs/useCases/useService'
import {Text} from '@platform/primitives'
import {View} from 'react-native'
import {styles} from './styles'

/** In place of entries, to whoever isn't signed in. */
export function NoAuth({i18nKey = ''}: {i18nKey?: string}) {
  const i18nService = useI18nService()
  return (
    <View style={styles.noAuth}>
      <Text style={styles.noAuthText}>{i18nService.t(i18nKey)}</Text>
      <UnAuthedOnboardingButtons />
    </View>
  )
}
