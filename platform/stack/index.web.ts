import {createNavigatorFactory} from '@react-navigation/native'
import type * as phones from '.'
import {PileOfPages} from './PileOfPages'

export type {PageOptions} from '.'

export const createStackNavigator: typeof phones.createStackNavigator = () =>
  createNavigatorFactory(PileOfPages)()

export const fromBelow: phones.PageOptions = {}
