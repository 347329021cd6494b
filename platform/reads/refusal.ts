/**
 * The server's clear no: asking again would change nothing. An error says so by itself. No
 * such thing are a server in trouble and a 401, whose session may only need its renewal.
 */
export const wasRefused = (failure: unknown): boolean =>
  failure instanceof Error && 'isRefusal' in failure && !!failure.isRefusal
