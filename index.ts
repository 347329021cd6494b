import {Text} from '@platform/primitives'
import {registerRootComponent} from 'expo'
import {createElement} from 'react'

registerRootComponent(() => createElement(Text, null, 'Pelto'))
