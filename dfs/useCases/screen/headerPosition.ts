/** What the header remembers from one scroll event to the next. */
export type ScrollTrack = {
  offset?: number
  direction?: 'down' | 'up'
  /** Where the list stood when the direction last changed, */
  anchorOffset: number
  /** and how much of the header was shown then. */
  anchorPosition: number
}

export type ScrollPlace = {
  /** How far the list has been scrolled. */
  offset: number
  contentHeight: number
  visibleHeight: number
}

/**
 * How much of the header shows, from 0 to 1, after the list has moved: it goes with
 * the list and comes back as soon as the player turns round. Runs beside the script.
 */
export function headerPosition(
  track: ScrollTrack,
  position: number,
  {offset, contentHeight, visibleHeight}: ScrollPlace,
  headerHeight: number,
): number {
  'worklet'
  if (headerHeight <= 0) return position
  // Pulled past one of its ends, the list comes back by itself.
  if (offset < 0 || offset >= contentHeight - visibleHeight) {
    return offset < headerHeight / 5 ? 1 : position
  }
  const direction =
    track.offset !== undefined && offset > track.offset ? 'down' : 'up'
  track.offset = offset
  if (direction !== track.direction) {
    track.direction = direction
    track.anchorOffset = offset
    track.anchorPosition = position
  }
  // After a jump to the top there is no further way up that could bring it back.
  if (offset === 0) return 1
  const moved = Math.abs(offset - track.anchorOffset) / headerHeight
  const share = Math.min(moved, 1)
  return direction === 'down'
    ? track.anchorPosition * (1 - share)
    : track.anchorPosition + (1 - track.anchorPosition) * share
}
