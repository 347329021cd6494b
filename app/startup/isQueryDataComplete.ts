type Step = {isLoading: boolean; isIdle?: boolean; error?: unknown}

/** Whether a step of the start is over. One that failed is. */
export const isQueryDataComplete = ({isLoading, isIdle, error}: Step) =>
  !isLoading && (!isIdle || !!error)
