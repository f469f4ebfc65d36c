/*
 * Connects the footer's text field to the draft in the root store, which outlives this component,
 * and sends it on submit.
 */
import { observer } from 'mobx-react-lite';

import { ChatWindowFooter } from '@/design/editions/chat';

import { useSendTextMessage } from '../operations';
import { useStores } from '../providers';

export enum Placeholder {
  ENABLE = 'Écrivez votre message',
}

export const ChatInput = observer(function ChatInput() {
  const { rootStore } = useStores();
  const { draft, conversationStore } = rootStore;
  const { charLimit, isDisabledInput } = conversationStore;
  const send = useSendTextMessage();

  // Trimming only decides whether to send: ' un ' leaves with its spaces, and blanks are cleared
  // without a request.
  function submit() {
    if (draft.trim()) send({ valueMessage: draft });
    rootStore.setDraft('');
  }

  return (
    <ChatWindowFooter
      name="ChatFooter"
      value={draft}
      placeholder={Placeholder.ENABLE}
      maxLenght={charLimit}
      disabled={isDisabledInput}
      onChangeInput={({ inputValue }) => {
        // A change over the limit is refused whole, not cut, so the previous draft stays.
        if (inputValue.length <= charLimit) rootStore.setDraft(inputValue);
      }}
      onSubmit={submit}
    />
  );
});
