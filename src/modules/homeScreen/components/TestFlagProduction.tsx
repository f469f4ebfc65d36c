import { observer } from 'mobx-react-lite';

import { Button, Section, Spacer, SpacerSize, TesseraColor } from '@/design/app';
import { useFlag } from '@/screenHelpers/config/useFlag';

/** Lets the operator see that its toggles reach the applications in production. */
export const TestFlagProduction = observer(function TestFlagProduction() {
  const { isTestFlagProdEnabled } = useFlag('ENABLE_TEST_FLAG_PROD');
  if (!isTestFlagProdEnabled) return null;
  return (
    <>
      <Spacer size={SpacerSize.SIX} />
      <Section backgroundColor={TesseraColor.ERROR}>
        <Button variant="GHOST">Flag test production</Button>
      </Section>
      <Spacer size={SpacerSize.FIVE} />
    </>
  );
});
