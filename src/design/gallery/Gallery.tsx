import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { Chapter } from './Chapter';
import { pages } from './pages';
import { Link, ScrollView, Spacer, Text, Title, ToasterAlertProvider } from '../app';

/** The page that the address names after its "#", so that a reload stays on it. */
const addressed = () => pages.find(({ name }) => name === decodeURIComponent(location.hash.slice(1)));

/** Every component in every state. For developers: the application never contains it. */
export function Gallery() {
  const [page, setPage] = useState(addressed);
  const open = (name: string) => {
    location.hash = name;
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
              <Contents>
                {pages.map(({ name }) => (
                  <Link key={name} onClick={() => open(name)}>
                    {name}
                  </Link>
                ))}
              </Contents>
            )}
          </View>
        </ScrollView>
      </ToasterAlertProvider>
    </SafeAreaProvider>
  );
}

function Contents({ children }: { children: ReactNode }) {
  return (
    <View style={styles.contents}>
      <Title level="ONE">Bibliothèque de composants</Title>
      <Text>Chaque composant, dans chacun de ses états.</Text>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { padding: 16 },
  contents: { gap: 24 },
});
