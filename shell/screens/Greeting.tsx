/*
 * Renders one level-one heading in two forms: without a name, or with an empty one, a plain
 * translation; otherwise `Trans` fills the name in and turns the sentence's two numbered tags into
 * nested `Typography`.
 */
import { Trans, useTranslation } from '@/core/i18n';
import { Typography } from '@/ui-kit';

/** Greets the customer, by name as soon as it is known. */
export function Greeting({ name }: { name?: string }) {
  const { t } = useTranslation('MainView');
  return (
    <Typography variant="headline3" accessibilityRole="header" aria-level={1}>
      {name ? (
        <Trans
          ns="MainView"
          i18nKey="Welcome"
          values={{ name }}
          components={[<Typography key="0" />, <Typography key="1" variant="headline4" />]}
        />
      ) : (
        t('NonNameWelcome')
      )}
    </Typography>
  );
}
