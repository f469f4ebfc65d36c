import { Linking } from 'react-native';

/** Android's own form of a link into an application names the scheme behind the address. */
const intent = /^intent:(.*)#Intent;(?:.*;)?scheme=([^;]+);/;

/**
 * Opens what leads out of the web view, such as the application of a bank that confirms a card. The system isn't asked
 * first whether it can: it denies that for all schemes but those that app.config.ts names.
 */
export function openOutside(address: string): void {
  const [, path, scheme] = intent.exec(address) ?? [];
  // Where nothing takes it, the page stays, and offers its other way.
  Linking.openURL(scheme ? `${scheme}:${path}` : address).catch(() => {});
}
