/*
 * Tells the player that a league has no questions of the wanted type. The texts are built in two
 * steps, from the league's label to the phrase that goes into the sentence, and the active section
 * also brings the header back into view.
 */
import {NoQuestionsIcon} from '@dfs/icons/NoQuestionsIcon'
import {scaledWidth} from '@dfs/styles/size'
import {useI18nService} from '@dfs/useCases/useService'
import {ScrollView, Text} from '@platform/primitives'
import {useEffect} from 'react'
import {styles} from './styles'

const UNAVAILABLE = 'pickSelection.sectionTitles.unavailable'

/** A league without questions. */
export function EmptySection({
  league,
  type,
  isActive = false,
  toggleHeader,
}: {
  league: string
  /** The kind of questions that are missing. */
  type: string
  /**
   * While this is false the header is left alone.
   */
  isActive?: boolean
  toggleHeader?: (to: {visibility: boolean}) => void
}) {
  const i18nService = useI18nService()
  // Nothing can be scrolled here that would bring the leagues back.
  useEffect(() => {
    if (isActive) toggleHeader?.({visibility: true})
  }, [isActive, toggleHeader])

  // Gives the key of the league first and the default second, so a league without its own wording
  // can still be named.
  const inWords = (kind: string, value: string) =>
    i18nService.t(
      [`pickSelection.${kind}.${league}`, `pickSelection.${kind}.default`],
      {league: value},
    )
  // Goes into the title directly, and once more through "leagueText" for the sentence below it.
  const label = inWords('leagueLabel', league)
  return (
    <ScrollView contentContainerStyle={styles.empty}>
      <Text accessibilityRole="header" style={styles.emptyTitle}>
        {i18nService.t(`${UNAVAILABLE}.title`, {league: label})}
      </Text>
      <Text style={styles.emptyText}>
        {i18nService.t(`${UNAVAILABLE}.${type}`, {
          league: inWords('leagueText', label),
        })}
      </Text>
      <NoQuestionsIcon width={scaledWidth(327)} />
    </ScrollView>
  )
}
