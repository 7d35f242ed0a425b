/*
 * Draws the methods as radio buttons that wrap onto further lines, and reports the pressed one
 * through `onPress`. It keeps no choice of its own: the parent passes it back as `chosen`. A
 * method is known by its name, so names must differ within the list, or two tiles would share a
 * key and be checked together.
 */
import { useTranslation } from '@/core/i18n';
import {
  BlikIcon,
  CircledCardIcon,
  CircledLightningIcon,
  Column,
  Pressable,
  RadioGroup,
  Typography,
  useReTheme,
  withText,
} from '@/ui-kit';

import type { PaymentMethod } from './api';

interface SelectPaymentTileProps {
  methods: readonly PaymentMethod[];
  chosen?: PaymentMethod;
  onPress: (method: PaymentMethod) => void;
}

/** The payment methods in a row. */
export function SelectPaymentTile({ methods, chosen, onPress }: SelectPaymentTileProps) {
  const { t } = useTranslation('PaymentMethodInfoView');
  const { Tile, ExtendedSvgIcon } = useReTheme().components;
  // The keys are translated labels, so a method gets its icon only if its name equals the label
  // exactly; any other name falls back to the lightning icon.
  const icons = { [t('MethodCard')]: CircledCardIcon, [t('MethodBlik')]: BlikIcon };

  return (
    <RadioGroup
      flexDirection="row"
      flexWrap="wrap"
      justifyContent="center"
      gap={8}
      accessibilityLabel={t('Title')}
    >
      {methods.map((method) => {
        const { name } = method;
        const Icon = icons[name] ?? CircledLightningIcon;
        // Compared by name and not by object, so the choice stays marked when the list is loaded
        // again as new objects.
        const isChosen = name === chosen?.name;
        return (
          <Pressable
            key={name}
            accessibilityRole="radio"
            accessibilityState={{ checked: isChosen }}
            onPress={() => onPress(method)}
          >
            <Column
              width={withText(88)}
              minHeight={116}
              padding={4}
              gap={8}
              alignItems="center"
              justifyContent="center"
              borderWidth={2}
              borderRadius={4}
              borderColor={isChosen ? ExtendedSvgIcon.contrastGreen : Tile.border}
            >
              <Icon />
              <Typography variant="hintText1" textAlign="center">
                {name}
              </Typography>
            </Column>
          </Pressable>
        );
      })}
    </RadioGroup>
  );
}
