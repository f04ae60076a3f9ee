import brand from './brand'
import { disc, glyph } from './kit/glyph'
import { ink, ramp } from './kit/palette'
import { type Picture, scaled } from './kit/picture'
import { stage } from './kit/stage'

const backArrow = (color: string): Picture => ({
  width: 9,
  height: 18,
  body: `<path d="M8 1.5 1.25 9 8 16.5" fill="none" stroke="${color}" stroke-width="1.75" stroke-linecap="round" stroke-linejoin="round"/>`,
})

const tick = `<path d="m2.75 6.2 2.3 2.3L9.4 3.7" fill="none" stroke="${ink.blue}" stroke-width="1.4" stroke-linecap="round" stroke-linejoin="round"/>`

const dottedLine = (width: number): Picture => ({
  width,
  height: 1,
  body: `<path d="M0 .5h${width}" stroke="#DEDEE2" stroke-dasharray="3 3"/>`,
})

const knob: Picture = {
  width: 30,
  height: 30,
  body: `<circle cx="15" cy="15.5" r="10" fill="${ink.blue}" fill-opacity=".16"/><circle cx="15" cy="15" r="8" fill="#fff"/><circle cx="15" cy="15" r="5" fill="${ink.blue}"/>`,
}

export default {
  'icon-back': backArrow(ink.text),
  'icon-white-back': backArrow(ink.white),
  'icon-close': {
    width: 15,
    height: 15,
    body: `<path d="M2 2 13 13 M13 2 2 13" fill="none" stroke="${ink.faint}" stroke-width="1.5" stroke-linecap="round"/>`,
  },
  'icon-ok': glyph('circle-check', { size: 28, color: ink.white, stroke: 2 }),
  'icon-warning': glyph('circle-alert', { size: 28, color: ink.white, stroke: 2 }),
  'filter-img': glyph('funnel', { size: 16, color: ink.soft }),
  'icon-right-arrow': glyph('chevron-right', { size: 16, color: ink.faint }),
  'icon-arrow-up': glyph('chevron-up', { size: 13, color: ink.faint }),
  'icon-arrow-bottom': glyph('chevron-down', { size: 13, color: ink.faint }),
  dottedLine: dottedLine(343),
  triangle: { width: 10, height: 10, body: `<path d="M0 3h10L5 9Z" fill="${ink.blue}"/>` },
  tick3x: { width: 12, height: 12, body: tick },
  'eye-open': glyph('eye', { size: 22, color: ink.faint }),
  'eye-close': glyph('eye-closed', { size: 22, color: ink.faint }),
  'icon-cancel': disc('x', { size: 15, colors: ramp.grey }),
  'slider-btn': knob,
  'empty-sample': stage('openBox'),
  logo: scaled(brand['tavio-logo'], 50),
}
