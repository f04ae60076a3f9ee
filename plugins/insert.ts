import { CodeGenerator } from 'expo/config-plugins'

const insertAt = (offset: number) => (source: string, anchor: RegExp, tag: string, newSrc: string) =>
  CodeGenerator.mergeContents({ src: source, anchor, offset, tag, newSrc, comment: '//' }).contents

/**
 * Puts text before a line that the project template is known to hold. When the project is made again, such as for another
 * edition, the text replaces what was put there under the same name.
 */
export const insertBefore = insertAt(0)

/** The same, after the line. */
export const insertAfter = insertAt(1)
