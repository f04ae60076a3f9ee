/** What was typed into a form, without the blanks that keyboards put behind a word and that come with a pasted one. */
export const trimmed = <Form extends object>(form: Form) =>
  Object.fromEntries(Object.entries(form).map(([field, text]) => [field, text.trim()])) as Form
