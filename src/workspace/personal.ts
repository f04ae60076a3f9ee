import type { PerWorkspace } from './types'

export interface PersonalCentreRules {
  showsProjects: boolean
  /** Without one, everybody may send feedback. */
  feedbackPermission?: string
  /** The line under the user's name. */
  subtitle(role?: string | null, company?: string | null): string
}

export const personal: PerWorkspace<PersonalCentreRules> = {
  '3.0': { showsProjects: false, subtitle: (role, company) => [role, company].filter(Boolean).join('·') },
  '2.0': {
    showsProjects: true,
    feedbackPermission: 'SuggestionsPage',
    subtitle: (role, company) => `${role ?? ''}·${company ?? ''}`,
  },
}
