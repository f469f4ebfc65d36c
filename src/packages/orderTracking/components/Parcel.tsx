import { Icon, Image, Text } from '@/design/editions/orderTracking';

import type { DetailRow, PackageItem } from '../rules/offers';
import { textsAt } from '../wording.fr';
import { Block, Fact, Hint, Row, Wide } from './pieces';

const text = textsAt('components.parcel');

export const ParcelContent = ({ items }: { items: PackageItem[] }) =>
  items.length > 0 && (
    <Block title={text('content')}>
      {items.map(({ id, libelle, description, image, iconName }) => (
        <Row key={id}>
          {image ? <Image src={image} width={30} height={44} /> : <Icon name={iconName} size="medium" />}
          <Wide>
            <Text>{libelle}</Text>
            <Hint>{description}</Hint>
          </Wide>
        </Row>
      ))}
    </Block>
  );

export const DeliveryRows = ({ rows }: { rows: DetailRow[] }) =>
  rows.map(({ id, ...row }) => <Fact key={id} {...row} />);
