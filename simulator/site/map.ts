import { type Place, places } from '../world/places'

/** So many places of one name stand in each district. */
const sites = ['科技园', '工业园', '物流中心', '创业大厦'] as const

const provinceOf = ({ code }: Place) => `${Math.floor(code / 10_000)}0000`

/** Places of a city whose names contain what was typed; without a text those that everybody knows. */
function placesLike(keywords: string, cityCode: string, count: number) {
  return places
    .filter(({ code }) => String(code) === cityCode)
    .flatMap((city) =>
      city.districts.flatMap((district, index) =>
        sites.map((site, number) => ({
          id: `B${city.code}${index}${number}`,
          name: `${district}${site}`,
          // Where the service knows no street, it sends an empty list.
          address: number < 3 ? `${site === '工业园' ? '兴业路' : '创新路'}${18 * (number + 1)}号` : [],
          location: `${(city.longitude + 0.03 * index).toFixed(6)},${(city.latitude + 0.01 * number).toFixed(6)}`,
          pcode: provinceOf(city),
          pname: city.province,
          citycode: String(city.code).slice(0, 4),
          cityname: city.city,
          adcode: String(city.code + index + 1),
          adname: district,
        })),
      ),
    )
    .filter(({ pname, cityname, name, address }) => `${pname}${cityname}${name}${address}`.includes(keywords))
    .slice(0, count)
}

/** The country with its provinces and their cities. */
function country() {
  const provinces = [...new Set(places.map(provinceOf))]
  return {
    name: '中华人民共和国',
    adcode: '100000',
    level: 'country',
    districts: provinces.map((adcode) => {
      const cities = places.filter((place) => provinceOf(place) === adcode)
      return {
        name: cities[0]?.province,
        adcode,
        citycode: [],
        level: 'province',
        districts: cities.map(({ city, code }) => ({
          name: city,
          adcode: String(code),
          citycode: String(code).slice(0, 4),
          level: 'city',
          districts: [],
        })),
      }
    }),
  }
}

/** What the outside map service answers; it knows nothing of the platform and its form of answers. */
export function mapAnswer({ pathname, searchParams }: URL) {
  const good = { status: '1', info: 'OK', infocode: '10000' }
  if (pathname === '/v3/config/district') return { ...good, count: '1', districts: [country()] }
  if (pathname !== '/v3/place/text') return undefined
  const count = Number(searchParams.get('offset') ?? 20)
  const pois = placesLike(searchParams.get('keywords') ?? '', searchParams.get('city') ?? '', count)
  return { ...good, count: String(pois.length), pois }
}
