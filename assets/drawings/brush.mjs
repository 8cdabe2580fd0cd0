// The shapes all drawings are made of. A fill is one colour, or a list of colours from top to bottom.

export const ink = {
  orange: '#EF6A00',
  grey: '#3D3936',
  gold: '#D4BE97',
  cream: '#FFF9EC',
  border: '#E3DEDB',
  metal: '#B1865C',
  glow: '#FFC869',
  leaf: '#7D8A5C',
  deepLeaf: '#56643F',
  sea: '#7FA7A2',
  deepSea: '#4D7C7E',
}

/**
 * Keeps one decimal: 3.14 becomes 3.1, and anything nearer to zero than 0.05 is lost.
 */
const round = (value) => Math.round(value * 10) / 10
const between = (from, to, share) => from + (to - from) * share

/** The same numbers between 0 and 1 at every run, so that a drawing never changes by itself. */
export const chance = (seed) => () => {
  // The Lehmer generator with the modulus 2^31 - 1. The products stay far below 2^53, so they are
  // exact. The state must not be 0, or it would stay 0 for good.
  seed = (seed * 16807) % 2147483647
  // The last four digits make the share, from 0 to 0.9999: seed 7 gives 117649 and so 0.7649.
  return (seed % 10000) / 10000
}

/**
 * Counts through all drawings, for gradients and clips alike, so that shapes joined in one SVG
 * never take each other's paint. The ids therefore depend on the order in which things are drawn.
 */
let washes = 0
/**
 * Returns the definition to write before the shape and the paint to fill it with. One colour needs
 * no definition, so the first is empty then.
 */
const wash = (fill, across) => {
  if (!Array.isArray(fill)) return ['', fill]
  const id = `wash${washes++}`
  // A list needs at least two colours, since the last index is the divisor. Six colours stand 20
  // per cent apart.
  const stops = fill.map(
    (colour, i) => `<stop offset="${round((i / (fill.length - 1)) * 100)}%" stop-color="${colour}"/>`,
  )
  // Without other units a gradient spans the box around the shape it fills, so the same colours
  // fit any size.
  return [
    `<linearGradient id="${id}" x2="${across ? 1 : 0}" y2="${across ? 0 : 1}">${stops.join('')}</linearGradient>`,
    `url(#${id})`,
  ]
}

export const shape = (d, fill, { across = false, opacity = 1 } = {}) => {
  const [gradient, paint] = wash(fill, across)
  return `${gradient}<path d="${d}" fill="${paint}" opacity="${opacity}"/>`
}

/**
 * Takes one colour only: a list would not become a gradient here.
 */
export const line = (d, colour, width, opacity = 1) =>
  `<path d="${d}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round" opacity="${opacity}"/>`

export const box = (x, y, width, height, fill, { radius = 0, across = false, opacity = 1 } = {}) => {
  const [gradient, paint] = wash(fill, across)
  return `${gradient}<rect x="${round(x)}" y="${round(y)}" width="${round(width)}" height="${round(height)}" rx="${radius}" fill="${paint}" opacity="${opacity}"/>`
}

export const disc = (x, y, radius, fill, opacity = 1) => {
  const [gradient, paint] = wash(fill)
  return `${gradient}<circle cx="${round(x)}" cy="${round(y)}" r="${radius}" fill="${paint}" opacity="${opacity}"/>`
}

export const oval = (x, y, rx, ry, fill, opacity = 1) => {
  const [gradient, paint] = wash(fill)
  return `${gradient}<ellipse cx="${round(x)}" cy="${round(y)}" rx="${rx}" ry="${ry}" fill="${paint}" opacity="${opacity}"/>`
}

/**
 * SVG applies these from right to left: the drawing is scaled and mirrored, then turned, then
 * moved. All of it happens about the drawing's own (0, 0), so a flipped one extends to the other
 * side of x: a lounger from -16 to 44, flipped at 290 with scale 1.5, covers 224 to 314.
 */
export const place = (drawing, x, y, scale = 1, { flip = false, turn = 0 } = {}) =>
  `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${flip ? -scale : scale} ${scale})">${drawing}</g>`

