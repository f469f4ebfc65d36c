/*
 * Builds the captioned examples for small labels: tags, stickers, chips and badges. Tag and
 * sticker variants are listed from objects on the edition, so new variants appear by themselves. A
 * local helper redraws the full sticker set once per look.
 */
import type { Classic } from '../../editions/all';
import type { Specimen } from '../Chapter';

const nothing = () => undefined;
const row = { flexDirection: 'row', gap: 12, alignItems: 'center', flexWrap: 'wrap' } as const;

export const labels = (edition: Classic): Specimen[] => {
  const { Tag, TagList, TagVariant, Chips, ChipsList, Sticker, StickerVariant, Badge, View } = edition;
  const dark = { backgroundColor: '#25465f', padding: 12 };
  // Draws every sticker variant with the same extra flags, spread last so that they win over
  // variant. The dark background depends on the inverted key being present, not on its value: {
  // inverted: false } would also get it. Without the key the expression is false, which a style
  // array ignores.
  const stickers = (flags: object) => (
    <View style={[row, 'inverted' in flags && dark]}>
      {Object.values(StickerVariant).map((variant) => (
        <Sticker key={variant} variant={variant} {...flags}>
          {variant}
        </Sticker>
      ))}
    </View>
  );
  // Tags are mapped from entries because the name is displayed while the value is passed as
  // variant. Keying by name keeps keys unique even if two names share a value.
  return [
    [
      'Tag',
      <TagList>
        {Object.entries(TagVariant).map(([name, variant]) => (
          <Tag key={name} variant={variant}>
            {name}
          </Tag>
        ))}
      </TagList>,
    ],
    [
      'Tag iconName, inverted, small, onClick, deletable',
      <TagList style={dark}>
        <Tag variant="SECONDARY" inverted iconName="tsr-truck">
          En route
        </Tag>
        <Tag inverted small onClick={nothing}>
          Petite
        </Tag>
        <Tag inverted deletable>
          À retirer
        </Tag>
      </TagList>,
    ],
    ['Sticker', stickers({})],
    ['Sticker small', stickers({ small: true })],
    ['Sticker outlined', stickers({ outlined: true })],
    ['Sticker inverted', stickers({ inverted: true })],
    ['Sticker flag', stickers({ flag: true })],
    ['Sticker stretched', <Sticker stretched>Offre du moment</Sticker>],
    [
      'Sticker hat, alert',
      <View color="GREY30" align="ALIGNED_CENTER" style={{ height: 40, marginTop: 24 }}>
        <Sticker hat alert="SUCCESS">
          Recommandé
        </Sticker>
      </View>,
    ],
    [
      'Chips',
      <ChipsList multiple>
        <Chips active>Choisie</Chips>
        <Chips active={false}>Libre</Chips>
        <Chips disabled>Indisponible</Chips>
      </ChipsList>,
    ],
    [
      'Badge',
      <View style={row}>
        <Badge content={3} />
        <Badge content={12} textContent="Messages" direction="RIGHT" color="ERROR" onClick={nothing} />
      </View>,
    ],
  ];
};
