import { Text } from 'react-native';

/** A browser reads a hint only where the page holds its text; nobody sees it. */
export const FieldHint = ({ nativeID, children }: { nativeID: string; children: string }) => (
  <Text nativeID={nativeID} style={{ display: 'none' }}>
    {children}
  </Text>
);
