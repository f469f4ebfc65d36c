import { SentForms } from './SentForms';

const day = 24 * 60 * 60 * 1000;
const form = (order: string, personId = 'claire') => ({ order, personId, owed: 12.5 });

afterEach(() => jest.useRealTimers());

test('a form that was sent counts for its person, until the operator can have booked it', () => {
  jest.useFakeTimers();
  const forms = new SentForms<{ order: string }>();
  forms.open(form('1')).send();
  jest.advanceTimersByTime(day / 2);
  forms.open(form('2')).send();
  forms.open(form('3', 'hugo')).send();
  expect(forms.of('claire').map(({ order }) => order)).toEqual(['1', '2']);
  jest.advanceTimersByTime(day / 2 + 1);
  expect(forms.of('claire').map(({ order }) => order)).toEqual(['2']);
});

test('a refusal ends the form that it is about, and no earlier one for the same', () => {
  const forms = new SentForms<{ order: string }>();
  forms.open(form('1')).send();
  const second = forms.open(form('1'));
  expect([second.isSent(), forms.of('claire').length]).toEqual([false, 1]);
  second.accept();
  expect(forms.of('claire').map(({ isAccepted }) => !!isAccepted)).toEqual([false, true]);
  second.refuse();
  expect(forms.of('claire')).toMatchObject([{ order: '1' }]);
});
