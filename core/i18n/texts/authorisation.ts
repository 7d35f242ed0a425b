/*
 * Supplies the Polish texts for adding services to an account, verifying by code, managing devices
 * and choosing a sign-in method. Outer keys are namespaces, inner keys the texts, and both end up
 * in TranslationResources, from which keys.ts derives the types that check every lookup. The
 * spread there is shallow: a namespace that a later module also defines would be replaced whole,
 * not merged. The customer service number is built into its text once, when this module loads; the
 * other changing parts are placeholders, filled when a text is shown.
 */
import { customerServiceNumber } from './settingTexts';

/**
 * Keys are flat: in AddSSOInstallmentsView 'Title' and 'Title.BillingAccount' stand side by side.
 * CheckedKey accepts a pattern such as `Title.${status}` as soon as one key fits, so with a plain
 * string as status a removed variant can pass the compiler. Names in double braces must match the
 * values a caller passes, and <0> takes the first component handed to Trans; the key types check
 * neither. Each \n is a fixed line break. The lengths in the validation messages repeat
 * PESEL_LENGTH, BILLING_ACCOUNT_LENGTH and the installment limits in inputLimits.ts, and have to
 * change with them.
 */
export const authorisationTexts = {
  InformationSSOView: {
    Title: 'To nie jest aplikacja dla Ciebie',
  },
  SuccessSSOView: {
    'SSOViewTitle.MSISDN': 'Dodawanie numeru telefonu',
    'SSOViewTitle.INSTALLMENTS': 'Dodaj raty',
    'Title.MSISDN': 'Numer dodany!',
    'Title.INSTALLMENTS': 'Usługa dodana!',
    'Subtitle.MSISDN': 'Dodaliśmy numer do Twojego konta',
    'Subtitle.INSTALLMENTS': 'Możesz teraz sprawdzić szczegóły płatności w swoim koncie.',
    WithoutPeselTitle: 'Jednorazowa autoryzacja udana',
    WithoutPeselSubtitle:
      'Pamiętaj, że przy kolejnym logowaniu konieczna będzie ponowna autoryzacja, gdyż podczas rejestracji karty SIM nie został podany numer PESEL. W celu uzupełnienia danych udaj się do Punktu Sprzedaży Zorvo.',
    Button: 'Gotowe',
  },
  SelectSSOServicesView: {
    SSOViewTitle: 'Połącz usługi z kontem',
    Title: 'Wybierz usługę, którą chcesz dodać',
    SubTitle:
      'Po dodaniu numeru telefonu możesz nim zarządzać (pakiety, usługi). \nDla rat sprawdzisz płatności.',
    RadioTitle: 'Rodzaj usługi do połączenia',
    PhoneNumber: 'Numer telefonu',
    Installments: 'Raty',
    FindNo: 'Gdzie znajdę te numery?',
    Next: 'Dalej',
  },
  UnSuccessfulSSOView: {
    SSOViewTitle: 'Ustaw Zorvo Kod 5',
    'Title.BLOCKED': 'Ups! Zorvo Kod 5 jest \nzablokowany',
    'Title.NOT_CHANGED': 'Ups! Zorvo Kod 5 nie \nzostał zmieniony',
    'Content.BLOCKED': `Aby uzyskać więcej informacji skontaktuj się z naszym Działem Obsługi Klienta.\n\n<0>+48 ${customerServiceNumber}</0>\n(numer płatny - zgodnie z taryfą operatora) \n\nJesteśmy dostępni całą dobę, 7 dni w tygodniu.`,
    'Content.NOT_CHANGED': 'Numer nie został zautoryzowany do Twojego konta.',
    Button: 'Rozumiem',
  },
  ErrorSSoInstallmentView: {
    SSOViewTitle: 'Brak adresu e-mail',
    Title: 'Potrzebujemy Twojego adresu e-mail, aby dodać umowę ratalną do aplikacji',
    SubTitle:
      'Nie mamy go w systemie – być może nie został podany lub został usunięty.\n\nNapisz do nas na chacie w aplikacji. Pomożemy uzupełnić dane i dokończyć dodawanie umowy.',
    StartChat: 'Rozpocznij chat',
  },
  AddSSOInstallmentsView: {
    SSOViewTitle: 'Dodaj Raty',
    Title: 'Wybierz sposób weryfikacji',
    'Title.BillingAccount': 'Podaj PESEL \ni numer konta',
    'Title.INSTALLMENT': 'Podaj PESEL \ni numer pierwszej faktury',
    SubTitle: 'Sposób weryfikacji',
    Installment: 'Numer pierwszej faktury',
    InstallmentErr: 'Wpisz numer pierwszej faktury',
    BillingAccount: 'Numer konta klienta',
    FindNo: 'Gdzie znajdę te numery?',
    Next: 'Dalej',
    PeselErr: 'Wpisz poprawny numer PESEL',
    Pesel: 'Pesel',
    BillingAccountErr: 'Wpisz numer konta klienta',
    PeselLengthValidation: 'Pesel powinien składać się z 11 cyfr',
    InstallmentLengthValidation: 'Numer pierwszej faktury powinien składać się z 10–20 znaków',
    BillingAccountLengthValidation: 'Numer konta powinien składać się z 8 cyfr',
  },
  TrustedDeviceAuthorizationView: {
    'Title.MSISDN.FIRST_AUTHORIZATION':
      'Podaj numer \ntelefonu, na który \nchcesz otrzymywać \nkody weryfikacyjne',
    'Title.MAIL.FIRST_AUTHORIZATION': 'Adres e-mail, na \nktóry otrzymasz \nkod weryfikacyjny',
    'Title.MSISDN': 'Numer telefonu, na \nktóry otrzymasz \nkody weryfikacyjne',
    'Title.MAIL': 'Adres e-mail, \nna który \notrzymasz kod \nweryfikacyjny',
    SubTitle:
      'Weryfikacja dwuetapowa (nazywana też uwierzytelnianiem dwuskładnikowym) zapewnia dodatkowy poziom bezpieczeństwa. Celem drugiego etapu podania hasła jest sprawdzenie, czy to Ty się logujesz',
    'InputLabel.MSISDN': 'Numer telefonu',
    'InputLabel.MAIL': 'Adres e-mail',
    'Error.PhoneNumber': 'Wpisz numer telefonu',
    Next: 'Dalej',
    'ContactType.Button.MAIL': 'Użyj numeru telefonu',
    'ContactType.Button.MSISDN': 'Użyj adres e-mail',
    'Error.AccountBlocked':
      'Konto zostało zablokowane ze względów bezpieczeństwa. Spróbuj ponownie za 15 minut',
    AlertAccept: 'Rozumiem',
  },
  TrustedDeviceOtpView: {
    Title: '4-cyfrowy kod',
    'Subtitle.MSISDN': 'Wpisz kod wysłany na numer \n+48 <0>{{value}}</0>',
    'Subtitle.MAIL': 'Wpisz kod wysłany na adres email \n<0>{{value}}</0>',
    CodeLabel: 'Kod weryfikacyjny',
    VerifyError: 'Kod jest nieprawidłowy',
    'Error.AccountBlocked':
      'Konto zostało zablokowane ze względów bezpieczeństwa. Spróbuj ponownie za 15 minut',
    Button: 'Wyślij ponownie',
  },
  TrustedDeviceResultView: {
    'Title.SUCCESS.MSISDN.TWO_STEP_VERIFICATION':
      'Numer telefonu, \nna który chcesz \notrzymywać kody \nweryfikacyjne \nzostał zmieniony',
    'Title.SUCCESS.MSISDN.NEW_DEVICE': 'Twoje urządzenie \nzostało dodane do \nlisty zaufanych \nurządzeń.',
    'Title.SUCCESS.MAIL.NEW_DEVICE': 'Twoje urządzenie \nzostało dodane do \nlisty zaufanych \nurządzeń.',
    'Title.SUCCESS.MSISDN.FIRST_AUTHORIZATION':
      'Numer telefonu, \nna który chcesz \notrzymywać kody \nweryfikacyjne \nzostał dodany',
    'Title.SUCCESS.MAIL.FIRST_AUTHORIZATION':
      'Adres email, \nna który chcesz \notrzymywać kody \nweryfikacyjne \nzostał dodany',
    'Title.UNSUCCESS': 'Ups! Nie udało się \ndodać Twojego urządzenia.',
    SubTitle: 'W razie potrzeby możesz go zmienić w profilu użytkownika po zalogowaniu.',
    'Button.SUCCESS': 'Gotowe',
    'Button.UNSUCCESS': 'Zamknij',
    'ICON.SUCCESS': 'Ikona sukcesu',
    'ICON.ERROR': 'Ikona błędu',
    'Title.SUCCESS.MAIL.TWO_STEP_VERIFICATION':
      'Adres email, \nna który chcesz \notrzymywać kody \nweryfikacyjne \nzostał zmieniony',
  },
  AuthorizationSSOView: {
    SSOViewTitle: 'Dodawanie numeru telefonu',
    Header: 'Autoryzacja numeru',
    'Title.PESEL': 'Podaj numer telefonu, który chcesz połączyć \nz kontem',
    'Title.PUK': 'Podaj numer telefonu, który chcesz połączyć \nz kontem',
    'Title.ZK5': 'Nie pamiętasz Zorvo\nKodu 5 ?',
    'SubTitle.ZK5': 'Podaj numer telefonu oraz PESEL właściciela \nnumeru, aby się zalogować',
    'SubTitle.PESEL': 'Podaj numer telefonu oraz PESEL właściciela \nnumeru, aby się zautoryzować',
    PhoneNumber: 'Numer telefonu',
    PasswordTypePUK: 'Zorvo Kod 5, eHasło \nlub 4 ostatnie cyfry kodu PUK',
    PasswordType: 'PESEL',
    'ButtonText.Default': 'Dalej',
    'ButtonText.PESEL': 'Autoryzacja za pomocą Zorvo Kodu 5, PUK',
    'ButtonText.PUK': 'Nie pamiętasz Zorvo Kodu 5 ?',
    AuthorizeWithPUK: 'Autoryzacja za pomocą kodu PUK',
    'Error.PhoneNumber': 'Wpisz numer telefonu',
    'Error.Pesel': 'Wpisz numer pesel',
    'Error.PUK': 'Zbyt mała liczba znaków',
  },
  OtpSSOView: {
    'SSOViewTitle.MSISDN': 'Dodawanie numeru telefonu',
    'SSOViewTitle.INSTALLMENTS': 'Dodaj raty',
    Header: 'Kod weryfikacyjny',
    Title: '6-cyfrowy kod',
    'Subtitle.SMS': 'Wpisz kod wysłany na numer',
    'Subtitle.MAIL': 'Wpisz kod wysłany na adres email',
    CodeLabel: 'Kod weryfikacyjny',
    VerifyError: 'Kod jest nieprawidłowy',
    Button: 'Wyślij ponownie',
  },
  OtpSelectorView: {
    SSOViewTitle: 'Sposób dostarczenia kodu',
    Title: 'Wybierz w jaki \nsposób chcesz \notrzymać kod weryfikacyjny',
    SubTitle: 'Wyślij kod weryfikacyjny na:',
    Button: 'Dalej',
    Email: 'Adres e-mail',
    Phone: 'Numer telefonu',
  },
  TwoStepVerificationView: {
    Title: 'Weryfikacja \ndwuetapowa',
    SubTitle:
      'Weryfikacja dwuetapowa (nazywana też uwierzytelnianiem dwuskładnikowym) zapewnia dodatkowy poziom bezpieczeństwa. Celem drugiego etapu podania hasła jest sprawdzenie, czy to Ty się logujesz',
  },
  SecurityView: {
    Title: 'Bezpieczeństwo',
    Subtitle: 'Ustawienia, które pozwolą zabezpieczyć Twoje konto',
    SectionHeader: 'Logowanie przy użyciu',
    'Footer.1': 'Rodzaj uwierzytelnienia zależy od funkcji dostępnych w Twoim telefonie.',
    'Footer.FACE_ID':
      'Zezwalając aplikacji Tarvik na użycie rozpoznawanie twarzy (Face ID) do logowania, akceptujesz sposób działania tej usługi określonej przez system Twojego urządzenia i związane z nią zagrożenia.',
    'Footer.TOUCH_ID':
      'Zezwalając aplikacji Tarvik na użycie odcisku palca (Touch ID) do logowania, akceptujesz sposób działania tej usługi określonej przez system Twojego urządzenia i związane z nią zagrożenia.',
    'Footer.FINGERPRINT':
      'Zezwalając aplikacji Tarvik na użycie odcisku palca do logowania, akceptujesz sposób działania tej usługi określonej przez system Twojego urządzenia i związane z nią zagrożenia.',
    'Footer.2': 'Nie przechowujemy i nie przesyłamy nigdzie Twoich danych biometrycznych.',
    ChangePin: 'Zmień kod PIN',
    TrustedDevices: 'Zaufane urządzenia',
    TwoStepVerification: 'Weryfikacja dwuetapowa',
    'Method.FACE_ID': 'Rozpoznawanie twarzy',
    'Method.TOUCH_ID': 'Odcisk palca',
    'Method.FINGERPRINT': 'Odcisk palca',
    'Method.PIN_CODE': 'PIN',
    'MethodIos.FACE_ID': 'Face ID',
    'MethodIos.TOUCH_ID': 'Touch ID',
  },
  BiometryInfoView: {
    'Header.FACE_ID': 'Face ID',
    'Header.TOUCH_ID': 'Touch ID',
    'Header.FINGERPRINT': 'Odcisk palca',
    'Header.PIN_CODE': 'Kod PIN',
    'Title.FACE_ID': 'Logowanie za pomocą Face ID',
    'Title.TOUCH_ID': 'Logowanie  odciskiem palca',
    'Title.FINGERPRINT': 'Logowanie odciskiem palca',
    'Title.PIN_CODE': 'Logowanie kodem PIN',
    'Description.FACE_ID':
      'Loguj się szybciej, bez wpisywania hasła. Wystarczy, że spojrzysz na ekran telefonu.',
    'Description.FINGERPRINT':
      'Loguj się szybciej, bez wpisywania hasła. Wystarczy, że przyłożysz palec do czytnika.',
    'Description.TOUCH_ID':
      'Loguj się szybciej, bez wpisywania hasła. Wystarczy, że przyłożysz palec do czytnika.',
    'Description.PIN_CODE':
      'Loguj się szybciej, bez wpisywania hasła. Wystarczy ustawiony przez Ciebie 5-cyfrowy kod.',
    'Description.Small.FACE_ID':
      'Zezwalając aplikacji Tarvik na użycie rozpoznawania twarzy (Face ID) do logowania, akceptujesz sposób działania tej usługi określony przez system Twojego urządzenia i związane z nią zagrożenia.',
    'Description.Small.FINGERPRINT':
      'Zezwalając aplikacji Tarvik na użycie odcisku palca do logowania, akceptujesz sposób działania tej usługi określony przez system Twojego urządzenia i związane z nią zagrożenia.',
    'Description.Small.TOUCH_ID':
      'Zezwalając aplikacji Tarvik na użycie odcisku palca (Touch ID) do logowania, akceptujesz sposób działania tej usługi określony przez system Twojego urządzenia i związane z nią zagrożenia.',
    'Button.FACE_ID': 'Włącz Face ID',
    'Button.TOUCH_ID': 'Włącz Touch ID',
    'Button.FINGERPRINT': 'Włącz odcisk palca',
    'Button.PIN_CODE': 'Ustaw kod PIN',
    'Button.Skip': 'Nie teraz',
  },
  TrustedDevicesListView: {
    Title: 'Zaufane urządzenia',
    Description: 'Przeglądarki i aplikacje, na których logujesz się bez podawania kodu.',
    'Tile.WEB.Title': 'Zapamiętane przeglądarki',
    'Tile.Mobile.Title': 'Urządzenia z aplikacją',
    'Tile.Mobile.Subtitle': 'Wylogowanie odłączy konto od urządzenia.',
  },
  TrustedDevicesDetailsView: {
    Subtitle: 'Pierwsze logowanie:',
    DeviceName: 'Nazwa urządzenia',
    LastActivity: 'Ostatnia aktywność:',
    'LogoutDescription.WEB':
      'Usunięcie tej przeglądarki z listy zaufanych oznacza, że przy następnym logowaniu trzeba będzie ponownie potwierdzić, że to Ty, np. kodem wysłanym na telefon lub e-mail.',
    'LogoutDescription.Mobile':
      'Usunięcie urządzenia {{ deviceName }}  z listy zaufanych oznacza, że przy następnym logowaniu trzeba będzie ponownie potwierdzić, że to Ty, np. kodem wysłanym na telefon lub e-mail.',
    'LogoutButton.Mobile': 'Wyloguj się z {{ deviceName }}',
    'LogoutButton.WEB': 'Usuń z zaufanych',
    'Alert.Title.Mobile': 'Wylogować z {{ deviceName }}?',
    'Alert.Title.WEB': 'Usunąć {{ deviceName }} z zaufanych?',
    'Alert.Description.Mobile':
      'Po wylogowaniu musisz zalogować się ponownie, by korzystać z tego urządzenia.',
    'Alert.Description.WEB': 'Przy następnym logowaniu wymagany będzie kod autoryzacyjny.',
    'Alert.Button.Mobile': 'Wyloguj',
    'Alert.Button.WEB': 'Usuń',
    'Alert.Button.Dismiss': 'Nie teraz',
  },
};
