import { withTexts } from '@/core/wording/t';

const home = "Revenir à l'accueil";

export const t = withTexts({
  modules: {
    uberization: {
      screenTitle: 'Mon rendez-vous',
      errors: {
        vendor: 'Les informations sur votre technicien sont indisponibles',
        position: 'Les positions sur la carte sont indisponibles',
        outdated: "Votre rendez-vous n'a pas pu être actualisé",
        questions: 'Les questions sont indisponibles',
        calendar: "Le rendez-vous n'a pas pu être ajouté à votre agenda.",
        refresh:
          "Votre rendez-vous n'a pas pu être actualisé. Si vous l'avez modifié, il s'affichera plus tard.",
        rating: "Votre avis n'a pas pu être envoyé. Réessayez dans quelques instants.",
        ratingUnanswered: "Nous n'avons pas reçu la confirmation de votre avis.",
      },
      details: {
        blocTitle: 'Préparez le passage du technicien',
        checkListRACC: {
          subTitle: 'Pour que le raccordement se passe bien, vérifiez que tout est prêt chez vous.',
          cta: 'Vérifier la check-list',
          webviewTitle: 'Préparer le raccordement',
        },
        checkListSAV: {
          subTitle: 'Il vient réparer votre ligne. Retrouvez ce que vous nous avez signalé.',
          cta: 'Revoir le détail',
          webviewTitle: 'Suivi de mon incident',
        },
        tabs: {
          myAppointment: {
            title: 'Mon créneau',
            onHold: { alert: 'Votre rendez-vous est en attente. Nous vous recontactons pour le confirmer.' },
            date: {
              subTitleRACC: 'Votre raccordement est prévu',
              subTitleSAV: 'Votre dépannage est prévu',
              addToCalendar: 'Ajouter à mon agenda',
            },
            calendar: {
              title: 'Rendez-vous technicien Valmorin',
              content: "Une personne majeure doit être présente pendant toute l'intervention.",
            },
            cta: { label: 'Modifier mon rendez-vous' },
          },
          myOffer: { title: 'Mon offre' },
        },
      },
      modalOsSettings: {
        title: 'Accès à votre agenda',
        content:
          'Pour y ajouter ce rendez-vous, autorisez Ardex à accéder à votre agenda dans les réglages de votre téléphone.',
        cta: 'Ouvrir les réglages',
      },
      onTheWay: {
        assistantNote: '{note}/5',
        rdvDetailTitle: 'Votre rendez-vous',
        rdvTimeLabel: 'Créneau prévu',
        rdvTime: "Aujourd'hui{timeSlot}",
        homeMarker: 'Votre adresse',
        technicianMarker: 'Votre technicien',
      },
      late: {
        refused: "Votre choix n'a pas été enregistré",
        unanswered: "Nous n'avons pas reçu la confirmation de votre choix",
        unnamed: 'Votre technicien',
        keepRdvDescription: "{name} a du retard et vous prie de l'en excuser. Pouvez-vous l'attendre\u00a0?",
        keepRdvBtn: 'Maintenir le rendez-vous',
        reportRdvDescription: "Vous n'êtes plus disponible\u00a0?",
        reportRdvBtn: 'Reporter le rendez-vous',
        modal: {
          title: 'Reporter le rendez-vous\u00a0?',
          content:
            "Le technicien ne passera pas aujourd'hui. Nous vous contacterons pour convenir d'une autre date.",
          buttonReport: 'Oui, reporter',
          buttonKeep: "Non, je l'attends",
        },
        keepTitleConfirmation: 'Votre rendez-vous est maintenu',
        keepSubtitleConfirmation: 'Merci de votre patience. Votre technicien arrive dès que possible.',
        keepBtnConfirmation: 'Suivre mon technicien',
        reportTitleConfirmation: 'Votre rendez-vous est reporté',
        reportSubtitleConfirmation: "Nous vous contacterons pour convenir d'une autre date.",
        reportBtnConfirmation: home,
        cancelTitleConfirmation: 'Votre rendez-vous est annulé',
        cancelSubtitleConfirmation: 'Le technicien ne passera pas{slot}.',
        cancelBtnConfirmation: home,
      },
      notation: {
        title: "Comment s'est passée l'intervention\u00a0?",
        wasYourTechnician: 'était votre technicien',
        appointementDate: "Date de l'intervention",
        yourRating: 'Votre note',
        ratingExplanations: 'De 1\u00a0étoile (pas du tout satisfait) à 5\u00a0étoiles (très satisfait)',
        star: '{position} sur {count}',
        form: {
          stars: {
            lessThanThree: "Nous en sommes désolés. Qu'est-ce qui n'a pas été\u00a0?",
            moreThanThree: "Merci\u00a0! Qu'avez-vous apprécié\u00a0?",
          },
          placeholder: 'Votre commentaire (facultatif)',
          cta: 'Envoyer mon avis',
          news: {
            accepted: 'Votre avis est envoyé',
            refused: "Votre avis n'a pas pu être envoyé",
            unanswered: "Nous n'avons pas reçu la confirmation de votre avis",
          },
          success: {
            title: 'Merci pour votre avis',
            content: 'Il nous aide à améliorer nos interventions.',
            cta: home,
          },
        },
      },
      alreadyRated: {
        title: 'Vous avez déjà donné votre avis',
        content: "Cette intervention a déjà été notée. Merci d'avoir pris le temps de le faire.",
        cta: home,
      },
    },
  },
});
