/*
 * Draws the event pictures as strings of SVG markup, joined with `+`. What comes later is painted
 * over what came before, so each scene runs from the sky through buildings and ground to the
 * people in front. Figures and props are drawn around an origin of their own, mostly standing on y
 * = 0 and reaching up into negative y, and `place` sets them into the scene with a scale. The
 * scenes are laid out on a ground of 400 by 300.
 */
import {
  box,
  bush,
  cloud,
  dhow,
  disc,
  halo,
  ink,
  lamps,
  land,
  line,
  oval,
  palm,
  picture,
  place,
  shape,
  sun,
  tower,
  villa,
  water,
} from '../../../assets/drawings/brush.mjs'
import { typeface } from '../../../assets/drawings/brand.mjs'
import { abaya, child, dim, dress, dusk, golden, hazy, kandura, rose, row, scene, sky } from './setting.mjs'

/** A stall under a striped awning, 84 wide, on y = 0. */
const stall = (stripe, goods) =>
  box(4, -62, 76, 62, ['#8F5A40', '#6B4030']) +
  halo(42, -40, 44, '#FFD27A', 0.9) +
  line('M4 0V-70M80 0V-70', '#4A3230', 3) +
  box(0, -24, 84, 24, ['#E8B585', '#C48760']) +
  row([10, 26, 42, 58, 74], (x, i) => disc(x, -27, 6, goods[i % goods.length])) +
  row([0, 1, 2, 3, 4, 5], (i) =>
    shape(
      `M${8 + i * 11.4} -80H${19.4 + i * 11.4}L${(i + 1) * 15 - 3} -58a7.5 7.5 0 0 1 -15 0z`,
      i % 2 ? '#FFF9EC' : stripe,
    ),
  )
/**
 * The stalls are 84 wide before scaling, so the first covers x from 28 to about 120 and the second
 * from 152 to 236. The woman and child at 132 and 148 stand about the gap between them. People
 * further down the picture are drawn larger and later, which brings them nearer.
 */
const market = scene(
  sky(rose),
  sun(200, 130, 30),
  cloud(40, 44, 80),
  tower(40, 196, 30, 96, { ...hazy, roof: 'arch' }),
  tower(318, 196, 30, 116, { ...hazy, roof: 'sail', seed: 9 }),
  tower(352, 196, 34, 80, { ...hazy, seed: 5 }),
  land(400, 300, [190, 182, 192, 184, 190], ['#EDB07A', '#D98F5C']),
  palm(16, 222, 130),
  palm(388, 222, 138, { flip: true }),
  box(0, 212, 400, 88, ['#F3CFA2', '#D9A06C']),
  place(stall(ink.orange, ['#E0782F', '#7D8A5C', '#E9B949']), 28, 232, 1.1),
  place(stall(ink.deepSea, ['#D4BE97', '#B1865C']), 152, 224, 1),
  place(stall('#B5673A', ['#C4502F', '#E9B949', '#7D8A5C']), 274, 232, 1.1),
  lamps(26, 96, 374, 92, 30, 17),
  place(abaya, 132, 262, 1.05),
  place(child, 148, 264, 1.1),
  place(kandura, 250, 258, 1.02),
  place(dress, 268, 262, 1),
  place(kandura, 60, 280, 1.2),
  place(dress, 344, 282, 1.2, { flip: true }),
)

/**
 * Sixteen rays, 22.5 degrees apart, with each second one shortened to 72%. With a radius of 50, a
 * long ray runs from 15 to 42.5 and ends in a spark at 50; a short one runs from 15 to 30.6 with
 * its spark at 36.
 */
const firework = (x, y, radius, colour) =>
  halo(x, y, radius * 1.3, colour, 0.4) +
  Array.from({ length: 16 }, (_, i) => {
    const [dx, dy] = [Math.cos((i * Math.PI) / 8), Math.sin((i * Math.PI) / 8)]
    const reach = i % 2 ? radius * 0.72 : radius
    return (
      line(
        `M${x + dx * radius * 0.3} ${y + dy * radius * 0.3}L${x + dx * reach * 0.85} ${y + dy * reach * 0.85}`,
        colour,
        1.6,
        0.8,
      ) + disc(x + dx * reach, y + dy * reach, 1.8, '#FFF3DC')
    )
  }).join('')