/** A light that fades out in all directions. */
export const halo = (x, y, radius, colour, strength = 0.8) => {
  // `wash` makes only straight gradients of opaque colours, so this one is written out, with an id
  // from the same counter. At 0.45 of the radius 35 per cent of the strength is left: 0.8 falls to
  // 0.28.
  const id = `wash${washes++}`
  return `<radialGradient id="${id}"><stop stop-color="${colour}" stop-opacity="${strength}"/><stop offset=".45" stop-color="${colour}" stop-opacity="${strength * 0.35}"/><stop offset="1" stop-color="${colour}" stop-opacity="0"/></radialGradient><circle cx="${x}" cy="${y}" r="${radius}" fill="url(#${id})"/>`
}

/**
 * The glow reaches five times as far as the disc, and comes first so that it lies behind it.
 */
export const sun = (x, y, radius) =>
  halo(x, y, radius * 5, '#FFF3D6', 0.9) + disc(x, y, radius, ['#FFFDF4', '#FFE9BF'])

/**
 * Two bars, the upper one half as wide. It is raised by less than its thickness, so they overlap
 * in a thin band that looks denser, as each has its own opacity.
 */
export const cloud = (x, y, width, colour = '#FFFFFF', opacity = 0.45) =>
  box(x, y, width, width * 0.07, colour, { radius: width * 0.035, opacity }) +
  box(x + width * 0.28, y - width * 0.055, width * 0.5, width * 0.07, colour, {
    radius: width * 0.035,
    opacity,
  })

/** Land with a soft skyline through the given heights, closed at the floor. */
export const land = (width, floor, heights, fill, options) => {
  // Needs two heights or more. Six across 390 stand 78 apart.
  const step = width / (heights.length - 1)
  // The first height is cut off, so `heights[i]` is where a piece starts and `y` where it ends.
  // Both control points lie halfway across, level with the two ends, which makes the line flat at
  // each height and joins the pieces without a kink.
  const curve = heights.slice(1).map((y, i) => {
    const x = step * i
    return `C${round(x + step / 2)} ${heights[i]} ${round(x + step / 2)} ${y} ${round(x + step)} ${y}`
  })
  return shape(`M0 ${heights[0]}${curve.join('')}V${floor}H0z`, fill, options)
}

/** Water with the light of the sun lying on it in strips. */
export const water = (width, y, height, fill, sunX, seed = 7) => {
  // Each strip draws twice, first for its length and then for its place. Another draw in between
  // would change all strips after it.
  const next = chance(seed)
  const strips = Array.from({ length: 16 }, (_, i) => {
    // The middle of the strip's share of the height, from about 0.03 at the horizon to 0.97 at the
    // front. Towards the front the strips get longer, thicker and fainter and stray further from
    // the sun's x.
    const depth = (i + 0.5) / 16
    const length = between(width * 0.05, width * 0.2, next()) * (0.5 + depth)
    const x = sunX + (next() - 0.5) * width * 0.16 * (0.6 + depth) - length / 2
    return box(x, y + height * depth, length, 1 + height * 0.012 * (1 + depth), '#FFF1D2', {
      radius: 2,
      opacity: 0.6 - depth * 0.4,
    })
  })
  return box(0, y, width, height, fill) + strips.join('')
}

/**
 * The angle is in radians, counted anticlockwise from the right; the sine is negated because y
 * grows downwards.
 */
