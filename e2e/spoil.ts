import type { Page } from 'playwright-core'
import type { ScreenName } from '@/hooks/useNavigate'
import { isRecord } from '@/utils/isRecord'
import { followRequests, leaveAndReturn } from './steps'
import type { App } from './support'

const isPlain = (value: unknown) => !isRecord(value) && !Array.isArray(value)

/** What a platform may get wrong about a field. A value that a kind does not concern stays as it is. */
const kinds: Record<string, (value: unknown) => unknown> = {
  'is null': (value) => (isPlain(value) ? null : value),
  'is left out': (value) => (isPlain(value) ? undefined : value),
  'is a text, not a number': (value) => (typeof value === 'number' ? 'unreadable' : value),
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

interface View {
  route: ScreenName
  params?: object
  /** A tab of the app stays; it loads again when the app returns to the foreground. */
  isTab?: boolean
}

const ownTabs = (page: Page) => page.getByRole('tab').filter({ visible: true })

/** The texts that can be seen and are the screen's own: no figures, and nothing that the platform told. */
async function ownTexts(page: Page, told: Iterable<unknown> = []) {
  const all = JSON.stringify([...told])
  const texts = await page.evaluate(() => {
    const walker = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT)
    const seen = new Set<string>()
    while (walker.nextNode()) {
      const { parentElement, textContent } = walker.currentNode
      if (textContent && parentElement?.checkVisibility()) seen.add(textContent)
    }
    return [...seen]
  })
  return texts.filter((text) => !/\d/.test(text) && !all.includes(text))
}

/**
 * Shows a screen and its own tabs again and again with spoiled answers and tells what was lost by which. These are
 * spoiled `fieldByField`, and then no more than one card may be lost, or in all fields together. Field by field it tells
 * apart where a page goes `quietly`, without an offer to try again: that is right where nothing is there to be shown.
 */
export async function spoiledLooks(app: App, { route, params, isTab }: View, fieldByField = false) {
  const { page, simulator } = app
  const settled = followRequests(page)
  const problems: Record<string, string[]> = {}
  const quietly: Record<string, string> = {}
  const crashes: string[] = []
  const note = (error: Error) => crashes.push(error.message)
  const offersToRetry = () => page.getByText('加载失败，点击重试').filter({ visible: true }).count()
  page.on('pageerror', note)

  async function openScreen() {
    if (isTab) await leaveAndReturn(page)
    else {
      await page.keyboard.press('Escape')
      await app.open(route, params)
    }
    await settled()
  }
  async function turnTo(tab: number) {
    // A spoiled screen may lack it. It is turned to also below a window that another screen has left open.
    if (tab >= (await ownTabs(page).count())) return
    await ownTabs(page).nth(tab).dispatchEvent('click')
    await settled()
  }

  /** Notes what is wrong with the screen that is shown, which has these texts as a rule. */
  async function look(fault: string, texts: string[]) {
    const found = crashes.splice(0)
    if (await page.getByText('页面打开失败').count()) found.push('the screen is lost')
    const lost = await offersToRetry()
    if (fieldByField && lost > 1) found.push(`${lost} cards are lost`)
    // Several offers to try again stand in several cards. A single one may stand for the page: a card takes its own
    // texts with it, a page nearly all.
    const loss = lost === 1 || (lost === 0 && fieldByField) ? await lossOf(texts) : undefined
    if (loss && lost === 1) found.push(loss)
    else if (loss && found.length === 0) quietly[fault] = loss
    if (found.length > 0) problems[fault] = found
  }

  /** How many texts are left where most are gone. */
  async function lossOf(texts: string[]) {
    const textsLeft = async () => {
      const now = await ownTexts(page)
      return texts.filter((text) => now.includes(text)).length
    }
    const isMost = (left: number) => left >= texts.length / 2
    if (isMost(await textsLeft())) return
    // The lower part of a home comes a moment later.
    await page.waitForTimeout(1000)
    const left = await textsLeft()
    return isMost(left) ? undefined : `of ${texts.length} texts ${left} are left`
  }

  // The home asks anew as soon as it is in front again; that is not the screen's.
  if (!isTab) await page.keyboard.press('Escape')
  await settled()

  /** What the screen asks for as it opens, and then with each of its tabs. */
  const views: { name?: string; tab: number; paths: string[]; texts: string[] }[] = []
  const answers = new Map<string, unknown>()
  const stop = simulator.faults.add({
    spoil: (answer, path) => {
      answers.set(path, answer)
      return answer
    },
  })
  await openScreen()
  const tabs = await ownTabs(page).allInnerTexts()
  for (let tab = -1, known = 0; tab < tabs.length; tab++, known = answers.size) {
    if (tab >= 0) await turnTo(tab)
    const paths = [...answers.keys()].slice(known)
    if (paths.length > 0) views.push({ name: tabs[tab], tab, paths, texts: await ownTexts(page, answers.values()) })
    // Nothing more could be lost there, and nobody would hear of it.
    if (await offersToRetry()) problems['right answers'] = ['something is lost']
  }
  stop()

  for (const { name, tab, paths, texts } of views) {
    const tryOut = async (fault: string, change: (answer: unknown, path: string) => unknown) => {
      const heal = simulator.faults.add({ spoil: change })
      await openScreen()
      if (tab >= 0) await turnTo(tab)
      heal()
      await look(name ? `${name}: ${fault}` : fault, texts)
    }
    for (const [kind, wrong] of Object.entries(kinds)) {
      if (!fieldByField) {
        await tryOut(`each ${kind}`, (answer, path) =>
          paths.includes(path) ? spoil(answer, wrong, (field) => field !== 'data') : answer,
        )
        continue
      }
      for (const path of paths)
        for (const field of fieldsOf(answers.get(path), wrong))
          await tryOut(`${path}: ${field} ${kind}`, (given, called) =>
            called === path ? spoil(given, wrong, (name) => name === field) : given,
          )
    }
  }
  page.off('pageerror', note)
  return { problems, quietly }
}
