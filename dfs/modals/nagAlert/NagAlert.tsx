/*
 * Draws one banner from its options and leaves all timing and movement to `useBanner`. That hook
 * gets the options and the resting place, and returns the animated position, the finger handlers,
 * the time bar and a single `close`, which the button and the text's links share. The type settles
 * the background, the icon and the ink. With `disableDismiss` the button, the time bar and the
 * finger handlers are all absent, so the banner then goes only through what `useBanner` listens
 * to.
 */
import {IconButton} from '@dfs/components/Buttons/IconButton'
import {TextWrapper} from '@dfs/components/TextWrapper/TextWrapper'
import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {CloseIcon} from '@dfs/icons/interface'
import type {NagAlertOptions} from '@dfs/setup/hostTypes'
import {scaledWidth} from '@dfs/styles/size'
import {useI18nService} from '@dfs/useCases/useService'
import {useBarsInSight} from '@platform/navigation'
import {useReadOut} from '@platform/notice/useReadOut'
import {Animated, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {bannerTop, inkOn, lifeOf} from './banner'
import {getNagAlertIcon} from './getNagAlertIcon'
import {themedStyles} from './styles'
import {useBanner} from './useBanner'

/** A short notice below the screen's bars; the screen under it stays usable. */
export function NagAlert(props: NagAlertOptions) {
  const {
    type,
    i18nKey,
    additionalOptions,
    overrideTitleBarOffset,
    disableDismiss,
  } = props
  const i18nService = useI18nService()
  const {top: statusBar} = useSafeAreaInsets()
  const bars = useBarsInSight()
  // The banner's style pins it to the top edge, and this is how far it is moved down from there.
  // With a status bar of 40 and bars of 56 it rests at 96. With `overrideTitleBarOffset` it rests
  // at 0, and a spacer as high as the status bar keeps the text clear.
  const top = overrideTitleBarOffset ? 0 : statusBar + bannerTop(bars)
  const {close, panHandlers, position, bar} = useBanner(props, top)
  const readOut = useReadOut()
  const icon = getNagAlertIcon(type)
  // Text, links and the close icon must share this colour, as white isn't readable on every
  // background.
  const color = inkOn(type)
  const link = [themedStyles.link, {color}]

  return (
    <Animated.View
      ref={readOut}
      role="alert"
      style={[themedStyles.banner, type && themedStyles[type], position]}
      {...panHandlers}
    >
      {/* At the very top the colour reaches behind the status bar, the text doesn't. */}
      {overrideTitleBarOffset && <View style={{height: statusBar}} />}
      <View
        style={[
          themedStyles.row,
          lifeOf(props) === 'short' && themedStyles.shortLifeRow,
        ]}
      >
        {icon && <View style={themedStyles.icon}>{icon}</View>}
        <View
          style={[
            themedStyles.message,
            !icon && themedStyles.messageWithoutIcon,
          ]}
        >
          {!!i18nKey?.length && (
            <TextWrapper
              i18nKey={i18nKey}
              additionalOptions={additionalOptions}
              style={[themedStyles.text, {color}]}
              urlStyle={link}
              emailStyle={link}
              dismiss={close}
            />
          )}
        </View>
        <View style={themedStyles.icon}>
          {!disableDismiss && (
            <IconButton
              accessibilityLabel={i18nService.t('labels.close')}
              hitSlop={scaledWidth(16)}
              icon={<CloseIcon width={scaledWidth(18)} color={color} />}
              onPress={close}
            />
          )}
        </View>
      </View>
      {!disableDismiss && <Animated.View style={[themedStyles.timeBar, bar]} />}
    </Animated.View>
  )
}

NagAlert.screenName = NAVIGATION_SCREENS.GENERAL.NAG_ALERT
