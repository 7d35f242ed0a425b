import useAnyLayout from 'react-native-web/dist/modules/useElementLayout/index';

/**
 * What `onLayout` becomes in a browser (metro.config.js). A covered screen is taken out of the page there, and all of
 * its views would hear that they have no size: pagers and lists would drop what they hold. A phone tells them nothing.
 */
export default function useElementLayout(ref, onLayout) {
  useAnyLayout(ref, onLayout && ((event) => ref.current?.getClientRects().length > 0 && onLayout(event)));
}
