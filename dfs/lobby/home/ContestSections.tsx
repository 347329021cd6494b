/*
 * Reads the sections from the store and draws each as a translated heading over a sideways row of
 * contests. The type is the key, so it has to be unique among the sections.
 */
import {useStoreSelector} from '@dfs/store'
import {selectLobbyContestSections} from '@dfs/store/selectors'
import {useI18nService} from '@dfs/useCases/useService'
import {Text} from '@platform/primitives'
import {View} from 'react-native'
import {HorizontalContests} from './HorizontalContests'
import type {ContestRequest} from './routeContest'
import {styles} from './styles'

/** The partner edition's contests by kind. */
export function ContestSections({
  goToContest,
}: {
  goToContest: (contest: ContestRequest) => void
}) {
  const i18nService = useI18nService()
  // A section whose `contests` is undefined falls back to an empty list and still shows its
  // heading.
  const sections = useStoreSelector(selectLobbyContestSections)
  return (
    <View style={styles.sections}>
      {sections.map(({type, title, contests = []}) => (
        <View key={type} style={styles.section}>
          <Text accessibilityRole="header" style={styles.sectionTitle}>
            {i18nService.tSSR(title)}
          </Text>
          <HorizontalContests contests={contests} goToContest={goToContest} />
        </View>
      ))}
    </View>
  )
}
