/*
 * Composes the app's scenery as SVG text from the shapes of the brush, all of it when the module
 * is loaded. Strings are joined from back to front, since what comes later in an SVG is painted
 * over what came before. The coast is drawn once with its horizon at y = 0, and each picture that
 * shows it moves it to its own horizon. The result maps file names to a pixel size, an optional
 * quality and the SVG text.
 */
import {
  box,
  bush,
  cloud,
  dhow,
  disc,
  halo,
  ink,
  land,
  lounger,
  palm,
  parasol,
  picture,
  place,
  roundel,
  shape,
  sun,
  tower,
  villa,
  villaLights,
  water,
} from './brush.mjs'

/**
 * From the top of the sky to its foot; five colours get stops at 0, 25, 50, 75 and 100 per cent of
 * the box they fill.
 */
const evening = ['#FFF9EC', '#FFF1D8', '#FFDDB0', '#FFBF82', '#FFA660']
/**
 * Spread first into a tower's options, so that roof and seed are added to it while the lit windows
 * keep their default colour.
 */
const far = { fill: ['#FFD3A0', '#F9B27A'], shade: '#DC8A58' }

/** Towers by the sea, villas among palms, and dunes in front: 390 wide, the horizon at y = 0. */
const shore =
  tower(40, 0, 26, 92, { ...far, roof: 'arch' }) +
  tower(72, 0, 22, 126, { ...far, roof: 'sail', seed: 5 }) +
  tower(100, 0, 30, 74, { ...far, seed: 9 }) +
  tower(288, 0, 24, 104, { ...far, roof: 'slope', seed: 11 }) +
  tower(318, 0, 30, 66, { ...far, roof: 'arch', seed: 17 }) +
  water(390, 0, 70, ['#FFC48C', '#D9A285', '#8FA79C'], 205) +
  place(dhow(), 228, 20, 0.36) +
  place(dhow(), 160, 12, 0.24, { flip: true }) +
  land(390, 300, [52, 40, 50, 62, 48, 34], ['#F3C793', '#E0A368']) +
  palm(24, 92, 92) +
  place(villa('terrace'), 34, 96, 0.62) +
  palm(170, 96, 70, { flip: true }) +
  place(villa('court'), 176, 92, 0.62) +
  place(villa('cube'), 300, 88, 0.62) +
  palm(300, 92, 100, { flip: true }) +
  [18, 60, 150, 168, 290, 306]
    .map((x, i) => bush(x, 98, 9 + (i % 3) * 3, i % 2 ? ink.leaf : ink.deepLeaf))
    .join('') +
  land(390, 800, [86, 104, 92, 108, 96, 84], ['#E8A86C', '#C97F48', '#A65B36', '#A65B36']) +
  land(390, 800, [140, 122, 138, 126, 146, 150], ['#B5673A', '#B5673A', '#7A4630'])
/**
 * Position and scale repeat those of the villas in `shore`, so a villa that moves there has to
 * move here too. Both need the same offset in a picture: the header places them at y = 146.
 */
const lightsAshore =
  [
    [62, 76],
    [214, 76],
    [340, 72],
  ]
    .map(([x, y]) => halo(x, y, 62, '#FFAE55', 0.55))
    .join('') +
  place(villaLights.terrace, 34, 96, 0.62) +
  place(villaLights.court, 176, 92, 0.62) +
  place(villaLights.cube, 300, 88, 0.62)

/**
 * Multiplying darkens each channel of what is already painted: a sky of #FFC58A under #6A5560
 * becomes about #6A4234. What has to shine, such as the lamps and windows ashore, must be drawn
 * after it.
 */
const dusk = (width, height, colours) =>
  `<g style="mix-blend-mode:multiply">${box(0, 0, width, height, colours)}</g>`

/** Small drawings for an empty page or an outcome share this ground: a dune, a bush and a low sun. */
const vignette = (subject) =>
  picture(
    240,
    180,
    disc(168, 62, 34, ['#FFE3B5', '#FFF3DC']) +
      shape('M14 150C40 118 78 126 112 134C150 142 186 112 228 150V156H14z', ['#F7DDB8', '#FBEBD2']) +
      subject +
      shape('M6 150C60 138 160 160 234 148C236 156 220 160 120 160S0 158 6 150z', ['#E9C08F', '#DDA974']),
    { pixels: 480 },
  )

/**
 * The sheet is centred on (0, 0), so that a turn spins it about its middle. Marks use the same
 * coordinates, from -34 to 34 across and from -46 to 46 down.
 */
