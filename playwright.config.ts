import {defineConfig} from '@playwright/test'

export default defineConfig({
  testDir: 'e2e',
  testMatch: '*.journey.ts',
  outputDir: 'test-results/journeys',
  fullyParallel: true,
  // A busy machine may be slower than a journey allows for.
  retries: process.env.CI ? 2 : 0,
  timeout: 300_000,
  expect: {timeout: 60_000},
  use: {
    viewport: {width: 390, height: 844},
    hasTouch: true,
    screenshot: 'only-on-failure',
    launchOptions: {
      // Chromium refuses to start as root with its sandbox.
      chromiumSandbox: process.getuid?.() !== 0,
      executablePath: process.env.CHROMIUM_PATH || undefined,
      args: [
        '--disable-background-networking',
        '--disable-component-update',
        '--disable-sync',
        '--no-first-run',
      ],
    },
  },
})
