/** Something that the system is asked to do, by its name: "android.settings.SETTINGS". */
export interface IntentOptions {
  category?: string;
  data?: string;
}
