import { StyleSheet, View } from 'react-native';

import { Divider, Icon, Image, SpacerSize, Text, Title } from '@/design/editions/restitution';

import { Card, Row } from '../../components/layout';
import { nameOfPiece, productInfosMapping } from '../../rules';
import type { Equipment } from '../../types';
import { t } from '../../wording.fr';

const texts = 'screens.EquipmentsScreen.components.EquipmentInfo';
const pictureSize = 44;

export function EquipmentInfos({ equipment }: { equipment: Equipment }) {
  const { type, numeroSerie, produit } = equipment;
  const { icon, accessories } = productInfosMapping(type);
  const title = nameOfPiece(equipment);
  const photo = produit?.photo?.href;
  return (
    <Card gap={SpacerSize.SMALL}>
      <Row
        start={
          <View style={styles.picture}>
            <Icon name={icon} size="medium" color="INFO" />
          </View>
        }
      >
        <Title level="THREE" typo="has-text-info">
          {title}
        </Title>
        <Text level="TWO">
          {t('screens.EquipmentsScreen.StepOne.Steps.step-one.imei', { imei: numeroSerie ?? '' })}
        </Text>
      </Row>
      <Divider />
      <Text level="TWO" typo="has-text-weight-semibold">
        {t(`${texts}.contains.title`)}
      </Text>
      <Row
        start={
          <View style={styles.picture}>
            {photo ? (
              <Image src={photo} width={pictureSize} height={pictureSize} />
            ) : (
              <Icon name={icon} size="medium" />
            )}
          </View>
        }
      >
        <Text level="TWO">{produit?.modele || title}</Text>
      </Row>
      {!!accessories && <Text level="TWO">{accessories}</Text>}
    </Card>
  );
}

const styles = StyleSheet.create({ picture: { width: pictureSize, alignItems: 'center' } });
