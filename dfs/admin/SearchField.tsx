/*
 * Puts a label above a text input. The text lives in the caller, which gets each change through
 * `onChange`.
 */
import {OnboardingInput} from '@dfs/components/Inputs/OnboardingInput'
import {Text} from '@platform/primitives'
import {View} from 'react-native'
import {styles} from './formStyles'

/**
 * Serves as the visible label and the accessibility label, so the two stay alike.
 */
const LABEL = 'Enter Search Field (Case-Sensitive)'

export const SearchField = ({
  value,
  onChange,
}: {
  value: string
  onChange: (value: string) => void
}) => (
  <View>
    <Text style={styles.label}>{LABEL}</Text>
    <OnboardingInput
      accessibilityLabel={LABEL}
      value={value}
      onChangeText={onChange}
      style={styles.field}
    />
  </View>
)
