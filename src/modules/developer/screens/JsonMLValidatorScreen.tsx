import { Fragment, useRef, useState } from 'react';
import type { ReactNode } from 'react';

import { openJsonmlLink } from '@/core/deepLinks/openJsonmlLink';
import { useStores } from '@/core/stores';
import type { JsonML } from '@/core/types/JsonML';
import { isScriptAddress } from '@/core/utils/remoteContent';
import { Button, Textarea, Title } from '@/design/app';
import { drawBanner } from '@/modules/banners/drawBanner';
import { useWebView } from '@/screenHelpers/webPages/useWebView';

import { ToolPage } from '../components/ToolPage';

/** Draws a pasted content as a banner would. What can't be parsed or drawn is traced, and leaves the last result. */
export function JsonMLValidatorScreen() {
  const { distantConfigStore, kaleon, lineSelectoreStore } = useStores();
  const openPage = useWebView();
  const parsed = useRef<JsonML>('');
  // The key gives each result a new error boundary.
  const [result, setResult] = useState<{ view?: ReactNode; key: number }>({ key: 0 });

  function parse(text: string) {
    try {
      parsed.current = JSON.parse(text) as JsonML;
    } catch (error) {
      kaleon.traceError(error, 'JsonMLValidatorScreen Parsing Error');
    }
  }

  function onLink(link: string) {
    if (isScriptAddress(link)) return;
    void openJsonmlLink(link, lineSelectoreStore, distantConfigStore, openPage, kaleon);
  }

  const onError = (error: unknown) => kaleon.traceError(error, 'JsonMLValidatorScreen Conversion Error');

  function validate() {
    try {
      const drawn = drawBanner(parsed.current, 'validated', { onLink, onError });
      if (drawn) setResult({ view: drawn.view, key: result.key + 1 });
    } catch (error) {
      onError(error);
    }
  }

  return (
    <ToolPage>
      <Title level="FOUR">Validateur JsonML</Title>
      <Textarea
        placeholder="Copy JsonML here"
        autoCapitalize="none"
        autoCorrect={false}
        customHeight={200}
        onChange={({ textareaValue }) => parse(textareaValue)}
      />
      <Button variant="PRIMARY" onClick={validate}>
        Valider
      </Button>
      <Title level="FOUR">Résultat:</Title>
      <Fragment key={result.key}>{result.view}</Fragment>
    </ToolPage>
  );
}
