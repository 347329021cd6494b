/*
 * Shows a sponsor's picture over the whole screen, as a link with a close button on top. The
 * caller owns the visibility: the close button only calls onModalClose, and the caller is expected
 * to lower isModalVisible in answer. That flag, together with the presence of a picture, goes
 * through useModalTurn, whose answer decides what is shown, while useOnHidden watches the bare
 * flag.
 */
import {useConfig} from '@app/config/useConfig'
import type {ClientAdSpots} from '@app/constants/variants'
import {type SponsorPlacement, SponsorUtil} from '@app/domain/sponsors'
import {checkAndOpenURL} from '@app/links/checkAndOpenURL'
import {useNewestPlacement} from '@app/loading/useNewestPlacement'
import {Button} from '@app/ui/Button'
import {CloseIcon} from '@app/ui/CloseIcon'
import {StyleUtil} from '@app/ui/StyleUtil'
import {useModalTurn} from '@app/ui/useModalTurn'
import {start} from '@platform/async/start'
import {Picture} from '@platform/picture'
import {useI18n} from '@services/i18n/useI18n'
import {useEffect, useEffectEvent, useRef} from 'react'
import {Modal, Pressable, StyleSheet, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'

type FullScreenModalAdvertisementProps = {
  ad: SponsorPlacement
  isModalVisible: boolean
  /** Also when the caller hides it; may run twice for one close. */
  onModalClose?: () => void
  clientAdSpot: ClientAdSpots
}

export function FullScreenModalAdvertisement({
  ad,
  isModalVisible,
  onModalClose,
  clientAdSpot,
}: FullScreenModalAdvertisementProps) {
  const i18n = useI18n()
  const config = useConfig()
  // The close button stays at least 30 from the top: an inset of 47 puts it at 47, an inset of 0
  // at 30.
  const {top} = useSafeAreaInsets()
  useNewestPlacement(clientAdSpot)
  useOnHidden(isModalVisible, () => onModalClose?.())
  const hasPicture = !!ad.data?.assets?.length
  const isShown = useModalTurn(isModalVisible && hasPicture, onModalClose)
  // React needs the same hooks in each render, so this return has to stay below all of them: the
  // same advertisement can get its picture later.
  if (!hasPicture) return null

  const target = SponsorUtil.getClickThroughUrlFromAd(ad, config)
  return (
    <Modal
      aria-label={i18n.t('words.sponsor')}
      animationType="slide"
      visible={isShown}
      onRequestClose={onModalClose}
    >
      <View
        style={StyleUtil.advertisementBackgroundStyleConcatenation(
          styles.screen,
          ad,
        )}
      >
        <Pressable
          accessibilityLabel={i18n.t('words.sponsor')}
          accessibilityRole="link"
          style={StyleSheet.absoluteFill}
          onPress={() => {
            // Without a target the press does nothing, though the picture still takes it.
            if (target) start(checkAndOpenURL({url: target}))
          }}
        >
          <Picture
            fit="contain"
            source={SponsorUtil.getImageUrlFromAd(ad, config)}
            style={StyleSheet.absoluteFill}
          />
        </Pressable>
        <Button
          accessibilityLabel={i18n.t('words.close')}
          containerStyle={[styles.close, {top: Math.max(30, top)}]}
          hitSlop={8}
          onPress={onModalClose}
        >
          <CloseIcon
            color={ad.data?.extendedFields?.closeButtonColor ?? 'white'}
            size={34}
          />
        </Button>
      </View>
    </Modal>
  )
}

/**
 * Calls onHidden when isVisible goes from true to false. The ref starts as false, so mounting
 * hidden tells nothing. As an effect event, tell runs the newest callback without being a
 * dependency; the inline callback is new in each render and would otherwise rerun the effect.
 */
function useOnHidden(isVisible: boolean, onHidden: () => void): void {
  const wasVisible = useRef(false)
  const tell = useEffectEvent(onHidden)
  useEffect(() => {
    if (wasVisible.current && !isVisible) tell()
    wasVisible.current = isVisible
  }, [isVisible])
}

const styles = StyleSheet.create({
  screen: {flex: 1},
  close: {position: 'absolute', right: 20},
})
