/*
 * Offers the fees as a radio group. One list describes all the tiles, the presets first and then,
 * unless the fee is fixed, the player's own amount, and a single loop draws them. A preset sets
 * the fee at once, while the last tile only switches the panel to typing.
 */
import {TextWrapper} from '@dfs/components/TextWrapper/TextWrapper'
import {PressableOpacity} from '@platform/primitives/PressableOpacity'
import type Decimal from 'decimal.js'
import {View} from 'react-native'
import {winUpTo} from './entryFee'
import {styles} from './styles'
import type {WheelFee} from './useWheelFee'

const TEXTS = 'wheels.reviewEntry'

/**
 * Shared with the input for a custom amount, so that the panel can swap one for the other.
 */
export type AmountsProps = {
  fee: WheelFee
  maxMultiplier: number
  /** What is being paid stays as it is. */
  isBusy: boolean
}

/** The presets with what they may win, and the way to another amount. */
export function FeeTiles({fee, maxMultiplier, isBusy}: AmountsProps) {
  const {entryFee, presets, isOwnAmount, isFixed} = fee
  // The numbers for a tile's text, in cents: a fee of 500 at a multiplier of 25 gives an
  // `entryFee` of 500 and a `maxPayout` of 12500.
  const amount = (cents: Decimal | number) => ({
    entryFee: Number(cents),
    maxPayout: winUpTo(cents, maxMultiplier),
  })
  // The fee is a Decimal object, so a preset is compared by `eq`; `===` would never match. The
  // last tile shows an amount only if there is one and it is the player's own.
  const tiles = [
    ...presets.map(preset => ({
      key: String(preset),
      i18nKey: `${TEXTS}.defaultEntryFee`,
      additionalOptions: amount(preset),
      isChosen: !!entryFee?.eq(preset),
      onPress: () => fee.choose(preset),
    })),
    ...(isFixed
      ? []
      : [
          {
            key: 'other',
            ...(entryFee && isOwnAmount
              ? {
                  i18nKey: `${TEXTS}.customEntryFeeAmount`,
                  additionalOptions: amount(entryFee),
                }
              : {i18nKey: `${TEXTS}.customEntryFee`}),
            isChosen: isOwnAmount,
            onPress: fee.startTyping,
          },
        ]),
  ]
  return (
    <View accessibilityRole="radiogroup" style={styles.tiles}>
      {tiles.map(({key, isChosen, onPress, ...text}, index) => {
        // True for the last tile of an odd number. Five presets and the player's own amount make
        // 6, so none is widened; with a fixed fee the 5 presets leave the one at index 4 by
        // itself.
        const isAlone = tiles.length % 2 === 1 && index === tiles.length - 1
        return (
          <PressableOpacity
            key={key}
            accessibilityRole="radio"
            aria-checked={isChosen}
            disabled={isBusy}
            visualDisable={false}
            style={[
              styles.tile,
              isAlone && styles.wideTile,
              isChosen && styles.chosenTile,
            ]}
            onPress={onPress}
          >
            <TextWrapper
              interceptTouch
              {...text}
              style={styles.tileText}
              alternateStyle={styles.tilePayout}
            />
          </PressableOpacity>
        )
      })}
    </View>
  )
}
