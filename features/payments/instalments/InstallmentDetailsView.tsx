/*
 * Shows one product bought in instalments: its picture, the facts of the agreement, and the paid
 * and unpaid instalments in two lists. The plan comes whole with the route, so nothing is loaded
 * here. The instalments are put in sequence once and then split by their paid flag, which keeps
 * the sequence within both lists. Schedule draws a list and InstallmentPaidTile one line of it.
 */
import { Image } from 'react-native';

import { formatCurrency, formatDayFullMonth, formatDayFullMonthYear, formatMsisdn } from '@/core/format';
import { useTranslation } from '@/core/i18n';
import { AccessibilityTitle } from '@/shell/accessibility';
import type { ScreenProps } from '@/shell/navigation';
import {
  accessibleGroup,
  Box,
  Center,
  CircledTickFilledIcon,
  Column,
  isTextLarge,
  Row,
  ScrollContainer,
  SectionTitle,
  Tile,
  Typography,
  useReTheme,
} from '@/ui-kit';

import type { PlanInstallment } from './api';
import { inSequence } from './useInstallments';

/**
 * The tick and the numbered circle share this size, so the texts of paid and unpaid lines start at
 * the same place.
 */
const ICON = 24;

/** The instalments of one product: what is paid, and what is still to come. */
export function InstallmentDetailsView({ route }: ScreenProps<'InstallmentDetailsView'>) {
  const { t } = useTranslation('InstallmentDetailsView');
  const { name, imageUrl, id, salesDate, msisdn, installments } = route.params.installmentProduct;
  const inOrder = inSequence(installments);
  return (
    <ScrollContainer>
      <AccessibilityTitle textAlign="center" marginBottom={16}>
        {name}
      </AccessibilityTitle>
      {imageUrl ? (
        <Center marginBottom={24}>
          <Image source={{ uri: imageUrl }} style={{ width: 175, height: 240 }} resizeMode="contain" />
        </Center>
      ) : null}
      <Column gap={8} marginBottom={16}>
        <Fact name={t('InstallmentNumber')}>{id}</Fact>
        {salesDate ? <Fact name={t('SalesDate')}>{formatDayFullMonthYear(salesDate)}</Fact> : null}
        {msisdn ? <Fact name={t('Msisdn')}>{formatMsisdn(msisdn)}</Fact> : null}
      </Column>
      <Schedule title={t('InstallmentsPaid')} installments={inOrder.filter(({ paid }) => paid)} />
      <Schedule title={t('InstallmentsUnpaid')} installments={inOrder.filter(({ paid }) => !paid)} />
    </ScrollContainer>
  );
}

/**
 * With large text the name stands above its value and is aligned left; otherwise the two share a
 * row in equal halves, with the name aligned right against the value. The value has to be a
 * string, so the view leaves out a fact whose date or number is missing.
 */
const Fact = ({ name, children }: { name: string; children: string }) => (
  <Box flexDirection={isTextLarge() ? 'column' : 'row'} columnGap={16} {...accessibleGroup}>
    <Typography variant="bodyMedium1" flex={1} textAlign={isTextLarge() ? 'left' : 'right'}>
      {name}
    </Typography>
    <Typography variant="bodyMedium2" flex={1}>
      {children}
    </Typography>
  </Box>
);

/**
 * An empty list leaves out its title as well, so a plan that is fully paid shows no unpaid
 * section.
 */
function Schedule({ title, installments }: { title: string; installments: PlanInstallment[] }) {
  if (installments.length === 0) return null;
  return (
    <>
      <SectionTitle marginTop={16}>{title}</SectionTitle>
      {installments.map((one, position) => (
        <InstallmentPaidTile key={position} installment={one} />
      ))}
    </>
  );
}

/**
 * A paid instalment gets a tick, an unpaid one its sequence number in a circle. The radius is half
 * the size, 12 for 24, which makes the box round. The number ignores the font scale of the device,
 * because the circle around it does not grow.
 */
function InstallmentPaidTile({ installment }: { installment: PlanInstallment }) {
  const { t } = useTranslation('InstallmentDetailsView');
  const { border } = useReTheme().components.Tile;
  const { paid, sequenceNumber, dueDate, amount } = installment;
  // Without a due date this stays empty, and the line shows the amount with no text beside it.
  const date = dueDate && formatDayFullMonth(dueDate);
  return (
    <Tile marginBottom={8}>
      <Tile.Header
        alignItems="center"
        leftIcon={
          paid ? (
            <CircledTickFilledIcon size={ICON} />
          ) : (
            <Center width={ICON} height={ICON} borderRadius={ICON / 2} borderWidth={2} borderColor={border}>
              <Typography variant="hintText1" allowFontScaling={false}>
                {sequenceNumber}
              </Typography>
            </Center>
          )
        }
      >
        <Row flex={1} flexWrap="wrap" justifyContent="space-between" columnGap={16} {...accessibleGroup}>
          <Typography variant="bodyMedium1">
            {date &&
              (paid
                ? t('DateInstallmentPaid', { datePaid: date })
                : t('DateInstallmentUnpaid', { dateUnpaid: date }))}
          </Typography>
          <Typography variant="bodyMedium2" fontVariant={['tabular-nums']}>
            {formatCurrency(amount)}
          </Typography>
        </Row>
      </Tile.Header>
    </Tile>
  );
}
