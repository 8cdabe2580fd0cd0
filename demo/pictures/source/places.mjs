/*
 * Draws six 400 by 300 scenes as SVG markup, from a harbour under a golden sky to a barbecue at
 * dusk. The brush functions return pieces of markup, place sets a piece at a point with a scale
 * and options such as flip or turn, and scene joins the pieces into a picture. Later pieces cover
 * earlier ones, so an argument list runs from the sky through the distance to the foreground, and
 * moving an entry changes what hides what. The scenes are built once, when the module loads.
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
  lounger,
  oval,
  palm,
  parasol,
  place,
  shape,
  sun,
  tower,
  villa,
  water,
} from '../../../assets/drawings/brush.mjs'
import { child, dusk, golden, hazy, kandura, rose, row, scene, sky, sunlit } from './setting.mjs'

/**
 * Hazy towers come before the sunlit ones, which therefore stand in front. The water starts at y
 * 196 and is 104 high, which takes it to the lower edge at 300. Through the index the three palms
 * grow 62, 68 and 74 high, with the middle one flipped.
 */
const marina = scene(
  sky(golden),
  sun(268, 150, 20),
  cloud(170, 62, 80),
  cloud(300, 42, 70),
  tower(8, 196, 34, 96, { ...hazy, seed: 4 }),
  tower(150, 196, 30, 88, { ...hazy, roof: 'arch', seed: 6 }),
  tower(330, 196, 30, 110, { ...hazy, roof: 'slope', seed: 8 }),
  tower(366, 196, 34, 76, { ...hazy, seed: 2 }),
  tower(44, 198, 44, 158, { ...sunlit, roof: 'sail', floors: 13 }),
  tower(94, 198, 48, 128, { ...sunlit, roof: 'arch', floors: 11, seed: 12 }),
  box(30, 184, 156, 14, ['#FFF6E6', '#F0CDA4']),
  row([44, 62, 80, 98, 116, 134, 152], (x) => box(x, 188, 10, 7, '#FFB95C')),
  water(400, 196, 104, ['#FFC08A', '#C99C8A', '#6F9A97', '#4D7C7E'], 268, 5),
  shape('M0 196H214C206 206 190 210 160 212H0z', ['#F3CFA2', '#CF9A6A']),
  row([14, 146, 196], (x, i) => palm(x, 204, 62 + i * 6, { flip: i % 2 === 1 })),
  place(dhow(), 318, 226, 0.6),
  place(dhow(), 226, 214, 0.36, { flip: true }),
  place(dhow('#FFF6E6'), 110, 262, 1),
)

/**
 * The lawn is painted after the houses and the first bushes, so it covers what reaches below y
 * 210. Bush sizes cycle through 11, 14 and 17 by i % 3, while the two greens alternate by i % 2.
 * The path widens from 18 units at the top to 180 at the lower edge, which gives the depth.
 */
const villas = scene(
  sky(rose),
  sun(96, 118, 20),
  cloud(220, 52, 100),
  cloud(60, 36, 60),
  land(400, 300, [150, 128, 146, 120, 140, 132], ['#F2B88A', '#E09C6C']),
  land(400, 300, [166, 158, 170, 150, 162], ['#E9AE7C', '#D08E5C']),
  palm(126, 206, 104),
  palm(392, 210, 120, { flip: true }),
  place(villa('court'), 2, 208, 0.66),
  place(villa('terrace'), 146, 210, 0.72),
  place(villa('cube'), 296, 208, 0.66),
  palm(290, 214, 92),
  row([14, 138, 156, 284, 300, 388], (x, i) =>
    bush(x, 212, 11 + (i % 3) * 3, i % 2 ? ink.leaf : ink.deepLeaf),
  ),
  shape('M0 210H400V300H0z', ['#9BA06C', '#6F7C4E']),
  shape('M188 210H206C196 232 250 246 300 300H120C170 262 190 236 188 210z', ['#FBE3C2', '#E5B98A']),
  row([30, 74, 340, 376], (x, i) => bush(x, 262 + (i % 2) * 16, 16, ink.deepLeaf)),
  place(kandura, 214, 248, 0.7),
  place(child, 228, 250, 0.7),
)

/**
 * The figure sits at about y 0 with its head at negative y, so place can set it by its ground
 * point. The order of the sum matters: the legs lie over the torso and arms, and the hair over the
 * face.
 */
