import {PeriodClassifiers} from '@dfs/enums/questions'
import {scaledWidth} from '@dfs/styles/size'

/** A part of a game takes a second line in the title. */
export const rowHeight = (periodClassifier: string | undefined) =>
  scaledWidth(
    !periodClassifier || periodClassifier === PeriodClassifiers.fullGame
      ? 59
      : 82,
  )
