/**
 * Builds the colours, text styles, shadows and corner radius that other modules read from `theme`.
 * The list of font weights also yields the type of a weight, and each text style is put together
 * from a colour name, a size and a weight, so a misspelt colour or weight does not compile.
 */
export const fontWeights = ['Light', 'Regular', 'Medium', 'SemiBold', 'Bold', 'ExtraBold'] as const
type FontWeight = (typeof fontWeights)[number]

/**
 * The weight ends the family name: "Bold" gives `LamaSans-Bold`, and no argument gives
 * `LamaSans-Regular`.
 */
export const getAppFont = (weight: FontWeight = 'Regular') => ({ fontFamily: `LamaSans-${weight}` })

/**
 * Some names share a value, such as `secondary`, `black` and `blue`; changing one leaves the
 * others as they are.
 */
const colors = {
  primary: '#EF6A00',
  secondary: '#3D3936',
  transparent: 'rgba(52, 52, 52, 0.8)',
  white: '#fff',
  black: '#3D3936',
  gray: '#4d4a4d',
  grey3: '#333333',
  green: '#0F9E3F',
  yellow: '#D4BE97',
  red: '#D60A0A',
  lightRed: '#fdf1f7',
  lightGray: '#c9c9c9',
  lightGray1: '#F5F5F5',
  lightGray2: '#898989',
  lightGray3: '#B3B3B3',
  lightGray4: '#cfcfcf',
  lightGray6: '#8d8d8d',
  blackTransparent: 'rgba(0, 0, 0, 0.5)',
  lightShade: 'rgba(0,0,0,0.35)',
  darkShade: 'rgba(0,0,0,0.75)',
  backgroundColor: '#FFF9EC',
  borderColor: '#E3DEDB',
  lightGrey7: '#474b5c',
  lightGrey8: '#9f9f9f',
  lightGray9: '#eeeeee',
  blue: '#3D3936',
  linkColor: '#3366BB',
  black2: '#3c3c3c',
  lightGreen: '#80B4BB',
  metalicGold: '#B1865c',
} as const

/**
 * Takes the name of a colour, not its value: ('black', 14, 'Regular') gives a `c` of "#3D3936", an
 * `s` of 14 and the regular font family.
 */
const textStyle = (color: keyof typeof colors, size: number, weight: FontWeight) => ({
  c: colors[color],
  s: size,
  ...getAppFont(weight),
})

/**
 * In the two shadows, `elevation` is what Android draws from, while iOS uses the offset, opacity
 * and radius, so a change of depth has to touch both.
 */
export const theme = {
  colors,
  typography: {
    heading: textStyle('lightGray3', 20, 'Bold'),
    subHeading: textStyle('lightGray3', 18, 'SemiBold'),
    title: textStyle('gray', 16, 'Medium'),
    subTitle: textStyle('lightGray2', 14, 'Regular'),
    headH1: textStyle('black', 40, 'ExtraBold'),
    headH2: { ...textStyle('black', 34, 'ExtraBold'), w: '600' },
    headH3: textStyle('black', 30, 'Bold'),
    headH4: textStyle('black', 24, 'Bold'),
    headH5: textStyle('black', 18, 'Medium'),
    headH6: textStyle('black', 16, 'Regular'),
    body: textStyle('black', 14, 'Regular'),
    body2: textStyle('black', 12, 'Regular'),
    body3: textStyle('black', 11, 'Light'),
    caption: textStyle('black', 10, 'Light'),
  },
  cardShadow: {
    shadowColor: '#000',
    shadowOffset: { width: 0, height: 4 },
    shadowOpacity: 0.15,
    shadowRadius: 5,
    elevation: 6,
  },
  topBarShadow: {
    shadowColor: '#000',
    shadowOffset: { width: 0, height: 5 },
    shadowOpacity: 0.16,
    shadowRadius: 6.27,
    elevation: 10,
  },
  borderRadius: 3,
} as const
