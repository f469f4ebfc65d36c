import { withTexts } from '@/core/wording/t';

export const t = withTexts({
  common: { subscribeLine: 'Ajouter une ligne' },
  modules: {
    myLines: { offer: { titleMobile: 'Mon offre' }, options: { title: 'Mes options' } },
    myLinesNew: {
      lineSelector: 'Choisir une ligne',
      solvantaCockpit: {
        attachLine: {
          modal: {
            title: 'Ajouter une ligne',
            button: 'Continuer',
            mobile: 'Forfait mobile',
            'mobilen&vox': 'Forfait mobile N&VOX',
            'mobilen&voxWebviewTitle': 'Forfait N&VOX',
            box: 'Box Internet',
            attachExistingLine: "Rattacher une ligne que j'ai déjà",
            addMobile: {
              title: 'Ajouter un forfait mobile',
              description: 'Avec une box et un forfait mobile, vos remises atteignent {amount}\u00a0€/mois.',
              descriptionWithoutAmount: 'Avec une box et un forfait mobile, vous payez moins chaque mois.',
              attachExistingLine: "Rattacher un forfait mobile que j'ai déjà",
            },
            addBox: {
              title: 'Ajouter une box Internet',
              description: 'Avec un forfait mobile et une box, vos remises atteignent {amount}\u00a0€/mois.',
              descriptionWithoutAmount: 'Avec un forfait mobile et une box, vous payez moins chaque mois.',
              attachExistingLine: "Rattacher une box que j'ai déjà",
            },
          },
        },
      },
    },
  },
});
