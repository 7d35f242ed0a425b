/** The operator's web pages about what it sells, by their address. */
export const offers: Record<string, { title: string; text: string }> = {
  'telefon-na-karte': {
    title: 'Telefon na kartę',
    text: 'Płacisz z góry i bez umowy. Starter kupisz w każdym salonie, a numer możesz przenieść do nas z innej sieci.',
  },
  raty: {
    title: 'Urządzenia na raty',
    text: 'Telefony, tablety i zegarki rozkładamy na 10, 12 lub 24 raty. Spłacasz je razem z rachunkiem albo osobno.',
  },
  roaming: {
    title: 'Roaming bez dopłat',
    text: 'W krajach Unii Europejskiej dzwonisz i piszesz jak w domu. Internet z pakietu działa do limitu w cenniku.',
  },
  esim: {
    title: 'Urządzenia z eSIM',
    text: 'eSIM działa w telefonach Nivo 4 i nowszych, w tabletach Nivo 11 oraz w zegarkach Nivo 2.',
  },
};