const yogi =
  oval(0, 2, 62, 7, '#7A4630', 0.25) +
  box(-66, -6, 132, 9, ['#8FB0A8', ink.deepSea], { radius: 4 }) +
  shape('M-12 -18C-15 -36 -11 -44 -19 -60C-14 -67 14 -67 19 -60C11 -44 15 -36 12 -18z', [
    '#FF9A3D',
    ink.orange,
  ]) +
  line('M-17 -58L-31 -36L-37 -18M17 -58L31 -36L37 -18', '#C08A66', 6.5) +
  box(-4, -74, 8, 12, '#B37D5B') +
  shape('M-48 -10C-48 -22 -24 -26 0 -17C24 -26 48 -22 48 -10C48 -2 20 -3 0 -8C-20 -3 -48 -2 -48 -10z', [
    '#5B504B',
    ink.grey,
  ]) +
  disc(0, -82, 10.5, '#C08A66') +
  shape('M-11 -81C-12 -98 12 -98 11 -81C7 -88 -7 -88 -11 -81z', '#4A3230') +
  disc(0, -97, 5.5, '#4A3230')
/**
 * The water runs from y 172 to 232 and the beach outline lies between 206 and 222, so the sand
 * overlaps the water and leaves no gap.
 */
const yoga = scene(
  sky(golden),
  sun(200, 136, 46),
  cloud(20, 60, 80),
  cloud(310, 84, 70),
  water(400, 172, 60, ['#FFC08A', '#D9A38A', '#8FAEA4'], 200, 11),
  place(dhow(), 76, 184, 0.34),
  land(400, 300, [214, 206, 216, 222, 210], ['#FBE0BA', '#E6B47E']),
  palm(358, 238, 150, { flip: true }),
  palm(330, 236, 96),
  bush(372, 242, 20, ink.deepLeaf),
  place(yogi, 196, 262, 1.12),
)

/**
 * The pool is two nested shapes, the pale rim first and the water a few units inside it, so both
 * must change together. In the ripple row the value gives x and the index gives y, from 218 down
 * to 218 + 6 × 11 = 284.
 */
const swimming = scene(
  sky(golden),
  sun(80, 92, 18),
  cloud(180, 44, 80),
  tower(300, 170, 36, 120, { ...hazy, roof: 'sail', seed: 21 }),
  tower(342, 170, 40, 84, { ...hazy, roof: 'arch', seed: 5 }),
  palm(30, 176, 92),
  palm(262, 176, 84, { flip: true }),
  place(villa('terrace'), 84, 174, 0.74),
  row([8, 60, 250, 282, 320, 360, 396], (x, i) => bush(x, 178, 18, i % 2 ? ink.leaf : ink.deepLeaf)),
  box(0, 174, 400, 126, ['#FFF1DA', '#F0CFA8']),
  shape('M92 200H308L388 300H12z', '#FFFBF2'),
  shape('M98 205H302L376 300H24z', ['#A9CFC6', '#6FA5A2', '#4D8587']),
  line('M150 205L122 300M200 205V300M250 205L278 300', '#FFFFFF', 1.4, 0.35),
  row([130, 214, 168, 250, 90, 196, 284], (x, i) =>
    line(`M${x} ${218 + i * 11}q8 -4 16 0t16 0`, '#FFFFFF', 1.6, 0.6),
  ),
  place(parasol(['#FF9A3D', ink.orange], '#FFE3BF'), 52, 206, 0.95),
  place(lounger('#FFFFFF'), 22, 206),
  place(parasol(['#F1DDB8', ink.gold], '#FFF9EC'), 350, 206, 0.95),
  place(lounger('#FFFFFF'), 376, 206, 1, { flip: true }),
  oval(238, 262, 24, 10, ['#FF9A3D', ink.orange]),
  oval(238, 260, 11, 4, '#5C9595'),
)

/**
 * The 29 strands stand 9 units apart, from x 74 to 74 + 28 × 9 = 326, which keeps them between the
 * posts at 66 and 334.
 */
const net = Array.from({ length: 29 }, (_, i) => line(`M${74 + i * 9} 186V207`, '#FFFFFF', 0.6, 0.5)).join('')
/**
 * One value draws two strings, an upright at x and a cross string at y = x × 1.5, so 14 gives a
 * cross string at 21. The frame is painted last, over the strings, and its fill of none keeps them
 * visible.
 */
const racket =
  line('M0 34V74', '#7A4A33', 7) +
  line('M-8 24L0 40L8 24', ink.orange, 4) +
  row([-14, -7, 0, 7, 14], (x) => line(`M${x} -24V24M-20 ${x * 1.5}H20`, '#FFFFFF', 0.9, 0.8)) +
  `<ellipse rx="21" ry="28" fill="none" stroke="${ink.orange}" stroke-width="5"/>`
/**
 * The white lines begin with the same path as the court shape, so a change to one needs the same
 * change in the other. The net is built up in order: posts, tinted panel, strands, then the tape
 * from y 184 to 188, which covers the strands' upper ends at 186.
 */
