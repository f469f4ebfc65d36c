/*
 * Holds the French texts of the sign-in and password screens and builds the t function with which
 * they are read. Screens name a text by its path, such as modules.accountForm.OTP.title, so moving
 * or renaming a key means changing those strings as well.
 */
import { withTexts } from '@/core/wording/t';

export const t = withTexts({
  modules: {
    accountForm: {
      OTP: {
        link: "Je n'ai pas reçu de code",
        modal: {
          email: 'Par e-mail à {email}',
          newTryIn: 'Nouveau code dans {timer}',
          notif: { emoji: '✉️', title: 'Pensez à regarder dans vos courriers indésirables.' },
          sms: 'Par SMS au {noTel}',
          subtitle: 'Comment voulez-vous recevoir le nouveau code\u00a0?',
          title: 'Recevoir un nouveau code',
        },
        notifMessage: 'Nouveau code envoyé\u00a0: {moyen}',
        notification: "Ce code est incorrect ou n'est plus valable.",
        resend: 'Recevoir un nouveau code',
        subtitle: 'Saisissez le code à 6 chiffres que nous venons de vous envoyer\u00a0: {address}',
        title: 'Code de vérification',
      },
      identification: {
        button: 'Continuer',
        link: 'Où trouver mon identifiant\u00a0?',
        notification: 'Nous ne reconnaissons pas ces informations. Vérifiez votre identifiant et votre nom.',
        orderProcessing: 'Une commande est en cours de traitement sur votre compte. Réessayez plus tard.',
        placeholderId: 'Numéro de ligne ou e-mail',
        placeholderName: 'Nom du titulaire',
        subtitle: 'Nous vous enverrons un code pour choisir un nouveau mot de passe.',
        tevrin: {
          button: 'Démarrer une conversation',
          description: 'Notre assistant virtuel vous aide à vous connecter, <b>à toute heure</b>.',
          subtitle: 'Tevrin vous répond',
          title: "Besoin d'aide\u00a0?",
        },
        title: 'Identifiez-vous',
      },
      name: { myFamilyName: 'Mon nom de famille', validateName: 'Confirmez votre nom' },
      newPwd: {
        subtitle: 'Il vous ouvrira votre espace client, ici et sur notre site.',
        title: 'Choisissez votre mot de passe',
        validate: 'Valider',
      },
    },
    connection: { otpLabel: 'Code à 6 chiffres' },
    uniqueID: {
      identification: {
        subtitle: 'Indiquez votre ligne et le nom de son titulaire\u00a0: nous vous enverrons un code.',
        title: 'Bienvenue chez Valmorin',
      },
      subtitleCreationAcount: 'Dernière étape\u00a0: choisissez votre identifiant et votre mot de passe.',
    },
  },
});
