import type { ContextChoice } from '@/core/accounts';
import {
  BottomBar,
  PrimaryButton,
  RadioGroup,
  ScrollContainer,
  useStableFunction,
  type ScrollContainerProps,
} from '@/ui-kit';

import { ContextOptions, keyOfOption, type ContextOptionItem } from './ContextOptions';

/** The options of one kind, under a heading. */
export const optionsOf = (
  type: ContextChoice['type'],
  values: readonly string[],
  heading: string,
): ContextOptionItem[] =>
  values.map((value, position) => ({ type, value, heading: position === 0 ? heading : undefined }));

interface ContextPickerProps extends Pick<ScrollContainerProps, 'safeAreView' | 'noBottomInset'> {
  title: string;
  /** Keep their identity while they are the same: there may be a thousand. */
  options: ContextOptionItem[];
  chosen?: ContextChoice;
  onChoose: (choice: ContextChoice) => void;
  buttonText: string;
  onDone: (choice: ContextChoice) => void;
}

/** Picks one of many numbers or agreements. It fills the screen and scrolls by itself. */
export function ContextPicker({
  title,
  options,
  chosen,
  onChoose,
  buttonText,
  onDone,
  ...insets
}: ContextPickerProps) {
  const find = (key?: string) => options.find((option) => keyOfOption(option) === key);
  const key = chosen && keyOfOption(chosen);
  // What was chosen before may not be among what is offered.
  const offered = find(key);
  const choose = useStableFunction((next: string) => {
    const option = find(next);
    if (option) onChoose(option);
  });
  return (
    <ScrollContainer noScroll {...insets}>
      <RadioGroup framed flex={1} accessibilityLabel={title} value={key} onPress={choose}>
        <ContextOptions title={title} options={options} />
      </RadioGroup>
      <BottomBar>
        <PrimaryButton disabled={!offered} onPress={() => offered && onDone(offered)}>
          {buttonText}
        </PrimaryButton>
      </BottomBar>
    </ScrollContainer>
  );
}
