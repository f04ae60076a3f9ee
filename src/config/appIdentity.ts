export const appIdentity = { name: 'TavioApp', displayName: 'Tavio' } as const
