import { CustomSection } from '@/components/layout/CustomSection';
import {
  Box,
  BoxContent,
  Column,
  Columns,
  Spacer,
  SpacerSize,
  TesseraColor,
  Text,
  TextLevels,
  Title,
  TitleLevels,
} from '@/design/app';

import { cardStyles } from './cardStyles';

/** Their lengths are those of what will stand there; nobody sees the texts. */
const lines = (...texts: string[]) =>
  texts.map((text) => (
    <Text key={text} skeleton level={TextLevels.TWO}>
      {text}
    </Text>
  ));

const plan = 'Forfait Pulsarine 200 Go 5G';

/** A line and its links, beside what marks it. */
const LineBox = ({ mark, size }: { mark: string; size: number }) => (
  <Box>
    <BoxContent>
      <Columns>
        <Column size={size}>
          <Title skeleton level={TitleLevels.ONE}>
            {mark}
          </Title>
        </Column>
        <Column size={12 - size} style={cardStyles.spread}>
          {lines('06 06 06 06 06', plan, 'Télécharger', 'Consulter')}
        </Column>
      </Columns>
    </BoxContent>
  </Box>
);

/** Stands where the offer, the equipment or the options of a line will be. */
export const OfferSkeleton = () => (
  <CustomSection backgroundColor={TesseraColor.NEUTRAL_FADE} style={cardStyles.apart}>
    <Title skeleton level={TitleLevels.FOUR}>
      Nom du forfait
    </Title>
    <Box>
      <BoxContent style={cardStyles.spread}>
        {lines('Nom du forfait', plan, 'dont 50 Go en Europe et aux États-Unis')}
        <Spacer size={SpacerSize.TWO} />
        {lines('Prix par mois', 'Remise comprise', 'Adresse', 'Accéder au détail')}
      </BoxContent>
    </Box>
    <LineBox mark="06" size={2} />
    <LineBox mark="VT" size={3} />
  </CustomSection>
);
