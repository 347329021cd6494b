/**
 * Signed by the local back-end, which accepts it in development. Real ones come
 * with the build.
 */
const DEVELOPMENT_TOKEN =
  'eyJhbGciOiJIUzI1NiIsInR5cCI6IkpXVCJ9.eyJraW5kIjoiYW5vbnltb3VzIiwiaWF0IjoxNzM1Njg5NjAwLCJleHAiOjQxMDI0NDQ4MDB9.RlB2MULnHRik5bw6c8KXkUr3S4A9e5-90-jqDtths1c'

/** The bearer token of everybody who isn't signed in, by environment. */
export const anonymousTokens = {
  devDeployed:
    process.env.EXPO_PUBLIC_ANONYMOUS_TOKEN_DEV_DEPLOYED ?? DEVELOPMENT_TOKEN,
  demo: process.env.EXPO_PUBLIC_ANONYMOUS_TOKEN_DEMO ?? DEVELOPMENT_TOKEN,
  qa1: process.env.EXPO_PUBLIC_ANONYMOUS_TOKEN_QA1 ?? DEVELOPMENT_TOKEN,
  qa2: process.env.EXPO_PUBLIC_ANONYMOUS_TOKEN_QA2 ?? DEVELOPMENT_TOKEN,
  staging: process.env.EXPO_PUBLIC_ANONYMOUS_TOKEN_STAGING ?? DEVELOPMENT_TOKEN,
  production:
    process.env.EXPO_PUBLIC_ANONYMOUS_TOKEN_PRODUCTION ?? DEVELOPMENT_TOKEN,
} as const
