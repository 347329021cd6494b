import {useConfig} from '@app/config/useConfig'
import {ScrollView} from '@platform/primitives'
import {DFSCard} from './DFSCard'

/** So far it only leads into the fantasy section: its other cards aren't built yet. */
export function Home() {
  const isDFSActive = useConfig()?.defaults?.settings?.isDFSActive
  return <ScrollView>{isDFSActive && <DFSCard />}</ScrollView>
}
