/**
 * Generates the shops of twenty cities, 1500 in all, from a table of centres and shop counts when
 * the module loads. Names, addresses, places and opening hours all follow from a shop's index, so
 * they are the same on each start. The street names are shared with other users of this list, and
 * their order decides the addresses.
 */
export const streets = ['Lipowa', 'Leśna', 'Długa', 'Krótka', 'Kwiatowa', 'Polna', 'Ogrodowa', 'Słoneczna'];

/** A city, its first postal code, where it lies and how many shops it has. */
const cities: [string, string, number, number, number][] = [
  ['Warszawa', '00-001', 52.2297, 21.0122, 260],
  ['Kraków', '30-001', 50.0647, 19.945, 140],
  ['Wrocław', '50-001', 51.1079, 17.0385, 120],
  ['Łódź', '90-001', 51.7592, 19.456, 110],
  ['Poznań', '60-001', 52.4064, 16.9252, 100],
  ['Gdańsk', '80-001', 54.352, 18.6466, 95],
  ['Szczecin', '70-001', 53.4285, 14.5528, 75],
  ['Katowice', '40-001', 50.2649, 19.0238, 75],
  ['Bydgoszcz', '85-001', 53.1235, 18.0084, 65],
  ['Lublin', '20-001', 51.2465, 22.5684, 65],
  ['Białystok', '15-001', 53.1325, 23.1688, 55],
  ['Rzeszów', '35-001', 50.0412, 21.9991, 50],
  ['Kielce', '25-001', 50.8661, 20.6286, 45],
  ['Toruń', '87-100', 53.0138, 18.5984, 45],
  ['Olsztyn', '10-001', 53.7784, 20.4801, 40],
  ['Opole', '45-001', 50.6751, 17.9213, 35],
  ['Zielona Góra', '65-001', 51.9356, 15.5062, 35],
  ['Radom', '26-600', 51.4027, 21.1471, 35],
  ['Koszalin', '75-001', 54.1944, 16.1722, 30],
  ['Nowy Sącz', '33-300', 49.6218, 20.6971, 25],
];
/**
 * Both lists keep the order of the table, so the same index gives a city and its postal code.
 */
export const cityNames = cities.map(([name]) => name);
export const postalCodes = cities.map(([, postalCode]) => postalCode);

/** Every twelfth shop has not said when it is open. */
const hoursOf = (i: number) =>
  i % 12 === 11
    ? { mondayToFridayHours: null, saturdayHours: null, sundayHours: null }
    : { mondayToFridayHours: '9:00-19:00', saturdayHours: '10:00-15:00', sundayHours: null };

/**
 * Ids count from 0 and names from 1, and ids are unique because no two cities share a postal code.
 * The ninth shop of a city has index 8, so it is back on the first street, at 3 + 8 * 7 = 59.
 * Changing the order of a city's shops would change their ids.
 */
export const salesPoints = cities.flatMap(([city, postalCode, latitude, longitude, points]) =>
  Array.from({ length: points }, (_, i) => ({
    id: `${postalCode}-${i}`,
    name: `Salon Zorvo ${city} ${i + 1}`,
    address: `ul. ${streets[i % streets.length]} ${3 + i * 7}`,
    city,
    postalCode,
    phoneNumber: '790500500',
    // Around the centre, on a widening spiral.
    latitude: latitude + Math.sin(i * 2.4) * 0.006 * Math.sqrt(i),
    longitude: longitude + Math.cos(i * 2.4) * 0.01 * Math.sqrt(i),
    ...hoursOf(i),
  })),
);
