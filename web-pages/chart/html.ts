const ENTITIES: Record<string, string> = { '&': '&amp;', '<': '&lt;', '>': '&gt;', '"': '&quot;', "'": '&#39;' }

/** A piece of markup made by `html`; any other value is text from outside. */
export class Markup {
  constructor(readonly text: string) {}
  toString() {
    return this.text
  }
}

function asMarkup(value: unknown): string {
  if (value instanceof Markup) return value.text
  if (Array.isArray(value)) return value.map(asMarkup).join('')
  return String(value ?? '').replace(/[&<>"']/g, (sign) => ENTITIES[sign] ?? sign)
}

/** Builds markup; whatever is put in appears as text, so a station's name never becomes code. */
export function html(parts: TemplateStringsArray, ...values: unknown[]): Markup {
  return new Markup(parts.reduce((text, part, index) => text + asMarkup(values[index - 1]) + part))
}
