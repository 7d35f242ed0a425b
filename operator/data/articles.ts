/** Articles of the content service: blocks with a small markup. */
export const articles: Record<string, object[]> = {
  'account-info-help': [
    { type: 'header', text: 'Gdzie znajdę te numery?' },
    {
      type: 'paragraph',
      text: '<b>Numer konta klienta</b> ma 8 cyfr. Jest na każdej fakturze, w prawym górnym rogu.',
    },
    {
      type: 'paragraph',
      text: '<b>Numer pierwszej faktury</b> jest na dokumencie, który dostajesz z urządzeniem kupionym na raty.',
    },
    {
      type: 'unordered-list',
      elements: [
        { id: 'mail', text: 'Fakturę elektroniczną wysyłamy na adres e-mail.' },
        { id: 'paper', text: 'Fakturę papierową znajdziesz w przesyłce z urządzeniem.' },
      ],
    },
  ],
};

/**
 * What the app can show when it asks for leave to send notifications: a title, a sentence on what
 * will be announced, and the reasons under a header of their own. Unlike the articles above, this
 * is one fixed record with named fields, not a list of typed blocks, and each point is a record
 * too.
 */
export const notificationPrompt = {
  title: 'Włącz powiadomienia i bądź na bieżąco',
  content: 'Damy Ci znać, gdy przyjdzie faktura, płatność zostanie przyjęta albo skończy się pakiet.',
  pointsHeader: 'Dlaczego warto włączyć powiadomienia?',
  points: [
    { content: 'informacje na bieżąco' },
    { content: 'aktualności o rachunkach, płatnościach i promocjach' },
    { content: 'reklamy tylko za Twoją zgodą' },
  ],
};
