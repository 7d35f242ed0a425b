export const usualTariff = 'M';

export const tariffs = [
  { id: 'S', name: 'Plan S', description: '10 GB internetu, rozmowy bez limitu', changePrice: 0 },
  { id: 'M', name: 'Plan M', description: '30 GB internetu, rozmowy bez limitu', changePrice: 0 },
  { id: 'L', name: 'Plan L', description: '100 GB internetu, rozmowy bez limitu', changePrice: 10 },
];
