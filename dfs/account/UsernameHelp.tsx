/*
 * Draws a row with an error text on the left and a pressable text on the right that asks for a
 * generated name. It keeps no state: most props are what `useUsernameField` returns, so the screen
 * calls that hook and shares one result between the field and this row. The rule shows only for a
 * name that isn't empty and isn't valid, so a field still blank shows no error.
 */
import {COLORS} from '@dfs/styles/colors'
import {combineStyles} from '@dfs/styles/combineStyles'
import {scaledWidth} from '@dfs/styles/size'
import {Typography} from '@dfs/styles/typography'
import {useI18nService} from '@dfs/useCases/useService'
import {Text} from '@platform/primitives'
import {PressableOpacity} from '@platform/primitives/PressableOpacity'
import {View} from 'react-native'
import type {useUsernameField} from './useUsernameField'

/** Under the field: the rule that a name breaks, and the way to one from the server. */
export function UsernameHelp({
  texts,
  username,
  isValid,
  isGenerating,
  isBusy,
  generate,
}: Omit<ReturnType<typeof useUsernameField>, 'changeUsername'> & {
  /** The group of its screen's texts. */
  texts: string
  /**
   * Comes from the screen, not from the hook; like `isGenerating`, it blocks the press.
   */
  isBusy: boolean
}) {
  const i18nService = useI18nService()
  return (
    <View style={themedStyles.row}>
      <Text style={themedStyles.rule}>
        {!!username &&
          !isValid &&
          i18nService.t('onboarding.validation.usernameRule')}
      </Text>
      <PressableOpacity
        disabled={isGenerating || isBusy}
        visualDisable={false}
        hitSlop={8}
        onPress={generate}
      >
        <Text style={themedStyles.generate}>
          {i18nService.t(`${texts}.generate`)}
        </Text>
      </PressableOpacity>
    </View>
  )
}

/**
 * `flex: 1` lets the rule fill the free width even without text, so the pressable text doesn't
 * move when the error comes or goes.
 */
const {styles: themedStyles} = combineStyles({
  defaultStyles: {
    row: {
      flexDirection: 'row',
      alignItems: 'flex-start',
      gap: scaledWidth(16),
      minHeight: scaledWidth(32),
      marginVertical: scaledWidth(8),
    },
    rule: {
      ...Typography.CAPTION,
      flex: 1,
      textAlign: 'left',
      color: COLORS.ERROR_ON_DARK,
    },
    generate: {
      ...Typography.CAPTION,
      color: COLORS.PRIMARY_TEXT,
      textDecorationLine: 'underline',
    },
  },
})
