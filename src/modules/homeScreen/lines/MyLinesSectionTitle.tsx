import { observer } from 'mobx-react-lite';

import { useStores } from '@/core/stores';
import { StoreStatus } from '@/core/StoreStatus';
import {
  Column,
  Columns,
  IconName,
  Spacer,
  SpacerSize,
  Tag,
  TagVariant,
  Title,
  TitleLevels,
} from '@/design/app';
import { useProfileRights } from '@/screenHelpers/customer/useProfileRights';
import { useProfileType } from '@/screenHelpers/customer/useProfileType';

import { t } from './wording.fr';

interface MyLinesSectionTitleProps {
  /** The tag that names the person's profile was pressed. */
  openRightsInfos: () => void;
  isAlertError: boolean;
}

export const MyLinesSectionTitle = observer(function MyLinesSectionTitle({
  openRightsInfos,
  isAlertError,
}: MyLinesSectionTitleProps) {
  const { shownLines, storeStatus } = useStores().lineSelectoreStore;
  const { isDelegatedOrRestricted } = useProfileRights();
  const { tagWording } = useProfileType();
  return (
    <>
      <Columns verticalAlign="ALIGNED_CENTER">
        <Column>
          <Title
            level={TitleLevels.FOUR}
            skeleton={shownLines.length === 0 && storeStatus === StoreStatus.OFFLINE}
          >
            {t(`common.solvantaHomeScreen.myLines.${isDelegatedOrRestricted ? 'titleSingular' : 'title'}`)}
          </Title>
        </Column>
        {!!tagWording && (
          <Tag
            small
            iconName={IconName.CHILDREN_ACCESS}
            label={tagWording}
            variant={TagVariant.INFO}
            onClick={openRightsInfos}
          />
        )}
      </Columns>
      <Spacer size={isAlertError ? SpacerSize.ONE : SpacerSize.THREE} />
    </>
  );
});
