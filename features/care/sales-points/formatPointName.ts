const streetTypes = ['ul', 'ulica', 'al', 'aleja', 'pl', 'plac', 'os', 'osiedle'];

/** The street alone: a marker has no room for more. */
export const formatPointName = (address = '') =>
  address
    .split(/[\s.]+/)
    .filter((word) => !streetTypes.includes(word.toLowerCase()))
    .join(' ')
    .replace(/\d+$/, '')
    .trim();
