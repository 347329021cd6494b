/*
 * Builds the common layout of the location denials: a dark top, a scrolling middle with words and
 * a picture, and the buttons fixed below. All wording comes from one i18n prefix, to which the
 * words and the buttons add their own keys. What the buttons do is left to the caller, so a
 * handler that should close the gate has to dismiss it itself.
 */
import {PrimaryButton} from '@dfs/components/Buttons/PrimaryButton'
import {SecondaryButton} from '@dfs/components/Buttons/SecondaryButton'
import {ScrollView} from '@platform/primitives'
import type {ComponentType} from 'react'
import {View} from 'react-native'
import {DarkModalTop} from '../DarkModalTop'
import {GateWords} from './GateWords'
import {GATE_PICTURE_WIDTH, styles} from './styles'

/** Says why there is no play here, with one way on and perhaps a way out. */
export function DenialGate({
  componentId,
  texts,
  picture: Picture,
  onAccept,
  onReject,
}: {
  componentId: string
  /** Where the gate's texts stand. */
  texts: string
  picture: ComponentType<{width: number; pageColor?: string}>
  onAccept: () => void
  /**
   * Without it the second button isn't drawn, and the texts need no `rejectButton`.
   */
  onReject?: () => void
}) {
  // The empty View that ends the scrolled content is there for space-between: as the third child
  // it takes the bottom edge and leaves the picture in the middle. With two children the picture
  // would sink to the bottom.
  return (
    <View style={[styles.container, styles.spaceBetween]}>
      <DarkModalTop componentId={componentId} />
      <ScrollView
        style={styles.scroll}
        contentContainerStyle={[styles.content, styles.spaceBetween]}
      >
        <GateWords texts={texts} style={styles.denialHeader} />
        <Picture width={GATE_PICTURE_WIDTH} pageColor={styles.onDark.color} />
        <View />
      </ScrollView>
      <View style={styles.bottomButtons}>
        <PrimaryButton
          text={{i18nKey: `${texts}.acceptButton`}}
          style={styles.button}
          onPress={onAccept}
        />
        {onReject && (
          <SecondaryButton
            text={{i18nKey: `${texts}.rejectButton`}}
            style={styles.button}
            onPress={onReject}
          />
        )}
      </View>
    </View>
  )
}
