/** Whether the two letters of a country's code can show as its flag: then they are no wider than one of them. */
export function drawsFlags() {
  const pen = document.createElement('canvas').getContext('2d')!
  return pen.measureText('🇦🇪').width < 1.5 * pen.measureText('🇦').width
}
