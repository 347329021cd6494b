import {combineStyles} from '@dfs/styles/combineStyles'
import {scaledWidth, wp} from '@dfs/styles/size'
import {Typography} from '@dfs/styles/typography'
import {useI18nService} from '@dfs/useCases/useService'
import {Text} from '@platform/primitives'
import {type StyleProp, View, type ViewStyle} from 'react-native'

/**
 * The caller's `style` comes last in the array, so it wins over the container's own width and
 * margins.
 */
export function GamblingProblemFooter({style}: {style?: StyleProp<ViewStyle>}) {
  const i18nService = useI18nService()
  // Read from the device's clock at each render, in its own time zone.
  const year = String(new Date().getFullYear())
  return (
    <View style={[themedStyles.container, style]}>
      <Text style={themedStyles.text}>
        {i18nService.t('legalDisclaimers.gamblingProblem')}
      </Text>
      <Text style={themedStyles.text}>
        {i18nService.t('legalDisclaimers.copyright', {year})}
      </Text>
    </View>
  )
}

export const {styles: themedStyles} = combineStyles({
  defaultStyles: {
    container: {
      alignSelf: 'center',
      width: scaledWidth(321),
      marginHorizontal: wp(2),
      marginVertical: wp(4),
    },
    text: {...Typography.FOOTER, marginBottom: wp(2)},
  },
})
