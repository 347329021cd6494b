import {useConfig} from '@app/config/useConfig'
import {PeltoFastImage} from '@app/ui/PeltoFastImage'
import {PeltoText} from '@app/ui/PeltoText'
import type {TextKey} from '@services/i18n/I18nManager'
import {useI18n} from '@services/i18n/useI18n'
import type {ConfigAsset} from '@services/shared/RemoteConfig'
import type {ReactNode} from 'react'
import {StyleSheet, View} from 'react-native'
import {styles as buttonStyles} from '../kit/buttonStyles'
import {commonStyles} from '../kit/commonStyles'
import {FormContainer} from '../kit/FormContainer'
import {Logo} from '../kit/Logo'
import {COLUMN, H} from '../kit/measures'
import {OnboardingButton} from '../kit/OnboardingButton'

type PermissionPromptProps = {
  title: TextKey
  text: TextKey
  accept: TextKey
  picture: ConfigAsset
  isBusy: boolean
  onAccept: () => void
  /** Another way on. */
  children?: ReactNode
}

/** Says what a permission is good for, before the system asks for it. */
export function PermissionPrompt({
  title,
  text,
  accept,
  picture,
  isBusy,
  onAccept,
  children,
}: PermissionPromptProps) {
  const i18n = useI18n()
  const url = useConfig()?.defaults?.assets?.[picture]
  return (
    <FormContainer>
      <View style={styles.column}>
        <Logo />
        <View style={[commonStyles.promptSpace, styles.words]}>
          <PeltoText i18nKey={title} style={commonStyles.fieldTitle} />
          <PeltoText i18nKey={text} style={commonStyles.fieldSubText} />
        </View>
        <View style={styles.picture}>
          <PeltoFastImage
            url={url}
            resizeMode="contain"
            style={StyleSheet.absoluteFill}
          />
        </View>
        <View style={commonStyles.medButtonSpace}>
          <OnboardingButton
            styleMode="light"
            text={i18n.t(accept)}
            containerStyle={[
              buttonStyles.acceptNotifications,
              commonStyles.buttonSize,
            ]}
            isBusy={isBusy}
            onPress={onAccept}
          />
        </View>
        {children}
      </View>
    </FormContainer>
  )
}

const styles = StyleSheet.create({
  column: {alignItems: 'center', paddingTop: 0.1 * H, paddingBottom: 24},
  words: {gap: 8},
  picture: {width: COLUMN, height: 0.17 * H, marginTop: 0.03 * H},
})
