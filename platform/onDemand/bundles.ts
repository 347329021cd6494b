/** A phone has all code from the start. */
export function fetchBundlesAnew(): void {}