/**
 * Stands on y = 0. Each stripe is 14 high and starts where the one above ends, from -118 down to
 * -76 at the pole. The red field comes last because it covers the left ends of all three.
 */
const flag =
  line('M0 0V-122', '#E3DEDB', 3) +
  disc(0, -124, 3, ink.gold) +
  [
    ['#2E7D4F', 0],
    ['#FFFFFF', 14],
    ['#2B2726', 28],
  ]
    .map(([colour, y]) =>
      shape(
        `M0 ${-118 + y}C26 ${-126 + y} 44 ${-108 + y} 78 ${-116 + y}V${-102 + y}C44 ${-94 + y} 26 ${-112 + y} 0 ${-104 + y}z`,
        colour,
      ),
    )
    .join('') +
  shape('M0 -118C8 -120.5 14 -120.6 20 -119.6V-77.6C14 -78.6 8 -78.5 0 -76z', '#C8322B')
/**
 * The fireworks come before the towers, so that the skyline hides their lower sparks where they
 * overlap. The eight x positions pair with the eight figures by index: a ninth position would need
 * a ninth figure. `i % 3` staggers their feet at 276, 281 and 286.
 */
const nationalDay = scene(
  sky(dusk),
  firework(92, 70, 42, '#FFC869'),
  firework(206, 46, 30, '#FF9A6A'),
  firework(330, 84, 36, '#F4E3C4'),
  tower(30, 206, 34, 92, { ...dim, roof: 'arch' }),
  tower(70, 206, 30, 120, { ...dim, roof: 'sail', seed: 4 }),
  tower(108, 206, 44, 70, { ...dim, seed: 6 }),
  tower(236, 206, 34, 84, { ...dim, roof: 'slope', seed: 8 }),
  tower(276, 206, 36, 62, { ...dim, roof: 'arch', seed: 3 }),
  tower(350, 206, 36, 96, { ...dim, roof: 'sail', seed: 5 }),
  water(400, 204, 60, ['#E0925C', '#8F5F55', '#4F4A4C'], 200, 3),
  land(400, 300, [246, 236, 244, 234, 242], ['#8F5A40', '#4A3634']),
  place(flag, 186, 246, 1.05),
  row([40, 64, 96, 120, 262, 288, 318, 348], (x, i) =>
    place([kandura, abaya, child, kandura, dress, kandura, child, abaya][i], x, 276 + (i % 3) * 5, 0.95),
  ),
)

/**
 * The sheet is 60 by 48 and the art starts 3 inside its corner, so a picture of 54 by 42 leaves an
 * even margin. The legs come first and the ledge last, in front of the sheet.
 */
const easel = (art) =>
  line('M-20 0L-4 -92M20 0L4 -92M0 -6V-92', '#A9623B', 3.6) +
  box(-30, -84, 60, 48, '#FFFFFF', { radius: 2 }) +
  place(art, -27, -81) +
  box(-33, -37, 66, 4, '#C98555', { radius: 2 })
/**
 * Unlike the figures, art for the easel has its origin in the upper left corner and must fill 54
 * by 42. Nothing clips it, so larger shapes would spill over the margin.
 */
const sunArt =
  box(0, 0, 54, 42, '#FFE3BF') +
  disc(34, 16, 8, '#F58A2E') +
  shape('M0 30C14 20 30 36 54 26V42H0z', '#E0A368') +
  line('M14 34V14M14 14q-8 -2 -10 5M14 14q8 -2 10 5M14 14q-3 -7 -8 -6M14 14q3 -7 8 -6', ink.deepLeaf, 2.6)
const seaArt =
  box(0, 0, 54, 42, '#CFE3DC') +
  box(0, 26, 54, 16, ink.sea) +
  place(dhow('#A9623B', '#F58A2E'), 26, 30, 0.42) +
  disc(45, 9, 5, '#FFC869')
/** A child from behind, one arm up to the picture. */
const painter = (smock, hair, girl) =>
  line('M-6 0V-14M6 0V-14', '#C08A66', 5) +
  line('M11 -36L26 -50', smock[0], 6) +
  line('M26 -50L33 -58', '#C08A66', 3.4) +
  line('M32 -56L38 -64', '#7A4A33', 2) +
  line('M-11 -36L-16 -22', smock[0], 6) +
  shape('M-14 -10C-14 -26 -14 -42 0 -42S14 -26 14 -10z', smock) +
  disc(0, -53, 12, hair) +
  (girl ? disc(-12, -58, 5.5, hair) + disc(12, -58, 5.5, hair) : box(-4, -44, 8, 5, '#C08A66'))
