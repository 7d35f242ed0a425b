/*
 * Lists the password rules with a sign, a colour and a spoken label, all worked out anew from the
 * typed text on each render. An effect compares the results with those of the previous text and
 * announces only the rules that have changed.
 */
import { useEffect, useRef } from 'react';

import { checkEPasswordRequirements, isEmpty } from '@/core/format';
import { useTranslation } from '@/core/i18n';
import { announce } from '@/platform/accessibility';
import { Box, Typography, useAppTheme, type ColorName } from '@/ui-kit';

/**
 * Milliseconds. The delay grows with the row: if rows 0 and 3 change together, they are announced
 * after 1000 and 1600.
 */
const FIRST_WORD = 1000;
const NEXT_WORD = 200;

/**
 * `dark` and `light` name the theme in which the colour is used, not its shade: `open` is white in
 * the dark theme.
 */
interface Look {
  sign: string;
  dark: ColorName;
  light: ColorName;
}

const open: Look = { sign: '○', dark: 'white', light: 'darkBlue' };
const met: Look = { sign: '✓', dark: 'greenOne', light: 'greenTwo' };
const unmet: Look = { sign: '✗', dark: 'redOne', light: 'redTwo' };

/**
 * The order here sets both the rows on screen and the announcement delays. The last row joins two
 * checks, so it is met only when both hold.
 */
function readRules(password: string) {
  const rules = checkEPasswordRequirements(password);
  return [
    { key: 'Requirements.Length', isMet: rules.length },
    { key: 'Requirements.HasDigit', isMet: rules.hasDigit },
    { key: 'Requirements.HasUppercase', isMet: rules.hasUppercase },
    { key: 'Requirements.HasLowercase', isMet: rules.hasLowercase },
    { key: 'Requirements.NoPolishLetters', isMet: rules.noPolishLetters },
    { key: 'Requirements.SpecialChars', isMet: rules.validSpecialChars && rules.maxSpecialChars },
  ] as const;
}

/** The rules for a new e-password. Each says by a sign and in words whether the typed text keeps it. */
export function EPasswordRequirements({ password }: { password: string }) {
  const { t } = useTranslation('EPasswordSetupView');
  const { isDark } = useAppTheme();
  const isOpen = isEmpty(password);
  const rules = readRules(password);
  // Starts with the results of the first render, so nothing is announced when the list appears.
  const last = useRef(rules);

  const say = ({ key, isMet }: (typeof rules)[number]) =>
    `${t(isMet ? 'accessible:Fulfilled' : 'accessible:Unfulfilled')} ${t(key)}`;

  useEffect(() => {
    const before = last.current;
    // Stored even when the field is empty. The first typed character is then compared with the
    // results for the empty text, not with those of a password that has since been deleted.
    last.current = rules;
    if (isOpen) return;
    rules.forEach((rule, row) => {
      if (rule.isMet === before[row]?.isMet) return;
      setTimeout(() => announce(say(rule), { queue: true }), FIRST_WORD + row * NEXT_WORD);
    });
    // eslint-disable-next-line react-hooks/exhaustive-deps -- the rules follow from the password
  }, [password]);

  return (
    <Box marginTop={4} marginBottom={16}>
      {rules.map((rule) => {
        // An empty field shows each rule as open, whatever the check says about the empty text.
        const look = isOpen ? open : rule.isMet ? met : unmet;
        const colorOf = ({ dark, light }: Look) => (isDark ? dark : light);
        return (
          <Typography
            key={rule.key}
            variant="bodySmall1"
            // The green is strong enough for a sign, not for small letters.
            color={colorOf(look === met ? open : look)}
            accessibilityLabel={isOpen ? t(rule.key) : say(rule)}
          >
            <Typography variant="bodySmall1" color={colorOf(look)}>
              {look.sign}
            </Typography>
            {` ${t(rule.key)}`}
          </Typography>
        );
      })}
    </Box>
  );
}
