/*
 * Draws one wager as a card: the picture on the left, the two texts in the middle and a column of
 * three figures on the right. It holds no state and formats nothing; the strings arrive ready to
 * show.
 */
import {Colors} from '@app/theme/Colors'
import {panel, text} from '@app/theme/look'
import {RoundedUserImageWithFallback} from '@app/ui/RoundedUserImageWithFallback'
import type {BundledPicture} from '@platform/picture'
import {Text} from '@platform/primitives'
import {StyleSheet, View} from 'react-native'

export type WagerRowProps = {
  picture?: string
  pictureFallback?: BundledPicture
  /**
   * Both texts may be missing, as a pending wager is drawn before its records are known.
   */
  title?: string
  subtitle?: string
  odds: string
  amount: string
  outcome: string
  /**
   * Left undefined, it falls back to grey, which is what a push and a pending wager get.
   */
  outcomeColor?: string
}

/** A wager on its own: what was picked, at which odds, and what came of it. */
export function WagerRow({
  picture,
  pictureFallback,
  title,
  subtitle,
  odds,
  amount,
  outcome,
  outcomeColor = Colors.textGray,
}: WagerRowProps) {
  // Keying the image by its address mounts a new one when the picture changes, so no state of the
  // former picture is carried over.
  return (
    <View style={[panel.card, styles.card]}>
      <RoundedUserImageWithFallback
        key={picture}
        fallback={pictureFallback}
        imageUrl={picture}
        resizeMode="cover"
        size={48}
      />
      <View style={styles.texts}>
        <Text numberOfLines={2} style={text.label}>
          {title}
        </Text>
        <Text numberOfLines={3} style={text.note}>
          {subtitle}
        </Text>
      </View>
      <View style={styles.figures}>
        <Text style={styles.figure}>{odds}</Text>
        <Text style={[styles.figure, styles.next]}>{amount}</Text>
        <Text style={[styles.figure, styles.next, {color: outcomeColor}]}>
          {outcome}
        </Text>
      </View>
    </View>
  )
}

/**
 * The card has no vertical padding, so the stretched figures column and its left border reach from
 * edge to edge. The three figures grow equally to share that height.
 */
const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: 10,
    paddingHorizontal: 0,
    paddingLeft: 12,
    paddingVertical: 0,
  },
  texts: {flex: 1, gap: 2, paddingVertical: 10},
  figures: {
    alignSelf: 'stretch',
    borderColor: Colors.borderGray,
    borderLeftWidth: StyleSheet.hairlineWidth,
    minWidth: 118,
  },
  figure: {
    ...text.note,
    flexGrow: 1,
    paddingHorizontal: 8,
    paddingVertical: 5,
    textAlign: 'center',
  },
  next: {
    borderColor: Colors.borderGray,
    borderTopWidth: StyleSheet.hairlineWidth,
  },
})
