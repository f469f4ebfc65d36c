import { useState } from 'react';
import { Pressable, StyleSheet, Text, TextInput, View } from 'react-native';

import type { BarcodeScannerProps } from './types';

const label = 'Texte du code-barres';

/** In a browser, whoever tries the application types what the camera would read, one code after the other. */
export function TypedScanner({ onCode }: BarcodeScannerProps) {
  const [text, setText] = useState('');

  function read() {
    onCode(text.trim());
    setText('');
  }

  return (
    <View style={styles.view}>
      <Text style={styles.text}>Caméra simulée : saisissez un code, puis l'autre.</Text>
      <TextInput
        aria-label={label}
        placeholder={label}
        placeholderTextColor="#6f6f6f"
        autoCapitalize="none"
        autoComplete="off"
        style={styles.field}
        value={text}
        onChangeText={setText}
        onSubmitEditing={read}
      />
      <Pressable role="button" style={styles.button} onPress={read}>
        <Text style={styles.text}>Lire le code</Text>
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  view: { flex: 1, justifyContent: 'center', gap: 16, padding: 24, backgroundColor: '#1c1b1f' },
  text: { color: '#fff', fontSize: 16, textAlign: 'center' },
  field: { minHeight: 48, paddingHorizontal: 12, borderRadius: 8, backgroundColor: '#fff', fontSize: 16 },
  button: { minHeight: 48, justifyContent: 'center', borderRadius: 24, borderWidth: 1, borderColor: '#fff' },
});
