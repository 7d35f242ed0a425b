/** Takes away the browser's own focus ring, where the kit draws one or none is needed. */
export const noOutline = { outlineStyle: 'solid', outlineWidth: 0 } as const;
