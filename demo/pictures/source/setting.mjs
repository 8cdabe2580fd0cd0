/*
 * Supplies the colour sets, scene helpers and small walking figures that the other pictures draw
 * on. scene turns a list of drawings into one picture, and row repeats a drawing along a list of
 * positions. The figures come from walker, which paints the robe and the head first and then
 * whatever covering it is handed.
 */
import { box, disc, ink, line, oval, picture, place, shape } from '../../../assets/drawings/brush.mjs'

export const golden = ['#FFF3DC', '#FFDFB3', '#FFC48A', '#FFAB68']
export const rose = ['#FFE9D0', '#FFCFA6', '#F7A981', '#E98F70']
export const dusk = ['#4A3B3F', '#7B4C45', '#C4704A', '#F2A15E']
export const hazy = { fill: ['#FFD3A0', '#F4AE78'], shade: '#D98450' }
export const sunlit = { fill: ['#FFF0D8', '#F6C596'], shade: '#B9714C' }
export const dim = { fill: ['#8C574A', '#A9654A'], shade: '#4A3436', lit: '#FFD48A' }

/**
 * join('') keeps commas out of the markup, and flat() lets an argument be an array of drawings.
 */
export const scene = (...drawings) => picture(400, 300, drawings.flat().join(''), { pixels: 960 })
export const sky = (colours) => box(0, 0, 400, 300, colours)
/**
 * draw decides whether the value means x or y, and can use the index to vary size, colour or side.
 */
export const row = (places, draw) => places.map((x, i) => draw(x, i)).join('')

/** Neighbours out for a walk, 50 high. */
const walker = (robe, sleeve, skin, head) =>
  oval(0, 0, 11, 2, '#5B3A2A', 0.25) +
  line('M-3 -3V-1M4 -3V-1', '#5B3A2A', 3) +
  line('M-5 -32L-9 -18', sleeve, 4) +
  shape('M-5 -35C-2 -38 2 -38 5 -35C7 -26 7 -16 9 -2C3 -1 -4 -1 -8 -2C-6 -16 -7 -26 -5 -35z', robe) +
  line('M5 -32L9 -24L8 -18', sleeve, 4) +
  disc(8, -16, 1.8, skin) +
  box(-1.6, -39, 3.2, 4, skin) +
  disc(0.4, -42, 4.2, skin) +
  head
const drape = (colour) =>
  shape(
    'M4.4 -44C4 -49 -4 -49.5 -5 -43C-5.4 -39 -6 -36 -7 -32C-4 -31 -2 -33 -1.4 -38C-1.2 -42 0 -44.4 4.4 -44z',
    colour,
  )
const hair = (colour) =>
  shape('M4.6 -43.6C4 -48.6 -4 -49 -4.8 -42.6C-5 -40 -4 -38 -2 -38C-1.6 -42 0 -44.4 4.6 -43.6z', colour)
export const kandura = walker(
  ['#FFFFFF', '#EFDFCB'],
  '#F3E6D6',
  '#B37D5B',
  drape('#FFFFFF') + line('M-4 -45.6L4 -46', ink.grey, 1.3),
)
export const abaya = walker(['#5B504B', '#3D3936'], '#4A4340', '#C99672', drape('#5B504B'))
export const dress = walker(
  ['#FF9A3D', '#D95A00'],
  '#EF7A1A',
  '#D9A27E',
  hair('#4A3230') + disc(-5, -42, 2.4, '#4A3230'),
)
/**
 * At 0.66 the child is 33 high instead of 50. It stays at 0, 0 so that a scene can place it again.
 */
export const child = place(walker(['#8FB0A8', '#4D7C7E'], '#6F9A97', '#C99672', hair('#4A3230')), 0, 0, 0.66)
