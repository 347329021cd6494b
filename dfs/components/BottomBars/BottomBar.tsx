/*
 * Draws a bar with a top border and a centred row of buttons, built from the list it is given. The
 * buttons divide the row's scaled width of 314 equally, whatever their number. Screens of certain
 * aspect ratios get less padding.
 */
import {SecondaryButton} from '@dfs/components/Buttons/SecondaryButton'
import {COLORS} from '@dfs/styles/colors'
import {combineStyles} from '@dfs/styles/combineStyles'
import {Ratios} from '@dfs/styles/ratios'
import {scaledWidth} from '@dfs/styles/size'
import {MediaQueryStyleSheet} from '@platform/mediaQuery'
import {View} from 'react-native'

/**
 * The text key is also the React key, so it must not occur twice in one bar.
 */
type BarButton = {i18nKey: string; onPress: () => void}

/** The foot of a modal, with buttons that share its width. */
export function BottomBar({buttons}: {buttons: readonly BarButton[]}) {
  return (
    <View style={themedStyles.bar}>
      <View style={themedStyles.row}>
        {buttons.map(({i18nKey, onPress}) => (
          <SecondaryButton
            key={i18nKey}
            text={{i18nKey}}
            style={themedStyles.button}
            onPress={onPress}
          />
        ))}
      </View>
    </View>
  )
}

/**
 * Replaces the padding of 24 above and 32 below with 16 each, for the three ranges of aspect ratio
 * named in the style sheet.
 */
const short = {
  bar: {paddingTop: scaledWidth(16), paddingBottom: scaledWidth(16)},
}

export const {styles: themedStyles} = combineStyles({
  defaultStyles: MediaQueryStyleSheet.create(
    {
      bar: {
        alignItems: 'center',
        width: '100%',
        paddingTop: scaledWidth(24),
        paddingBottom: scaledWidth(32),
        borderTopWidth: scaledWidth(2),
        borderTopColor: COLORS.BASE_BORDER,
        backgroundColor: COLORS.BASE_SURFACE,
      },
      row: {flexDirection: 'row', width: scaledWidth(314)},
      button: {flex: 1, marginHorizontal: scaledWidth(4)},
    },
    {
      ...Ratios.NINETEEN_BY_NINE_TO_SIXTEEN_BY_NINE(short),
      ...Ratios.SIXTEEN_BY_NINE(short),
      ...Ratios.FIFTEEN_BY_NINE_TO_TWELVE_BY_EIGHT(short),
    },
  ),
})
