export const streets = ['Lipowa', 'Leśna', 'Długa', 'Krótka', 'Kwiatowa', 'Polna', 'Ogrodowa', 'Słoneczna'];

const cities = [
  { city: 'Warszawa', postalCode: '00-001', latitude: 52.2297, longitude: 21.0122, points: 14 },
  { city: 'Kraków', postalCode: '30-001', latitude: 50.0647, longitude: 19.945, points: 9 },
  { city: 'Wrocław', postalCode: '50-001', latitude: 51.1079, longitude: 17.0385, points: 7 },
  { city: 'Gdańsk', postalCode: '80-001', latitude: 54.352, longitude: 18.6466, points: 6 },
  { city: 'Poznań', postalCode: '60-001', latitude: 52.4064, longitude: 16.9252, points: 6 },
  { city: 'Lublin', postalCode: '20-001', latitude: 51.2465, longitude: 22.5684, points: 4 },
];
export const cityNames = cities.map(({ city }) => city);
export const postalCodes = cities.map(({ postalCode }) => postalCode);

export const salesPoints = cities.flatMap(({ city, postalCode, latitude, longitude, points }) =>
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
    mondayToFridayHours: '9:00-19:00',
    saturdayHours: '10:00-15:00',
    sundayHours: '',
  })),
);
