/*
 * Shows either a list of all pages or the one page that the address names after its "#". The
 * address is the source of truth: opening a page writes it first and then looks the page up again,
 * so a click and a reload take the same path. An address that fits no page leads back to the list.
 */
import groupBy from 'lodash/groupBy';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { Chapter, type Page } from './Chapter';
import { pages } from './pages';
import { Link, ScrollView, Spacer, Text, Title, ToasterAlertProvider } from '../app';

/**
 * Written into the address and compared when it is read back, so two pages must not share an
 * edition and a name.
 */
const addressOf = ({ edition, name }: Page) => (edition ? `${edition}/${name}` : name);

/** The page that the address names after its "#", so that a reload stays on it. */
const addressed = () => pages.find((page) => addressOf(page) === decodeURIComponent(location.hash.slice(1)));

/** Every component in every state. For developers: the application never contains it. */
export function Gallery() {
  // Passed as a function, the lookup runs for the first drawing only.
  const [page, setPage] = useState(addressed);
  const open = (address: string) => {
    // The hash must be set before the lookup, which reads it. An empty address finds no page and
    // so brings back the contents.
    location.hash = address;
    setPage(addressed);
  };
  return (
    <SafeAreaProvider>
      <ToasterAlertProvider>
        <ScrollView id="gallery">
          <View style={styles.page}>
            {page ? (
              <>
                <Link onClick={() => open('')}>Toutes les pages</Link>
                <Spacer size={16} />
                <Chapter {...page} />
              </>
            ) : (
              <Contents onOpen={(page) => open(addressOf(page))} />
            )}
          </View>
        </ScrollView>
      </ToasterAlertProvider>
    </SafeAreaProvider>
  );
}

/**
 * Pages without an edition are gathered under "app". Groups follow the order in which their
 * editions first occur in pages. Within a group the page name is the key and must be unique,
 * though it may recur in another edition.
 */
function Contents({ onOpen }: { onOpen: (page: Page) => void }) {
  return (
    <View style={styles.contents}>
      <Title level="ONE">Bibliothèque de composants</Title>
      <Text>Chaque composant, dans chacun de ses états.</Text>
      {Object.entries(groupBy(pages, ({ edition }) => edition ?? 'app')).map(([edition, itsPages]) => (
        <View key={edition} role="group" aria-label={edition} style={styles.edition}>
          <Title level="THREE">{edition}</Title>
          {itsPages.map((page) => (
            <Link key={page.name} onClick={() => onOpen(page)}>
              {page.name}
            </Link>
          ))}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { padding: 16 },
  contents: { gap: 24 },
  edition: { gap: 24 },
});
