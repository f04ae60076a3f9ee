/** Puts text before a line that the project template is known to hold, once however often the project is made. */
export function insertBefore(source: string, line: string, text: string): string {
  if (source.includes(text)) return source
  if (!source.includes(line)) throw new Error(`The project template no longer holds "${line.trim()}".`)
  return source.replace(line, () => text + line)
}
