import { createElement, type ReactNode } from 'react';
import { Text, type TextStyle } from 'react-native';

const NO_BREAK = '\u00a0';
const UNBROKEN = /(\S+(?:\u00a0\S+)+)/;
const oneLine = { whiteSpace: 'nowrap' } as TextStyle;

/** Who searches the page or copies a number would stumble over no-break spaces: a style takes their place. */
export function setUnbroken(text: string): ReactNode {
  if (!text.includes(NO_BREAK)) return text;
  return text
    .split(UNBROKEN)
    .map((part) => part.replaceAll(NO_BREAK, ' '))
    .map((part, key) => (key % 2 ? createElement(Text, { key, style: oneLine }, part) : part));
}
