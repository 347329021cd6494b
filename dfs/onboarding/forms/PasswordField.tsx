/*
 * Draws a labelled password input with a text button in its upper right corner that shows or hides
 * the typed characters. The caller owns the value and the rest of the input's props; the one thing
 * kept here is whether the text is hidden.
 */
import {
  type FieldProps,
  OnboardingInput,
} from '@dfs/components/Inputs/OnboardingInput'
import {OnboardingInputHeader} from '@dfs/components/Inputs/OnboardingInputHeader'
import {useI18nService} from '@dfs/useCases/useService'
import {Text} from '@platform/primitives'
import {PressableOpacity} from '@platform/primitives/PressableOpacity'
import {useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {themedStyles} from '../styles'

/** A password under its label, and the way to read what one has typed. */
export function PasswordField({
  label,
  value,
  ...field
}: FieldProps & {label: string; value: string}) {
  const i18nService = useI18nService()
  // Hidden again on every mount, since the choice is kept nowhere else.
  const [isHidden, setIsHidden] = useState(true)
  // The caller's props are spread after the defaults, so a caller can replace one of them, such as
  // autoComplete for a new password.
  return (
    <View>
      <OnboardingInputHeader text={label} />
      <OnboardingInput
        accessibilityLabel={label}
        value={value}
        secureTextEntry={isHidden}
        autoComplete="current-password"
        textContentType="password"
        returnKeyType="go"
        {...field}
      />
      {/* Last, since the Tab key leads from the field above into this one. */}
      <PressableOpacity
        hitSlop={12}
        style={styles.corner}
        onPress={() => setIsHidden(!isHidden)}
      >
        <Text style={themedStyles.labelSide}>
          {i18nService.t(
            isHidden ? 'onboarding.inputs.show' : 'onboarding.inputs.hide',
          )}
        </Text>
      </PressableOpacity>
    </View>
  )
}

/**
 * Taken out of the layout, the button sits level with the label and doesn't push the input down.
 */
const styles = StyleSheet.create({
  corner: {position: 'absolute', top: 0, right: 0},
})
