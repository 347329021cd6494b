type PagedAnswer = {_metadata?: {hasMoreResults?: boolean}}

/** The server needn't say whether more follows; a list shorter than a page has ended. */
export const mayHaveMore = (
  {_metadata}: PagedAnswer,
  {shown, count}: {shown: number; count: number},
): boolean => _metadata?.hasMoreResults !== false && shown >= count
