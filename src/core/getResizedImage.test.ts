/*
 * Checks which piece of a picture's address is replaced, and which addresses stay as they are.
 */
import { getResizedImage } from './getResizedImage'
import { settings } from './settings'

/**
 * Split at its slashes, this address has the piece at index 6, the one that getResizedImage
 * overwrites.
 */
const at = (piece: string) => `https://pictures.example/demo/image/upload/${piece}/pool.jpg?x=1`
const inBucket = `https://${settings.pictures.testBucket}/a/b/c/d/pool.jpg`

test.each([
  [at('v17'), { width: 350 }, at('w_350,c_fit,q_auto')],
  [at('v17'), { quality: 80, width: 200, height: 100, crop: 'fill' }, at('h_100,w_200,c_fill,q_80')],
  [at('w_9,c_fit'), { width: 0 }, at('c_fit,q_auto')],
  ['https://example.com/a.jpg', undefined, 'https://example.com/a.jpg///c_fit,q_auto'],
  [inBucket, { width: 350 }, inBucket],
  ['', { width: 350 }, ''],
  [undefined, { width: 350 }, undefined],
])('%s with %j', (url, rendition, resized) => expect(getResizedImage(url, rendition)).toBe(resized))
