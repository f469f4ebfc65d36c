/**
 * Runs in each page before anything of its own. What a page stores goes with its cookies, which the application clears
 * for the next person: only native code could empty every page's storage at once, and the library has none for it.
 */
export const freshStorage = `
(function () {
  var isKnown = function () { return /(^|; )ardexVisit=1/.test(document.cookie); };
  try {
    if (isKnown()) return;
    document.cookie = 'ardexVisit=1; path=/';
    // A page that can keep no cookie would lose everything at each load.
    if (!isKnown()) return;
    localStorage.clear();
    indexedDB.databases().then(function (databases) {
      databases.forEach(function (database) { indexedDB.deleteDatabase(database.name); });
    });
  } catch (error) {
    // The page has no storage.
  }
})();
`;
