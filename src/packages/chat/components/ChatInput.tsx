import { observer } from 'mobx-react-lite';
import { useState } from 'react';

import { ChatWindowFooter } from '@/design/editions/chat';

import { useSendTextMessage } from '../operations';
import { useStores } from '../providers';

export enum Placeholder {
  ENABLE = 'Écrivez votre message',
}

export const ChatInput = observer(function ChatInput() {
  const { charLimit, isDisabledInput } = useStores().rootStore.conversationStore;
  const send = useSendTextMessage();
  const [text, setText] = useState('');

  function submit() {
    if (text) send({ valueMessage: text });
    setText('');
  }

  return (
    <ChatWindowFooter
      name="ChatFooter"
      value={text}
      placeholder={Placeholder.ENABLE}
      maxLenght={charLimit}
      disabled={isDisabledInput}
      onChangeInput={({ inputValue }) => {
        if (inputValue.length <= charLimit) setText(inputValue);
      }}
      onSubmit={submit}
    />
  );
});
