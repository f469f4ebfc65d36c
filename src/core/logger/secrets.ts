const secretName = '(?:token|passw|secret|authorization|cookie|credential)';
const secretNames = new RegExp(secretName, 'i');
/** What an HTTP client hangs on its errors: headers, and requests and responses as a whole. */
const exchangeNames = /^(headers|config|request|response|bodyText)$/i;

/** Of an address only its host and its path: what follows tells of the person, such as the number of a line. */
const details = /([a-z][\w+.-]*:\/\/(?:[^\s"'<>\\?#%]|%(?!3F|23))*)(?:[?#]|%3F|%23)[^\s"'<>\\]*/gi;

const secretTexts: [RegExp, string][] = [
  [details, '$1'],
  [/\bbearer\s+[^\s"',;]+/gi, 'Bearer ***'],
  [/\bbasic\s+[a-z0-9+/]{16,}=*/gi, 'Basic ***'],
  // Signed tokens begin with the same letters, wherever they stand.
  [/\beyJ[\w-]+\.[\w.-]+/g, '***'],
  // What a sign-on hands over in an address, which may stand encoded inside another one.
  [/((?:[?&]|%3F|%26)(?:code|jwt|otp|ticket|tgt_?id)(?:=|%3D))[^&#\s"]+/gi, '$1***'],
  // In an address or a form, then in a record written as text, which may stand inside another one.
  [new RegExp(`(${secretName}\\w*(?:=|%3D))[^&\\s"]+`, 'gi'), '$1***'],
  [new RegExp(`(${secretName}\\w*\\\\*"\\s*:\\s*\\\\*")(?:\\\\.|[^"\\\\])*`, 'gi'), '$1***'],
];

/** Whether a field's value must never leave the phone in a trace. */
export const isPrivate = (name: string): boolean => secretNames.test(name) || exchangeNames.test(name);

export const maskSecrets = (text: string): string =>
  secretTexts.reduce((masked, [secret, mask]) => masked.replace(secret, mask), text);
