import {res} from '@app/constants/res'
import {useNavigation} from '@react-navigation/native'
import type {LinkHandler} from '@services/branch/BranchService'
import {resetLink} from './linkData'

export function useResetPasswordNavigation(): LinkHandler {
  const navigation = useNavigation()
  return (error, params) => {
    const link = resetLink(params)
    if (!error && link) navigation.navigate(res.Navigation.ResetPassword, link)
  }
}
