/** What date-fns writes dates in when nobody names a language. Its own choice would bring English along. */
export { fr as enUS } from 'date-fns/locale/fr';
