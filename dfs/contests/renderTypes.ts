import {ContestRenderTypes, PickEmContestRenderTypes} from '@dfs/enums/contests'
import {PickEmPrizeTypes} from '@dfs/enums/entries'

const pickEmRenderTypes: readonly unknown[] = Object.values(
  PickEmContestRenderTypes,
)

export function isPickEmContestRenderType(
  renderType: unknown,
): renderType is PickEmContestRenderTypes {
  return pickEmRenderTypes.includes(renderType)
}

/**
 * Nothing for a render type that the evergreen query doesn't take.
 * No screen uses it. @public
 */
export function convertContestRenderTypeToEvergreenRenderType(
  renderType: unknown,
): PickEmContestRenderTypes | undefined {
  return isPickEmContestRenderType(renderType) ? renderType : undefined
}

export function getDefaultPrizeType(renderType: unknown): PickEmPrizeTypes {
  return renderType === ContestRenderTypes.wheels
    ? PickEmPrizeTypes.wheels
    : PickEmPrizeTypes.default
}
