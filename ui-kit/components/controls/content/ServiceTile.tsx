import type { ReactNode } from 'react';

import { Tile } from '../../foundation';
import { DefaultServiceIconWithState } from '../avatar/DefaultServiceIconWithState';
import { ServiceTitle, type ServiceTitleProps } from './ServiceTitle';

export interface ServiceTileProps extends Omit<ServiceTitleProps, 'isSmall'> {
  /** The number or the id of the agreement: its picture is made from it. */
  id: string;
  children?: ReactNode;
}

/** A number or an agreement with its picture, for a frame that it shares with others. */
export const ServiceTile = ({ id, children, ...title }: ServiceTileProps) => (
  <Tile skipRadius>
    <Tile.Header alignItems="center" leftIcon={<DefaultServiceIconWithState msisdn={id} />}>
      <ServiceTitle {...title} isSmall={!title.name && !title.onOpen} />
    </Tile.Header>
    {children ? <Tile.Body>{children}</Tile.Body> : null}
  </Tile>
);
