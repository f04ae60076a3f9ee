import { disc } from './kit/glyph'
import { ink, ramp } from './kit/palette'
import type { Picture } from './kit/picture'
import { stage } from './kit/stage'
import { words } from './kit/words'

const mark = (x: number, y: number, text: string, color: string = ink.text) =>
  `<text x="${x}" y="${y}" font-family="Barlow Semi Condensed SemiBold, Barlow Semi Condensed" font-size="17" fill="${color}" text-anchor="middle">${text}</text>`

/** An arrow head that points right, or down when turned by 90. */
const head = (x: number, y: number, color: string, turn = 0) =>
  `<path transform="translate(${x} ${y}) rotate(${turn})" d="M-7-8 8 0-7 8z" fill="${color}"/>`

/** The small transformer of a meter, clipped around the cable that leaves S1 of the large one, in its direction. */
const mounting: Picture = {
  width: 300,
  height: 300,
  body: `<rect width="300" height="300" fill="#F5F9FF"/>
    <rect x="16" y="66" width="268" height="24" rx="4" fill="#F2A65A"/>
    <path d="M36 78h20M244 78h10" stroke="#fff" stroke-width="3" stroke-linecap="round"/>
    ${head(60, 78, ink.white)}${head(258, 78, ink.white)}
    ${words(24, 54, '母线', { size: 15 })}
    <rect x="98" y="34" width="104" height="88" rx="14" fill="#35507A"/>
    <rect x="112" y="62" width="76" height="32" rx="6" fill="#F2A65A"/>
    <path d="M124 78h42" stroke="#fff" stroke-width="3" stroke-linecap="round"/>${head(172, 78, ink.white)}
    ${mark(122, 55, 'P1', ink.white)}${mark(178, 55, 'P2', ink.white)}
    ${mark(122, 114, 'S1', ink.white)}${mark(178, 114, 'S2', ink.white)}
    <path d="M122 122v126a12 12 0 0 0 12 12h32a12 12 0 0 0 12-12V122" fill="none" stroke="${ink.red}" stroke-width="5"/>
    ${head(122, 146, ink.red, 90)}${head(178, 214, ink.red, -90)}
    <rect x="94" y="168" width="56" height="46" rx="9" fill="#fff" stroke="${ink.blue}" stroke-width="4"/>
    <path d="M94 191h12M138 191h12" stroke="${ink.blue}" stroke-width="3"/>
    <path d="M122 174v22" stroke="${ink.blue}" stroke-width="4" stroke-linecap="round"/>${head(122, 200, ink.blue, 90)}
    <path d="M94 182H74M94 200H74" stroke="${ink.text}" stroke-width="3"/>
    <rect x="22" y="162" width="52" height="58" rx="8" fill="url(#meter)"/>
    <defs><linearGradient id="meter" x1="0" y1="0" x2="1" y2="1"><stop stop-color="${ramp.blue[0]}"/><stop offset="1" stop-color="${ramp.blue[1]}"/></linearGradient></defs>
    ${words(48, 197, '电表', { size: 15, color: ink.white, align: 'middle' })}
    ${words(196, 170, '电流方向', { size: 15, color: ink.red })}
    ${words(196, 192, '与箭头一致', { size: 15, color: ink.blue })}`,
}

export default {
  'meter-input-empty': stage('meter', { width: 160, height: 120 }),
  'meter-example': mounting,
  success: disc('check', { size: 20, colors: ramp.teal }),
  error: disc('x', { size: 20, colors: ramp.red }),
}
