import { withTexts } from '@/core/wording/t';

const t = withTexts({
  modules: {
    myLinesNew: {
      solvantaCockpit: {
        attachLine: {
          titleScreen: 'Rattacher une ligne',
          title: 'Êtes-vous titulaire de la ligne à rattacher\u00a0?',
          owner: 'Je suis titulaire',
          ownerInvoice: 'Ses factures sont à mon nom',
          notOwner: 'Je ne suis pas titulaire',
          notOwnerInvoice: "Ses factures sont au nom d'un proche",
          button: {
            callMeBack: 'Me faire rappeler',
            homeGoBack: "Revenir à l'accueil",
            myLinesGoBack: 'Revenir à mes lignes',
          },
          ownerType: {
            owner: {
              title: "Un conseiller s'en occupe avec vous",
              description: 'Il vous rappelle gratuitement et réunit vos lignes dans un seul espace client.',
              goodToKnow: {
                title: 'Bon à savoir',
                description: 'Les deux contrats doivent indiquer\u00a0:',
                nameInfo: 'les mêmes nom et prénom,',
                dateInfo: 'la même date de naissance.',
                doubtInfo: '<b>Un doute\u00a0?</b> Vérifiez <l>vos coordonnées</l>.',
              },
            },
            notOwner: {
              title: "La ligne doit d'abord vous être cédée",
              description: 'Son titulaire commence la démarche, et vous la terminez.',
              connectLineAbout: 'En savoir plus sur le rattachement',
              timeline: {
                stepOne: 'Étape 1',
                firstDescription: 'Le titulaire demande à céder sa ligne depuis son espace client.',
                stepTwo: 'Étape 2',
                secondDescription: 'Un conseiller vous appelle pour recueillir votre accord.',
                stepThree: 'Étape 3',
                thirdDescription: 'Vous signez le contrat, et la ligne rejoint votre compte.',
              },
            },
          },
        },
      },
    },
  },
});

export const attachTexts = 'modules.myLinesNew.solvantaCockpit.attachLine';

export const attachText = (name: string) => t(`${attachTexts}.${name}`);
