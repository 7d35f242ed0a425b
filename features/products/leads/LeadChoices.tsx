/*
 * Draws a titled list of choices as help tiles, with skeletons above them for those still awaited.
 * Callers may write an entry as a condition, so a false one is passed over.
 */
import { SectionHelp } from '@/features/care';
import { AccessibilityTitle } from '@/shell/accessibility';
import {
  CallIcon,
  ChatIcon,
  CircledMessageIcon,
  Column,
  MailIcon,
  ScrollContainer,
  SkeletonTileWithIcon,
} from '@/ui-kit';

const signs = { call: CallIcon, chat: ChatIcon, mail: MailIcon, message: CircledMessageIcon };

interface LeadChoice {
  sign: keyof typeof signs;
  title: string;
  description?: string;
  onPress: () => void;
}

interface LeadChoicesProps {
  title: string;
  choices: (LeadChoice | false)[];
  /** How many more may come. */
  awaited: number;
}

/** A question on the way to an offer. */
export const LeadChoices = ({ title, choices, awaited }: LeadChoicesProps) => (
  <ScrollContainer>
    <AccessibilityTitle marginBottom={24}>{title}</AccessibilityTitle>
    <Column gap={16}>
      {Array.from({ length: awaited }, (_none, position) => (
        <SkeletonTileWithIcon key={position} />
      ))}
      {choices.map((choice) => {
        if (!choice) return null;
        // What is left in texts is the title, description and handler, handed on unchanged.
        const { sign, ...texts } = choice;
        const Icon = signs[sign];
        // The sign doubles as the key, so one list may use a sign only once.
        return <SectionHelp key={sign} icon={<Icon size={36} />} {...texts} />;
      })}
    </Column>
  </ScrollContainer>
);
