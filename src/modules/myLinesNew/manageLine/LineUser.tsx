import { observer } from 'mobx-react-lite';
import { useState } from 'react';

import { ErrorNotification } from '@/components/errors/ErrorNotification';
import { RetryLink } from '@/components/errors/RetryLink';
import { useStores } from '@/core/stores';
import { Alert, Button, IconName, Link, StatusState, Tag, Text } from '@/design/app';
import { useLineDetails } from '@/modules/myLines';
import { useProfileRights } from '@/screenHelpers/customer/useProfileRights';
import { useSessionReload } from '@/screenHelpers/session/useSessionReload';

import { Labelled, TitledBox } from './TitledBox';
import { UnderstandAccessAllows } from './UnderstandAccessAllows';
import { useLineUser } from './useLineUser';
import { manageText } from './wording.fr';

const text = (name: string) => manageText(`LineUser.${name}`);

/** For the holder of a mobile line. */
const ChangeUser = observer(function ChangeUser({ onClick }: { onClick: () => void }) {
  const { currentContract, hasEligibilityError, isEligibleToChangeUser } = useStores().myLinesStore;
  const load = useLineDetails(['isEligibleToChangeUser']);

  return (
    <>
      {hasEligibilityError && (
        <Alert
          isSpoken
          status={StatusState.WARNING}
          iconName={IconName.INFOS_CIRCLE}
          title={text('alert.title')}
          description={
            <>
              <Text>{text('alert.description')}</Text>
              <RetryLink onRetry={load} />
            </>
          }
        />
      )}
      {!currentContract.is4Gor5GKey && (
        <Button variant="PRIMARY" disabled={!isEligibleToChangeUser} onClick={onClick}>
          {text('changeUserCTA')}
        </Button>
      )}
    </>
  );
});

export const LineUser = observer(function LineUser() {
  const { userName, hasLostName, isLineMobile, changeUser } = useLineUser();
  const { profileRight } = useStores().lineSelectoreStore;
  const { isHolder } = useProfileRights();
  const reload = useSessionReload();
  const [isExplaining, setExplaining] = useState(false);

  return (
    <TitledBox title={text('title')} iconName={IconName.PERSONAL_SPACE}>
      {hasLostName && <ErrorNotification title={text('error')} onRetry={reload} />}
      {!!userName && (
        <Labelled label={text('firstAndLastName')}>
          <Text level="THREE">{userName}</Text>
        </Labelled>
      )}
      <Labelled label={text('profil')}>
        {!!profileRight && <Tag small label={profileRight} />}
        <UnderstandAccessAllows isOpen={isExplaining} onClose={() => setExplaining(false)} />
      </Labelled>
      {isLineMobile && <Link onClick={() => setExplaining(true)}>{text('seeProfilesAllow')}</Link>}
      {isLineMobile && isHolder && <ChangeUser onClick={changeUser} />}
    </TitledBox>
  );
});
