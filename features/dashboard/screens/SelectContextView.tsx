/**
 * Draws nothing: the component returns null wherever it is mounted.
 */
export const SelectContextView = () => null;
