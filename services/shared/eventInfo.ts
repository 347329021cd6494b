/** Ties what a request does to the app's session in the analytics events. */
export const eventInfo = (clientSessionId: string | null | undefined) =>
  clientSessionId ? {clientContext: {clientSessionId}} : {}
