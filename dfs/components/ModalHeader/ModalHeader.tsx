/*
 * Draws the top of a modal: room for the safe area, a handle on iOS, then a row with the cross, a
 * middle part and a right button. The middle holds the handle, the logo or the title, depending on
 * what is given; a title that comes with a logo moves to a line of its own below the row. Pressing
 * the cross only asks the navigation to dismiss the modal. onDismiss runs later, from the
 * dismissal event that useOnDismissed listens for.
 */
import {AppThemes} from '@dfs/enums/interface'
import {Products} from '@dfs/enums/products'
import {OstrelLogo, VaskFantasyLogoSVG} from '@dfs/icons/brand'
import {CloseIcon} from '@dfs/icons/interface'
import {ProductSelect} from '@dfs/icons/ProductSelect'
import type {I18NType} from '@dfs/setup/hostTypes'
import {scaledWidth} from '@dfs/styles/size'
import {useI18nService} from '@dfs/useCases/useService'
import {start} from '@platform/async/start'
import {isIOS} from '@platform/device/os'
import {keyboard} from '@platform/keyboard'
import {Navigation, useStatusBar} from '@platform/navigation'
import {Text} from '@platform/primitives'
import {PressableOpacity} from '@platform/primitives/PressableOpacity'
import type {ReactElement} from 'react'
import {type StyleProp, View, type ViewStyle} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {themedStyles} from './styles'
import {useOnDismissed} from './useOnDismissed'

export type ModalHeaderProps = {
  /** Of the modal's screen. */
  componentId: string
  showLogo?: boolean
  /** Stands below the logo when both are shown. */
  title?: I18NType
  /** The modal is gone, however it was closed. */
  onDismiss?: () => void
  style?: StyleProp<ViewStyle>
  /** Of the cross, and of a title beside it. */
  fontColor?: string
  /** What the handle lies on. */
  barStyle?: AppThemes
  /**
   * Without it an empty box of the same size takes its place, which keeps the middle centred.
   */
  rightButton?: {
    icon: ReactElement
    onPress: () => void
    accessibilityLabel?: string
  }
  /** In place of the logo and its subtitle. */
  overrideLogo?: ReactElement
  /**
   * Drawn by the default logo alone, so an overrideLogo leaves it out.
   */
  logoSubtitle?: I18NType
}

/** The top of a modal, which has no top bar of its own. */
export function ModalHeader({
  componentId,
  showLogo = false,
  title,
  onDismiss,
  style,
  fontColor,
  barStyle = AppThemes.DARK,
  rightButton,
  overrideLogo,
  logoSubtitle,
}: ModalHeaderProps) {
  const i18nService = useI18nService()
  // Height of a spacer inside the container, so the header's own padding adds to the inset rather
  // than replacing it.
  const {top} = useSafeAreaInsets()
  useOnDismissed(componentId, onDismiss)
  // A header with a colour of its own lies on a dark ground.
  useStatusBar(fontColor ? 'light' : 'dark')

  // Worked out once for the two places where a title can stand, the middle of the row and the line
  // below the logo.
  const words =
    title && i18nService.t(title.i18nKey ?? '', title.additionalOptions)
  // The handle then moves into the row, level with the cross, instead of taking a line above it.
  // An overrideLogo alone changes nothing here, as it is drawn only with showLogo.
  const isBare = !title && !showLogo
  // Off iOS this is false, which React draws as nothing, so a bare header has an empty middle
  // there.
  const handle = isIOS && (
    <View
      style={[
        themedStyles.handle,
        barStyle === AppThemes.LIGHT && themedStyles.lightHandle,
      ]}
    />
  )

  const middle = () => {
    if (isBare) return handle
    if (showLogo) return overrideLogo ?? <Logo subtitle={logoSubtitle} />
    return (
      <Text
        accessibilityRole="header"
        style={[themedStyles.title, !!fontColor && {color: fontColor}]}
      >
        {words}
      </Text>
    )
  }

  return (
    <View style={[themedStyles.container, style]}>
      <View style={{height: top}} />
      {!isBare && handle}
      <View style={themedStyles.row}>
        <PressableOpacity
          accessibilityLabel={i18nService.t('labels.close')}
          style={themedStyles.button}
          onPress={() => {
            // onDismiss isn't called here: the dismissal event does that, and a call here as well
            // would tell the owner twice.
            start(Navigation.dismissModal(componentId))
            keyboard.dismiss()
          }}
        >
          <CloseIcon
            width={scaledWidth(18)}
            color={fontColor ?? themedStyles.icon.color}
          />
        </PressableOpacity>
        <View style={themedStyles.middle}>{middle()}</View>
        {rightButton ? (
          <PressableOpacity
            accessibilityLabel={rightButton.accessibilityLabel}
            style={themedStyles.button}
            onPress={rightButton.onPress}
          >
            {rightButton.icon}
          </PressableOpacity>
        ) : (
          <View style={themedStyles.button} />
        )}
      </View>
      {showLogo && title && (
        <Text
          accessibilityRole="header"
          style={[themedStyles.title, themedStyles.titleBelow]}
        >
          {words}
        </Text>
      )}
    </View>
  )
}

/**
 * Stands in the middle of the row when showLogo is set without an overrideLogo. The fragment
 * leaves logo and subtitle to the centring of the box around them.
 */
function Logo({subtitle}: {subtitle?: I18NType}) {
  const i18nService = useI18nService()
  return (
    <>
      <ProductSelect
        overrides={{
          [Products.ostrel]: (
            <OstrelLogo color="#000" width={scaledWidth(200)} />
          ),
        }}
      >
        <VaskFantasyLogoSVG />
      </ProductSelect>
      {subtitle && (
        <Text style={themedStyles.logoSubtitle}>
          {i18nService.tSSR(subtitle)}
        </Text>
      )}
    </>
  )
}
