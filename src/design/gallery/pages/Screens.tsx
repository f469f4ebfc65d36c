/*
 * Shows the pieces that frame a screen, such as headers, footers, centred messages and boxes,
 * inside a gallery page. Those that reach the edges of a phone are wrapped in a view that undoes
 * the page's side margin and may fix a height. The native stack header needs a real navigator, so
 * a small one with two routes is built here. Handlers do nothing, which leaves every piece
 * pressable without leading away.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { BoxBottom } from '@/components/layout/BoxBottom';
import { BoxHandle } from '@/components/layout/BoxHandle';
import { CenteredComponent } from '@/components/layout/CenteredComponent';
import { CustomOptions } from '@/components/layout/CustomOptions';
import { Header } from '@/components/headers/Header';
import { Screen } from '@/components/screen/Screen';
import { standardHeader } from '@/components/headers/standardHeader';
import { TimerButton } from '@/components/TimerButton';
import { navigationRef } from '@/navigation/navigate';

import { Button, Icon, IconName, Spacer, Text, Title } from '../../app';
import type { Specimen } from '../Chapter';

const nothing = () => undefined;

interface EdgeToEdgeProps {
  children: ReactNode;
  /**
   * Left out, the view is as high as its content. Pieces that fill the room they are given, such
   * as a whole screen, get a number.
   */
  height?: number;
}

/** As wide as a phone's screen, whose edges these pieces reach. */
const EdgeToEdge = ({ children, height }: EdgeToEdgeProps) => (
  <View style={[styles.edgeToEdge, { height }]}>{children}</View>
);

/**
 * Created once for the module: a navigator made during rendering would be a new component type
 * each time and lose its state.
 */
const Stack = createNativeStackNavigator();
/**
 * Serves both routes, as only the header above it is of interest.
 */
const Page = () => <Text style={styles.page}>Le contenu de l’écran</Text>;

/**
 * Index 1 puts the second route on top of the first, so the header has a screen to go back to from
 * the start. The names in `initialState` must match those of the `Stack.Screen` elements. With
 * `documentTitle` off, the routes don't rename the browser's tab. While this container is mounted,
 * the shared `navigationRef` points to it.
 */
const stack = (
  <NavigationContainer
    ref={navigationRef}
    documentTitle={{ enabled: false }}
    initialState={{ index: 1, routes: [{ name: 'Accueil' }, { name: 'Détail de mon forfait' }] }}
  >
    <Stack.Navigator screenOptions={standardHeader()}>
      <Stack.Screen name="Accueil" component={Page} />
      <Stack.Screen name="Détail de mon forfait" component={Page} />
    </Stack.Navigator>
  </NavigationContainer>
);

/**
 * The choice is checked by value, "Madame"; the specimen with a single option slices that one off
 * and keeps "Monsieur", unchecked.
 */
const options = [{ value: 'Madame' }, { value: 'Monsieur' }];

/**
 * The four values of `header` are listed `as const`, so that they keep their literal types; each
 * gets the same title, footer and content for comparison.
 */
export const screens: Specimen[] = [
  ['standardHeader', <EdgeToEdge height={160}>{stack}</EdgeToEdge>],
  [
    'Header',
    <EdgeToEdge>
      <Header title="Mentions légales" goBack={nothing} />
    </EdgeToEdge>,
  ],
  [
    'Header icon, leftIcon',
    <EdgeToEdge>
      <Header
        title="Une page au titre si long qu’il lui faut deux lignes"
        icon={IconName.ARROW_LEFT}
        goBack={nothing}
        leftIcon={IconName.SEARCH}
        leftLabel="Rechercher"
      />
    </EdgeToEdge>,
  ],
  ...(['bar', 'page', 'modal', 'tab'] as const).map((header): Specimen => [
    `Screen header=${header}`,
    <EdgeToEdge height={280}>
      <Screen
        header={header}
        title="Mes factures"
        onBack={nothing}
        footer={
          <Button variant="PRIMARY" onClick={nothing}>
            Continuer
          </Button>
        }
      >
        <Text>Le contenu de l’écran</Text>
      </Screen>
    </EdgeToEdge>,
  ]),
  [
    'CenteredComponent',
    <EdgeToEdge height={500}>
      <CenteredComponent shouldDisplayButton buttonTitle="Revenir à l’accueil" onClick={nothing}>
        <Icon name={IconName.CHECK_CIRCLE} color="SUCCESS" size="huge" align="ALIGNED_CENTER" />
        <Spacer size={24} />
        <Title level="FOUR" typo="has-text-centered">
          C’est fait
        </Title>
        <Text typo="has-text-centered">Votre ligne a un nouveau nom.</Text>
      </CenteredComponent>
    </EdgeToEdge>,
  ],
  [
    'BoxBottom',
    <BoxBottom
      title="Gérer ma ligne"
      description="Appels bloqués, carte SIM, code PUK"
      icon={IconName.COGS}
      onClick={nothing}
    />,
  ],
  [
    'BoxBottom small',
    <BoxBottom small description="Renommer ma ligne" icon={IconName.PENCIL} onClick={nothing} />,
  ],
  [
    'BoxHandle',
    <>
      <BoxHandle title="Mon Wi-Fi" description="Nom et mot de passe" icon={IconName.WIFI} onClick={nothing} />
      <BoxHandle description="Redémarrer la box" icon={IconName.EXCLAMATION_REDO} onClick={nothing} />
    </>,
  ],
  [
    'CustomOptions',
    <CustomOptions
      array={options}
      checked={(value) => value === 'Madame'}
      label={({ value }) => value}
      onClick={nothing}
    />,
  ],
  [
    'CustomOptions, une seule',
    <CustomOptions
      array={options.slice(1)}
      checked={() => false}
      label={({ value }) => value}
      onClick={nothing}
    />,
  ],
  ['TimerButton', <TimerButton wording="Valider" waitValue={0} buttonClicked={nothing} />],
  ['TimerButton waitValue', <TimerButton wording="Valider" waitValue={3700} buttonClicked={nothing} />],
];

/**
 * The negative margin widens the view by 16 on either side. Standing last is fine: the components
 * above read `styles` only when they render, after the module has loaded.
 */
const styles = StyleSheet.create({ edgeToEdge: { marginHorizontal: -16 }, page: { padding: 16 } });
