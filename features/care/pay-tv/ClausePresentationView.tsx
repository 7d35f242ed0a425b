/*
 * Draws the full data clause from a table of numbers, one headed column for each entry, with the
 * texts looked up by translation key.
 */
import { useTranslation } from '@/core/i18n';
import { AccessibilityTitle } from '@/shell/accessibility';
import { Column, ScrollContainer, Typography } from '@/ui-kit';

/**
 * A title bears the number of the first point below it, so title numbers skip. The entry with
 * title 7 reads Clause.Title.Point7, then Clause.Description.Point7 to Point10.
 */
const sections = [
  { title: 1, points: [1, 2] },
  { title: 3, points: [3] },
  { title: 4, points: [4, 5] },
  { title: 6, points: [6] },
  { title: 7, points: [7, 8, 9, 10] },
  { title: 11, points: [11] },
];

/** What happens to the customer's data, in full. */
export function ClausePresentationView() {
  const { t } = useTranslation('ClausePresentationView');
  return (
    <ScrollContainer>
      <AccessibilityTitle variant="bodyMedium2">{t('InformationClauseTextShort')}</AccessibilityTitle>
      {sections.map(({ title, points }) => (
        <Column key={title} gap={8} marginTop={24}>
          <Typography variant="bodyMedium2" accessibilityRole="header">
            {t(`Clause.Title.Point${title}`)}
          </Typography>
          {points.map((point) => (
            <Typography key={point} variant="bodyMedium1">
              {t(`Clause.Description.Point${point}`)}
            </Typography>
          ))}
        </Column>
      ))}
    </ScrollContainer>
  );
}
