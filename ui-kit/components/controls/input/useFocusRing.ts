import { useRef, useState } from 'react';

/** Shows the ring for a focus that came by keyboard, screen reader or program, not for a finger or a mouse. */
export function useFocusRing() {
  const touched = useRef(false);
  const [isShown, setShown] = useState(false);
  const markTouch = () => {
    touched.current = true;
  };
  const focus = () => {
    setShown(!touched.current);
    touched.current = false;
  };
  const blur = () => {
    setShown(false);
    touched.current = false; // a touch on the field that already had the focus
  };
  return { isShown, focus, blur, touch: { onTouchStart: markTouch, onPointerDown: markTouch } };
}
