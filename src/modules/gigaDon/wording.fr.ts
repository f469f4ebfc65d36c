import { withTexts } from '@/core/wording/t';

const faq = 'Questions fréquentes';
const commitments = 'Nos engagements';
const legal = 'Mentions légales';

export const t = withTexts({
  modules: {
    gigaGift: {
      gigaGiftTemplate: {
        heroText: 'Vos gigas aident ceux qui en manquent à rester connectés.',
        faq,
        cta1: faq,
        cta2: commitments,
        cta3: legal,
      },
    },
    gigaDon: {
      title: 'Don de gigas',
      gigaDonCard: {
        ctaBtn1: 'Don déjà effectué',
        gigaDonCardOk: {
          title: 'Vous pouvez faire un don',
          description: "C'est gratuit, et rien n'est retiré de votre forfait.",
          volumeValue: '{value}\u00a0Go par mois',
        },
        gigaDonCardAlreadyDone: {
          title: 'Merci pour votre don',
          description: 'Vous pourrez donner à nouveau à partir du {date}.',
          subtitle: 'Vous avez déjà donné {value}\u00a0Go',
        },
      },
      refusal: {
        title: 'Vous ne pouvez pas donner de gigas pour le moment',
        description: "Le don dépend de vos forfaits, et aucun d'eux n'y donne droit aujourd'hui.",
      },
      gigaGiftWelcome: {
        headline: "Un geste simple contre l'exclusion numérique",
        title: 'Comment ça marche\u00a0?',
        firstSubTitle: '1. Vous choisissez',
        firstDescription: 'Une association, les lignes qui donnent, et la durée de votre don.',
        secondSubTitle: '2. Nous remettons vos gigas',
        secondDescription:
          "L'association les reçoit sous forme de forfaits, pour les personnes qu'elle accompagne.",
        thirdDescription: 'Voici les associations de cette année\u00a0:',
        link: 'Découvrir les associations',
      },
      gigaGiftBoostModal: {
        title: 'Nous boostons votre don',
        description: {
          possibleDonation: 'En ce moment, nous ajoutons des gigas à chacun de vos dons.',
          ongoingDonation:
            "Votre don est en cours\u00a0: nous vous offrons des gigas de plus pour l'association.",
        },
        cta: { possibleDonation: 'Faire un don', ongoingDonation: 'Donner mon boost' },
      },
      gigaGiftStepper: {
        title: 'Mon don',
        noAssociation: "Aucune association n'est proposée pour le moment.",
        associationDetailsModal: {
          needMoreDetails: 'En savoir plus',
          chooseAssociation: 'Choisir cette association',
        },
        checkBoxLineStepper: {
          alreadyGiven: 'Déjà donné',
          go: 'Go',
          available: 'disponible',
          availablePlural: 'disponibles',
          boost: 'Boost de',
          weBoostYourGift: 'Nous boostons votre don\u00a0!',
          weBoostYourGiftNewLineTitle: 'Un bonus pour votre nouvelle ligne',
          weBoostYourGiftNewLineDescription: 'Nous ajoutons des gigas à son premier don.',
        },
        gigaGiftTemplate: {
          cta1: 'Continuer',
          cta2: 'Étape précédente',
          cta3: 'Confirmer mon don',
          stepTitle: { one: 'Association', two: 'Lignes', three: 'Durée' },
          screenTitle: {
            one: 'À qui voulez-vous donner\u00a0?',
            two: 'Quelles lignes participent\u00a0?',
            three: 'Pendant combien de temps\u00a0?',
          },
          gigaGiftDuration: {
            radioTitleOne: '1 mois',
            radioDescriptionOne: "Jusqu'à la fin de ce mois.",
            radioTitleTwo: '3 mois',
            radioDescriptionTwo: 'Ce mois-ci et les deux suivants.',
            radioTitleThree: '6 mois',
            radioDescriptionThree: 'Ce mois-ci et les cinq suivants.',
          },
        },
      },
      gigaGiftEnd: {
        messageBlock: { title: 'Merci\u00a0!', description: 'Votre don est enregistré.' },
        werecapBlock: {
          title: 'Récapitulatif',
          total: 'Total donné',
          go: '{giga}\u00a0Go',
          theAssociation: 'Association soutenue',
          nextDonation: 'Prochain don',
          nextDonationDate: 'À partir du {date}',
        },
        shareBlock: {
          title: 'Partager',
          message: "Je viens d'offrir des gigas à une association avec Valmorin Telecom. Et vous\u00a0?",
        },
        ctaBack: "Revenir à l'accueil",
        FaqBlock: { faq, faq2: commitments, faq3: legal },
      },
      again: {
        title: 'Votre don est-il déjà enregistré\u00a0?',
        unknown:
          "Nous n'avons pas reçu la confirmation de votre dernier don. S'il est enregistré, vous le verrez d'ici " +
          'quelques minutes.',
        risk: 'Si vous confirmez maintenant, il pourrait être compté deux fois.',
      },
      news: {
        accepted: 'Votre don de {giga}\u00a0Go est enregistré',
        refused: "Votre don de {giga}\u00a0Go n'a pas été enregistré",
        unanswered: "Nous n'avons pas reçu la confirmation de votre don de {giga}\u00a0Go",
        where: 'Retrouvez vos dons dans «\u00a0Don de gigas\u00a0».',
      },
      errorPage: {
        unanswered: {
          title: "Nous n'avons pas reçu la confirmation de votre don",
          subTitle:
            "Il est peut-être enregistré\u00a0: nous le vérifions. Vous le verrez à l'écran précédent.",
        },
        genericError: {
          title: 'Un problème est survenu',
          subTitle: 'Le don de gigas ne répond pas pour le moment. Réessayez un peu plus tard.',
        },
      },
    },
  },
});
