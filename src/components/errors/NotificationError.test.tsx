import { render, screen } from '@testing-library/react-native';

import { AppFlowContext, initialRequestInfo } from '@/core/appFlow/useAppFlow';
import type { AppFlow } from '@/core/appFlow/useAppFlow';
import { StoresContext } from '@/core/stores';
import { tagManager } from '@/platform/tagManager';
import { operatorStores } from '@/testing/operatorStores';

import { Operator } from '../../../operator/operator';
import { NotificationError } from './NotificationError';

const own = 'Empreinte refusée';
const wrong = 'Identifiant ou mot de passe incorrect';

test.each([
  ['no attempt yet', null, own, 0],
  ['wrong credentials', 'INVALID_CLIENT', wrong, 1],
  ['a failure with a screen of its own', 'GRAPHQL_DOWN', null, 0],
])('%s', async (_case, subcode, shown, tags) => {
  const send = jest.spyOn(tagManager, 'send').mockClear();
  const requestInfo = { ...initialRequestInfo, isError: subcode !== null, subcode };
  const stores = await operatorStores(new Operator());
  const notice = (
    <StoresContext value={stores}>
      <AppFlowContext value={{ requestInfo } as AppFlow}>
        <NotificationError customError={{ open: true, title: own }} />
      </AppFlowContext>
    </StoresContext>
  );
  render(notice).rerender(notice);
  expect([own, wrong].filter((text) => screen.queryByText(text))).toEqual(shown ? [shown] : []);
  expect(send).toHaveBeenCalledTimes(tags);
});
