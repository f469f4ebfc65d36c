import { BulletList } from '@/components/layout/BulletList';
import { Alert, IconName, StatusState, Text, Title, View } from '@/design/app';
import { navigate } from '@/navigation/navigate';
import { useLocalizedValue } from '@/screenHelpers/config/useLocalizedValue';

import { attachText, attachTexts } from './wording.fr';

const text = (name: string) => attachText(`ownerType.owner.${name}`);

const showContactDetails = () => navigate('MyContactDetailsScreen');

/** What the holder of both lines has to check before an adviser calls. */
export function AttachOwner() {
  const { localizedValue } = useLocalizedValue();
  return (
    <>
      <Title level="SIX">{text('title')}</Title>
      <Text level="TWO">{text('description')}</Text>
      <Alert
        status={StatusState.INFO}
        iconName={IconName.INFOS_CIRCLE}
        title={text('goodToKnow.title')}
        description={
          <>
            <Text level="TWO">{text('goodToKnow.description')}</Text>
            <BulletList items={[text('goodToKnow.nameInfo'), text('goodToKnow.dateInfo')]} />
            <View id="attachDoubtDescription">
              {localizedValue(
                `${attachTexts}.ownerType.owner.goodToKnow.doubtInfo`,
                {},
                showContactDetails,
                'TWO',
              )}
            </View>
          </>
        }
      />
    </>
  );
}
