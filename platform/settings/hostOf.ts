const HOST = /^https?:\/\/(\[[^\]]+\]|[^:/]+)/

/**
 * Of a bundle's address; a finished app has it from a file. To a phone on a cable "localhost" is
 * the computer too, since `npm start -- --phone` forwards the ports.
 */
export const hostOf = (bundle: string | undefined): string =>
  (bundle && HOST.exec(bundle)?.[1]) || 'localhost'
