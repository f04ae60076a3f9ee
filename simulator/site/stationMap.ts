/**
 * The map of all stations. The app hands it the stations in a window message of the type "mapView"; it answers with
 * those that the user looks at. Stations that stand too close to each other are one mark, which opens where they part.
 */
export const stationMap = {
  body: `
<style>
#MapPage{position:fixed;inset:0;overflow:hidden;background:#e9eef3}
#MapPage svg{position:absolute;inset:0;width:100%;height:100%;transition:transform .3s}
#MapPage button{position:absolute;height:auto;padding:0;border-radius:0;font-size:12px;line-height:16px;color:#323233;background:none}
#MapPage .mark{display:flex;flex-direction:column;align-items:center;width:96px;margin:-18px 0 0 -48px;text-shadow:0 0 3px #fff,0 0 3px #fff}
#MapPage .mark i{min-width:36px;height:36px;padding:0 6px;border:3px solid #fff;border-radius:18px;font-size:14px;font-weight:bold;font-style:normal;line-height:30px;text-shadow:none;text-align:center;color:#fff;box-shadow:0 2px 8px #0b2a5540}
#MapPage .mark.one i{min-width:20px;width:20px;height:20px;margin:8px 0}
#MapPage .all{top:44px;right:16px;height:38px;padding:0 14px;border-radius:8px;font-size:14px;background:#fff;box-shadow:0 2px 8px #0b2a5520}
</style>
<svg viewBox="0 0 400 400" preserveAspectRatio="xMidYMid slice" fill="none">
  <path d="M0 0h120L90 90 0 130zM260 230l140-40v110l-110 30zM40 300l90-20 30 120H20z" fill="#dcebdc"/>
  <path d="M-10 250C90 190 130 270 220 210S330 90 410 110" stroke="#bfdcf2" stroke-width="16"/>
  <path d="M-10 60 410 20M-10 180 410 150M-10 330 410 290M70-10 110 410M190-10 230 410M310-10 345 410" stroke="#fff" stroke-width="4"/>
  <path d="M-10 120 410 85M-10 400 410 360M130-10 170 410M250-10 290 410M20-10 50 410" stroke="#fff" stroke-width="1.5"/>
</svg>
<div></div>`,

  script: `
const map = document.getElementById('MapPage')
const [ground, marks] = [map.querySelector('svg'), map.querySelector('div')]
const colors = { normal: '#00b1a1', offline: '#666', abnormal: '#f2192f' }
let all = []

/** Puts stations as far from each other as the page allows; north is up. */
function placesOf(stations) {
  const { clientWidth: width, clientHeight: height } = map
  const range = (axis) => {
    const values = stations.map(({ lnglat }) => lnglat[axis])
    return [Math.min(...values), Math.max(...values)]
  }
  const [[west, east], [south, north]] = [range(0), range(1)]
  const scale = Math.min((width - 120) / (east - west || 0.01), (height - 160) / (north - south || 0.01))
  return ({ lnglat: [lng, lat] }) => [
    width / 2 + scale * (lng - (west + east) / 2),
    height / 2 + 20 - scale * (lat - (south + north) / 2),
  ]
}

function draw(stations) {
  const placeOf = placesOf(stations)
  const groups = []
  for (const station of stations) {
    const [x, y] = placeOf(station)
    const near = groups.find((group) => Math.hypot(group.x - x, group.y - y) < 44)
    if (near) near.stations.push(station)
    else groups.push({ x, y, stations: [station] })
  }
  marks.replaceChildren(...groups.map(markOf))
  ground.style.transform = stations.length < all.length ? 'scale(1.8)' : ''
  if (stations.length === all.length) return
  const back = document.createElement('button')
  back.className = 'all'
  back.textContent = '全部电站'
  back.onclick = () => choose(all)
  marks.append(back)
}

function markOf({ x, y, stations }) {
  const mark = document.createElement('button')
  const [sign, name] = [document.createElement('i'), document.createElement('span')]
  const isOne = stations.length === 1
  const worst = ['abnormal', 'offline', 'normal'].find((status) => stations.some((station) => station.status === status))
  sign.style.background = colors[worst] ?? '#0a75ee'
  sign.textContent = isOne ? '' : stations.length
  name.textContent = isOne ? stations[0].stationName : ''
  mark.className = isOne ? 'mark one' : 'mark'
  mark.style.left = x + 'px'
  mark.style.top = y + 'px'
  mark.append(sign, name)
  mark.onclick = () => choose(stations)
  return mark
}

function choose(stations) {
  draw(stations)
  window.ReactNativeWebView.postMessage(JSON.stringify(stations))
}

addEventListener('message', ({ data }) => {
  if (data?.type !== 'mapView') return
  all = data.data.filter(({ lnglat }) => lnglat?.every(Number.isFinite))
  draw(all)
})`,
}
