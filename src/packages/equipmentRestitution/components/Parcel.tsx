import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';

import { Icon, IconName, Text, Title } from '@/design/editions/restitution';

import { formatPickup } from '../rules';
import { useStore } from '../stores';
import { t } from '../wording.fr';
import { Row, Stack } from './layout';
import { PageLink } from './PageLink';

const Step = ({ iconName, title, children }: { iconName: string; title: string; children: ReactNode }) => (
  <Row start={<Icon name={iconName} size="medium" />}>
    <Text level="TWO" typo="has-text-weight-semibold">
      {title}
    </Text>
    <Text level="TWO">{children}</Text>
  </Row>
);

const Stressed = ({ texts: [start, bold, end] }: { texts: string[] }) => (
  <>
    {start}
    <Text level="TWO" typo="has-text-weight-semibold">
      {bold}
    </Text>
    {end}
  </>
);

const packing = ['description2start', 'bold2', 'description2end'];

/** How to prepare a parcel that leaves by post. */
export const Parcel = observer(function Parcel() {
  const { eligibility, date: pickup } = useStore('addressStore');
  const date = formatPickup(pickup);
  const text = (name: string) => t(`components.Parcel.step.${name}`, { date });
  return (
    <Stack>
      <Title level="THREE">{t('components.Parcel.title')}</Title>
      <Step iconName={IconName.PRINTER} title={text('title1')}>
        <Stressed texts={['description1Start', 'boldDesciption1', 'description1End'].map(text)} />
      </Step>
      <Step iconName={IconName.PARCEL} title={text('title2')}>
        <Stressed texts={packing.map(text)} />
      </Step>
      <Step iconName={IconName.IDENTITY} title={text('title3')}>
        {text('description3')}
      </Step>
      <Step iconName={IconName.MAIL} title={text('title4')}>
        {eligibility ? text(date ? 'description4' : 'description4WithoutDate') : text('description4-bis')}
        {!eligibility && (
          <PageLink inline level="TWO" page="LAPOSTE">
            {text('link')}
          </PageLink>
        )}
      </Step>
    </Stack>
  );
});

/** How to drop a parcel at a relay point or in a shop. The wording also names the icons. */
export function ConfirmationParcel({ mode }: { mode: string }) {
  const text = (name: string) => t(`screens.ConfirmationScreen.type.${mode}.${name}`);
  return (
    <Stack>
      <Title level="THREE">{t('components.Parcel.title')}</Title>
      <Step iconName={text('icon1')} title={text('title1')}>
        {text('description1')}
      </Step>
      <Step iconName={text('icon2')} title={text('title2')}>
        <Stressed texts={packing.map(text)} />
      </Step>
      <Step iconName={text('icon3')} title={text('title3')}>
        {text('description3')}{' '}
        {!!text('link') && (
          <PageLink inline level="TWO" page="RELAY">
            {text('link')}
          </PageLink>
        )}
      </Step>
    </Stack>
  );
}
