/*
 * Builds the captioned icon examples: sizes, stretched and status looks, text placed around the
 * icon, the skeleton and SliceIcon. Sizes and positions are read from the edition, so those rows
 * follow whatever values it defines.
 */
import type { Classic } from '../../editions/all';
import type { Specimen } from '../Chapter';

const nothing = () => undefined;

export const icons = (edition: Classic): Specimen[] => {
  // IconPosition and IconSize are objects read at run time, unlike their component neighbours.
  const { Icon, IconPosition, IconSize, SliceIcon, View } = edition;
  const row = { flexDirection: 'row', gap: 16, alignItems: 'center', flexWrap: 'wrap' } as const;
  // Each size appears twice, plain and then circled. In the content entry the first icon leaves
  // position unset to show the default, and the others print their own position as text, so a
  // placement can be compared with its name.
  return [
    [
      'Tailles, circled',
      <View style={row}>
        {Object.values(IconSize).map((size) => (
          <Icon key={size} name="tsr-truck" size={size} />
        ))}
        {Object.values(IconSize).map((size) => (
          <Icon key={`circled-${size}`} name="tsr-truck" size={size} circled />
        ))}
      </View>,
    ],
    [
      'stretched, status',
      <View style={row}>
        <Icon name="tsr-truck" stretched />
        <Icon name="tsr-truck" stretched size="medium" color="SECONDARY" />
        <Icon name="tsr-mobile" size="large" status="SUCCESS" />
        <Icon name="tsr-mobile" size="large" status="WARNING" statusPosition="TOP" color="TERTIARY" />
        <Icon name="tsr-mobile" size="large" status="INFO" />
      </View>,
    ],
    [
      'content',
      <View style={row}>
        <Icon name="tsr-box" content="Sans place" onClick={nothing} />
        {Object.values(IconPosition).map((position) => (
          <Icon key={position} name="tsr-box" content={`À ${position}`} position={position} />
        ))}
      </View>,
    ],
    [
      'content, circled',
      <View style={row}>
        {Object.values(IconPosition).map((position) => (
          <Icon key={position} circled name="tsr-box" content="Ma box" position={position} />
        ))}
      </View>,
    ],
    ['skeleton', <Icon skeleton />],
    ['SliceIcon', <SliceIcon iconName="tsr-truck" iconSize="medium" iconColor="PRIMARY" />],
  ];
};
