/*
 * Draws one finished game on a picture: a badge, the league's name, the player's place, the winner
 * and a button to the result. The card's variant decides the badge's wording and whether a winner
 * is named. A press goes through useOneAtATime, whose busy flag is shown on the button, while
 * useOpenResult knows where the press leads. Only a league's result gives a promise to wait for;
 * the other results navigate at once.
 */
import {res} from '@app/constants/res'
import {PastResultCardVariant} from '@app/constants/variants'
import {hp, wp} from '@app/domain/screenShares'
import {text} from '@app/theme/look'
import {Palette} from '@app/theme/Palette'
import {GolfButton} from '@app/ui/GolfButton'
import {PeltoText} from '@app/ui/PeltoText'
import background from '@assets/images/pastResultsBackground.png'
import {useOneAtATime} from '@platform/async/useOneAtATime'
import {Picture} from '@platform/picture'
import {Text} from '@platform/primitives'
import {useI18n} from '@services/i18n/useI18n'
import {StyleSheet, View} from 'react-native'
import type {PastResultsItem} from './pastResultsItems'
import {useOpenResult} from './useOpenResult'

/** One finished game. */
export function EntryCard({card}: {card: PastResultsItem}) {
  const i18n = useI18n()
  const open = useOpenResult()
  // This state belongs to the mounted card and not to the item. A list that reuses a card for
  // another row would carry it along, so the list has to give each card a key.
  const {isBusy, run} = useOneAtATime()
  const {cardVariant, seasonYearOrContestName, winnerUsername} = card
  // A group's badge wraps the bare season in a translated text, while other variants show the
  // contest's name as it came. A trifecta has no line for the winner.
  const {group, trifecta} = PastResultCardVariant

  return (
    <Picture source={background} style={styles.card}>
      <View style={styles.badge}>
        <PeltoText numberOfLines={1} style={styles.badgeText}>
          {cardVariant === group
            ? i18n.t('profile.pastResults.groupSeasonYear', {
                seasonYear: seasonYearOrContestName,
              })
            : seasonYearOrContestName}
        </PeltoText>
      </View>
      <View style={styles.middle}>
        <Text numberOfLines={1} style={[text.label, styles.name]}>
          {card.groupName}
        </Text>
        <Place {...card} />
        {cardVariant !== trifecta && (
          <Text numberOfLines={1} style={styles.winner}>
            {i18n.t('profile.entryCard.winner', {winner: winnerUsername})}
          </Text>
        )}
      </View>
      <GolfButton
        kind="light"
        label={card.buttoni18nPath && i18n.t(card.buttoni18nPath)}
        isBusy={isBusy}
        style={styles.button}
        onPress={() => run(() => open(card))}
      />
    </Picture>
  )
}

/**
 * The count is a string, so it is compared with '0' and not with the number. Place 3 of '12' gives
 * "3 &&of&& 12" where the translated word is "of"; the && marks set that word apart for the
 * alternate style. A missing place or count becomes a dash, so a missing count isn't taken for a
 * result in processing.
 */
function Place({userPlace, totalCount}: PastResultsItem) {
  const i18n = useI18n()
  return (
    <PeltoText
      alternateStyle={styles.of}
      overrideText={
        totalCount === '0'
          ? i18n.t('words.processing')
          : `${userPlace ?? '-'} &&${i18n.t('profile.entryCard.of')}&& ${totalCount ?? '-'}`
      }
      style={styles.place}
    />
  )
}

/**
 * Has to stand before the styles, which read these colours as soon as the module loads.
 */
const {pastResults: colors} = Palette

/**
 * A minimum height lets a card grow with its text. The list of results uses the same hp(30) as its
 * estimated row size, so the two should change together.
 */
const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: hp(30),
    padding: 12,
    width: '100%',
  },
  badge: {
    alignSelf: 'flex-start',
    backgroundColor: colors.lightBackground,
    borderRadius: 12,
    maxWidth: '80%',
    paddingHorizontal: 12,
    paddingVertical: 4,
  },
  badgeText: {...text.note, color: colors.grayText},
  middle: {alignItems: 'center', paddingVertical: 6},
  name: {color: colors.winnerText},
  place: {
    color: colors.placeText,
    fontFamily: res.Fonts.FoundersGroteskMedium,
    fontSize: 32,
    lineHeight: 38,
  },
  of: {fontFamily: res.Fonts.SuperetteMedium, fontSize: 20},
  winner: {...text.note, color: colors.winnerText},
  button: {borderWidth: 0, width: wp(70)},
})
