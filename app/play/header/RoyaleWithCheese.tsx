/*
 * Shows the player's picture, name and place among all entries, next to three captioned amounts.
 * The entry comes in as a prop and may still be UNKNOWN, in which case dashes take the place of
 * its figures while the rest is drawn as usual. The number of players arrives separately through
 * usePlayerCount, so either half of the place line can be known before the other.
 */
import {useConfig} from '@app/config/useConfig'
import type {ScoringData} from '@app/domain/entries'
import {formatCents} from '@app/domain/money'
import {entryCounts} from '@app/loading/entryCounts'
import {useRedux} from '@app/store'
import {UNKNOWN, type Unknown} from '@app/store/known/unknown'
import {
  selectCurrentContestId,
  selectCurrentLeagueId,
  selectUser,
  selectUserImage,
} from '@app/store/selectors'
import {space, text} from '@app/theme/look'
import {AssetUtil} from '@app/ui/AssetUtil'
import {RoundedUserImageWithFallback} from '@app/ui/RoundedUserImageWithFallback'
import mediumAvatar from '@assets/images/avatar_md.png'
import {Text} from '@platform/primitives'
import {useRead} from '@platform/reads/useRead'
import {useI18n} from '@services/i18n/useI18n'
import {StyleSheet, View} from 'react-native'
import {placeOf} from './placeOf'

/**
 * Each word is both the end of a translation key and, by its index, the caption of an amount from
 * amountsOf, so the two lists must keep the same order.
 */
const CAPTIONS = ['score', 'pending', 'balance'] as const

/**
 * The middle text pairs what can be won with what can be lost: a gain of 5000 and a loss of 2000
 * are formatted from 5000 and -2000.
 */
const amountsOf = ({
  score,
  maxFutureGain = 0,
  maxFutureLoss = 0,
  balance,
}: ScoringData): string[] => [
  formatCents(score, 'exceptZero'),
  `${formatCents(maxFutureGain)} / ${formatCents(-maxFutureLoss)}`,
  formatCents(balance, 'never'),
]

/** How the player's own royale entry stands. */
export function RoyaleWithCheese({
  myEntryData,
}: {
  myEntryData: ScoringData | Unknown
}) {
  const i18n = useI18n()
  const config = useConfig()
  const {profile} = useRedux(selectUser)
  const image = useRedux(selectUserImage)
  const count = usePlayerCount()
  // An unknown entry can't go to placeOf, which would give 1 and make the player look first. The 0
  // is falsy and turns into a dash below, just as the empty list leaves each amount undefined.
  // With a known place of 3 and a count of 2 that lags behind, the line reads 3 / 3.
  const isUnknown = myEntryData === UNKNOWN
  const place = isUnknown ? 0 : placeOf(myEntryData)
  const amounts = isUnknown ? [] : amountsOf(myEntryData)

  return (
    <View style={styles.row}>
      <RoundedUserImageWithFallback
        key={image?.path}
        fallback={mediumAvatar}
        imageUrl={AssetUtil.constructImageAssetURL({config, image})}
        resizeMode="cover"
        size={48}
      />
      <View style={styles.player}>
        <Text numberOfLines={1} style={styles.name}>
          {profile?.username}
        </Text>
        <Text style={text.note}>
          {/* Whoever looks in before the first entry would be the first of none. */}
          {`${place || '-'} / ${count === undefined ? '-' : Math.max(place, count)}`}
        </Text>
      </View>
      <View style={styles.figures}>
        {CAPTIONS.map((word, index) => (
          <View key={word} style={styles.line}>
            <Text style={styles.caption}>{`${i18n.t(`words.${word}`)}:`}</Text>
            <Text style={styles.amount}>{amounts[index] ?? '-'}</Text>
          </View>
        ))}
      </View>
    </View>
  )
}

/** How many play in the league on show; live events keep it up to date. */
function usePlayerCount(): number | undefined {
  // What useRead returns isn't used: the count is taken from the store under the league's id, and
  // stays undefined until the store has one.
  const contestId = useRedux(selectCurrentContestId)
  const groupId = useRedux(selectCurrentLeagueId) ?? ''
  useRead(entryCounts(contestId, [groupId]))
  return useRedux(({counts}) => counts.entryCounts[groupId])
}

/**
 * The captions share a fixed width, so the amounts start at the same point on each line.
 */
const styles = StyleSheet.create({
  row: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: space.line,
    paddingBottom: space.line,
    paddingHorizontal: space.edge,
  },
  player: {flex: 1},
  name: {...text.label, fontSize: 15, lineHeight: 20},
  // A long amount takes a second line, and leaves the name and the rank their place.
  figures: {maxWidth: '58%'},
  line: {flexDirection: 'row'},
  caption: {...text.note, flexShrink: 0, lineHeight: 20, width: 64},
  amount: {...text.label, flexShrink: 1, fontSize: 15, lineHeight: 20},
})
