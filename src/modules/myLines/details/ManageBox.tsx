import type { UserRight } from '@/core/UserRight';
import { Box, BoxContent, Spacer, SpacerSize, Title } from '@/design/app';

import type { ManageAndSetupBox } from '../components/ManageAndSetupContent';
import { ManageAndSetupRow } from '../components/ManageAndSetupRow';

/** A group of rows in its box. A row with a picture is a box by itself. */
export function ManageBox({ box, profileRights }: { box: ManageAndSetupBox; profileRights?: UserRight }) {
  const rows = box.contents.map((content, index) => (
    <ManageAndSetupRow
      key={content.actionLabel}
      content={content}
      currentIndex={index}
      boxLength={box.contents.length}
      profileRightStatus={profileRights}
    />
  ));
  if (box.isHero) return rows;
  return (
    <Box>
      <BoxContent>
        {!!box.title && (
          <>
            <Title level="FIVE">{box.title}</Title>
            <Spacer size={SpacerSize.THREE} />
          </>
        )}
        {rows}
      </BoxContent>
    </Box>
  );
}
