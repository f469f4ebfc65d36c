/*
 * Lists the specimens of the blockedCalls edition, built from that edition's own components. The
 * whole module is imported as a namespace and its parts are unpacked into local names, which lets
 * the JSX use short tags while staying bound to this edition. The list is plain data made at load
 * time and holds no state.
 */
import * as edition from '../../editions/blockedCalls';
import type { Specimen } from '../Chapter';

/**
 * TesseraColor is left out here and read through the namespace in the first specimen, which draws
 * a swatch for each of its values. The value serves both as the background and as the React key,
 * so it has to be unique; the white background behind the label keeps it readable on dark
 * swatches.
 */
const { Alert, Box, BoxContent, Button, Column, Columns, Icon, Rows, Text, Title, View } = edition;
/**
 * The checkbox specimens pass checked as a fixed literal, or leave it out, and give no change
 * handler, so nothing in this list follows a press. The tiles cover both directions, with and
 * without a sticker, and the disabled case.
 */
const { Checkbox, CheckboxList, CheckboxTile, CheckboxTiles, Input, Range } = edition;

/** What differs from the application's own edition, beside components that are the same in both. */
export const blockedCalls: Specimen[] = [
  [
    'TesseraColor',
    <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 8 }}>
      {Object.values(edition.TesseraColor).map((color) => (
        <View key={color} fullwidth={false} backgroundColor={color} style={{ padding: 8 }}>
          <Text level="FOUR" style={{ backgroundColor: '#fff' }}>
            {color}
          </Text>
        </View>
      ))}
    </View>,
  ],
  [
    'Un numéro bloqué',
    <Box>
      <BoxContent>
        <Columns verticalAlign="ALIGNED_CENTER">
          <Column narrow>
            <Icon name="tsr-phone-blocked" size="medium" />
          </Column>
          <Column>
            <Rows>
              <Title level="SIX">06 12 34 56 78</Title>
              <Text level="TWO">Bloqué depuis le 5 août</Text>
            </Rows>
          </Column>
        </Columns>
      </BoxContent>
    </Box>,
  ],
  [
    'Alert',
    <Alert status="WARNING" title="Une erreur est survenue" description="Veuillez réessayer plus tard." />,
  ],
  ['Button', <Button variant="PRIMARY">Bloquer un numéro</Button>],
  ['Input label, sample, required', <Input label="Numéro" sample="Exemple : 06 12 34 56 78" required />],
  ['Input readOnly', <Input readOnly placeholder="Numéro" defaultValue="06 12 34 56 78" />],
  [
    'CheckboxList',
    <CheckboxList>
      <Checkbox checked label="Numéros masqués" />
      <Checkbox label="Numéros étrangers" />
    </CheckboxList>,
  ],
  [
    'CheckboxTile sticker, horizontal, disabled',
    <CheckboxTiles>
      <CheckboxTile
        checked
        icon="tsr-phone-blocked"
        label="Démarchage"
        description="Jour et nuit"
        sticker="Conseillé"
      />
      <CheckboxTile icon="tsr-phone-blocked" label="Inconnus" description="La nuit" />
      <CheckboxTile
        horizontal
        icon="tsr-phone-blocked"
        label="Numéros surtaxés"
        description="Ceux qui commencent par 08"
        sticker="Nouveau"
        stickerVariant="INFO"
      />
      <CheckboxTile horizontal disabled label="Liste noire" description="Bientôt disponible" />
    </CheckboxTiles>,
  ],
  ['Range', <Range label="Heures calmes" max={24} labelValueCursorMin="h" labelValueCursorMax="h" />],
];
