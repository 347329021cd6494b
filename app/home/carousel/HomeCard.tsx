/*
 * Draws the common frame of a home card: a title row with an information button, the prize in the
 * middle, and a bottom row with player count, action button and countdown. The caller supplies the
 * prize and the button as nodes, so the frame knows nothing of the game's rules. Its one piece of
 * state is whether the information modal is open.
 */
import {useConfig} from '@app/config/useConfig'
import type {CustomAppEvent} from '@app/constants/events'
import {res} from '@app/constants/res'
import {Colors} from '@app/theme/Colors'
import {text} from '@app/theme/look'
import {Button} from '@app/ui/Button'
import {DismissableModal} from '@app/ui/DismissableModal'
import {Icon} from '@app/ui/Icon'
import {PeltoText} from '@app/ui/PeltoText'
import {PlayerCount} from '@app/ui/PlayerCount'
import {eventLogger} from '@platform/eventLogger'
import {Picture} from '@platform/picture'
import {useI18n} from '@services/i18n/useI18n'
import {type ReactNode, useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {TimeRemaining} from './TimeRemaining'

/**
 * Values that may be undefined still have to be passed, so a caller can't leave one out by
 * accident.
 */
type HomeCardProps = {
  name: string | undefined
  background: string | undefined
  /**
   * Without it the prize has the middle to itself.
   */
  titlePicture: string | undefined
  /** What there is to win. */
  prize: ReactNode
  playerCount: number | undefined
  startDate: string | undefined
  /**
   * The page is added to the configured base address as it stands, so any slash between them must
   * be in one of the two. The event is logged when the information opens, not when it closes.
   */
  info: {page: string; event: CustomAppEvent}
  /** The one button. */
  children: ReactNode
}

/** A free game on the home screen. */
export function HomeCard({
  name,
  background,
  titlePicture,
  prize,
  playerCount,
  startDate,
  info,
  children,
}: HomeCardProps) {
  const i18n = useI18n()
  const [isInfoOpen, setIsInfoOpen] = useState(false)
  // Undefined until the config has it; the modal then gets no uri, where plain joining would give
  // a text that starts with "undefined".
  const base = useConfig()?.defaults?.urls?.infoPopups
  // The order of children is the order of painting: the shade comes first, so it dims the picture
  // but not the letters. The modal's onDismiss takes the next open state and returns the handler
  // that sets it, hence the double arrow.
  return (
    <Picture source={background} style={styles.card}>
      <View style={styles.shade} />
      <View style={styles.top}>
        <PeltoText
          i18nKey="lobby.home.trifecta.free"
          style={[text.label, styles.free]}
        />
        <PeltoText
          style={[text.label, styles.name]}
          numberOfLines={1}
          overrideText={name}
        />
        <Button
          accessibilityLabel={i18n.t('lobby.home.information')}
          containerStyle={styles.info}
          hitSlop={12}
          onPress={() => {
            eventLogger.event(info.event)
            setIsInfoOpen(true)
          }}
        >
          <Icon name="information-outline" color={Colors.white} />
        </Button>
      </View>
      <View style={styles.middle}>
        {titlePicture && (
          <Picture source={titlePicture} fit="contain" style={styles.title} />
        )}
        {prize}
      </View>
      <View style={styles.bottom}>
        <View style={styles.side}>
          <PlayerCount count={playerCount} />
        </View>
        {children}
        <View style={styles.side}>
          <TimeRemaining startDate={startDate} style={styles.time} />
        </View>
      </View>
      <DismissableModal
        visible={isInfoOpen}
        uri={base && base + info.page}
        content={{title: i18n.t('lobby.home.information')}}
        onDismiss={isOpen => () => setIsInfoOpen(isOpen)}
      />
    </Picture>
  )
}

/**
 * For callers that build the prize node, as the card puts no text style on it. The .prize at the
 * end exports the style itself and not the sheet.
 */
export const prizeText = StyleSheet.create({
  prize: {
    color: Colors.white,
    fontFamily: res.Fonts.FoundersGroteskMedium,
    fontSize: 19,
    lineHeight: 23,
    textAlign: 'center',
  },
}).prize

/**
 * Equal sides keep the middle centered: free and info are both 42 wide around the name, and the
 * two side boxes share what the button leaves, however long their texts are. Tabular digits keep
 * the countdown from shifting as it ticks.
 */
const styles = StyleSheet.create({
  card: {
    backgroundColor: Colors.darkBlue,
    borderRadius: 15,
    flex: 1,
    justifyContent: 'space-between',
    padding: 14,
  },
  // White letters must be readable on any picture.
  shade: {
    ...StyleSheet.absoluteFill,
    backgroundColor: Colors.darkBlueHome,
    opacity: 0.25,
  },
  top: {alignItems: 'center', flexDirection: 'row', gap: 4},
  free: {color: Colors.lightNeonBlue, width: 42},
  name: {color: Colors.white, flex: 1, textAlign: 'center'},
  info: {alignItems: 'flex-end', width: 42},
  middle: {
    alignItems: 'center',
    flex: 1,
    gap: 6,
    justifyContent: 'center',
    paddingBottom: 12,
    paddingTop: 4,
  },
  title: {flexShrink: 1, height: 56, width: '80%'},
  bottom: {alignItems: 'center', flexDirection: 'row', gap: 4},
  side: {flex: 1},
  time: {
    color: Colors.white,
    fontFamily: res.Fonts.FoundersGroteskMedium,
    fontSize: 13,
    fontVariant: ['tabular-nums'],
    lineHeight: 17,
    textAlign: 'right',
  },
})
