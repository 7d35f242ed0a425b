import { settings } from '../../settings';
import { customerServiceNumber } from './settingTexts';

/** What belongs to no feature, and may wait until the start is over. */
export const shellTexts = {
  SSOAlert: {
    'SevraboxAlert.InvalidConsentStatus': 'Zgoda została wyrażona wcześniej',
    'SevraboxAlert.InvalidClient.Title': 'Brak jest takiego konta Sevrabox',
    'SevraboxAlert.InvalidClient.Subtitle': 'Wejdź na stronę Sevrabox i załóż konto, następnie wróć tutaj.',
    'SevraboxAlert.AccountLocked.Title': 'Konto Sevrabox jest zablokowane',
    'SevraboxAlert.AccountLocked.Subtitle': 'Odczekaj 15 minut i spróbuj ponownie.',
    'SevraboxAlert.AccountInMigrationProcess.Title': 'Twoje konto Sevrabox nie zostało potwierdzone',
    'SevraboxAlert.AccountInMigrationProcess.Subtitle': 'Zaloguj się do konta Sevrabox i wróć tutaj.',
    'SevraboxAlert.AccountInactive.Title': 'Twoje konto Sevrabox nie zostało potwierdzone',
    'SevraboxAlert.AccountInactive.Subtitle':
      'Potwierdź założenie konta Sevrabox za pomocą otrzymanego maila i wróć tutaj.',
    'SevraboxAlert.PersonalIdDoesNotMatch.Title': 'Dane na koncie Sevrabox nie są zgodne',
    'SevraboxAlert.PersonalIdDoesNotMatch.Subtitle': 'Podaj dane swojego konta Sevrabox.',
    'SevraboxAlert.MissingDornaAuth.Title': 'Konto Sevrabox nie posiada dodanych usług',
    'SevraboxAlert.MissingDornaAuth.Subtitle': 'Zaloguj sie na konto Sevrabox i dodaj usługi Sevra Box.',
    'SevraboxAlert.InvalidAccountStatus.Title': 'Twoje konto Sevrabox jest nieaktywne',
    'SevraboxAlert.InvalidAccountStatus.Subtitle': 'Skontaktuj sie z nami.',
    CompanyLogin: 'Logowanie dla Firm',
    'Accessible.Info': 'Treść alertu: ',
    AlertAccept: 'Rozumiem',
    AlertClose: 'Zamknij',
    AlertProceed: 'Przejdź',
    AlertLogout: 'Wyloguj',
    AlertTryAgain: 'Spróbuj ponownie',
    AlertRechargeAccount: 'Doładuj konto',
    AlertRegisterNumber: 'Zarejestruj numer',
    'Alert.InvalidCode': 'Kod jest nieprawidłowy',
    'Alert.AccessDenied.Title': 'Logowanie nie powiodło się',
    'Alert.AccessDenied.Description':
      'Podany numer nie jest obsługiwany w Tarvik. Skontaktuj się z Działem Obsługi Klienta.',
    'Alert.BlockAccount':
      'Autoryzacja dla tego numeru została zablokowana ze względów bezpieczeństwa. Spróbuj ponownie za 15 minut.',
    'Alert.TooManyAttempts':
      'Konto zostało zablokowane ze względów bezpieczeństwa. Spróbuj ponownie za 15 minut',
    'Alert.InvalidData': 'Niepoprawne dane',
    'Alert.InvalidPesel.Title': 'Brak nr PESEL',
    'Alert.InvalidInputData.SubTitle': 'Nieprawidłowy numer telefonu lub hasło. Spróbuj ponownie',
    'Alert.CompanyData.SubTitle':
      'Podany numer jest zarejestrowany na firmę. Przejdź do logowania dla firm lub wpisz dane dla klienta indywidualnego.',
    'Alert.InvalidPesel.SubTitle': `Podczas rejestracji karty SIM nie został podany numer PESEL, dlatego nie możemy zautoryzować tego numeru do ${settings.accountNameGenitive}. W celu uzupełnienia danych udaj się do Punktu Sprzedaży Zorvo. `,
    'Alert.InvalidAccount.SubTitle': `Podane dane są już przypisane do innego ${settings.accountNameGenitive}. `,
    'Alert.InvalidNumber.SubTitle':
      'Podane dane nie należą do Ciebie.  Wpisz poprawny numer telefonu lub PESEL.',
    'Alert.NewSecretUnknown.Title': 'Nie wiemy jeszcze, czy się udało',
    'Alert.NewSecretUnknown.SubTitle':
      'Odpowiedź do nas nie dotarła. Zaloguj się nowym hasłem lub kodem, a gdyby to się nie udało, ustaw je jeszcze raz.',
    'Alert.NewAccountUnknown.SubTitle':
      'Odpowiedź do nas nie dotarła. Spróbuj się zalogować: jeśli konto czeka na aktywację, poprosimy o kod z wiadomości e-mail. Gdyby to się nie udało, załóż je jeszcze raz.',
    'Alert.TechnicalError.Title': 'Błąd',
    'Alert.TechnicalError.SubTitle': 'Przepraszamy wystąpił błąd techniczny. Spróbuj ponownie później.',
    'Alert.ClientError.SubTitle':
      'Wprowadzone dane są nieprawidłowe. Sprawdź ich poprawność i spróbuj ponownie.',
    'Alert.TrustedDevice.AccountBlocked':
      'Konto zostało zablokowane ze względów bezpieczeństwa. Spróbuj ponownie za 15 minut',
    'Alert.TrustedDevice.NumberConnectedWithAnotherAccount.Title':
      'Numer nie może być użyty do otrzymywania kodów',
    'Alert.TrustedDevice.NumberConnectedWithAnotherAccount.SubTitle':
      'Podany numer telefonu jest już powiązany z innym kontem',
    'Alert.WrongPersonalId.Title': 'Podane dane są niezgodne',
    'Alert.WrongPersonalId.SubTitle':
      'Podany numer PESEL nie jest przypisany do wprowadzonego numeru telefonu. Wprowadź inny lub zmień numer telefonu',
    'Alert.IncorrectCredentials.Title': 'Błędne dane',
    'Alert.IncorrectCredentials.Description': 'Niepoprawny login lub hasło',
    'Alert.AccountLocked.Title': 'Twoje konto zostało zablokowane',
    'Alert.AccountLocked.Description':
      'Przekroczono liczbę nieudanych prób logowania, konto zostało zablokowane na 15 minut. \n\nAby je odblokować, skorzystaj z Nie pamiętam hasła',
    'Alert.UnsupportedAccount.Title': 'Błędne dane',
    'Alert.UnsupportedAccount.SubTitle':
      'Podałeś dane logowania dla numeru zarejestrowanego na osobę prywatną. Aby zalogować się do konta, przejdź do logowania dla klientów indywidualnych.',
    'Alert.ClientLocked.Title': 'Autoryzacja zablokowana',
    'Alert.ClientLocked.SubTitle':
      'Autoryzacja została zablokowana ze względów bezpieczeństwa. Spróbuj ponownie za 15 minut.',
    'Alert.InvalidClient.Title': 'Błędne dane',
    'Alert.InvalidClient.SubTitle': 'Niepoprawny numer lub hasło.',
    'Alert.TooManyRequests.Title': 'Autoryzacja zablokowana',
    'Alert.TooManyRequests.SubTitle':
      'Autoryzacja została zablokowana ze względów bezpieczeństwa. Spróbuj ponownie za 15 minut.',
    'Alert.NoBillingAccount.Title': 'Podany numer nie może zostać dodany',
    'Alert.NoBillingAccount.SubTitle': 'Wprowadź inny numer telefonu',
    'Alert.TooManyRequestsLogin.Title': 'Twoje konto zostało zablokowane',
    'Alert.TooManyRequestsLogin.SubTitle':
      'Przekroczono liczbę nieudanych prób logowania, konto zostało zablokowane na 15 minut.',
    'Alert.zk5_expired.Title': 'Twoje Konto Zorvo jest nieaktywne. Sprawdź skrzynkę e-mail i wpisz kod.',
    'Alert.no_contact_type.Title': 'Brak danych kontaktowych',
    'Alert.no_contact_type.SubTitle': `Na Twoim koncie brakuje danych kontaktowych, na które moglibyśmy wysłać kod. Zaktualizuj je, dzwoniąc pod numer ${customerServiceNumber} lub przez „Skontaktuj się z nami”.`,
    'Alert.PersonalId.NoPersonalIdAssignedToBillAccount.Title': 'Nie znamy Twojego numeru PESEL',
    'Alert.PersonalId.NoPersonalIdAssignedToBillAccount.SubTitle':
      'Podczas rejestracji karty SIM nie został podany numer PESEL. Przejdź do logowania za pomocą 4 cyfr kodu PUK',
    'Alert.code_expired.Title': 'Kod wygasł',
    'Alert.code_expired.SubTitle':
      'Jeżeli nadal chcesz zmienić hasło, kliknij poniżej, aby rozpocząć zmianę hasła',
    'Alert.PersonalId.PersonalIdAssignedToSsoAccount.Title': 'Użyj innego Konta Zorvo',
    'Alert.PersonalId.PersonalIdAssignedToSsoAccount.SubTitle':
      'Podczas rejestracji karty SIM nie został podany numer PESEL. Zaloguj się na konto, na którym nie ma żadnych usług. ',
    'Alert.B2bAccessDenied.Title': 'Wymagane jest zalogowanie eHasłem',
    'Alert.B2bAccessDenied.Message':
      'Twoje bezpieczeństwo jest dla nas najważniejsze, dlatego aby korzystać z tej funkcji, musisz zalogować się eHasłem',
    'Alert.B2bAccessDenied.Dismiss': 'Nie teraz',
    'Alert.B2bAccessDenied.Logout': 'Logowanie',
    'Alert.ServiceNotReady.Title': 'Funkcja niedostępna',
    'Alert.ServiceNotReady.Message': 'Pracujemy nad tym, abyś mógł pobrać dokument',
    'Alert.ServiceNotReady.Close': 'Zamknij',
    'Alert.zk5_restore_password_not_allowed.Title': 'Brak Zorvo Kod 5',
    'Alert.zk5_restore_password_not_allowed.Subtitle':
      'Przypomnienie hasła jest możliwe jedynie dla usług abonamentowych. Skorzystaj z autoryzacji za pomocą PESEL.',
    'Alert.customer_account_inactive.Title': 'Aktywuj swój numer',
    'Alert.customer_account_inactive.Subtitle':
      'Wykonaj połączenie, wyślij SMSa lub doładuj konto, aby aktywować numer i móc dokończyć autoryzację.',
    'Alert.customer_account_unregistered.Title': 'Numer nie jest zarejestrowany',
    'Alert.customer_account_unregistered.Subtitle': `Zarejestruj swój numer na stronie: ${settings.registrationPage} lub udaj się do salonu Zorvo, aby móc dokończyć autoryzację.`,
    'Alert.PrepaidOnly.SubTitle': 'Podany numer nie jest numerem na kartę. Wpisz inny numer telefonu.',
  },
  RequireSsoLoginAlert: {
    Title: 'Wymagane jest zalogowanie',
    Message:
      'Twoje bezpieczeństwo jest dla nas najważniejsze, dlatego aby korzystać z tej funkcji, musisz się zalogować',
    ButtonClose: 'Nie teraz',
    ButtonLogin: 'Logowanie',
  },
  ManageNumbersAlert: {
    'RestrictionsAlert.Title': 'Brak uprawnień',
    'RestrictionsAlert.Message': 'Nie posiadasz uprawnień do modyfikacji',
    'RestrictionsAlert.Close': 'Zamknij',
  },
  InactivityTimeout: {
    'Warning.Title': 'Brak aktywności',
    'Warning.Description': 'Zostaniesz wylogowany za 20 sekund.',
    'Warning.Button': 'Przedłuż sesję',
    'Logout.Title': 'Sesja wygasła',
    'Logout.SubTitle': 'Zaloguj się ponownie',
  },
  SsoGenericInfoView: {
    Title: 'Numer konta klienta / faktury',
  },
  TodoView: {
    Title: 'Todo',
    Description: 'incorrect redirect',
  },
  InformationTile: {
    DefaultTitle: 'Wypróbuj pakiet z automatyczną płatnością',
    DefaultSubtitle: 'Włącz subskrypcję i nie martw się o terminy',
  },
  UpdateAppView: {
    Title: 'Czas na aktualizację',
    SubTitle: 'Aby dalej korzystać z aplikacji Tarvik, pobierz jej najnowszą wersję.',
    UpdateButton: 'Aktualizuj',
    NotNowButton: 'Nie teraz',
  },
  RatingApp: {
    Title: 'Lubisz tę aplikację?',
    Description: 'Chcielibyśmy poznać Twoją opinię',
    'Alert.Title': 'Przykro nam, że korzystanie z tej aplikacji nie sprawia Ci przyjemności',
    'Alert.Message': 'Powiedz nam, jak możemy poprawić Twoje doświadczenie?',
    'Alert.Send': 'Prześlij opinię',
    'Alert.Cancel': 'Może później',
    'Alert.AlreadyPostedRating.Title': 'Dziękujemy, mamy już Twoją ocenę.',
    'Alert.AlreadyPostedRating.Cancel': 'Zamknij',
    SmileIcon: 'Lubię tę apikacje',
    GriefIcon: 'Nie lubię tej apikacji',
    Error: 'Error',
  },
  ServiceWorkView: {
    Title: 'Trwają prace techniczne',
    Subtitle: 'Ulepszamy aplikację Tarvik.\n\nTo nie potrwa długo.\n\nDziękujemy za cierpliwość!',
  },
  RegulationsView: {
    Title: 'Zanim zaczniemy...',
    Subtitle: 'zapoznaj się i zaakceptuj wymagane zgody',
    AcceptCheckbox: 'Akceptuję politykę prywatności i regulamin aplikacji Tarvik',
    Button: 'Zapoznałem się i akceptuję!',
    SVWarningMessage: 'Potwierdzenie zgody jest niezbędne do zalogowania się',
    WarningMessage: 'Zaakceptuj regulamin',
  },
  BiometricsAuthentication: {
    Prompt: 'Potwierdź użycie odcisku palca',
  },
  TransactionStatusBase: {
    EnableNotificationButton: 'Włącz powiadomienia',
    CloseButton: 'Zamknij',
  },
};
