import { StyleSheet } from 'react-native';

/** The standard paddings of a screen's content, also for screens with a list of their own. */
export const scrollContainerStyles = StyleSheet.create({
  scrollView: {
    flexGrow: 1,
    // On a wide screen the eye would lose the line on its way from a name to its value.
    width: '100%',
    maxWidth: 720,
    alignSelf: 'center',
    paddingTop: 16,
    paddingBottom: 24,
    paddingLeft: 16,
    paddingRight: 16,
  },
  noInsets: { flex: 1, marginTop: 0, paddingTop: 0, paddingBottom: 0, paddingLeft: 0, paddingRight: 0 },
  noHorizontalInsets: { paddingLeft: 0, paddingRight: 0 },
  noVerticalInsets: { paddingTop: 0, paddingBottom: 0 },
});
