import { Colors } from '@/theme/colors'
import { html, Markup } from '../../../../web-pages/chart/html'

/** What the page says when the user has read it. */
export const CLOSE = 'closeHtml'

const style = new Markup(`
* { box-sizing: border-box; color: ${Colors.txtLight} }
html, body { height: 100%; margin: 0; overflow: hidden }
body { background: rgba(0, 0, 0, .5); font: 14px/1.6 -apple-system, Roboto, 'PingFang SC', 'Noto Sans CJK SC', sans-serif }
p { margin: 0 }
img { max-width: 100% }
#card { position: absolute; top: 40%; left: 50%; width: 90%; max-height: 78%; padding: 20px 0 16px; display: flex; flex-direction: column; align-items: center; transform: translate(-50%, -50%); border-radius: 8px; background: ${Colors.white}; word-break: break-all }
#close { position: absolute; top: 16px; right: 20px; width: 14px; height: 14px; padding: 0; border: 0; background: none }
#close::after { content: ''; position: absolute; top: -14px; right: -14px; bottom: -14px; left: -14px }
#title { flex-shrink: 0; margin: 0 42px 20px; font-size: 16px; font-weight: bold; text-align: center }
#text { width: 100%; max-width: 100%; max-height: 400px; padding: 0 36px 20px; overflow-y: auto; overscroll-behavior: contain; contain: paint }
#done { flex-shrink: 0; width: 90%; height: 40px; border: 0; border-radius: 2px; outline: 0; background: ${Colors.blue}; color: ${Colors.txtWhite}; font-size: 14px }`)

/**
 * Places the text, which is parsed by itself so that no end tag in it closes the card, in a tree of its own: a style
 * sheet that it brings reaches no button, and clipped by its box it can't cover them, either. `meta` might lead the page
 * to another address, which no policy forbids. A link leads out of the app: in this page it would take the place of the
 * buttons. Android 8 runs the script as it stands here, with a web view of 2017.
 */
const script = new Markup(`
const body = document.querySelector('template')
body.innerHTML = body.content.textContent
for (const meta of body.content.querySelectorAll('meta')) meta.remove()
const text = document.querySelector('#text div').attachShadow({ mode: 'open' })
text.append(document.querySelector('style').cloneNode(true), body.content)
document.onclick = (event) => {
  const pressed = event.composedPath()[0].closest('#close, #done, a, area')
  if (!pressed) return
  event.preventDefault()
  if (pressed.id === 'done') pressed.style.opacity = pressed.style.opacity === '0.4' ? 1 : 0.4
  // That of a link in an SVG drawing is a record.
  const address = pressed.href instanceof SVGAnimatedString ? pressed.href.baseVal : pressed.href
  window.ReactNativeWebView.postMessage(address === undefined ? '${CLOSE}' : address)
}`)

const cross = new Markup(
  `<svg width="14" height="14" viewBox="0 0 14 14" fill="none" stroke="${Colors.txtDesc}" stroke-width="1.6" stroke-linecap="round"><path d="M2 2l10 10M12 2L2 12"/></svg>`,
)

/**
 * The page of an announcement. Its body comes as HTML; only the script that carries the key runs, so the key has to be
 * another one each time.
 */
export const noticePage = (title: string, body: string, key: string) =>
  html`<!doctype html>
<html lang="zh">
<meta charset="utf-8">
<meta http-equiv="Content-Security-Policy" content="default-src 'none'; img-src http: https: data:; media-src http: https:; style-src 'unsafe-inline'; script-src 'nonce-${key}'; form-action 'none'; base-uri 'none'">
<meta name="viewport" content="width=device-width, initial-scale=1, maximum-scale=1, user-scalable=no">
<style>${style}</style>
<div id="card">
<button id="close" aria-label="关闭">${cross}</button>
<p id="title">${title}</p>
<div id="text"><div></div></div>
<button id="done">我知道了</button>
</div>
<template>${body}</template>
<script nonce="${key}">${script}</script>`.toString()