const tennis = scene(
  sky(rose),
  sun(310, 96, 18),
  cloud(60, 50, 90),
  palm(50, 166, 96),
  palm(352, 166, 110, { flip: true }),
  place(villa('cube'), 122, 164, 0.74),
  palm(276, 166, 72),
  row([6, 34, 66, 98, 280, 312, 344, 380], (x, i) => bush(x, 168, 20, i % 2 ? ink.leaf : ink.deepLeaf)),
  box(0, 164, 400, 136, ['#E39A68', '#C9703F']),
  shape('M112 174H288L396 300H4z', ['#8DB3A8', '#4F8583']),
  line(
    'M112 174H288L396 300H4zM128 174L40 300M272 174L360 300M122 184H278M91 232H309M200 184V232',
    '#FFFBF2',
    2,
  ),
  line('M66 210V184M334 210V184', ink.grey, 4),
  box(66, 186, 268, 22, '#3F6B6B', { opacity: 0.45 }),
  net,
  box(66, 184, 268, 4, '#FFFFFF'),
  oval(306, 284, 34, 7, '#2F5A5A', 0.3),
  place(racket, 296, 250, 0.9, { turn: 62 }),
  disc(196, 268, 8, ['#F4E27A', '#D9B93F']),
  line('M190 263q6 5 4 12', '#FFFFFF', 1.2),
)

/**
 * The glow comes before the food, so it shines behind the pieces. A piece runs from x - 5 to x +
 * 7, and its thin pale skewer sticks out 4 units at both ends.
 */
const grill =
  line('M-16 -30L-26 6M16 -30L26 6M0 -28V6', ink.grey, 3.4) +
  shape('M-32 -52H32C32 -32 18 -24 0 -24S-32 -32 -32 -52z', ['#5B504B', '#2F2B29']) +
  box(-35, -56, 70, 5, '#8A7A70', { radius: 2 }) +
  halo(0, -58, 44, '#FF9A3D', 0.8) +
  row(
    [-22, -8, 6, 20],
    (x) => line(`M${x - 5} -60H${x + 7}`, '#8A4A2C', 6) + line(`M${x - 9} -60H${x + 11}`, '#F1DDB8', 1),
  )
/**
 * The two strings of lamps meet at 202, 70, just below the top of the middle post, so moving a
 * post means moving the lamp ends too. The table top starts at y 236, and the two small boxes on
 * it end exactly there: 218 + 18 and 222 + 14.
 */
const bbq = scene(
  sky(dusk),
  halo(330, 170, 150, '#FFC07A', 0.7),
  place(villa('court', { dark: true }), 228, 214, 0.86),
  palm(36, 218, 140, { trunk: '#4A3230', leaf: '#3A332C', shade: '#2F2B29' }),
  palm(214, 214, 92, { trunk: '#4A3230', leaf: '#3A332C', shade: '#2F2B29', flip: true }),
  row([10, 60, 90, 210, 240, 396], (x, i) => bush(x, 218, 20, i % 2 ? '#5A6244' : '#434B33')),
  box(0, 214, 400, 86, ['#8A7A55', '#5B5439']),
  shape('M40 300C60 244 340 244 372 300z', ['#E5B98A', '#C48F63']),
  line('M20 214V78M384 214V78', '#4A3230', 5),
  lamps(20, 82, 202, 70, 26, 8),
  lamps(202, 70, 384, 82, 26, 8),
  line('M202 214V68', '#4A3230', 4),
  line('M116 196c-10 -16 10 -24 0 -42s8 -22 2 -36M128 194c-8 -14 8 -22 0 -36', '#FFFFFF', 4, 0.22),
  place(grill, 120, 264, 1.05),
  line('M226 244L214 278M322 244L334 278', '#6B4030', 5),
  box(206, 236, 136, 8, ['#D99A66', '#A9623B'], { radius: 2 }),
  box(190, 262, 168, 6, ['#C98555', '#8F5234'], { radius: 2 }),
  oval(240, 234, 16, 4, '#FFF9EC'),
  oval(240, 230, 10, 5, ink.leaf),
  box(270, 218, 9, 18, ['#FFD98F', '#F58A2E'], { radius: 2 }),
  box(284, 222, 8, 14, '#FFF3DC', { radius: 2 }),
  oval(316, 234, 15, 4, '#FFF9EC'),
  oval(316, 230, 9, 4, '#D95A00'),
)

/**
 * The first two keys equal the last part of comm_icon in demo/places.ts, so renaming one means
 * changing that path as well.
 */
export const placePictures = {
  'lumira-heights.jpg': marina,
  'tarfa-grove.jpg': villas,
  'yoga.jpg': yoga,
  'swimming.jpg': swimming,
  'tennis-court.jpg': tennis,
  'bbq-area.jpg': bbq,
}
