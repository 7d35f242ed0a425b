import { Column, Typography } from '@/ui-kit';

interface ServiceNameProps {
  /** What the customer calls it. */
  name?: string;
  /** The number or the id, as it is written. */
  value: string;
}

/** A number or an agreement under the name that the customer knows it by. */
export const ServiceName = ({ name, value }: ServiceNameProps) => (
  <Column flex={1} justifyContent="center" minHeight={36}>
    <Typography variant="bodyMedium2">{name || value}</Typography>
    {name ? <Typography variant="bodySmall1">{value}</Typography> : null}
  </Column>
);
