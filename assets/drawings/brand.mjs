/*
 * Draws the brand's mark, and its name beside it, as SVG text with a size in pixels for each file.
 * One outline of the mark serves all of them; a set of colours and a frame make the difference.
 * The typeface is read from disk as soon as the module is loaded, because the logo is built then.
 */
import { readFileSync } from 'node:fs'
import { createRequire } from 'node:module'

/**
 * An ES module has no `require` of its own; this one finds the font's file wherever the package is
 * installed.
 */
const require = createRequire(import.meta.url)
/** The app's own typeface, for words in a drawing. */
export const typeface = () =>
  readFileSync(require.resolve('@expo-google-fonts/figtree/700Bold/Figtree_700Bold.ttf')).toString('base64')

const onLight = { stem: 'url(#stem)', sail: 'url(#sail)', dune: 'url(#dune)', word: '#3D3936' }
/**
 * Without a colour for the word, this set suits `square` but not `logo`.
 */
const onOrange = { stem: '#FFFFFF', sail: '#FFE7C2', dune: '#FFC98A' }
const white = { stem: '#FFFFFF', sail: '#FFFFFF', dune: '#FFFFFF' }

/**
 * The ids are those that `onLight` points to, so both have to be renamed together.
 */
const tints = `
  <linearGradient id="stem" x2="0" y2="1"><stop stop-color="#FF8A1F"/><stop offset="1" stop-color="#EF6A00"/></linearGradient>
  <linearGradient id="sail" x2="0" y2="1"><stop stop-color="#E3CFA6"/><stop offset="1" stop-color="#C9A574"/></linearGradient>
  <linearGradient id="dune" x2="0" y2="1"><stop stop-color="#F58A2E"/><stop offset="1" stop-color="#D95A00"/></linearGradient>`

/** The letter K in a 100 by 100 box: a doorway, a sail and a dune. */
const mark = ({ stem, sail, dune }) => `
  <path fill="${stem}" d="M8 96V20a16 16 0 0 1 32 0v76z"/>
  <path fill="${sail}" d="M46 48A46 44 0 0 1 92 4A46 44 0 0 1 46 48z"/>
  <path fill="${dune}" d="M46 52A46 44 0 0 1 92 96A46 44 0 0 1 46 52z"/>`

/**
 * Centres the mark, with `share` as its part of the side: 1024 at 0.6 gives a scale of 6.144 and a
 * margin of 204.8 all round.
 */
const square = (size, share, colours, ground = '') => {
  const scale = (size * share) / 100
  const start = (size - size * share) / 2
  return {
    width: size,
    height: size,
    svg: `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${size} ${size}"><defs>${tints}</defs>${ground}
      <g transform="translate(${start} ${start}) scale(${scale})">${mark(colours)}</g></svg>`,
  }
}

const logo = (colours) => ({
  width: 776,
  height: 200,
  svg: `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 388 100">
    <style>@font-face{font-family:Figtree;src:url(data:font/ttf;base64,${typeface()})}</style><defs>${tints}</defs>
    <g transform="translate(-4 0)">${mark(colours)}</g>
    <text x="112" y="83" font-family="Figtree" font-size="92" letter-spacing="-2" fill="${colours.word}">Keldra</text></svg>`,
})

/**
 * Drawn in fixed units, so it fills a square of 1024 only.
 */
const evening = `
  <linearGradient id="evening" x2="0" y2="1"><stop stop-color="#FF8F26"/><stop offset="1" stop-color="#E85F00"/></linearGradient>
  <rect width="1024" height="1024" fill="url(#evening)"/>`

export const brandPictures = {
  'icon.png': square(1024, 0.6, onOrange, evening),
  'adaptive-icon.png': square(1024, 0.42, onOrange),
  'splash.png': square(600, 0.84, onLight),
  'favicon.png': square(48, 0.98, onLight),
  'notification.png': square(96, 0.86, white),
  'logo.png': logo(onLight),
}
