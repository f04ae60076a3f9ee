import type { ScreenName } from '@/hooks/useNavigate'
import { followRequests, leaveAndReturn } from './steps'
import type { App } from './support'

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value)
const isPlain = (value: unknown) => !isRecord(value) && !Array.isArray(value)

/** What a platform may get wrong about a field. A value that a kind does not concern stays as it is. */
const kinds: Record<string, (value: unknown) => unknown> = {
  'is null': (value) => (isPlain(value) ? null : value),
  'is left out': (value) => (isPlain(value) ? undefined : value),
  'is a text, not a number': (value) => (typeof value === 'number' ? 'unlesbar' : value),
  'is a number, not a text': (value) => (typeof value === 'string' ? 7 : value),
  'has an empty entry': (value) => (Array.isArray(value) ? [null, ...value] : value),
  'is no list': (value) => (Array.isArray(value) ? null : value),
  'is no record': (value) => (isRecord(value) ? null : value),
}

/** What is written in a text as JSON, such as the content of a step of a build. */
const writtenIn = (value: unknown): unknown =>
  typeof value === 'string' && /^(\{"|\[\{).*[\]}]$/s.test(value) ? JSON.parse(value) : undefined

/**
 * An answer with something wrong about the chosen fields. Those of all entries of a list have one name: "rows[].name",
 * and those in a text "content{}.name".
 */
function spoil(
  value: unknown,
  wrong: (value: unknown) => unknown,
  isChosen: (field: string) => boolean,
  field = 'data',
): unknown {
  const within = (inner: unknown, name: string) => spoil(inner, wrong, isChosen, field + name)
  const written = writtenIn(value)
  const inside = written
    ? JSON.stringify(within(written, '{}'))
    : Array.isArray(value)
      ? value.map((entry) => within(entry, '[]'))
      : isRecord(value)
        ? Object.fromEntries(Object.entries(value).map(([name, inner]) => [name, within(inner, `.${name}`)]))
        : value
  const isRow = isRecord(value) && field.endsWith('[]')
  return isChosen(field) && !isRow ? wrong(inside) : inside
}

/** The fields of an answer that a kind of fault concerns. */
function fieldsOf(answer: unknown, wrong: (value: unknown) => unknown) {
  const fields = new Set<string>()
  const note = (field: string) => {
    fields.add(field)
    return false
  }
  spoil(answer, wrong, note)
  return [...fields].filter(
    (field) => JSON.stringify(spoil(answer, wrong, (name) => name === field)) !== JSON.stringify(answer),
  )
}

/** Ways to show a screen anew. A tab stays; it loads again when the app returns to the foreground. */
async function show({ page, open }: App, route: ScreenName, params: object | undefined, isTab: boolean) {
  if (isTab) return leaveAndReturn(page)
  await page.keyboard.press('Escape')
  await open(route, params)
}

interface Options {
  params?: object
  isTab?: boolean
  /** Spoils one field at a time, and then no more than one card may be lost; else all fields together. */
  fieldByField?: boolean
}

/** Shows a screen again and again with spoiled answers and tells what was lost by which. */
export async function spoiledLooks(
  app: App,
  route: ScreenName,
  { params, isTab = false, fieldByField = false }: Options = {},
) {
  const { page, simulator } = app
  const settled = followRequests(page)
  const answers = new Map<string, unknown>()
  const crashes: string[] = []
  const note = (error: Error) => crashes.push(error.message)
  page.on('pageerror', note)

  /** What is wrong with the screen while the platform answers like this. */
  async function look(change: (answer: unknown, path: string) => unknown) {
    const heal = simulator.faults.add({ spoil: change })
    await show(app, route, params, isTab)
    await settled()
    heal()
    const found = crashes.splice(0)
    if (await page.getByText('页面打开失败').count()) found.push('the screen is lost')
    const lost = await page.getByText('加载失败，点击重试').filter({ visible: true }).count()
    if (fieldByField && lost > 1) found.push(`${lost} cards are lost`)
    return found
  }

  const problems: Record<string, string[]> = {}
  async function tryOut(name: string, change: (answer: unknown, path: string) => unknown) {
    const found = await look(change)
    if (found.length > 0) problems[name] = found
  }

  await look((answer, path) => {
    answers.set(path, answer)
    return answer
  })
  // Nothing to spoil: a screen of the app's own texts.
  if (answers.size === 0) return problems
  for (const [kind, wrong] of Object.entries(kinds)) {
    if (!fieldByField) {
      await tryOut(`each ${kind}`, (answer, path) =>
        answers.has(path) ? spoil(answer, wrong, (field) => field !== 'data') : answer,
      )
      continue
    }
    for (const [path, answer] of answers)
      for (const field of fieldsOf(answer, wrong))
        await tryOut(`${path}: ${field} ${kind}`, (given, called) =>
          called === path ? spoil(given, wrong, (name) => name === field) : given,
        )
  }
  page.off('pageerror', note)
  return problems
}
