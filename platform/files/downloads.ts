import { Directory, Paths } from 'expo-file-system';

/** What customers download lies apart from the app's own documents. */
export const downloads = () => new Directory(Paths.document, 'downloads');
