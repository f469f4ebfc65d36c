import { fuzzySearch } from './fuzzySearch';

const texts = ['scrollview_bounce', 'locked_login_timer', 'login', 'logout_uri'];

test.each([
  ['LOGIN', ['login', 'locked_login_timer']],
  ['bonce', ['scrollview_bounce']],
  ['lockked_login', ['locked_login_timer']],
  ['logo', ['logout_uri', 'login', 'locked_login_timer']],
  ['xyz', []],
])('"%s" finds %j', (typed, found) => {
  expect(fuzzySearch(texts, typed)).toEqual(found);
});