/**
 * Stands on y = 0 with the paint showing at its rim; the brush comes last and leans out of it.
 */
const pot = (colour) =>
  shape('M-6 0L-7 -12H7L6 0z', '#FFFFFF') +
  oval(0, -12, 7, 2.4, colour) +
  line('M1 -12L6 -26', '#7A4A33', 1.8)
/**
 * Each painter stands 54 to the left of an easel and is drawn after it, so that the brush lies on
 * the sheet. The first one's tip is at 112 + 38 × 1.15, about 156, and the sheet spans about 129
 * to 203. Move or scale the two together.
 */
const painting = scene(
  sky(golden),
  sun(320, 70, 20),
  cloud(70, 44, 90),
  land(400, 300, [168, 152, 166, 156, 164], ['#F2C592', '#E0A368']),
  place(villa('terrace'), 20, 196, 0.8),
  palm(196, 198, 110),
  palm(384, 204, 132, { flip: true }),
  row([6, 178, 206, 230, 352, 396], (x, i) => bush(x, 202, 18, i % 2 ? ink.leaf : ink.deepLeaf)),
  box(0, 196, 400, 104, ['#B5B27A', '#7F8B58']),
  lamps(0, 60, 204, 88, 20, 9, 3, ['#EF6A00', '#C4502F', '#4D7C7E']),
  oval(150, 266, 64, 8, '#56643F', 0.35),
  oval(290, 272, 64, 8, '#56643F', 0.35),
  place(easel(sunArt), 166, 262, 1.22),
  place(easel(seaArt), 306, 268, 1.22),
  place(painter(['#FF9A3D', ink.orange], '#4A3230', true), 112, 276, 1.15),
  place(painter(['#8FB0A8', ink.deepSea], '#5B3A2A', false), 252, 282, 1.15),
  row([196, 212, 346, 362], (x, i) =>
    place(pot(['#F58A2E', '#4D7C7E', '#E9B949', '#C4502F'][i]), x, 284 + (i % 2) * 4),
  ),
)

/**
 * The oud is drawn level and then turned as a whole by `place`. The arms follow it, so that the
 * hands lie over the instrument.
 */
const oudPlayer =
  box(-14, -16, 28, 16, '#7A4A33') +
  shape('M-20 0C-22 -20 -16 -52 0 -54S22 -20 20 0z', ['#FFFFFF', '#EBD7BF']) +
  disc(0, -64, 8, '#C08A66') +
  shape('M-10 -50C-13 -68 -9 -75 0 -75S13 -68 10 -50L7 -58C8 -67 5 -70 0 -70S-8 -67 -7 -58z', '#FFFFFF') +
  line('M-8 -70H8', ink.grey, 2.4) +
  place(
    line('M12 0H42L46 6', '#6B4030', 4.4) +
      shape('M16 0C10 -16 -18 -16 -18 0S10 16 16 0z', ['#D98B4E', '#A9623B']) +
      disc(-2, 0, 4, '#5B3A2A') +
      line('M-12 -1H40', '#FFE3BF', 0.8),
    0,
    -30,
    1,
    { turn: -16 },
  ) +
  line('M-16 -44L-20 -28L-8 -26M16 -44L26 -32L24 -38', '#F1E2D0', 6)
/**
 * Origin at the neck, with the robe reaching 60 down. `robe` and `head` are pairs of colours. With
 * `scarf`, the head colours paint a cloth that falls to the shoulders; without it, a neck and
 * round hair. The grey band appears only if the first head colour is spelt exactly '#FFFFFF'.
 */
const listener = (robe, head, scarf) =>
  shape('M-27 60C-27 14 -18 2 0 2S27 14 27 60z', robe) +
  (scarf
    ? shape('M-12 -8C-12 -27 12 -27 12 -8C12 4 15 12 17 20C6 25 -6 25 -17 20C-15 12 -12 4 -12 -8z', head)
    : box(-5, -2, 10, 10, '#9A6A4E') + disc(0, -11, 12, head)) +
  (scarf && head[0] === '#FFFFFF' ? line('M-11.5 -14C-6 -10 6 -10 11.5 -14', ink.grey, 2.6) : '')
