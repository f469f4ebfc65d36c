/*
 * Lets the customer type a new name for one line and hands it to the opener through the
 * `changeName` callback in the route's parameters. Nothing is stored here: the opener decides what
 * becomes of the name. A refused or cancelled entry never reaches it.
 */
import { useState } from 'react';

import { Screen } from '@/components/screen/Screen';
import { ActionClic } from '@/core/tags/enums';
import { Box, BoxContent, Button, Icon, IconName, Input, Text, Title } from '@/design/app';
import { goBack } from '@/navigation/navigate';
import { useRouteParams } from '@/navigation/useRouteParams';
import { useClickTag } from '@/screenHelpers/tags/useClickTag';

import { t } from '../steps/wording.fr';

/**
 * The longest name accepted, itself included. The wording's `text2` states the same number, so the
 * two change together.
 */
const longestName = 30;
const text = (name: string) => t(`modules.onBoarding.screens.lines.renameMyLine.${name}`);

/** Renames one entry of its opener's list. */
export function RenameLineScreen() {
  const { item, index = 0, changeName } = useRouteParams<'RenameLineScreen'>() ?? {};
  const tagClick = useClickTag();
  const [name, setName] = useState('');
  const [isMissing, setMissing] = useState(false);

  // Longer input is dropped whole, not cut: after 30 characters a 31st leaves `name` as it was.
  // Any typing clears the error mark, even when the text is refused.
  function type(typed: string) {
    if (typed.length <= longestName) setName(typed);
    setMissing(false);
  }

  // The click is counted before the check, so an empty attempt is counted too. An empty name marks
  // the field and keeps the screen open.
  function save() {
    tagClick({ actionclic: ActionClic.AFFICHAGE, categorieclic: 'Renommer_ligne', nomclic: 'Confirmation' });
    if (!name) return setMissing(true);
    changeName?.(index, name);
    goBack();
  }

  const footer = (
    <>
      <Button variant="CONVERSION" onClick={save}>
        {text('cta.save')}
      </Button>
      <Button variant="PRIMARY" onClick={goBack}>
        {text('cta.cancel')}
      </Button>
    </>
  );

  return (
    <Screen title={text('title')} footer={footer}>
      <Box flat>
        <BoxContent>
          <Icon name={IconName.MOBILE} />
          <Text level="TWO" typo="has-text-weight-semibold">
            {item?.title || item?.libelle}
          </Text>
          <Text level="THREE">{item?.num}</Text>
        </BoxContent>
      </Box>
      <Title level="THREE">{text('text1')}</Title>
      <Text level="TWO">{text('text2')}</Text>
      <Input
        keyType="done"
        placeholder={text('inputText')}
        status={isMissing ? 'danger' : undefined}
        value={name}
        onChange={({ inputValue }) => type(inputValue)}
      />
    </Screen>
  );
}
