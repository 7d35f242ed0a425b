/*
 * Offers the ways on for a card that already has an order, which is where the availability answer
 * leads when orderExists is true. Below the list of requirements stand a link to the sales points,
 * a new exchange, a return to the one under way, and closing. A new exchange begins with the
 * choice of a device, while the return depends on what the store holds.
 */
import { useTranslation } from '@/core/i18n';
import { selectSelectedDeviceDestination, useAppSelector } from '@/core/store';
import { AccessibilityTitle } from '@/shell/accessibility';
import { useAppNavigation } from '@/shell/navigation';
import {
  Box,
  LeftChevronIcon,
  LinkButton,
  PrimaryButton,
  Row,
  ScrollContainer,
  SecondaryButton,
  useReTheme,
} from '@/ui-kit';

import { useLeaveExchange } from '../useLeaveExchange';
import { EsimRequirements } from './EsimRequirements';

/** The card has been exchanged before. Whoever has missed the end of it can return to it: the old card is dead by now. */
export function ReplaceEsimCardInfoView() {
  const { t } = useTranslation('ReplaceEsimCardInfoView');
  const { navigate } = useAppNavigation();
  const { color } = useReTheme().components.LinkButton;
  const leave = useLeaveExchange();
  const isDeviceKnown = useAppSelector(selectSelectedDeviceDestination) !== undefined;
  // With a device in the store, such as 'OTHER', the return goes straight to the waiting screen.
  // Without one it passes through the device choice, where isReturn tells it apart from a new
  // exchange.
  const returnToExchange = () =>
    isDeviceKnown ? navigate('GenerateESimView') : navigate('SelectEsimDeviceView', { isReturn: true });
  return (
    <ScrollContainer>
      <AccessibilityTitle marginBottom={24}>{t('Title')}</AccessibilityTitle>
      <EsimRequirements translationView="ReplaceEsimCardInfoView" />
      <Row marginTop={24} alignItems="center" gap={8}>
        <LinkButton hideIcon flexShrink={1} onPress={() => navigate('SalesPointsMapView')}>
          {t('Map')}
        </LinkButton>
        <LeftChevronIcon width={7} height={12} fill={color} />
      </Row>
      <Box flexGrow={1} minHeight={24} />
      <PrimaryButton marginBottom={16} onPress={() => navigate('SelectEsimDeviceView')}>
        {t('NewExchange')}
      </PrimaryButton>
      <SecondaryButton marginBottom={16} onPress={returnToExchange}>
        {t('Return.Button')}
      </SecondaryButton>
      <SecondaryButton onPress={leave}>{t('Close')}</SecondaryButton>
    </ScrollContainer>
  );
}
