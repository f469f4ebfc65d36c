/*
 * Draws the personal-data screen: fixed French texts laid out as paragraphs and a list, with two
 * links to pages of the corporate site. The screen holds no state of its own. Its header arrow
 * pops the navigation stack, while a press on a link hands a full address to the root store and
 * leaves the stack as it was.
 */
import type { PropsWithChildren } from 'react';

import { buildSettings } from '@/core/config/buildSettings';
import {
  AutoLayout,
  ChatWindowHeader,
  ChatWindowMenu,
  Link,
  List,
  ListItem,
  Text,
  TextLevels,
} from '@/design/editions/chat';

import { useNavigation, useStores } from '../providers';

const texts = {
  purpose:
    'Notre assistant virtuel est là pour vous aider à trouver des informations. Certaines de ses réponses peuvent être générées par une intelligence artificielle. En démarrant la conversation, vous êtes informé que les informations que vous donnez seront traitées pour répondre à votre demande, et pour améliorer notre service et notre marketing relationnel.',
  rights:
    'Pour en savoir plus sur la gestion de vos données et pour exercer vos droits, veuillez consulter notre',
  rules: [
    'rester courtois;',
    'ne pas communiquer d’informations sensibles (sur votre santé, sur vos opinions politiques, vos orientations sexuelles, données bancaires, mots de passe, etc.).',
  ],
  trackers:
    "Au cours de votre navigation, des fonctionnalités peuvent vous être proposées pour améliorer votre expérience\u00a0: réponses d'un chatbot, chat ou appel vidéo avec nos conseillers, enquêtes d'opinion. Pour vous les proposer au bon moment, nous utilisons des traceurs.",
};

/**
 * Uses the same text level as PageLink, so that an inline link has the size of the sentence around
 * it.
 */
const Paragraph = ({ children }: PropsWithChildren) => <Text level={TextLevels.THREE}>{children}</Text>;

/**
 * The address is plain concatenation, CORPORATE_URL followed directly by the path. Nothing puts a
 * slash between the two, so a path has to bring its own, as "/mentions-legales/" does.
 */
function PageLink({ path, children }: PropsWithChildren<{ path: string }>) {
  const { rootStore } = useStores();
  return (
    <Link
      inline
      level={TextLevels.THREE}
      onClick={() => rootStore.openUrl(buildSettings.CORPORATE_URL + path)}
    >
      {children}
    </Link>
  );
}

/** What becomes of the customer's messages, and the rules of conduct. */
export function ChatRgpd() {
  const { goBack } = useNavigation();
  return (
    <>
      <ChatWindowHeader iconLeft="tsr-arrow-left" onReturnBack={goBack}>
        Données personnelles
      </ChatWindowHeader>
      <ChatWindowMenu>
        <AutoLayout>
          <Paragraph>{texts.purpose}</Paragraph>
          <Paragraph>
            {texts.rights}{' '}
            <PageLink path="/mentions-legales/politique-de-confidentialite/">
              politique de confidentialité
            </PageLink>{' '}
            et notre politique relative aux{' '}
            <PageLink path="/mentions-legales/">cookies et autres traceurs.</PageLink>
          </Paragraph>
          <Paragraph>Lors de cette conversation, nous vous invitons à:</Paragraph>
          <List>
            {texts.rules.map((rule) => (
              <ListItem key={rule}>
                <Paragraph>{rule}</Paragraph>
              </ListItem>
            ))}
          </List>
          <Paragraph>{texts.trackers}</Paragraph>
        </AutoLayout>
      </ChatWindowMenu>
    </>
  );
}
