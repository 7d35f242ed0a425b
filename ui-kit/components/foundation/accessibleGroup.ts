/** Makes the screen reader report a view as one element. Inside another one, or a button, it would tear that apart. */
export const accessibleGroup = { accessible: true, importantForAccessibility: 'yes' } as const;
