/*
 * Holds the Polish interface strings for sharing a number with another person, the Sevra Box
 * consent steps, automatic login, product lists and the electronic invoice. Strings are reached by
 * view name and then by text key, and outcome screens keep one string per result, so the caller's
 * state picks the key. The clause texts draw the address and e-mail from settings and the
 * formatted phone number from settingTexts, fixed at module load. Five consent views also exist
 * under the same names in careTexts, so a change of wording there has to be made in both objects
 * to keep them alike.
 */
import { settings } from '../../settings';
import { customerServiceNumber } from './settingTexts';

/**
 * Markers like {{value}} and <0>...</0> are plain text here and must survive edits, because the
 * displaying code supplies their content. ShareOtpView already writes "+48 " before {{value}}, so
 * 600100200 reads "+48 600100200", and a value carrying its own prefix would show it twice. Result
 * keys combine parts: a failed change in GreenInvoiceResultView is 'Title.Error.MODIFIED', and
 * each ShareResultView error has a Title and Subtitle pair, with Error.Default as the general
 * wording. The checkbox messages are opposites: ConfirmPresentationDataView asks for consent to be
 * ticked, WithdrawSevraBoxConsentView for it to be cleared.
 */
export const sharingNumbersTexts = {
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
  ServiceWorkView: {
    Title: 'Trwają prace techniczne',
    Subtitle: 'Ulepszamy aplikację Tarvik.\n\nTo nie potrwa długo.\n\nDziękujemy za cierpliwość!',
  },
  SelectSharingMsisdnView: {
    Title: 'Wybierz numer',
    Numbers: 'Numery',
    'Tile.Title': 'Brak numerów do udostępnienia',
    'Tile.Description':
      'Sprawdź, komu udostępniłeś swoje numery, \nTwoim numerem może zarządzać tylko jedna osoba',
    VerifyManagement: 'Sprawdź, czym zarządzasz',
    Button: 'Gotowe',
    'Button.Ready': 'Gotowe',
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
    CheckboxErrorMessage: 'Odznacz zgodę, aby ją wycofać',
  },
  ShareInformationView: {
    Title: 'Udostępnianie numeru',
    Description:
      'Osoba, której udostępnisz swój numer, może zarządzać jego usługami, na przykład subskrypcjami i płatnościami, lub sprawdzać stan konta.\n\nUdostępniaj numer z rozwagą i tylko osobom, którym ufasz.',
    AdditionalInformation: 'Twoim numerem może jednocześnie zarządzać tylko jedna osoba.',
    Next: 'Dalej',
    VerifyManagement: 'Sprawdź, czym zarządzasz',
  },
  ShareNumberForView: {
    AddNumberTileText: 'Dodaj numer telefonu',
  },
  WriteNumberView: {
    Next: 'Dalej',
    'Error.PhoneNumber': 'Wpisz numer telefonu',
  },
  ManageSharedNumberView: {
    Title: 'Udostępnianie numeru',
    ManagingNumber: 'Zarządzasz numerami:',
    Pending: 'Oczekujące ',
    AlreadyShared: 'Udostępnione Twoje numery',
  },
  ShareResultView: {
    Title: 'Zlecenie udostępnienia numeru zostało wysłane',
    Description:
      'Wysłałeś uprawnienie dla <0>{{msisdnSharedFor}}</0>  do zarządzania numerem  <1>{{selectedNumberToShare}}</1>.  \n\nOsoba, której udostępniłeś swój numer, musi w aplikacji Tarvik zaakceptować zaproszenie.',
    'Button.Success': 'Gotowe',
    'Button.Error': 'Spróbuj ponownie',
    'Error.AccountNotSupported.Title': 'Nie udało się zlecić udostępnia',
    'Error.AccountNotSupported.Subtitle': 'Podany numer telefonu nie jest obsługiwany przez sieć Zorvo',
    'Error.SubscriptionAlreadyShared.Title': 'Nie udało się zelcić udostępnia',
    'Error.SubscriptionAlreadyShared.Subtitle':
      'Podany numer telefonu, któremu chcesz udostępnić jest już udostępniony',
    'Error.AccountNotAuthorized.Title': 'Nie udało się zlecić udostępnia',
    'Error.AccountNotAuthorized.Subtitle': 'Podany numer telefonu nie jest zautoryzowany do Konta Zorvo',
    'Error.TooManyConnectedNumbers.Title': 'Nie udało się zlecić udostępnia',
    'Error.TooManyConnectedNumbers.Subtitle':
      'Zaproszenie dla tego numeru istnieje - usuń poprzednie, aby utworzyć nowe dla tego samego numeru.',
    'Error.Default.Title': 'Przepraszamy, nie udało się zlecić  udostępnienia',
    'Error.Default.Subtitle':
      'Spróbuj ponownie później lub skontaktuj się z nami, jeśli problem będzie się powtarzał.',
  },
  ShareDataScopeView: {
    Send: 'Wyślij',
    DataScope: 'Zakres Danych',
    ShareTime: 'Czas udostępniania',
    SelectScopePermissions: 'Wybierz zakres uprawnień',
    read: 'Tylko podgląd',
    management: 'Dostęp do modyfikacji',
    month: '30 dni ({{value}})',
    infinite: 'Nieograniczony',
  },
  ShareOtpView: {
    SendAgain: 'Wyślij ponownie',
    Title: '6-cyfrowy kod',
    Description: 'Wpisz kod wysłany na numer \n+48 {{value}}',
    CodeLabel: 'Kod weryfikacyjny',
    VerifyError: 'Kod jest nieprawidłowy',
    Button: 'Dalej',
  },
  AutomaticLoginView: {
    LoginText: 'Trwa logowanie...',
  },
  AutomaticLoginWifiEnabledView: {
    Title: 'Wyłącz Wi-Fi, aby zalogować się automatycznie',
    Subtitle: 'Rozpoznamy Twój numer, gdy telefon połączy się z internetem przez sieć Zorvo.',
    'Instruction.Android': 'Przesuń palcem w dół od górnej krawędzi ekranu i dotknij ikony Wi-Fi',
    'Instruction.iOS.1': 'Otwórz Ustawienia i wybierz Wi-Fi',
    'Instruction.iOS.2': 'Wyłącz Wi-Fi i wróć do aplikacji Tarvik',
    ButtonNext: 'Zaloguj się w inny sposób',
  },
  ProductTypeView: {
    Active: 'Powiązane aktywne usługi',
    Inactive: 'Możesz mieć',
    Day: 'dzień',
    Week: 'tydzień',
    'Title.data': 'Internet',
    'Title.sms_mms': 'SMS i MMS',
    'Title.voice': 'Rozmowy',
    '30days': '30 dni',
    Sum: 'Łącznie',
    Shade: 'Na szarym tle: poprzedni okres rozliczeniowy',
    'Internet:': 'Internet:',
    UsageHistory: 'Historia wykorzystania',
    InactiveEmptyTitle: 'Brak dostępnych pakietów i usług',
    InactiveEmptyDescription: 'Sprawdź nasze pozostałe zakładki z pakietami i usługami.',
  },
  MsisdnProductsView: {
    Title: 'Pakiety i promocje',
    Subtitle: 'Sprawdź, co masz włączone na swoim numerze',
    MyNumberHeader: 'Numer',
    MyNumber: 'Mój numer',
    Active: 'Aktywne',
    Inactive: 'Nieaktywne',
    Pending: 'Oczekujące na realizację',
  },
  AccountBenefitsView: {
    'Headline.1': 'Czy masz już',
    'Headline.2': 'Konto Zorvo?',
    UnorderedListTitle: 'Dlaczego warto mieć Konto Zorvo?',
    'Reason.1': 'masz wszystkie swoje numery w jednym miejscu',
    'Reason.2': 'na bieżąco widzisz wykorzystanie usług i koszty',
    'Reason.3': 'szybko opłacasz rachunki i pobierasz faktury',
    ButtonLogin: 'Tak',
    ButtonCreateAccount: 'Jeszcze nie',
  },
  GreenInvoiceView: {
    Title: 'Zielona faktura',
    Description: 'Chcę otrzymywać fakturę na adres email zamiast papierowej. \nUsługa jest bezpłatna.',
    'Explanation.Title': 'Wyjaśnienie',
    'Explanation.Description':
      'Zielona Faktura to comiesięczna faktura w wersji elektronicznej, którą bezpłatnie wysyłamy na Twoją skrzynkę e-mail. Wystawia ją Marenta Sp. z o.o. i ma taką samą moc prawną jak faktura papierowa.',
    'NumberTile.MyNumber': 'Mój numer',
    'NumberTile.AdditionalNumbers': 'Dodatkowe numery na koncie abonamentowym',
  },
  GreenInvoiceFormView: {
    Title: 'Chcę otrzymywać Zieloną Fakturę',
    Description: 'Chcę otrzymywać fakturę na adres email zamiast papierowej. \nUsługa jest bezpłatna.',
    PendingDescription: 'Zlecona zmiana jest w trakcie realizacji...',
    'NumberTile.MyNumber': 'Mój numer',
    'NumberTile.AdditionalNumbers': 'Dodatkowe numery na koncie abonamentowym',
    'Email.BaseInput': 'Adres e-mail, na który będziesz otrzymywać faktury',
    'Email.ConfirmationInput': 'Potwierdź adres e-mail',
    'Invoice.Title': 'Rodzaj wysyłanej faktury',
    'Invoice.VAT': 'Faktura VAT',
    'Invoice.VATDescription': '<0>Faktura VAT</0> <1> wraz ze szczegółowym wykazem połączeń</1>',
    Button: 'Potwierdzam',
  },
  GreenInvoiceResultView: {
    'Title.Success.ACTIVATION': 'Aktywacja Zielonej Faktury została przyjęta do realizacji',
    'Title.Success.DEACTIVATION': 'Dezaktywacja Zielonej Faktury została przyjęta do realizacji',
    'Title.Success.MODIFIED': 'Zlecenie zostało przyjęte do realizacji',
    'Title.Error.ACTIVATION': 'Nie udało się włączyć Zielonej Faktury',
    'Title.Error.DEACTIVATION': 'Nie udało się dezaktywować Zielonej Faktury',
    'Title.Error.MODIFIED': 'Nie udało się zrealizować zlecenia',
    'Button.Success': 'Zamknij',
    'Button.Error': 'Spróbuj ponownie',
  },
};
