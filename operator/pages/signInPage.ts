/*
 * Builds a sign-in form that posts to the page's own address, as it names no action, with the
 * requested ways out below. Hono escapes what the template is given, so a refused login returns to
 * its field as typed.
 */
import { html } from 'hono/html';

import { client } from '../signOn/client';
import { links } from './links';
import { page } from './page';

interface SignIn {
  /** Which ways out a page has: they lead back to the application, which has the forms. */
  hints?: string[];
  /** What was typed before, when it was wrong. */
  refusedLogin?: string | undefined;
}

/**
 * A key is both the hint and the end of its link. This order holds whatever that of the hints, and
 * unknown hints show nothing.
 */
const ways: Record<string, string> = {
  forgotten_password: 'Mot de passe oublié',
  forgotten_login: 'Identifiant oublié',
  first_login: 'Créer mon espace client',
};

/**
 * An empty refusedLogin still shows the error: only undefined hides it.
 */
export const signInPage = ({ hints = [], refusedLogin }: SignIn) =>
  page({
    title: 'Connectez-vous',
    content: html`
      ${refusedLogin !== undefined ? html`<p class="error" role="alert">Identifiant ou mot de passe incorrect.</p>` : ''}
      <form method="post">
        <label
          >Identifiant
          <input
            name="identifiant"
            value="${refusedLogin ?? ''}"
            autocomplete="username"
            autocapitalize="none"
            required
          />
        </label>
        <label
          >Mot de passe
          <input name="motDePasse" type="password" autocomplete="current-password" required />
        </label>
        <button>Me connecter</button>
      </form>
      ${links(
        Object.entries(ways)
          .filter(([hint]) => hints.includes(hint))
          .map(([hint, text]) => [text, `${client.redirectUri}/${hint}`]),
      )}
    `,
  });
