import { OutcomeIcon, ResultScreen } from '@/shell/forms';
import { useAppNavigation, useWayBack } from '@/shell/navigation';

interface LimitResultProps {
  isSuccess: boolean;
  title: string;
  description?: string;
  button: string;
  /** How many screens the order has left: this one, and those that are of no use after it. */
  screens: number;
}

/** Whether the operator has taken the order of a new limit. */
export function LimitResult({ isSuccess, description, screens, ...texts }: LimitResultProps) {
  const navigation = useAppNavigation();
  const close = () => navigation.pop(screens);
  useWayBack(close);
  return (
    <ResultScreen {...texts} icon={<OutcomeIcon isDone={isSuccess} />} onPress={close}>
      {description || null}
    </ResultScreen>
  );
}
