/**
 * Lists the plans a number can have and looks up their data allowance; no id means "M", an unknown
 * id gives 0.
 */
export const usualTariff = 'M';

export const tariffs = [
  { id: 'S', name: 'Plan S', gigabytes: 10, changePrice: 0 },
  { id: 'M', name: 'Plan M', gigabytes: 30, changePrice: 0 },
  { id: 'L', name: 'Plan L', gigabytes: 100, changePrice: 10 },
].map((tariff) => ({ ...tariff, description: `${tariff.gigabytes} GB internetu, rozmowy bez limitu` }));

export const gigabytesOf = (id = usualTariff) => tariffs.find((one) => one.id === id)?.gigabytes ?? 0;
