export const appRegistration = { name: 'Vorda', displayName: 'VORDA.pro' } as const;
