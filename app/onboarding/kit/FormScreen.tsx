import type {ReactNode} from 'react'
import {View} from 'react-native'
import {commonStyles} from './commonStyles'
import {FormContainer} from './FormContainer'
import {Logo} from './Logo'
import {H} from './measures'
import {OnboardingButton} from './OnboardingButton'

type FormScreenProps = {
  /** The fields. */
  children: ReactNode
  /** Between the logo and the fields, as a share of the window's height. */
  gap?: number
  /** The label of the button that sends the form. */
  submitText: string
  onSubmit: () => void
  isBusy?: boolean
  visibleDisable?: boolean
  below?: ReactNode
}

const isShort = H <= 700

/** A form under the logo. */
export function FormScreen({
  children,
  gap = 0,
  submitText,
  onSubmit,
  isBusy,
  visibleDisable,
  below,
}: FormScreenProps) {
  // The button stays in sight on a short screen too.
  const marginTop = gap * H * (isShort ? 0.5 : 1)
  return (
    <FormContainer>
      <View style={commonStyles.subContainer}>
        <View style={commonStyles.groupMiddle}>
          <Logo />
          <View style={[commonStyles.textFieldsContainer, {marginTop}]}>
            {children}
            <View style={commonStyles.buttonSpace}>
              <OnboardingButton
                styleMode="light"
                text={submitText}
                containerStyle={commonStyles.buttonSize}
                isBusy={isBusy}
                visibleDisable={visibleDisable}
                onPress={onSubmit}
              />
            </View>
            {below}
          </View>
        </View>
      </View>
    </FormContainer>
  )
}