const frond = (angle, length, fill) => {
  const side = Math.cos(angle) < 0 ? -1 : 1
  // A straight line plus a droop that grows with the square of the way along it: at the tip it has
  // sunk by 0.62 of the length.
  const rib = (t) => [Math.cos(angle) * length * t, -Math.sin(angle) * length * t + length * 0.62 * t * t]
  const leaflets = 11
  // The tip of a leaflet, below the rib and a little outwards. The sine makes leaflets longest
  // near the middle of the frond and short at both ends.
  const hang = (t, share) => {
    const reach = length * 0.34 * Math.sin(Math.PI * (0.1 + 0.84 * t)) * share
    const [x, y] = rib(t)
    return [x + side * reach * 0.3, y + reach]
  }
  const points = []
  // The outline runs out along the rib and comes back through the leaflets, a long tip and a short
  // notch in turn, which gives the ragged lower edge.
  for (let i = 0; i <= leaflets; i++) points.push(rib(i / leaflets))
  for (let i = leaflets; i > 0; i--) points.push(hang(i / leaflets, 1), hang((i - 0.55) / leaflets, 0.45))
  return shape(`M${points.map(([x, y]) => `${round(x)} ${round(y)}`).join('L')}z`, fill)
}

/**
 * Angle in degrees, share of the length, and 1 for a frond in the shade colour. The shaded ones
 * come first, so that the others are painted over them.
 */
const fronds = [
  [172, 0.86, 1],
  [8, 0.86, 1],
  [146, 1, 1],
  [34, 1, 1],
  [200, 0.62, 0],
  [-20, 0.62, 0],
  [118, 0.94, 0],
  [62, 0.94, 0],
  [90, 0.7, 0],
]

/** A date palm whose foot stands at (x, y). */
export const palm = (
  x,
  y,
  height,
  { trunk = '#7A4A33', leaf = '#6C6A3E', shade = '#504F33', lean = 0.08, flip = false } = {},
) => {
  // The trunk is drawn from a foot at (0, 0): a height of 100 puts its top at (8, -100), 8.4 wide
  // below and about 4.5 above. The crown is moved to the same point, and a flip about the foot
  // makes the palm lean left.
  const top = [height * lean, -height]
  const thick = height * 0.028
  const stem = `M${-thick * 1.5} 0C${-thick} ${-height * 0.4} ${top[0] - thick * 1.4} ${-height * 0.7} ${top[0] - thick * 0.8} ${top[1]}H${top[0] + thick * 0.8}C${top[0] - thick * 0.1} ${-height * 0.65} ${thick} ${-height * 0.4} ${thick * 1.5} 0z`
  const crown = fronds.map(([angle, length, back]) =>
    frond((angle * Math.PI) / 180, height * 0.4 * length, back ? shade : leaf),
  )
  return place(shape(stem, trunk) + place(crown.join(''), round(top[0]), round(top[1])), x, y, 1, { flip })
}

/**
 * Three arcs whose steps across add up to twice the size and whose steps up and down cancel out,
 * so the bush ends level with its start and closes with a flat foot.
 */
export const bush = (x, y, size, fill = ink.leaf) =>
  shape(
    `M${x - size} ${y}a${size * 0.45} ${size * 0.45} 0 0 1 ${size * 0.4} ${-size * 0.5}a${size * 0.55} ${size * 0.6} 0 0 1 ${size} ${-size * 0.1}a${size * 0.4} ${size * 0.45} 0 0 1 ${size * 0.6} ${size * 0.6}z`,
    fill,
  )

/**
 * Each roof starts at the left edge and ends at x = w, since the tower goes on from there down its
 * right side. A sail starts 1.5 widths down, so its tower must be taller than that.
 */
const roofs = {
  flat: (w) => `M0 0H${w}`,
  arch: (w) => `M0 ${w / 2}A${w / 2} ${w / 2} 0 0 1 ${w} ${w / 2}`,
  sail: (w) => `M0 ${w * 1.5}C${w * 0.1} ${w * 0.7} ${w * 0.5} ${w * 0.15} ${w} 0`,
  slope: (w) => `M0 ${w * 0.4}L${w} 0`,
}