const paper = (x, y, turn, fill, marks) =>
  place(box(-34, -46, 68, 92, fill, { radius: 8 }) + marks, x, y, 1, { turn })
/**
 * A bar starts 3 above the centre of its dot and is 6 high, which lines the two up.
 */
const rows = [-22, -2, 18]
  .map((y) => disc(-20, y, 5, '#FFD3A0') + box(-9, y - 3, 32, 6, ink.border, { radius: 3 }))
  .join('')

/**
 * The offset of the shore is the horizon, and the sun is set just above it: at sign-in it ends at
 * 272 + 24 = 296, over a horizon at 300. Its x stays 205, where the water of the shore has its
 * strips of light. The dunes reach far below the picture and are cut off by its edge.
 */
export const appPictures = {
  'signin.jpg': picture(
    390,
    460,
    box(0, 0, 390, 460, evening) +
      cloud(34, 150, 84) +
      cloud(280, 112, 74) +
      sun(205, 272, 24) +
      place(shore, 0, 300),
    { pixels: 1170 },
  ),
  'splash-scene.jpg': picture(
    390,
    844,
    box(0, 0, 390, 700, evening) +
      cloud(30, 470, 90) +
      cloud(262, 230, 84) +
      cloud(250, 516, 60) +
      sun(205, 632, 26) +
      place(shore, 0, 664),
    { pixels: 1170, quality: 78 },
  ),
  'header.jpg': picture(
    390,
    300,
    box(0, 0, 390, 300, ['#FFC58A', '#FFB873', '#FFA357']) +
      sun(205, 120, 20) +
      place(shore, 0, 146) +
      dusk(390, 300, ['#6A5560', '#96706C', '#C08A70', '#7C625F', '#4F4344', '#453B3B']) +
      halo(205, 120, 110, '#FFB566', 0.75) +
      place(lightsAshore, 0, 146),
    { pixels: 1170 },
  ),
  'placeholder-community.jpg': picture(
    400,
    300,
    box(0, 0, 400, 300, ['#FFF9EC', '#FFEBCB', '#FFDDB0']) +
      sun(290, 110, 22) +
      cloud(60, 80, 80) +
      tower(92, 210, 34, 120, { ...far, roof: 'sail' }) +
      tower(132, 210, 40, 84, { ...far, roof: 'arch', seed: 8 }) +
      land(400, 300, [206, 190, 204, 196, 186], ['#F6D3A4', '#EBB67E']) +
      place(villa('terrace'), 176, 228, 0.8) +
      palm(168, 232, 110) +
      palm(350, 230, 84, { flip: true }) +
      bush(190, 232, 14) +
      bush(330, 232, 16, ink.deepLeaf) +
      land(400, 300, [236, 226, 240, 228, 238], ['#EDB67F', '#D99760']),
    { pixels: 960 },
  ),
  'placeholder-offer.jpg': picture(
    400,
    300,
    box(0, 0, 400, 300, ['#FFF9EC', '#FFEBCB', '#FFDDB0']) +
      sun(120, 122, 22) +
      cloud(250, 70, 80) +
      water(400, 172, 50, ['#FFD3A4', '#E3BC9C', '#A9C2B5'], 120, 4) +
      place(dhow('#A9623B'), 62, 188, 0.5) +
      land(400, 300, [212, 204, 212, 202, 208], ['#FBE3C2', '#EBB67E']) +
      palm(338, 240, 140, { flip: true }) +
      bush(350, 242, 18) +
      bush(322, 242, 12, ink.deepLeaf) +
      place(parasol(['#FF9A3D', ink.orange], '#FFE3BF'), 214, 250, 1.7) +
      place(lounger('#FFFFFF'), 150, 244, 1.5) +
      place(lounger('#FFFFFF'), 290, 244, 1.5, { flip: true }),
    { pixels: 960 },
  ),
  'default-user.png': picture(
    256,
    256,
    roundel(
      ['#FFE9C9', '#F6CD97'],
      shape('M36 270C36 196 78 166 128 166S220 196 220 270z', ['#F58A2E', ink.orange]) +
        disc(128, 104, 44, ink.cream),
    ),
  ),
  'empty-list.png': vignette(
    palm(52, 146, 84) +
      paper(112, 92, -9, ['#F3D2A2', '#E9C08F'], '') +
      paper(134, 92, 4, ['#FFF6E6', '#FFEACB'], rows) +
      bush(196, 150, 15),
  ),
}
