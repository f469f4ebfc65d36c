import '../wording.fr';

import { withTexts } from '@/core/wording/t';

export const t = withTexts({
  modules: {
    boxHandler: {
      writeNews: {
        wifi: {
          accepted: 'Votre Wi-Fi est modifié',
          refused: "Votre Wi-Fi n'a pas été modifié",
          partial: "Votre Wi-Fi n'est modifié qu'en partie",
          unanswered: "Nous n'avons pas reçu la confirmation de la modification de votre Wi-Fi",
        },
        guests: {
          accepted: 'Votre Wi-Fi invité est à jour',
          refused: "Votre Wi-Fi invité n'a pas été modifié",
          unanswered: "Nous n'avons pas reçu la confirmation de la modification de votre Wi-Fi invité",
        },
        pause: {
          accepted: 'Vos pauses sont à jour',
          refused: "Vos pauses n'ont pas été modifiées",
          unanswered: "Nous n'avons pas reçu la confirmation de la modification de vos pauses",
        },
        password: {
          accepted: 'Le nouveau mot de passe de votre Kubo est enregistré',
          refused: "Le nouveau mot de passe de votre Kubo n'a pas été enregistré",
          unanswered: "Nous n'avons pas reçu la confirmation du nouveau mot de passe de votre Kubo",
        },
        restart: {
          accepted: 'Votre Kubo redémarre',
          refused: "Votre Kubo n'a pas redémarré",
          unanswered: "Nous n'avons pas reçu la confirmation du redémarrage de votre Kubo",
        },
      },
    },
  },
});