/** A tower whose left foot stands at (x, base); its floors show as fine lines, some windows are lit. */
export const tower = (
  x,
  base,
  width,
  height,
  {
    roof = 'flat',
    fill = ['#FFE3BF', '#E9A878'],
    shade = '#B56F49',
    lit = '#FFF0C9',
    floors = 9,
    seed = 3,
  } = {},
) => {
  // Adding 13 keeps seed 0 from giving `chance` the state 0, in which it would stick.
  const next = chance(seed * 7919 + 13)
  const outline = `${roofs[roof](width)}V${height}H0z`
  const clip = `wash${washes++}`
  // Floors are never closer than 5: with nine of them a height of 126 gives 5.8, while 92 would
  // give 4.3 and gets 5. A low tower thus shows fewer lines than `floors` suggests.
  const gap = Math.max(5, height / (floors * 2.4))
  let rows = ''
  for (let y = gap * 1.6; y < height - gap; y += gap) {
    rows += box(0, y, width, gap * 0.34, shade, { opacity: 0.28 })
    // A number is drawn for each window, lit or not, and about 28 in 100 are lit. The four columns
    // end at 0.66 of the width, clear of the shaded side that starts at 0.72.
    for (let column = 0; column < 4; column++) {
      if (next() > 0.72)
        rows += box(width * (0.1 + column * 0.15), y, width * 0.11, gap * 0.5, lit, { opacity: 0.95 })
    }
  }
  const side = box(width * 0.72, 0, width * 0.28, height, shade, { opacity: 0.42 })
  // Lines, windows and the shaded side are plain boxes, so the clip cuts them to the roof's
  // outline. Inside, y = 0 is the top, hence the move to base - height.
  return place(
    `<clipPath id="${clip}"><path d="${outline}"/></clipPath>${shape(outline, fill)}<g clip-path="url(#${clip})">${rows}${side}</g>`,
    x,
    base - height,
  )
}

const wall = {
  light: ['#FFF6E6', '#FBDDB8'],
  warm: ['#F8D9B2', '#EDBB8C'],
  shade: ['#D9A27A', '#C48760'],
  slab: '#FFFBF2',
  dark: '#7B5342',
  door: '#A9623B',
}
const pane = (x, y, w, h) =>
  box(x, y, w, h, ['#FFD98F', '#FFB24D']) + box(x + w / 2 - 0.6, y, 1.2, h, wall.dark, { opacity: 0.5 })
/**
 * Each slat fills half of its step, so 7 slats on 26 are about 1.9 wide with gaps just as wide.
 */
const slats = (x, y, w, h, count) =>
  Array.from({ length: count }, (_, i) =>
    box(x + (w / count) * i, y, w / count / 2, h, wall.door, { opacity: 0.8 }),
  ).join('')

/** Low houses on a 200 wide plot, standing on y = 0: first their walls, then what shines when the evening comes. */
const walls = {
  terrace:
    box(30, -98, 98, 50, wall.light) +
    box(128, -98, 22, 50, wall.shade) +
    box(26, -102, 128, 5, wall.slab) +
    slats(92, -88, 26, 40, 7) +
    box(8, -48, 132, 48, wall.warm) +
    box(140, -48, 44, 48, wall.shade) +
    box(2, -52, 188, 5, wall.slab) +
    shape('M62 0V-24a12 12 0 0 1 24 0V0z', wall.door),
  court:
    box(128, -128, 34, 128, wall.light) +
    box(150, -128, 12, 128, wall.shade) +
    box(124, -132, 42, 5, wall.slab) +
    line('M134 -118V-92M140 -118V-92M146 -118V-92', wall.dark, 2.4, 0.7) +
    box(14, -62, 118, 62, wall.light) +
    box(162, -44, 30, 44, wall.shade) +
    box(8, -66, 122, 5, wall.slab) +
    box(160, -48, 36, 5, wall.slab) +
    shape('M136 0V-22a9 9 0 0 1 18 0V0z', wall.door),
  cube:
    box(60, -92, 90, 44, wall.warm) +
    box(150, -92, 24, 44, wall.shade) +
    box(56, -96, 122, 5, wall.slab) +
    box(20, -48, 100, 48, wall.light) +
    box(120, -48, 54, 48, wall.shade) +
    box(12, -52, 168, 5, wall.slab) +
    slats(30, -46, 30, 46, 8) +
    shape('M136 0V-30H154V0z', wall.door),
}
/**
 * Needs the same kinds and plot coordinates as `walls`. Kept apart, the lights can be laid over
 * walls that have been darkened.
 */
