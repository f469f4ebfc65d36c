/*
 * Draws a message's buttons and carries out a press: a link opens its address through the root
 * store, another button is sent as the customer's reply. Cards and list items reuse the bare
 * buttons, while ButtonListMessage puts a title bubble above them. Whether a reply can still be
 * pressed comes from the last-message context, so this has to be rendered inside
 * IsLastMessageProvider.
 */
import { observer } from 'mobx-react-lite';

import { Button, ButtonList, Spacer, SpacerSize, VariantState } from '@/design/editions/chat';

import type { ActionButton } from '../model';
import { useSendTextMessage } from '../operations';
import { useIsLastMessage, useStores } from '../providers';
import { Text } from './Text';
import type { BubbleProps } from './types';

const isLink = ({ type }: ActionButton) => type === 'web_url';

/** The replies of an older message stay on view but are inert; its links still work. */
export const ButtonListAction = observer(function ButtonListAction({
  buttons = [],
}: {
  buttons?: ActionButton[];
}) {
  // While the consent alert is up, links are disabled along with the replies.
  const { rootStore } = useStores();
  const isLastMessage = useIsLastMessage();
  const send = useSendTextMessage();

  function press(button: ActionButton) {
    // For a link, value is the address. For a reply, value and title travel together, since the
    // text that is posted may differ from the one on the button.
    if (isLink(button)) rootStore.openUrl(button.value);
    else send({ valueMessage: button.value, titleMessage: button.title });
  }

  return (
    <ButtonList>
      {buttons.map((button, index) => (
        <Button
          key={index}
          fullwidth
          variant={VariantState.SECONDARY}
          disabled={rootStore.hasConsentAlert || !(isLink(button) || isLastMessage)}
          onClick={() => press(button)}
        >
          {button.title}
        </Button>
      ))}
    </ButtonList>
  );
});

export const ButtonListMessage = ({
  attachment: { content },
  chatWindowsProps,
}: BubbleProps<{ title: string; buttons: ActionButton[] }>) => (
  <>
    <Text attachment={{ content: content.title }} chatWindowsProps={chatWindowsProps} />
    <ButtonListAction buttons={content.buttons} />
    <Spacer size={SpacerSize.SMALL} />
  </>
);
