/*
 * Lays out a modal in which one detail is changed: a logo header, a title with an explanation, a
 * labelled field and a submit button. It keeps no state of its own, since the callers hold the
 * value and pass in the field, its validity and what to do on submit. The styles are exported too,
 * because AddPhoneNumber draws its second step on the same screen background.
 */
import {SubmitButton} from '@dfs/components/Buttons/SubmitButton'
import {FormPage} from '@dfs/components/FormPage/FormPage'
import {OnboardingInputHeader} from '@dfs/components/Inputs/OnboardingInputHeader'
import {ModalHeader} from '@dfs/components/ModalHeader/ModalHeader'
import {Products} from '@dfs/enums/products'
import {COLORS} from '@dfs/styles/colors'
import {combineStyles} from '@dfs/styles/combineStyles'
import {scaledWidth, wp} from '@dfs/styles/size'
import {Typography} from '@dfs/styles/typography'
import {useI18nService} from '@dfs/useCases/useService'
import {Text} from '@platform/primitives'
import type {ReactNode} from 'react'
import {View} from 'react-native'

/** One detail of the account, to be changed. */
export function EditModal({
  componentId,
  texts,
  isValid,
  isBusy,
  onSubmit,
  children,
}: {
  componentId: string
  /** The group of its texts. */
  texts: string
  /**
   * Only handed to the button. Nothing here tests it before onSubmit, so both callers check it
   * again themselves.
   */
  isValid: boolean
  isBusy: boolean
  onSubmit: () => void
  children: ReactNode
}) {
  // The group must hold header, body, placeholder and button: 'profile.edit.username' gives
  // 'profile.edit.username.header' as the title.
  const i18nService = useI18nService()
  return (
    <View style={themedStyles.screen}>
      <ModalHeader showLogo componentId={componentId} />
      <FormPage>
        <Text accessibilityRole="header" style={themedStyles.title}>
          {i18nService.t(`${texts}.header`)}
        </Text>
        <Text style={themedStyles.body}>{i18nService.t(`${texts}.body`)}</Text>
        <View style={themedStyles.form}>
          <OnboardingInputHeader text={i18nService.t(`${texts}.placeholder`)} />
          {children}
        </View>
        <View style={themedStyles.spacer} />
        <View style={themedStyles.bottom}>
          <SubmitButton
            text={{i18nKey: `${texts}.button`}}
            isValid={isValid}
            isBusy={isBusy}
            style={themedStyles.button}
            onPress={onSubmit}
          />
        </View>
      </FormPage>
    </View>
  )
}

/**
 * The spacer grows into the height left over, which pushes the button to the bottom of the page.
 */
export const {styles: themedStyles} = combineStyles({
  defaultStyles: {
    screen: {flex: 1, backgroundColor: COLORS.BASE_BACKGROUND},
    title: {
      ...Typography.TITLE,
      marginTop: scaledWidth(24),
      marginHorizontal: scaledWidth(32),
    },
    body: {
      ...Typography.BODY,
      width: wp(83),
      marginTop: scaledWidth(12),
      marginBottom: scaledWidth(28),
      textAlign: 'center',
    },
    form: {width: wp(83)},
    spacer: {flexGrow: 1},
    bottom: {alignItems: 'center', width: '100%'},
    button: {width: wp(83), marginVertical: scaledWidth(24)},
  },
  appStyles: {
    [Products.ostrel]: {
      bottom: {borderTopWidth: 1, borderTopColor: COLORS.BASE_BORDER},
    },
  },
})
