/*
 * Shows the covering spinner inside the theme's page style.
 */
import {panel} from '@app/theme/look'
import {View} from 'react-native'
import {Spinner} from './Spinner'

export const LoadingPage = () => (
  <View style={panel.page}>
    <Spinner />
  </View>
)
