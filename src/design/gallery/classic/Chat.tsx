/*
 * Builds three chat window examples: a working conversation, a loading window with a disabled
 * footer, and a window showing a menu. The conversation keeps its sent messages in component
 * state, so text submitted in the footer comes back as a new message in the body. The other two
 * are static.
 */
import { useState } from 'react';

import type { Classic } from '../../editions/all';
import type { Specimen } from '../Chapter';

const nothing = () => undefined;
/**
 * Gives each chat window a bordered area of fixed height; the examples use 660, 260 and 160.
 */
const frame = (height: number) => ({ height, borderWidth: 1, borderColor: '#E1E1E1' });

/**
 * A component of its own because it calls useState, while chat is a plain function that returns a
 * list and has no state to hold. The edition therefore arrives as a prop.
 */
function Conversation({ edition }: { edition: Classic }) {
  const { ChatWindow, ChatWindowBody, ChatWindowFooter, ChatWindowHeader, Icon, Link } = edition;
  const { ChatWindowMessage: Message } = edition;
  // Holds the user's messages only; the others are fixed in the markup and stay above them.
  // Submitting 'Merci' replaces the one-item array with a new two-item one. Messages are only ever
  // added at the end, so the index works as a key, even when the same text is sent twice.
  const [sent, setSent] = useState(['Où est ma commande ?']);
  return (
    <ChatWindow>
      <ChatWindowHeader
        iconLeft="tsr-arrow-left"
        iconRight="tsr-submenu"
        onReturnBack={nothing}
        onOpenSubMenu={nothing}
      >
        Assistance
      </ChatWindowHeader>
      <ChatWindowBody>
        <Message sender="BOT" grouped>
          Bonjour !
        </Message>
        <Message sender="BOT" senderName="Assistant" avatar={<Icon name="tsr-bell" />}>
          Je vous mets en relation avec un conseiller, qui vous répondra dans un instant.
        </Message>
        <Message sender="CUSTOMER_ADVISOR" senderName="Camille">
          Tout est expliqué ici :<Link tertiary>Suivre ma commande</Link>
        </Message>
        {sent.map((text, place) => (
          <Message key={place} sender="USER">
            {text}
          </Message>
        ))}
      </ChatWindowBody>
      <ChatWindowFooter
        placeholder="Écrivez ici"
        maxLenght={150}
        onSubmit={({ inputValue }) => setSent([...sent, inputValue])}
      />
    </ChatWindow>
  );
}

export const chat = (edition: Classic): Specimen[] => {
  const { ChatWindow, ChatWindowBody, ChatWindowFooter, ChatWindowHeader, ChatWindowMenu } = edition;
  const { MenuLink, View } = edition;
  return [
    [
      'ChatWindow',
      <View style={frame(660)}>
        <Conversation edition={edition} />
      </View>,
    ],
    [
      'ChatWindowBody isLoading, ChatWindowFooter disabled',
      <View style={frame(260)}>
        <ChatWindow>
          <ChatWindowBody isLoading />
          <ChatWindowFooter disabled placeholder="Patientez" />
        </ChatWindow>
      </View>,
    ],
    [
      'ChatWindowMenu',
      <View style={frame(160)}>
        <ChatWindow>
          <ChatWindowHeader iconLeft="tsr-times" onReturnBack={nothing}>
            Menu
          </ChatWindowHeader>
          <ChatWindowMenu>
            <MenuLink arrow>Données personnelles</MenuLink>
          </ChatWindowMenu>
        </ChatWindow>
      </View>,
    ],
  ];
};
