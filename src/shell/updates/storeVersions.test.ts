/*
 * Checks how a version is read from Google Play's page and when checkVersions returns a store
 * page, with fetch replaced by canned answers.
 */
import { checkVersions, readGooglePlay } from './storeVersions'

// In the second row 4.9.0 stands in two brackets and is passed over, as the pattern needs three.
test.each([
  ['<div>Current Version</div><span class="a"><div><span>5.0.1</span></div>', '5.0.1'],
  ['<script>AF([["Keldra"],[["4.9.0"]],[[["5.1.0"]],1])</script>', '5.1.0'],
  ['<p>We could not find this app</p>', undefined],
])('Google Play tells the version in %s', (page, version) => {
  expect(readGooglePlay(page).version).toBe(version)
})

test.each([
  ['4.9.0', 'https://apps.apple.com/us/app/id77'],
  ['5.0.0', undefined],
])('an iPhone whose store holds %s is sent to %s', async (version, page) => {
  const answer = { resultCount: 1, results: [{ version, trackId: 77 }] }
  // Google Play answers 404 here, which must not disturb the result for an iPhone.
  global.fetch = async (url) =>
    String(url).includes('/lookup') ? Response.json(answer) : new Response('', { status: 404 })
  expect(await checkVersions()).toBe(page)
})
