/** The number of a card in pairs, as it is printed on it. */
export const formatSimNo = (number = '') => number.replace(/\d\d(?=\d)/g, '$& ');
