/** Makes the screen reader report a view as one element. */
export const accessibleGroup = { importantForAccessibility: 'yes' } as const;
