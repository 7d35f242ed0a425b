/*
 * Holds the Polish interface strings for help and contact, feedback, notifications, the Sevra Box
 * consent steps and the sales point map, grouped by view name and then by text key. Nearly all of
 * them are fixed literals; the privacy clause also takes in configured values. The operator
 * address and data protection e-mail come straight from settings, while the phone number arrives
 * already formatted through settingTexts, which is evaluated before this object is built. These
 * values are inserted once, at module load, so a later change to settings does not reach strings
 * that already exist.
 */
import { settings } from '../../settings';
import { customerServiceNumber } from './settingTexts';

/**
 * Dotted names such as 'Contact.Voice.Title' are single flat properties, not nested objects, so
 * they are read as careTexts.HelpView['Contact.Voice.Title']. In the clause texts, ${...} is
 * filled while the object is built, but {{info}} stays in the string as written until whoever
 * displays it replaces it. Clause descriptions run from Point1 to Point11, yet titles exist just
 * for points 1, 3, 4, 6, 7 and 11, so point 2 continues under the heading of point 1. The numbers
 * "1." to "11." are part of the text, so moving a point means editing both its key and its
 * wording.
 */
export const careTexts = {
  HelpView: {
    Title: 'Uzyskaj potrzebną pomoc',
    Description: 'Wybierz dla siebie dogodny sposób kontaktu',
    'Contact.Title': 'Kontakt',
    'Contact.Voice.Title': 'Zadzwoń do nas',
    'Contact.Voice.Description': 'Koszt połączenia zgodny z taryfą operatora',
    'Contact.ContactForm.Title': 'Skontaktuj sie z nami',
    'Contact.ContactForm.Description': 'Formularz kontaktowy',
    'Contact.CustomerServiceInbox.Title': 'Skrzynka kontaktowa',
    'Contact.CustomerServiceInbox.Description': 'Korespondencja z Obsługą Klienta',
    'Contact.Chat.Title': 'Czat z konsultantem',
    'Contact.Chat.Description': 'Porozmawiaj na czacie z Obsługą Klienta',
    'Contact.Lead.Title': 'Oferta Zorvo',
    'Contact.Lead.Description': 'Skontaktujemy się z Tobą w celu przedstawienia oferty',
    'Contact.Amenities.Title': 'Udogodnienia w aplikacji',
    'Contact.Amenities.Description':
      'Udogodnienia dla osób z niepełnosprawnościami i innymi szczególnymi potrzebami.',
    'Alert.Title': 'Nie można załadować strony',
    'Alert.Description': 'Spróbuj później',
    'Alert.Accept': 'Ok',
    'ShortcutsFAQ.Title': 'Uzyskaj wsparcie',
    'ShortcutsFAQ.Description': 'Najczęściej zadawane pytania',
    'SalesPoints.Title': 'Punkty obsługi',
  },
  SendOpinionView: {
    Title: 'Prześlij opinię',
    Close: 'Zamknij',
    Send: 'Wyślij',
    Email: 'Adres e-mail',
    Description: 'Opis',
    'ErrorFeedback.Title': 'Zgłoś błąd',
    'ErrorFeedback.Subtitle': 'Coś nie działa? Daj nam znać',
    'ErrorFeedback.DescriptionShort': 'Opisz błąd',
    'ErrorFeedback.DescriptionLong':
      'Napisz, co się stało i na którym ekranie. Dzięki temu szybciej znajdziemy przyczynę.',
    'ImprovementFeedback.Title': 'Zaproponuj ulepszenie',
    'ImprovementFeedback.Subtitle': 'Masz pomysł na lepszą aplikację? Podziel się nim',
    'ImprovementFeedback.Description': 'Opisz swój pomysł',
    EmailErrorMessage: 'Niepoprawny adres e-mail',
    DescriptionErrorMessage: 'To pole nie może być puste',
  },
  NotificationInboxView: {
    Title: 'Powiadomienia',
    NoResult: 'Nie masz nowych powiadomień',
  },
  NotificationMessageView: {
    Title: 'Powiadomienie',
    Button: 'Przejdź',
    Remove: 'Usuń',
  },
  CustomerServiceInboxView: {
    Title: 'Kontakt',
    Inbox: 'Skrzynka odbiorcza',
    Messages: 'Komunikaty',
    NoResult: 'Brak nowych komunikatów do wyświetlenia.',
    DeleteMessage: 'Usuń komunikat',
    MessageDeleted: 'Komunikat został usunięty',
  },
  EnableNotificationView: {
    Title: 'Włącz powiadomienia i bądź na bieżąco',
    Description:
      'Aktywuj powiadomienia, aby otrzymywać ważne informacje dotyczące Twojego konta i usług telekomunikacyjnych.',
    Reasons: 'Dlaczego warto włączyć powiadomienia?',
    'Reason.1': 'informacje na bieżąco',
    'Reason.2': 'aktualności o rachunkach, płatnościach i promocjach',
    'Reason.3': 'tylko istotne informacje',
    'Reason.4': 'reklamy tylko za Twoją zgodą',
    'Button.Enable': 'Włącz powiadomienia',
    'Button.Cancel': 'Nie teraz',
    Icon: 'Logo tarvik',
  },
  PresentationServicesView: {
    Title: 'Prezentacja usług Sevra Box',
    Subtitle:
      'W aplikacji Tarvik można wyświetlać usługi  Sevra Box,  Uzyskasz szybki podgląd do usług z Sevra Box..',
    NextStep: 'W Kolejnym kroku:',
    'Step.1.Title': 'Potwierdź swoje dane w Sevra Box',
    'Step.1.Subtitle': 'Podaj adres e-mail oraz  hasło do konta Sevra Box',
    'Step.2.Title': 'Wyraź zgodę',
    Next: 'Dalej',
  },
  PresentationServiceResultView: {
    Title: 'Widoczność usług\n',
    'Subtitle.enabled': 'Sevra Box włączona',
    'Subtitle.disabled': 'Sevra Box wyłączona',
    'Description.enabled':
      'Zgodę można  w dowolnym momencie zmienić w zakładce Profil --> Ustawienia\n\nJeśli wycofasz swoją zgodę, informacje te nie będą wyświetlane.',
    'Description.disabled': 'Zgodę można  w dowolnym momencie zmienić w zakładce Profil --> Ustawienia',
    Close: 'Zamknij',
  },
  ConfirmPresentationDataView: {
    MailInput: 'Adres e-mail Konta Sevrabox',
    CheckBox:
      'Wyrażam zgodę, aby Sevra Media przekazywała Marenta Sp. z o.o. informacje o moich usługach Sevra Box oraz o kwotach i terminach płatności, dzięki czemu zobaczę je w aplikacji Tarvik.',
    InformationClause: 'Klauzula informacyjna ',
    PasswordInput: 'Hasło',
    Title: 'Potwierdź swoje dane',
    Accept: 'Potwierdź',
    'Login.Incorrect': 'Niepoprawny adres e-mail',
    AlertAccept: 'Rozumiem',
    CheckboxErrorMessage: 'Potwierdzenie zgody jest niezbędne do wyświetlenia Twoich usług ',
    'Password.Empty': 'Podaj hasło',
  },
  ClausePresentationView: {
    InformationClauseTextShort:
      'INFORMACJA MARENTA SP. Z O.O. O PRZETWARZANIU DANYCH OSOBOWYCH W ZWIĄZKU Z USŁUGAMI W SEVRA MEDIA',
    InformationClauseTextLong: `Administratorem Twoich danych osobowych jest Marenta Sp. z o.o. z siedzibą pod adresem: ${settings.operatorAddress}, operator sieci Zorvo. Przetwarzamy je, aby sprawdzić, jakie usługi świadczy Ci Sevra Media oraz jakie są kwoty i terminy Twoich płatności. Masz prawo dostępu do danych, ich sprostowania, usunięcia, ograniczenia przetwarzania i przeniesienia, prawo do sprzeciwu oraz do wycofania zgody w dowolnym momencie. Wnioski możesz składać listownie, telefonicznie pod numerem ${customerServiceNumber}, e-mailem, w Punkcie Sprzedaży Zorvo lub do Inspektora Ochrony Danych: ${settings.dataProtectionEmail}. Możesz też złożyć skargę do Prezesa Urzędu Ochrony Danych Osobowych. Więcej dowiesz się na naszej stronie o danych osobowych, z dokumentu {{info}}.`,
    'ExpansionClause.Title': 'Pełna treść -',
    ExpansionClauseLink: 'Zobacz',
    ExpansionClauseLinkAccessibilityLabel: 'Zobacz pełną treść informacji o przetwarzaniu danych osobowych',
    'Clause.Title.Point1': 'Administrator danych i kontakt',
    'Clause.Description.Point1': `1. Administratorem Twoich danych osobowych jest Marenta Sp. z o.o. z siedzibą pod adresem: ${settings.operatorAddress}, operator sieci Zorvo. Możesz skontaktować się z nami telefonicznie pod numerem ${customerServiceNumber}, w Punkcie Sprzedaży Zorvo lub listownie, na adres siedziby.`,
    'Clause.Description.Point2': `2. Wyznaczyliśmy Inspektora Ochrony Danych. We wszystkich sprawach dotyczących Twoich danych osobowych napisz na adres ${settings.dataProtectionEmail}.`,
    'Clause.Title.Point3': 'Cele i podstawy prawne',
    'Clause.Description.Point3':
      '3. Przetwarzamy Twoje dane, aby na podstawie Twojej zgody pokazać w aplikacji Tarvik usługi, które świadczy Ci Sevra Media, oraz kwoty i terminy płatności za nie (art. 6 ust. 1 lit. a RODO), a także aby ustalić roszczenia, dochodzić ich lub się przed nimi bronić, co jest naszym prawnie uzasadnionym interesem (art. 6 ust. 1 lit. f RODO).',
    'Clause.Title.Point4': 'Odbiorcy danych',
    'Clause.Description.Point4':
      '4. Dane możemy przekazać Sevra Media oraz firmom, które na nasze zlecenie dostarczają i utrzymują systemy informatyczne lub prowadzą obsługę klienta, a także organom uprawnionym do tego na podstawie przepisów prawa.',
    'Clause.Description.Point5':
      '5. Nie przekazujemy Twoich danych poza Europejski Obszar Gospodarczy. Jeśli okaże się to konieczne, zrobimy to wyłącznie z zabezpieczeniami, których wymagają przepisy prawa.',
    'Clause.Title.Point6': 'Okres przechowywania danych',
    'Clause.Description.Point6':
      '6. Przechowujemy Twoje dane do czasu wycofania zgody, a potem nie dłużej, niż trwa okres przedawnienia roszczeń.',
    'Clause.Title.Point7': 'Twoje prawa',
    'Clause.Description.Point7':
      '7. Masz prawo dostępu do swoich danych, ich sprostowania, usunięcia, ograniczenia przetwarzania oraz przeniesienia do innego administratora.',
    'Clause.Description.Point8':
      '8. Masz prawo wnieść sprzeciw wobec przetwarzania danych, które opiera się na naszym prawnie uzasadnionym interesie.',
    'Clause.Description.Point9':
      '9. Zgodę możesz wycofać w dowolnym momencie. Nie wpływa to na zgodność z prawem przetwarzania, którego dokonaliśmy przed jej wycofaniem.',
    'Clause.Description.Point10': `10. Wnioski dotyczące Twoich praw możesz składać listownie, telefonicznie pod numerem ${customerServiceNumber}, e-mailem na adres ${settings.dataProtectionEmail} lub w Punkcie Sprzedaży Zorvo.`,
    'Clause.Title.Point11': 'Skarga do organu nadzorczego',
    'Clause.Description.Point11':
      '11. Jeśli uznasz, że przetwarzamy Twoje dane niezgodnie z prawem, możesz złożyć skargę do Prezesa Urzędu Ochrony Danych Osobowych.',
  },
  WithdrawSevraBoxConsentView: {
    Title: 'Prezentacja usług Sevra Box',
    Subtitle: 'W aplikacji Tarvik będzie mógł wyświetlić informacje o Twoich usługach w Sevra Box.',
    InformationClause: 'Klauzula informacyjna',
    Next: 'Dalej',
  },
  SalesPointsMapView: {
    SearchHereButton: 'Szukaj tutaj',
    ShowListButton: 'Pokaż listę',
    NearbyLocations: 'Pobliskie lokalizacje',
    More: 'więcej',
    Close: 'Zamknij',
    ZoomIn: 'Przybliż mapę',
    ZoomOut: 'Oddal mapę',
    NoMap: 'Na tym urządzeniu nie możemy pokazać mapy.',
  },
  SalesPointsDetails: {
    SalesPointsDetails: 'Szczegóły punktu obsługi',
    Call: 'Zadzwoń',
    Adress: 'Adres',
    openingHours: 'Godziny otwarcia',
    Today: 'Dziś',
    Closed: 'Zamknięte',
    Services: 'Usługi w punkcie',
    Close: 'Zamknij',
  },
};
