function insert(source: string, line: string, text: string, together: string): string {
  if (source.includes(text)) return source
  if (!source.includes(line)) throw new Error(`The project template no longer holds "${line.trim()}".`)
  return source.replace(line, () => together)
}

/** Puts text before a line that the project template is known to hold, once however often the project is made. */
export const insertBefore = (source: string, line: string, text: string) => insert(source, line, text, text + line)

/** The same, after the line. */
export const insertAfter = (source: string, line: string, text: string) => insert(source, line, text, line + text)
