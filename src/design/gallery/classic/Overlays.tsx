/*
 * Builds the captioned examples for elements drawn over the page: modals, popovers, product tours,
 * loaders and toasts. Modals and toasts need hooks, so each has a small component here, while the
 * rest are plain elements. A modal's open state lives in its own Dialog, and toasts go through the
 * context supplied by ToasterProvider.
 */
import { useContext, useState, type ComponentProps } from 'react';

import { nerioBackground } from '../../backgrounds';
import type { Classic } from '../../editions/all';
import type { Specimen } from '../Chapter';

const nothing = () => undefined;
const row = { flexDirection: 'row', gap: 16, alignItems: 'center' } as const;

/**
 * Wraps Modal with the open state it needs. edition is taken out of the props so that it is not
 * forwarded to Modal. The rest is spread last, so a caller passing active, onOpen or onClose would
 * replace the local handling.
 */
function Dialog({ edition: { Modal }, ...props }: ComponentProps<Classic['Modal']> & { edition: Classic }) {
  // Starts closed. Each Dialog has its own state, so opening one example leaves the other alone.
  const [active, setActive] = useState(false);
  return <Modal active={active} onOpen={() => setActive(true)} onClose={() => setActive(false)} {...props} />;
}

/**
 * Has to be rendered beneath ToasterProvider, because useContext reads the nearest provider above
 * the component that calls it. Calling the hook in overlays itself would not see the provider
 * created there.
 */
function Toasts({ edition: { Button, ToasterContext, View } }: { edition: Classic }) {
  const { show } = useContext(ToasterContext);
  // Common to the three toasts. Each click passes show a new object with alert and iconName added,
  // so this one is never changed; the third button sends alert as undefined.
  const toast = {
    title: 'Votre option',
    description: 'Elle sera active dans quelques minutes.',
    closable: nothing,
  };
  return (
    <View style={{ gap: 8, height: 360 }}>
      {['SUCCESS', 'ERROR', undefined].map((alert) => (
        <Button
          key={alert ?? ''}
          variant="TERTIARY"
          onClick={() => show({ ...toast, alert, iconName: 'tsr-bell' })}
        >
          {`Toast ${alert ?? 'sans état'}`}
        </Button>
      ))}
    </View>
  );
}

export const overlays = (edition: Classic): Specimen[] => {
  const { Button, Container, Icon, Loader, ModalFooter, ModalTitle, Popover, ProductTour } = edition;
  const { Text, ToasterProvider, View } = edition;
  // The four popovers are spread in as separate entries. The first passes no direction, leaving
  // the choice to the component, and all are active so that their content shows without
  // interaction.
  return [
    [
      'Modal iconName, title, content, ctaContent, ctaCancelOnClick',
      <Dialog
        edition={edition}
        triggerContent="Dialogue tout prêt"
        iconName="tsr-truck"
        iconColor="SECONDARY"
        title="Annuler la commande ?"
        content="Votre colis n’a pas encore quitté notre entrepôt."
        ctaContent="Confirmer"
        ctaCancelOnClick={nothing}
      />,
    ],
    [
      'Modal bottom, closeIcon, ModalTitle, ModalFooter',
      <Dialog edition={edition} triggerContent="Dialogue en bas" bottom closeIcon>
        <ModalTitle iconName="tsr-check-circle" iconColor="SUCCESS">
          Rendez-vous confirmé
        </ModalTitle>
        <Container>
          <Text>{'Un technicien vous appellera avant son arrivée. '.repeat(4)}</Text>
        </Container>
        <ModalFooter>
          <Button>J’ai compris</Button>
        </ModalFooter>
      </Dialog>,
    ],
    ...([undefined, 'BOTTOM', 'LEFT', 'RIGHT'] as const).map((direction): Specimen => [
      `Popover ${direction ?? ''}`,
      <Popover active content="Hors options" direction={direction}>
        <Icon name="tsr-infos-circle" align="ALIGNED_CENTER" />
      </Popover>,
    ]),
    [
      'ProductTour',
      <View style={{ gap: 12 }}>
        <ProductTour active closeable arrowDirection="up" arrowAlign="start">
          Retrouvez ici toutes vos factures.
        </ProductTour>
        <ProductTour active arrowDirection="right" avatarSrc={nerioBackground}>
          Votre conseiller vous répond ici.
        </ProductTour>
      </View>,
    ],
    [
      'Loader, Loader title',
      <View style={row}>
        <Loader />
        <Loader title />
      </View>,
    ],
    [
      'ToasterProvider',
      <ToasterProvider>
        <Toasts edition={edition} />
      </ToasterProvider>,
    ],
  ];
};
