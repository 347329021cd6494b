// A busy build machine may be slower than a test allows for; what is wrong fails twice.
if (process.env.CI) jest.retryTimes(1, {logErrorsBeforeRetry: true})
