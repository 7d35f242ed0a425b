import { StyleSheet } from 'react-native';

/** The standard paddings of a screen's content, also for screens with a list of their own. */
export const scrollContainerStyles = StyleSheet.create({
  scrollView: { flexGrow: 1, paddingTop: 16, paddingBottom: 24, paddingLeft: 16, paddingRight: 16 },
  noInsets: { flex: 1, marginTop: 0, paddingTop: 0, paddingBottom: 0, paddingLeft: 0, paddingRight: 0 },
  noHorizontalInsets: { paddingLeft: 0, paddingRight: 0 },
  noVerticalInsets: { paddingTop: 0, paddingBottom: 0 },
});
