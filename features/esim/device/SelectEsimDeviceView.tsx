/*
 * Asks whether the eSIM goes into this phone or another device. A choice is kept twice: in the
 * store, where the delivery screen later reads it to pick its layout, and in local state, which
 * marks the radio button and unlocks the main button. A spinner stands in for the screen while the
 * link to the device list is loading.
 */
import { useState } from 'react';

import { useTranslation } from '@/core/i18n';
import { setSelectedDeviceDestination, useAppDispatch } from '@/core/store';
import { AccessibilityTitle } from '@/shell/accessibility';
import { useAppNavigation, type ScreenProps } from '@/shell/navigation';
import {
  Box,
  LoadingSpinner,
  OpenUrlIcon,
  Pressable,
  PrimaryButton,
  RadioButton,
  RadioGroup,
  ScrollContainer,
  SecondaryButton,
  SectionTitle,
  Typography,
  useReTheme,
} from '@/ui-kit';

import { useLeaveExchange } from '../useLeaveExchange';
import { useSelectEsim } from './useSelectEsim';

/**
 * The values go into the store as they are and also build translation keys: 'CURRENT' gives
 * SelectEsimDeviceType.CURRENT.Title. EsimFileView compares with 'CURRENT', so a renamed value
 * must change there too.
 */
const destinations = ['CURRENT', 'OTHER'] as const;
type Destination = (typeof destinations)[number];

/** Where the eSIM is to go. */
export function SelectEsimDeviceView({ route }: ScreenProps<'SelectEsimDeviceView'>) {
  const { t } = useTranslation('SelectEsimDeviceView');
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const { contrastGreenTwo } = useReTheme().components.Typography;
  const leave = useLeaveExchange();
  const { linkIsLoading, openDevicesLink } = useSelectEsim();
  // Starts undefined whatever the store holds, so the main button stays disabled until a choice is
  // made on this screen.
  const [chosen, setChosen] = useState<Destination>();

  const choose = (destination: Destination) => {
    // Stored at each choice, not at the main button: whoever picks CURRENT and then OTHER has
    // OTHER in the store before going on.
    dispatch(setSelectedDeviceDestination(destination));
    setChosen(destination);
  };
  // Only loading holds the screen back, so a failed request for the link does not keep anybody
  // from choosing.
  if (linkIsLoading) return <LoadingSpinner />;
  // The main button goes to GenerateESimView if the route says isReturn. Without parameters, or
  // with isReturn unset, it goes to StartEsimExchangeView.
  return (
    <ScrollContainer>
      <AccessibilityTitle marginBottom={8}>{t('Title')}</AccessibilityTitle>
      <Typography variant="bodyMedium1" marginBottom={8}>
        {t('Description')}
      </Typography>
      <Pressable
        accessibilityRole="link"
        accessibilityLabel={t('Devices.Link')}
        onPress={openDevicesLink}
        style={{ flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 44 }}
      >
        <Typography variant="bodyMedium1" color={contrastGreenTwo} flexShrink={1}>
          {t('Devices.Link')}
        </Typography>
        <OpenUrlIcon size={18} fill={contrastGreenTwo} />
      </Pressable>
      <SectionTitle marginTop={24} marginBottom={0}>
        {t('SubHeader')}
      </SectionTitle>
      <RadioGroup framed value={chosen} onPress={choose} accessibilityLabel={t('SubHeader')}>
        {destinations.map((destination) => (
          <RadioButton key={destination} value={destination}>
            <Typography variant="bodyMedium2">{t(`SelectEsimDeviceType.${destination}.Title`)}</Typography>
            <Typography variant="bodySmall1">
              {t(`SelectEsimDeviceType.${destination}.Description`)}
            </Typography>
          </RadioButton>
        ))}
      </RadioGroup>
      <Box flexGrow={1} minHeight={24} />
      <PrimaryButton
        marginBottom={16}
        disabled={!chosen}
        onPress={() =>
          navigation.navigate(route.params?.isReturn ? 'GenerateESimView' : 'StartEsimExchangeView')
        }
      >
        {t('Primary.Button')}
      </PrimaryButton>
      <SecondaryButton onPress={leave}>{t('Secondary.Button')}</SecondaryButton>
    </ScrollContainer>
  );
}
