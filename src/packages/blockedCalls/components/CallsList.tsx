import { observer } from 'mobx-react-lite';
import { Fragment } from 'react';
import { StyleSheet } from 'react-native';

import {
  Alignable,
  Column,
  Columns,
  Divider,
  Icon,
  IconName,
  IconSize,
  SpacerSize,
  Text,
  TextLevels,
  TypographyBold,
} from '@/design/editions/blockedCalls';
import { useIsWebArea, useOauth, useWindowDimensions } from '@/packages/kit';

import type { BlockedCall } from '../documents';
import { formatCallDate, formatPhoneNumber } from '../rules';
import { useStore } from '../stores';

function CallRow({ call, isWide }: { call: BlockedCall; isWide: boolean }) {
  const { user } = useOauth();
  const date = !!call.date && <Text>{formatCallDate(call.date)}</Text>;
  return (
    <Columns verticalAlign={Alignable.ALIGNED_CENTER} gap={SpacerSize.FOUR} style={styles.row}>
      <Column narrow>
        <Icon name={IconName.PHONE_BLOCKED} size={isWide ? IconSize.MEDIUM : IconSize.SMALL} />
      </Column>
      <Column>
        <Text level={TextLevels.ONE} typo={TypographyBold.TEXT_WEIGHT_SEMIBOLD}>
          {formatPhoneNumber(user.isCDC ? call.calledNumber : call.calledNumberTruncated)}
        </Text>
        {!isWide && date}
      </Column>
      {isWide && <Column>{date}</Column>}
    </Columns>
  );
}

export const CallsList = observer(function CallsList() {
  const { blockedNumbers = [] } = useStore('blockedCallsStore');
  const { is } = useWindowDimensions();
  const isWide = useIsWebArea() && !is.mobile;
  return blockedNumbers.map((call, index) => (
    <Fragment key={index}>
      {index > 0 && <Divider marginless />}
      <CallRow call={call} isWide={isWide} />
    </Fragment>
  ));
});

const styles = StyleSheet.create({ row: { paddingVertical: SpacerSize.TWO } });
