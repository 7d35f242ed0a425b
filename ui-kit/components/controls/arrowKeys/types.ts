export type OptionRole = 'radio' | 'tab';
