/*
 * Renders the account hub: the person's name and category, the entry sections, the favourite shop,
 * sign-out and the app version. The screen builds one click-tag function and hands it to the two
 * sections that report clicks. What comes after the contact entry waits for `useIsRendering`, with
 * a skeleton card in its place until then. The name block is an observer of its own, so a change
 * of name or category redraws that block and not the whole screen.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';

import { Screen } from '@/components/screen/Screen';
import { AdjustEventValue } from '@/core/config/tables/adjust';
import { useStores } from '@/core/stores';
import { UserRight } from '@/core/UserRight';
import { getAppVersion } from '@/core/utils/device';
import { Button, Tag, Text, Title } from '@/design/app';
import { DeveloperEntry } from '@/modules/developer';
import { useIsRendering } from '@/screenHelpers/screen/useIsRendering';
import { useScrollTop } from '@/screenHelpers/screen/useScrollTop';
import { useDeconnection } from '@/screenHelpers/session/useDeconnection';
import { useAdjustEvent } from '@/screenHelpers/tags/useAdjustEvent';
import { useClickTag } from '@/screenHelpers/tags/useClickTag';
import { usePageTag } from '@/screenHelpers/tags/usePageTag';

import { AccountSwitch } from '../components/AccountSwitch';
import { Group, SkeletonCard } from '../components/Card';
import { FavoriteShopBox } from '../favoriteShop/FavoriteShopBox';
import { t } from '../wording.fr';
import { ContactUs, FirstSection, SecondSection, SettingsAndAboutUs } from './sections';

/**
 * Used by both the page tag and the click tags, so they name the same page. Being at module level,
 * it is the same object on each render.
 */
const page = {
  page: 'Liste_parcours_compte',
  pageCategorie: 'Information',
  parcours: 'Hub',
  univers: 'Compte_info_perso',
};

/**
 * Partial because a right may have no label: one that isn't listed here ends up without a tag.
 */
const categoryKeys: Partial<Record<UserRight, string>> = {
  [UserRight.DELEGATED]: 'common.extended',
  [UserRight.RESTRICTED]: 'common.limited',
  [UserRight.HOLDER]: 'common.holder',
};

/**
 * An undefined right stops before the lookup and an unlisted one finds no key. Either way the
 * result is undefined and `t` isn't called; `UserRight.HOLDER` gives the text of `common.holder`.
 */
function getClientCategoryTagName(right: UserRight | undefined): string | undefined {
  const key = right && categoryKeys[right];
  return key && t(key);
}

/**
 * The category tag is built once and handed over three times: in the skeleton, as the fallback,
 * and above the name. The category can therefore be shown even where the name can't.
 */
const FullNameAndTagHolder = observer(function FullNameAndTagHolder() {
  const { lineSelectoreStore, myAccountStore } = useStores();
  const category = getClientCategoryTagName(lineSelectoreStore.clientCategory);
  // Trimmed so that a name of spaces alone counts as empty, and no blank title is drawn for it.
  const name = myAccountStore.fullNameWithUpperCasedLastName.trim();
  const tag = !!category && <Tag small variant="INFO" label={category} />;
  const placeholder = (
    <>
      {tag}
      <Title level="FIVE" skeleton>
        {t('modules.myAccount.myIdentityTitle')}
      </Title>
    </>
  );
  return (
    <Group>
      <AccountSwitch skeleton={placeholder} fallback={tag}>
        {tag}
        {!!name && <Title level="FIVE">{name}</Title>}
      </AccountSwitch>
    </Group>
  );
});

function DisconnectAndDeveloper() {
  const { onDisconnectClick } = useDeconnection();
  // Raised before the wait in `signOut` and lowered after it, so the button shows progress and can
  // be used again if the screen is still there.
  const [isLeaving, setLeaving] = useState(false);

  async function signOut() {
    setLeaving(true);
    await onDisconnectClick();
    setLeaving(false);
  }

  return (
    <>
      <Button variant="PRIMARY" testId="disconnect" loading={isLeaving} onClick={() => void signOut()}>
        {t('modules.myAccount.disconnect')}
      </Button>
      <DeveloperEntry />
    </>
  );
}

const AppVersion = () => (
  <Text level="THREE" typo="has-text-centered" testId="versionSmall">
    {t('common.versionSmall', { appVersion: getAppVersion() })}
  </Text>
);

export function MyAccountScreen() {
  const isRendering = useIsRendering();
  const ref = useScrollTop();
  const tagClick = useClickTag(page);
  // Fixes the category, so a section gives only the click's name: `sendTagClic('Contrats')` sends
  // `Mon_compte` and `Contrats` with the fields of `page`.
  const sendTagClic = (nomclic: string) => tagClick({ categorieclic: 'Mon_compte', nomclic });
  useAdjustEvent(AdjustEventValue.myAccount);
  usePageTag(page, 'focus');

  return (
    <Screen
      header="tab"
      title={t('modules.myAccount.title')}
      scroll={{ ref, id: 'MyAccountScreenScrollView' }}
    >
      <FullNameAndTagHolder />
      <FirstSection sendTagClic={sendTagClic} />
      <SecondSection sendTagClic={sendTagClic} />
      <ContactUs />
      {isRendering ? (
        <>
          <FavoriteShopBox />
          <SettingsAndAboutUs />
          <DisconnectAndDeveloper />
          <AppVersion />
        </>
      ) : (
        <SkeletonCard />
      )}
    </Screen>
  );
}
