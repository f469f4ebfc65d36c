/** The script by which a page finds what the customer consented to, as JSON. */
export const consentScript = (jsonPrivacy = ''): string => `(function () {
  try {
    localStorage.setItem('rgpd_iab', ${JSON.stringify(jsonPrivacy)});
  } catch (error) {
    // A page without a storage asks for itself.
  }
})();
true;`;
