import { createContext } from 'react';

/** A screen has one main heading: the title in its header or, where there is none, its headline. */
export const HeadlineLevel = createContext(1);