export const villaLights = {
  terrace: pane(44, -86, 34, 30) + pane(18, -36, 30, 24) + pane(100, -36, 28, 36) + pane(150, -36, 24, 20),
  court: [26, 56, 86]
    .map((x) => shape(`M${x} -14V-36a10 10 0 0 1 20 0V-14z`, ['#FFD98F', '#FFB24D']))
    .join(''),
  cube: pane(74, -82, 60, 22) + pane(72, -36, 36, 36),
}
/**
 * Keeps 0.6 of the red, 0.42 of the green and 0.4 of the blue: #FFFBF2 becomes about #996961.
 * Filters reckon in linear light unless told otherwise, which would give other colours.
 */
const night =
  '<filter id="night" color-interpolation-filters="sRGB"><feColorMatrix values=".6 0 0 0 0 0 .42 0 0 0 0 0 .4 0 0 0 0 0 1 0"/></filter>'
/**
 * The lights stand outside the filtered group and so keep their full colour at night.
 */
export const villa = (kind, { dark = false } = {}) =>
  (dark ? `${night}<g filter="url(#night)">${walls[kind]}</g>` : walls[kind]) + villaLights[kind]

/**
 * The origin is the top of the left leg; the feet stand 10 lower, to be allowed for when placing
 * it on the ground.
 */
export const lounger = (cloth) =>
  line('M0 0V10M40 0V10', '#7A4A33', 2.4) + shape('M-2 -2H44V3H-2zM-2 -2L-16 -18L-12 -20L4 -2z', cloth)

export const parasol = (cloth, stripe) =>
  line('M0 0V-60', '#7A4A33', 2.6) +
  shape('M-34 -50C-30 -78 30 -78 34 -50z', cloth) +
  shape('M-12 -50C-12 -72 -4 -72 0 -72S12 -72 12 -50z', stripe)

/** A boat under two leaf-shaped sails, afloat at (0, 0). */
export const dhow = (hull = '#6B4030', sail = ['#FFFBF0', '#FFDDAE']) =>
  shape('M-2 -6C-4 -34 10 -56 34 -66C36 -40 26 -18 2 -6z', sail) +
  shape('M-6 -6C-22 -12 -26 -28 -20 -44C-8 -34 -4 -20 -6 -6z', sail) +
  shape('M-32 -5C-20 0 20 -1 38 -9C34 2 26 7 18 7H-18C-26 7 -30 2 -32 -5z', hull)

/** Small lamps on a wire that hangs between two points. */
export const lamps = (x1, y1, x2, y2, sag, count, size = 3, colours = ['#FFE3A0']) => {
  const bulbs = Array.from({ length: count }, (_, i) => {
    const t = (i + 0.5) / count
    const x = between(x1, x2, t)
    // The same curve as the wire's: a control point 2 * sag below the middle gives 4 * sag * t *
    // (1 - t), at most `sag` halfway. Change one and the lamps leave the wire.
    const y = between(y1, y2, t) + 4 * sag * t * (1 - t)
    return halo(round(x), round(y), size * 4, '#FFD27A', 0.55) + disc(x, y, size, colours[i % colours.length])
  })
  return (
    line(`M${x1} ${y1}Q${(x1 + x2) / 2} ${(y1 + y2) / 2 + sag * 2} ${x2} ${y2}`, ink.grey, 1, 0.6) +
    bulbs.join('')
  )
}

/** A round portrait in a 256 by 256 box. */
export const roundel = (ground, drawing) =>
  `<clipPath id="round"><circle cx="128" cy="128" r="128"/></clipPath><g clip-path="url(#round)">${box(0, 0, 256, 256, ground)}${drawing}</g>`

/**
 * The view box keeps the drawing's own units, while `pixels` sets the width of the result and the
 * height follows: 390 by 844 at 1170 gives 2532.
 */
export const picture = (width, height, drawing, { pixels = width, quality } = {}) => ({
  width: pixels,
  height: Math.round((pixels * height) / width),
  quality,
  svg: `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}">${drawing}</svg>`,
})
