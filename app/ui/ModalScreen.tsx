import type {NavigationProp, ParamListBase} from '@react-navigation/native'
import {DefaultModal} from './DefaultModal'

type ModalScreenProps = {
  route: {params?: {type?: string} & Record<string, unknown>}
  navigation: Pick<NavigationProp<ParamListBase>, 'goBack'>
}

const screens = {default: DefaultModal}

/** A modal by its type; one that isn't known shows the default modal. */
export function ModalScreen({route, navigation}: ModalScreenProps) {
  const {type = 'default', ...params} = route.params ?? {}
  const Screen = Object.hasOwn(screens, type)
    ? screens[type as keyof typeof screens]
    : DefaultModal
  return <Screen {...params} navigation={navigation} />
}
