/*
 * Draws a board with a player on either side and rows of figures beneath. The outer component
 * turns amounts into texts and decides what a side may show; the two smaller ones only lay out
 * what they get. The rows are separate, and their columns line up because they share the styles
 * for the sides and the middle.
 */
import {formatCents} from '@app/domain/money'
import {Colors} from '@app/theme/Colors'
import {text} from '@app/theme/look'
import {PeltoText} from '@app/ui/PeltoText'
import {RoundedUserImageWithFallback} from '@app/ui/RoundedUserImageWithFallback'
import {Text} from '@platform/primitives'
import type {TextKey} from '@services/i18n/I18nManager'
import type {ReactNode} from 'react'
import {StyleSheet, View} from 'react-native'
import {useProfileURL} from '../useProfileURL'
import type {MatchupFigures} from './matchupSides'

type Side = MatchupFigures & {
  /**
   * Puts the name in the player's own colour; left out, the name stays plain.
   */
  isMe?: boolean
  /** The name is known, the figures aren't yet. */
  isUnknown?: boolean
}

type HeadToHeadProps = {
  /** The left one first. */
  sides: readonly [Side, Side]
  /** The size of the league. */
  total: number | undefined
  avatarSize: number
  /** Then nothing is pending any more. */
  isOver?: boolean
  /** Between the two pictures. */
  children?: ReactNode
}

/** Two players, or one with a bye, and how they stand. A long amount takes a second line, which moves both. */
export function HeadToHead({
  sides: [left, right],
  total,
  avatarSize,
  isOver = false,
  children,
}: HeadToHeadProps) {
  // toLose is held without a minus, so 20 becomes -20 before it is formatted.
  const lose = ({toLose}: Side) => formatCents(-toLose)
  const win = ({toWin}: Side) => formatCents(toWin)
  // Also true while the matchup isn't loaded, since both names are empty then.
  const isBye = !left.displayName || !right.displayName
  // Three cases: a side without a name gets an empty text, a named one whose figures aren't known
  // gets a dash, any other gets the figure.
  const told = ({displayName, isUnknown}: Side, figure: string) =>
    displayName && (isUnknown ? '-' : figure)
  const both = (leftText: string, rightText: string): [string, string] => [
    told(left, leftText),
    told(right, rightText),
  ]
  // The pending amounts mirror each other. With 30 to win and 20 to lose on both sides, the left
  // one reads loss / gain and the right one gain / loss, so both gains stand next to the label.
  return (
    <View style={styles.board}>
      <View style={styles.row}>
        <Player side={left} total={total} size={avatarSize} />
        <View style={styles.middle}>
          {children}
          {!isBye && <PeltoText i18nKey="words.versus" style={text.label} />}
        </View>
        <Player side={right} total={total} size={avatarSize} />
      </View>
      <Figures
        label="words.score"
        values={both(formatCents(left.score), formatCents(right.score))}
      />
      {!isOver && (
        <>
          <Figures
            label="words.pending"
            values={both(
              `${lose(left)} / ${win(left)}`,
              `${win(right)} / ${lose(right)}`,
            )}
          />
          <Figures
            label="words.balance"
            values={both(formatCents(left.balance), formatCents(right.balance))}
          />
        </>
      )}
    </View>
  )
}

function Player({
  side: {displayName, avatarURL, rank, isMe, isUnknown},
  total,
  size,
}: {
  side: Side
  total: number | undefined
  size: number
}) {
  // Stays above the early return: a side can get its name later, and hooks must run in the same
  // order on each render.
  const imageUrl = useProfileURL(avatarURL)
  // The empty view still takes its share of the row, so the other player keeps their half.
  if (!displayName) return <View style={styles.side} />
  // A rank of 3 in a league of unknown size reads (3/-), and an unknown rank among 12 reads
  // (-/12). The key mounts the picture anew when its address changes, so no state of the former
  // one is left.
  return (
    <View style={styles.side}>
      <View style={styles.name}>
        <Text
          numberOfLines={1}
          style={[styles.figure, styles.displayName, isMe && styles.own]}
        >
          {displayName}
        </Text>
        <Text
          style={[styles.figure, styles.rank]}
        >{` (${isUnknown ? '-' : rank}/${total ?? '-'})`}</Text>
      </View>
      <RoundedUserImageWithFallback
        key={imageUrl}
        imageUrl={imageUrl}
        resizeMode="cover"
        size={size}
      />
    </View>
  )
}

function Figures({
  label,
  values: [left, right],
}: {
  label: TextKey
  values: [string, string]
}) {
  return (
    <View style={styles.row}>
      <Text style={[styles.side, styles.figure]}>{left}</Text>
      <PeltoText i18nKey={label} style={[styles.middle, styles.caption]} />
      <Text style={[styles.side, styles.figure]}>{right}</Text>
    </View>
  )
}

/**
 * Both sides grow equally around a middle of at least 72. A long name shrinks and is cut, while
 * the rank beside it keeps its width. Figures and captions share a line height, so a row stands
 * level.
 */
const styles = StyleSheet.create({
  board: {gap: 2, paddingHorizontal: 12},
  row: {alignItems: 'center', flexDirection: 'row'},
  side: {alignItems: 'center', flex: 1, gap: 4},
  middle: {alignItems: 'center', minWidth: 72},
  name: {flexDirection: 'row', maxWidth: '100%'},
  displayName: {flexShrink: 1},
  rank: {flexShrink: 0},
  own: {color: Colors.neonPink},
  figure: {...text.label, fontSize: 15, lineHeight: 22, textAlign: 'center'},
  caption: {...text.note, lineHeight: 22, textAlign: 'center'},
})
