/*
 * Builds the sections of the modal about profiles: a list of rights for a delegated or limited
 * user, and the name of the account's holder. Rights puts its wording keys together from the
 * profile and the entries it is given, so those strings must match the keys of the wording.
 */
import { capitalizeFirstLetterAndMinimize } from '@/core/utils/texts';
import type { Maybe } from '@/core/types/Answered';
import { Column, Columns, Divider, Icon, IconName, List, ListItem, Text, TypographyBold } from '@/design/app';
import type { FullName } from '@/screenHelpers/lineSelector/rights';
import { useProfileType } from '@/screenHelpers/customer/useProfileType';

import { t } from './wording.fr';

const texts = 'common.solvantaHomeScreen.understandingModal';

const Heading = ({ children }: { children: string }) => (
  <Columns verticalAlign="ALIGNED_CENTER">
    <Icon name={IconName.CHILDREN_ACCESS} />
    <Column>
      <Text level="ONE" typo={TypographyBold.TEXT_WEIGHT_SEMIBOLD}>
        {children}
      </Text>
    </Column>
  </Columns>
);

/** What a profile allows. */
const Rights = ({ profile, entries }: { profile: string; entries: string[] }) => (
  <>
    <Heading>{t(`${texts}.${profile}.title`)}</Heading>
    <Text level="TWO">{t(`${texts}.${profile}.description`)}</Text>
    <List>
      {entries.map((entry) => (
        <ListItem key={entry}>
          <Text level="TWO">{t(`${texts}.${profile}.list${entry}`)}</Text>
        </ListItem>
      ))}
    </List>
    <Divider />
  </>
);

/**
 * Each entry completes a key: 'One' reads delegated.listOne under the common prefix. A further
 * right needs an entry here and its text in the wording.
 */
export const DelegatedSection = () => (
  <Rights profile="delegated" entries={['One', 'Two', 'Three', 'Four', 'Five', 'Six']} />
);

export const LimitedSection = () => <Rights profile="limited" entries={['One', 'Two']} />;

/** Who holds the account. */
export function TitularSection({ profileType }: { profileType: Maybe<FullName> }) {
  const { useTextWithLocalizedValue: describe } = useProfileType();
  // A missing holder or first name becomes an empty string, and describe likewise gets an empty
  // object, so neither has to deal with undefined.
  const profileTypeName = capitalizeFirstLetterAndMinimize(profileType?.firstname ?? '');
  return (
    <>
      <Heading>{t(`${texts}.subtitle`, { profileTypeName })}</Heading>
      {describe(profileType ?? {})}
      <Text level="TWO">{t(`${texts}.secondDescription`)}</Text>
    </>
  );
}
