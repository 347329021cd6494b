/*
 * Draws the head of a pick'em entry: the title, then the score in the form that suits the viewer.
 * The view SELF leads to OwnScore, with winnings, place and a note while scores may still change.
 * Other views lead to OthersScore and the owner's profile, if one is given. The texts come from
 * the entry's header, which may be missing as a whole.
 */
import {ContestRenderTypes} from '@dfs/enums/contests'
import {EntryIndicator, EntryViewTypes} from '@dfs/enums/entries'
import type {EntryOwner, FantasyEntry} from '@dfs/store/records'
import {useI18nService} from '@dfs/useCases/useService'
import {Text} from '@platform/primitives'
import {View} from 'react-native'
import {themedStyles} from '../entryStyles'
import {UserProfileHeader} from './UserProfileHeader'

/** The head of a free entry: its score and its place. */
export function PickEmEntryModalHeader({
  entry,
  view = EntryViewTypes.SELF,
  user,
  isEntryFinal,
}: {
  entry?: FantasyEntry
  view?: EntryViewTypes
  user?: EntryOwner | null
  /**
   * Matters only to OwnScore, and there only for multi-sport contests.
   */
  isEntryFinal: boolean
}) {
  const i18nService = useI18nService()
  if (!entry) return null
  const {title, subtitle} = entry.header ?? {}
  // A part without a text becomes an empty list, which flatMap drops together with its dash: a
  // title "Hoops" without a subtitle shows as "Hoops", not "Hoops - ".
  return (
    <View style={themedStyles.header}>
      <Text accessibilityRole="header" style={themedStyles.headerTitle}>
        {[title, subtitle]
          .flatMap(part => i18nService.tSSR(part) || [])
          .join(' - ')}
      </Text>
      {view === EntryViewTypes.SELF ? (
        <OwnScore entry={entry} isFinal={isEntryFinal} />
      ) : (
        <>
          <OthersScore entry={entry} />
          {user && <UserProfileHeader user={user} />}
        </>
      )}
    </View>
  )
}

function OwnScore({entry, isFinal}: {entry: FantasyEntry; isFinal: boolean}) {
  const i18nService = useI18nService()
  const {score, scoreMax, standing, winnings} = entry.header ?? {}
  const isMultiSport = entry.contestRenderType === ContestRenderTypes.multiSport
  // Multi-sport entries show scoreMax in place of score, and the accent moves from the label to
  // the number.
  const shown = isMultiSport ? scoreMax : score
  // Switches the label and the caption together, so both change once the entry is final.
  const mayRise = isMultiSport && !isFinal
  const {accent, success, scoreText} = themedStyles
  // A multi-sport entry that is still running stays visible without any score, since its caption
  // has something to say. In other cases an empty box would be left.
  if (!shown && !standing && !winnings && !mayRise) return null
  return (
    <View style={themedStyles.score}>
      <View style={themedStyles.scoreLine}>
        {shown && (
          <>
            <Text style={[scoreText, !isMultiSport && accent]}>
              {i18nService.t(
                mayRise ? 'entries.pickEm.myScore*' : 'entries.pickEm.myScore',
              )}
            </Text>
            <Text style={[scoreText, isMultiSport && accent]}>
              {i18nService.tSSR(shown)}
            </Text>
          </>
        )}
        {winnings && (
          <Text style={[scoreText, success]}>
            {` ${i18nService.tSSR(winnings)}`}
          </Text>
        )}
      </View>
      {standing && (
        <Text style={scoreText}>
          {i18nService.t('entries.pickEm.place')}
          {i18nService.tSSR(standing)}
        </Text>
      )}
      {mayRise && (
        <Text style={themedStyles.caption}>
          {i18nService.t('multiSport.tracking.scoresUpdate')}
        </Text>
      )}
    </View>
  )
}

/**
 * Reads score for each render type, unlike OwnScore, and keeps its label even when the header is
 * missing. The payout follows in brackets only for a win.
 */
function OthersScore({entry}: {entry: FantasyEntry}) {
  const i18nService = useI18nService()
  const {score, payout} = entry.header ?? {}
  return (
    <View style={themedStyles.points}>
      <Text style={themedStyles.amountLabel}>
        {i18nService.t('entries.pickEm.points')}
      </Text>
      <Text style={themedStyles.amountText}>
        {i18nService.tSSR(score)}
        {entry.indicator === EntryIndicator.win && (
          <Text style={themedStyles.success}>
            {` (${i18nService.tSSR(payout)})`}
          </Text>
        )}
      </Text>
    </View>
  )
}
