import { defineConfig } from '@playwright/test'
import { findChromium } from './scripts/chromium.ts'

// The development server makes a screen's code only when it is asked for.
const patience = process.env.DEV_SERVER ? 40_000 : 15_000

export default defineConfig({
  testDir: 'e2e',
  fullyParallel: true,
  forbidOnly: Boolean(process.env.CI),
  reporter: 'list',
  timeout: 90_000,
  expect: { timeout: patience },
  use: {
    actionTimeout: patience,
    viewport: { width: 390, height: 844 },
    launchOptions: { executablePath: findChromium() },
    trace: 'retain-on-failure',
    // Nobody waits for sheets to slide.
    contextOptions: { reducedMotion: 'reduce' },
  },
})
