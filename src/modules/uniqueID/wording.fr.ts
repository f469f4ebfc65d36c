import { withTexts } from '@/core/wording/t';
import '@/screenHelpers/identity/wording.fr';

export const t = withTexts({
  modules: {
    accountForm: {
      newPwd: {
        firstPassword: 'Nouveau mot de passe',
        knowMore: 'En savoir plus',
        modalDescription:
          'Utilisez des lettres, des chiffres et les caractères spéciaux proposés, sans répéter un seul et ' +
          'même caractère.',
        pwdNotValid: 'Mot de passe non valide',
      },
    },
    uniqueID: {
      backButton: 'Me déconnecter',
      confirmBtn: 'Confirmer',
      confirmationBtn: "Aller à l'accueil",
      confirmationTitle: 'Votre identifiant unique est prêt',
      earlierText: 'Il reste celui que vous avez choisi, avec son mot de passe.',
      earlierTitle: 'Vous avez déjà un identifiant unique',
      emailPlaceHolder: 'Adresse e-mail',
      emailProposalModalTitle: 'Choisissez votre adresse e-mail',
      emailProposalsError: "Vos adresses connues n'ont pas pu être chargées",
      endModal: {
        button: "J'accède à mon espace client",
        notification: 'Gardez-le pour vous',
        notificationNew: "Utilisez désormais ce mot de passe, dans l'application comme sur notre site.",
        title: 'Votre espace client est prêt',
      },
      idNotifInfo: 'Cette adresse e-mail sera votre identifiant de connexion.',
      mailIsAlreadyAssociated: 'Cette adresse e-mail est déjà associée à un espace client.',
      mailMalformed: "Cette adresse e-mail n'est pas complète. Exemple\u00a0: nom@domaine.fr",
      mailNotRecognized:
        "Cette adresse ne peut pas servir d'identifiant. Choisissez une adresse valide, autre que celle de " +
        'votre Kubo.',
      numdTitle: 'Mon numéro de mobile de contact',
      orderUnanswered:
        "Nous n'avons pas reçu la confirmation. Essayez de vous connecter avec votre nouveau mot de passe.",
      phoneNotRecognized: 'Saisissez un numéro de mobile à 10 chiffres, commençant par 06 ou 07.',
      phonePlaceHolder: 'Numéro de mobile',
      phoneProposalModalTitle: 'Choisissez votre numéro',
      phoneProposalsError: "Vos numéros connus n'ont pas pu être chargés",
      pwdText: 'Mon mot de passe',
      secondaryPwdInputPlaceholder: 'Répétez le mot de passe',
      seeMore: 'Voir plus',
      signIn: 'Me connecter',
      subtitle: 'Choisissez un seul identifiant pour toutes vos lignes et tous vos services.',
      title: 'Mon identifiant unique',
    },
  },
});
