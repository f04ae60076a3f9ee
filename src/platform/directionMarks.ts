const MARKS = /[\u202a-\u202e\u2066-\u2069]/g

/** A text without the invisible signs that turn round what stands after them, figures among it. */
export const withoutDirectionMarks = (text: string) => text.replace(MARKS, '')
