import {passwordRules} from '@dfs/account/passwordRules'
import {useI18nService} from '@dfs/useCases/useService'
import {View} from 'react-native'
import {themedStyles} from '../styles'
import {PasswordRuleIndicator} from './PasswordRuleIndicator'

/** Its row keeps its place, so that the form doesn't jump with the first letter. */
export function PasswordRules({
  password,
  isShown = true,
}: {
  password: string
  isShown?: boolean
}) {
  const i18nService = useI18nService()
  return (
    <View style={themedStyles.rules}>
      {isShown &&
        passwordRules(password).map(({i18nKey, satisfied}) => (
          <PasswordRuleIndicator
            key={i18nKey}
            message={i18nService.t(i18nKey)}
            satisfied={satisfied}
          />
        ))}
    </View>
  )
}
