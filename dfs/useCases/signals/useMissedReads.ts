import {readMissed} from '@platform/reads'
import {useCatchUp} from './useCatchUp'

/** Around every fantasy screen: golf opens some of them without the section. */
export const useMissedReads = () => useCatchUp(() => readMissed('fantasy'))
