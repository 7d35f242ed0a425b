export const usualPersonalId = '90010112349';

/** Its owner has had it locked against contracts in the national register. */
export const restrictedPersonalId = '85050512347';
