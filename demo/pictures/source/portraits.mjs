/*
 * Draws three round portraits of 256 by 256, layer over layer. portrait joins its drawings and
 * hands them to roundel with the ground colours, and shoulders supplies the robe and neck that the
 * three figures share.
 */
import { box, ink, line, oval, picture, roundel, shape } from '../../../assets/drawings/brush.mjs'

/**
 * The neck spans y 140 to 186, so it laps over the robe, which begins at 178, and reaches up under
 * the face painted later.
 */
const shoulders = (robe) =>
  shape('M34 270C34 202 76 178 128 178S222 202 222 270z', robe) +
  box(110, 140, 36, 46, '#B37D5B', { radius: 14 })
const portrait = (ground, ...drawings) => picture(256, 256, roundel(ground, drawings.join('')))

/**
 * Cloth or hair that hangs behind the head comes before shoulders in the list, and what lies over
 * the face comes after its oval.
 */
export const portraitPictures = {
  'tenant.png': portrait(
    ['#CFE0D8', '#8FB0A8'],
    shape('M74 190C66 120 70 50 128 48S190 120 182 190z', ['#FFFFFF', '#EADCCB']),
    shoulders(['#FFFFFF', '#EFE2D2']),
    oval(128, 112, 35, 42, '#C08A66'),
    shape('M93 116C94 152 108 160 128 160S162 152 163 116C158 136 146 134 128 134S98 136 93 116z', '#3A2A26'),
    shape('M84 108C84 62 100 50 128 50S172 62 172 108C160 84 96 84 84 108z', '#FFFFFF'),
    line('M88 76C104 62 152 62 168 76M88 84C104 70 152 70 168 84', ink.grey, 4.6),
  ),
  'owner.png': portrait(
    ['#FFE3BF', '#F9BE85'],
    shape('M76 200C60 130 70 52 128 50S196 130 180 200z', ['#5B3A2A', '#3F2A22']),
    shoulders(['#FF9A3D', ink.orange]),
    oval(128, 114, 33, 40, '#D9A27E'),
    shape('M92 120C88 74 108 60 134 62C158 64 168 84 164 120C156 106 150 92 142 84C130 98 106 104 92 120z', [
      '#5B3A2A',
      '#4A3026',
    ]),
  ),
  'manager.png': portrait(
    ['#F4E6C9', ink.gold],
    shoulders([ink.grey, '#2B2726']),
    shape('M100 180L128 232L156 180C146 172 110 172 100 180z', '#FFFFFF'),
    shape('M121 186H135L139 236L128 250L117 236z', ink.orange),
    oval(128, 112, 34, 42, '#B37D5B'),
    shape(
      'M92 108C86 64 108 52 132 54C160 54 170 76 164 108C160 96 158 90 154 84C138 88 114 88 102 82C96 90 94 98 92 108z',
      '#2F2422',
    ),
  ),
}
