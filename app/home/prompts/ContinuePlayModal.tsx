/*
 * Shows the reminder to go on to the open royale, with its prize and one button to play. When it
 * appears, and what closing and playing do, is decided in useContinuePlay; the modal itself keeps
 * no state. The close button and the dimmed background's onClose share one handler, while the main
 * button also leads to the game.
 */
import {useConfig} from '@app/config/useConfig'
import {res} from '@app/constants/res'
import {wp} from '@app/domain/screenShares'
import {formatPrizeText} from '@app/domain/words'
import {Colors} from '@app/theme/Colors'
import {space, text} from '@app/theme/look'
import {Button} from '@app/ui/Button'
import {DimmedModal} from '@app/ui/DimmedModal'
import {GolfButton} from '@app/ui/GolfButton'
import {Icon} from '@app/ui/Icon'
import {PeltoText} from '@app/ui/PeltoText'
import defaultPicture from '@assets/images/continuePlay.png'
import {Picture} from '@platform/picture'
import {Text} from '@platform/primitives'
import {useI18n} from '@services/i18n/useI18n'
import type {ContinuePlaySettings} from '@services/shared/RemoteConfig'
import {StyleSheet, View} from 'react-native'
import {useContinuePlay} from './useContinuePlay'

export function ContinuePlayModal({
  settings,
}: {
  settings: ContinuePlaySettings
}) {
  const i18n = useI18n()
  // Each step may be missing while there is no config; the bundled picture is then the fallback.
  const picture = useConfig()?.defaults?.assets?.continuePlayModal
  const {isVisible, prizeLabel, close, play} = useContinuePlay(settings)
  // The component has to stay mounted while it shows nothing: the hook above goes on watching the
  // store and turns isVisible on when the reminder is due.
  if (!isVisible) return null

  return (
    <DimmedModal
      visible
      label={i18n.t('continuePlay.modal.title')}
      onClose={close}
    >
      <View style={styles.card}>
        <Button
          accessibilityLabel={i18n.t('words.close')}
          containerStyle={styles.close}
          hitSlop={5}
          onPress={close}
        >
          <Icon name="close" size={30} />
        </Button>
        <PeltoText
          adjustsFontSizeToFit
          i18nKey="continuePlay.modal.title"
          numberOfLines={1}
          style={[text.title, styles.title]}
        />
        <Picture
          source={picture}
          fallback={defaultPicture}
          style={styles.picture}
        />
        <Text style={[text.body, styles.text]}>
          {i18n.t('continuePlay.modal.description')}
          {'\n'}
          <Text style={styles.prize}>{formatPrizeText(prizeLabel)}</Text>!!
        </Text>
        <GolfButton
          label={i18n.t('continuePlay.modal.okButton').toUpperCase()}
          style={styles.button}
          onPress={play}
        />
      </View>
    </DimmedModal>
  )
}

/**
 * Shared by the card and the picture, so that the picture reaches both edges. It is worked out
 * once, as the module loads.
 */
const width = wp(85)

/**
 * The close button lies outside the column, in the top 44 points. The card's top padding has the
 * same 44, so the title begins below the button; change the two together.
 */
const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    backgroundColor: Colors.white,
    borderRadius: 15,
    height: 450,
    justifyContent: 'space-between',
    overflow: 'hidden',
    paddingBottom: space.edge,
    paddingTop: 44,
    width,
  },
  close: {
    alignItems: 'center',
    height: 44,
    justifyContent: 'center',
    position: 'absolute',
    right: 0,
    top: 0,
    width: 44,
  },
  // A browser doesn't shrink it.
  title: {
    fontSize: Math.min(text.title.fontSize, wp(6)),
    paddingHorizontal: 8,
    textAlign: 'center',
  },
  text: {paddingHorizontal: space.gap, textAlign: 'center'},
  picture: {height: wp(40), width},
  prize: {
    fontFamily: res.Fonts.FoundersGroteskBold,
    textTransform: 'uppercase',
  },
  button: {minWidth: 200},
})
