/*
 * Draws the two stills that films.mjs turns into tutorial films, one about paying and one about
 * services. tutorial paints a shared landscape and puts the subject last, in front of it. The
 * subject is a phone with content on its screen, surrounded by signs that are drawn around 0, 0
 * and then set by place.
 */
import {
  box,
  cloud,
  disc,
  ink,
  land,
  line,
  palm,
  place,
  shape,
  sun,
  villa,
} from '../../../assets/drawings/brush.mjs'
import { golden, row, scene, sky } from './setting.mjs'

/**
 * The screen spans -38 to 38 across and -78 to 78 down. Content has to fit by its own numbers, as
 * it is simply painted on top.
 */
const phone = (screen) =>
  box(-43, -83, 86, 166, ['#5B504B', ink.grey], { radius: 14 }) +
  box(-38, -78, 76, 156, ['#FFFFFF', '#FFF6E6'], { radius: 10 }) +
  box(-12, -74, 24, 5, ink.grey, { radius: 2.5 }) +
  screen
const tutorial = (subject) =>
  scene(
    sky(golden),
    sun(316, 92, 26),
    cloud(40, 60, 80),
    land(400, 300, [222, 196, 214, 190, 210], ['#F6D3A4', '#E6AE76']),
    palm(62, 262, 140),
    palm(352, 262, 110, { flip: true }),
    land(400, 300, [262, 248, 260, 246, 258], ['#E3A468', '#C47A44']),
    subject,
  )
const coin = disc(0, 0, 14, ['#FFE3A0', '#E0AE55']) + disc(0, 0, 9.5, ['#E9BC66', '#FFDf9C'])
const card =
  box(-52, -32, 104, 64, ['#FF9A3D', ink.orange], { radius: 9 }) +
  box(-52, -18, 104, 11, ink.grey, { opacity: 0.85 }) +
  box(-40, 8, 34, 6, '#FFF9EC', { radius: 3 }) +
  box(24, 6, 18, 14, ['#FFE9C2', '#E9C08F'], { radius: 4 })
/**
 * Here the value that row passes is y, not x: -40 and -28 give two lines, each with a long and a
 * short bar.
 */
const bill =
  box(-26, -58, 52, 8, ink.gold, { radius: 4 }) +
  row(
    [-40, -28],
    (y) => box(-26, y, 30, 5, ink.border, { radius: 2.5 }) + box(12, y, 14, 5, '#FFC98A', { radius: 2.5 }),
  ) +
  box(-28, 50, 56, 16, ink.orange, { radius: 8 })
/**
 * A faint disc 3 units lower makes the shadow. The white sign has to fit the coloured disc of
 * radius 20.
 */
const tile = (colour, sign) =>
  disc(0, 3, 25, '#7A4630', 0.18) + disc(0, 0, 25, '#FFFFFF') + disc(0, 0, 20, colour) + sign
/**
 * Position 0, 0 and scale 1 change nothing; place is used here for the turn.
 */
const wrench = place(
  line('M0 -2V12', '#FFFFFF', 5) + line('M-5 -11V-6L0 -2L5 -6V-11', '#FFFFFF', 4.4),
  0,
  0,
  1,
  { turn: 40 },
)
const drop = shape('M0 -12C6 -3 8 0 8 4a8 8 0 0 1 -16 0C-8 0 -6 -3 0 -12z', '#FFFFFF')
const bolt = shape('M3 -13L-8 2H-1L-3 13L8 -3H1z', '#FFFFFF')
const sprout =
  line('M0 12V0', '#FFFFFF', 3) +
  shape('M0 0C0 -9 5 -12 12 -12C12 -4 8 0 0 0zM0 4C0 -3 -4 -6 -11 -6C-11 1 -7 4 0 4z', '#FFFFFF')

/**
 * Without .jpg these keys equal the names in films.mjs, which finds the stills by them.
 */
export const tutorialPictures = {
  'tutorial-pay.jpg': tutorial(
    place(phone(bill), 186, 150, 1.3, { turn: -6 }) +
      place(card, 234, 160, 1.15, { turn: 8 }) +
      place(coin, 104, 214, 1.3) +
      place(coin, 122, 236, 1.3) +
      place(coin, 300, 236, 1.2),
  ),
  'tutorial-services.jpg': tutorial(
    place(
      phone(
        box(-32, -62, 64, 56, ['#FFE3BF', '#FFC48A'], { radius: 6 }) +
          disc(16, -42, 7, '#FFF6E6') +
          place(villa('terrace'), -27, -8, 0.28) +
          row(
            [4, 20, 36],
            (y) => disc(-25, y + 4, 5, '#FFD3A0') + box(-15, y + 1.5, 42, 5, ink.border, { radius: 2.5 }),
          ) +
          box(-30, 54, 60, 15, ink.orange, { radius: 7.5 }),
      ),
      200,
      150,
      1.3,
    ) +
      place(tile(ink.orange, wrench), 116, 92, 1.15) +
      place(tile(ink.deepSea, drop), 288, 104, 1.15) +
      place(tile('#E0A23C', bolt), 112, 196, 1.15) +
      place(tile(ink.leaf, sprout), 290, 204, 1.15),
  ),
}
