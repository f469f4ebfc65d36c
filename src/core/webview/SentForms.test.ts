import { SentForms } from './SentForms';

const day = 24 * 60 * 60 * 1000;
const form = (order: string, personId = 'claire') => ({ order, personId, owed: 12.5 });

afterEach(() => jest.useRealTimers());

test('a form that was sent counts for its person, until the operator can have booked it', () => {
  jest.useFakeTimers();
  const forms = new SentForms<{ order: string }>();
  forms.add(form('1'));
  jest.advanceTimersByTime(day / 2);
  forms.add(form('2'));
  forms.add(form('3', 'hugo'));
  expect(forms.of('claire').map(({ order }) => order)).toEqual(['1', '2']);
  jest.advanceTimersByTime(day / 2 + 1);
  expect(forms.of('claire').map(({ order }) => order)).toEqual(['2']);
});

test('a refusal ends the form that it is about, and no earlier one for the same', () => {
  const forms = new SentForms<{ order: string }>();
  forms.add(form('1'));
  const refused = forms.add(form('1'));
  forms.end(({ sentAt }) => sentAt === refused);
  expect(forms.of('claire')).toMatchObject([{ order: '1' }]);
});
