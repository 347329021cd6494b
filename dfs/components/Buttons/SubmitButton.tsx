/*
 * Puts a PrimaryButton and a small spinner into one View and derives the button's two kinds of
 * disabling from isValid and isBusy. The caller's `style` goes to that View, not to the button.
 */
import {LoadingSpinner} from '@dfs/components/LoadingSpinner/LoadingSpinner'
import {COLORS} from '@dfs/styles/colors'
import {scaledWidth} from '@dfs/styles/size'
import {StyleSheet, View} from 'react-native'
import type {LabelledButtonProps} from './LabelledButton'
import {PrimaryButton} from './PrimaryButton'

/** Sends a form. Until that is done it stays as it is, with a spinner beside its label. */
export function SubmitButton({
  isValid,
  isBusy,
  style,
  ...button
}: Omit<LabelledButtonProps, 'disabled' | 'visualDisable'> & {
  isValid: boolean
  isBusy: boolean
}) {
  // A valid form being sent blocks presses but is not drawn as disabled; an invalid one is both.
  return (
    <View style={style}>
      <PrimaryButton
        disabled={!isValid || isBusy}
        visualDisable={!isValid}
        {...button}
      />
      <LoadingSpinner
        loading={isBusy}
        color={isValid ? COLORS.WHITE : COLORS.BRAND_PRIMARY}
        size="small"
        indicator={styles.spinner}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  spinner: {alignSelf: 'flex-end', marginRight: scaledWidth(16)},
})
