import { emblem } from './kit/emblem'
import { tinted } from './kit/glyph'
import { ink } from './kit/palette'
import { type Picture, stack } from './kit/picture'
import { words } from './kit/words'

/** Stands in for the photo that nobody uploads. */
const portrait: Picture = {
  width: 46,
  height: 46,
  body: `<defs><linearGradient id="air" x1="0" y1="0" x2="0" y2="1"><stop stop-color="#D9EBFF"/><stop offset="1" stop-color="#9CC9FC"/></linearGradient>
      <linearGradient id="coat" x1="0" y1="0" x2="0" y2="1"><stop stop-color="#3F95F6"/><stop offset="1" stop-color="#0A6BE0"/></linearGradient>
      <clipPath id="round"><circle cx="23" cy="23" r="23"/></clipPath></defs>
    <g clip-path="url(#round)"><rect width="46" height="46" fill="url(#air)"/>
      <path d="M4 48c0-10.5 7.5-17 19-17s19 6.5 19 17z" fill="url(#coat)"/>
      <path d="M19 27h8v5.5a4 4 0 0 1-8 0z" fill="#F3C7A4"/><circle cx="23" cy="21" r="8.2" fill="#FBD9BC"/>
      <path d="M13.5 17.5a9.500 9.5 0 0 1 19 0l1.8.8a1.200 1.2 0 0 1-.5 2.3H12.2a1.200 1.2 0 0 1-.5-2.3z" fill="#FDB62F"/><path d="M21 8.3h4v7h-4z" fill="#FFD166"/>
    </g>`,
}

/** Marks a station whose user invested in it himself. */
const selfInvested: Picture = {
  width: 45,
  height: 17,
  body: `<defs><linearGradient id="badge" x1="0" y1="0" x2="1" y2="1"><stop stop-color="#FFB84D"/><stop offset="1" stop-color="#F58216"/></linearGradient></defs>
    <rect width="45" height="17" rx="4" fill="url(#badge)"/><path d="M10.6 3.2 6.4 9.2h3.4l-1 4.6 4.6-6.4H9.9z" fill="#fff"/>
    ${words(18, 12.2, '自投', { size: 10.5, color: ink.white, spacing: 0.6 })}`,
}

/** Carries five lines of text, so its sign stays faint. */
const projectCard: Picture = stack(
  {
    width: 365,
    height: 160,
    body: `<defs><linearGradient id="sheet" x1="0" y1="0" x2="1" y2="1"><stop stop-color="#fff"/><stop offset=".45" stop-color="#fff"/><stop offset="1" stop-color="#DDEBFD"/></linearGradient></defs>
      <rect width="365" height="160" fill="url(#sheet)"/><circle cx="330" cy="120" r="70" fill="#0A75EE" fill-opacity=".04"/><circle cx="330" cy="120" r="44" fill="#0A75EE" fill-opacity=".04"/>`,
  },
  { picture: { ...emblem('station', 76), body: `<g opacity=".3">${emblem('station', 76).body}</g>` }, x: 276, y: 74 },
)

export default {
  portrait,
  certifiedIcon: emblem('certified', 16),
  'icon-project': tinted('folder-open', { size: 20 }),
  setting: tinted('settings', { size: 20 }),
  aboutUs: tinted('info', { size: 20 }),
  download: tinted('download', { size: 20 }),
  'icon-feedback': tinted('message-square-text', { size: 20 }),
  'project-card-bg': projectCard,
  'self-into': selfInvested,
}
