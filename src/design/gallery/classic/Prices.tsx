/*
 * Builds the captioned price examples, from levels and struck-through amounts to tags and a full
 * pricing table. Most go through a local helper that draws one price per set of props in a row.
 */
import type { ComponentProps } from 'react';

import type { Classic } from '../../editions/all';
import type { Specimen } from '../Chapter';

const row = { flexDirection: 'row', gap: 16, alignItems: 'center', flexWrap: 'wrap' } as const;

export const prices = (edition: Classic): Specimen[] => {
  const { Button, Container, Price, PricingPlanFooter, PricingPlanItems, PricingPlanSticker } = edition;
  const { PricingTable, PricingTableExtra, View } = edition;
  // Draws one price per look, starting from 19.99 with cents, 'mois' and level 4. The look is
  // spread last, so it overrides these defaults; an explicit period: undefined removes 'mois'.
  // Keys are the serialised looks, so two identical looks in one call would clash. JSON.stringify
  // also drops undefined values, so looks differing only by period: undefined would share a key.
  const each = (...looks: ComponentProps<typeof Price>[]) => (
    <View style={row}>
      {looks.map((look) => (
        <Price key={JSON.stringify(look)} amount={19.99} showCents period="mois" level={4} {...look} />
      ))}
    </View>
  );
  const levels = [1, 2, 3, 4, 5, 6, 7];
  // The level entries expand one look per number, so each shows seven prices. The align example
  // bypasses the helper, which has no need to add a period there, and uses -0.5 to show a negative
  // amount below one.
  return [
    ['Price level', each(...levels.map((level) => ({ level })))],
    ['Price striked', each(...levels.map((level) => ({ level, striked: true })))],
    [
      'Price variant, alert, huge, mention',
      each({ variant: 'main-price' }, { alert: 'ERROR' }, { huge: true, mention: '*' }),
    ],
    [
      'Price inline',
      each({ inline: true, level: 5 }, { inline: true, level: 7, striked: true, period: undefined }),
    ],
    ['Price suptitle', each({ level: 2, suptitle: 'À partir de' })],
    [
      'Price tagAmount',
      each({ level: 2, tagAmount: -5, tagSymbol: '€' }, { level: 5, tagAmount: -20, tagSymbol: '%' }),
    ],
    ['Price align', <Price amount={-0.5} showCents level={5} align="ALIGNED_END" />],
    [
      'Price inverted',
      <View color="TERTIARY" style={{ padding: 12 }}>
        {each({ inverted: true, striked: true }, { inverted: true })}
      </View>,
    ],
    [
      'PricingTable, PricingPlan',
      <PricingTable>
        <PricingPlanSticker background="SECONDARY">Le plus choisi</PricingPlanSticker>
        <PricingPlanItems background="GREY10">
          <Container>
            <Price amount={29.99} showCents period="mois" align="ALIGNED_CENTER" />
          </Container>
        </PricingPlanItems>
        <PricingPlanFooter>
          <Button>Choisir ce forfait</Button>
        </PricingPlanFooter>
        <PricingTableExtra>Sans engagement.</PricingTableExtra>
      </PricingTable>,
    ],
  ];
};