/**
 * Each entry holds the arguments of `listener` in order, as it is spread into the call.
 */
const guests = [
  [['#F1E2D0', '#BFA48C'], ['#FFFFFF', '#DCC7B0'], true],
  [['#D9783A', '#8F4A24'], ['#4A3026', '#33211C'], false],
  [['#4A4340', '#2B2726'], ['#5B504B', '#35302D'], true],
  [['#6F9A97', '#3F5F60'], ['#3A2A26', '#2B201D'], false],
  [['#F1E2D0', '#BFA48C'], ['#FFFFFF', '#DCC7B0'], true],
  [['#B1865C', '#74553A'], ['#5B3A2A', '#3A2620'], false],
]
/**
 * The back row is smaller and painted first. Its `(i + 3) % 6` picks guests 3, 4, 5 and 0, so it
 * does not start with the same people as the front row. The front robes reach to 334 or 340, past
 * the lower edge at 300, so no hem shows.
 */
const concert = scene(
  sky(dusk),
  palm(50, 224, 150, { trunk: '#4A3230', leaf: '#3A332C', shade: '#2F2B29' }),
  palm(354, 224, 160, { trunk: '#4A3230', leaf: '#3A332C', shade: '#2F2B29', flip: true }),
  row([8, 40, 76, 104, 300, 330, 362, 394], (x, i) => bush(x, 222, 22, i % 2 ? '#5A6244' : '#434B33')),
  box(0, 218, 400, 82, ['#7F7650', '#4F4A34']),
  shape('M118 222V140a82 82 0 0 1 164 0V222z', ['#FFE3B5', '#F6B877']),
  shape('M134 222V142a66 66 0 0 1 132 0V222z', ['#FFF3DC', '#FFCB8E']),
  halo(200, 150, 90, '#FFFFFF', 0.7),
  box(96, 220, 208, 14, ['#D99A66', '#A9623B'], { radius: 3 }),
  place(oudPlayer, 200, 220, 1.1),
  lamps(0, 60, 200, 40, 24, 10),
  lamps(200, 40, 400, 60, 24, 10),
  row([56, 122, 262, 332], (x, i) => place(listener(...guests[(i + 3) % 6]), x, 256, 0.74)),
  row([20, 88, 160, 236, 306, 380], (x, i) => place(listener(...guests[i]), x, 274 + (i % 2) * 6)),
)

/** A lantern that hangs from the upper edge, its ring at 0, 0. */
const lantern =
  line('M0 -40V0', '#FFE3B5', 0.8) +
  halo(0, 13, 22, '#FFD27A', 0.9) +
  shape('M-5 5L0 0L5 5z', '#D4BE97') +
  box(-6, 5, 12, 15, ['#FFE9B8', '#FFB454'], { radius: 2 }) +
  line('M-2 5V20M2 5V20', '#B1865C', 0.8) +
  shape('M-7 20H7L4 24H-4z', '#D4BE97')
/** Lies on a dark banner of the app, so it has no ground of its own. */
const giving = picture(
  356,
  65,
  `<style>@font-face{font-family:Figtree;src:url(data:font/ttf;base64,${typeface()})}</style>` +
    shape('M40 14a19 19 0 1 0 14 32a16 16 0 1 1 -14 -32z', ['#FFF3DC', '#F6C596']) +
    place(lantern, 62, 10, 0.9) +
    place(lantern, 322, 18, 0.9) +
    place(lantern, 296, 6, 0.7) +
    `<g font-family="Figtree" fill="#FFF9EC"><text x="88" y="31" font-size="18">Ramadan Kareem</text><text x="88" y="49" font-size="12" opacity=".85">Give a warm meal to a family nearby</text></g>`,
  { pixels: 1068 },
)

/**
 * Keys are file names. The posts ask for the four .jpg names under '/pictures/', so rename them in
 * both places. The banner is a PNG because JPEG cannot keep its ground transparent.
 */
export const eventPictures = {
  'ramadan.png': giving,
  'sunset-market.jpg': market,
  'national-day.jpg': nationalDay,
  'kids-painting.jpg': painting,
  'garden-concert.jpg': concert,
}
