/*
 * Builds the French texts about data used outside the plan, and the t that looks them up. Places
 * and states are kept as fragments, a few functions each hold one sentence with a gap for them,
 * and the table joins the two. A change to a sentence thus reaches each text made from it. {seuil}
 * isn't filled here: it stays in the text as a placeholder for the threshold.
 */
import { withTexts } from '@/core/wording/t';

/**
 * These fragments end a sentence or a clause, so they have no capital, no space before them and no
 * full stop. One can follow another: nearby and beyondUnlimited are joined by a comma in the
 * table.
 */
const nearby = "depuis l'Europe et les DOM";
const inFrance = 'en France métropolitaine';
const farAway = "hors d'Europe";
const beyondUnlimited = 'hors usages illimités';

/**
 * Needs a place, unlike the two functions below, which trim.
 */
const outOfPlan = (where: string) => `Vous utilisez Internet hors forfait ${where}`;
/**
 * An empty place leaves a space at the end, which trim removes: blocked('') is "Internet bloqué",
 * blocked(farAway) is "Internet bloqué hors d'Europe".
 */
const blocked = (where: string) => `Internet bloqué ${where}`.trim();
const slowed = (where: string) => `Débit Internet réduit ${where}`.trim();

/**
 * A warning ahead of the cut. The fate is a whole clause with its verb in the future, such as
 * "Internet sera bloqué", because "dès que" follows it.
 */
const willBe = (fate: string) =>
  `Chaque Mo utilisé est facturé en plus de votre forfait. Pour vous protéger, ${fate} dès que vous aurez utilisé {seuil} hors forfait.`;

/**
 * The cut has happened but the customer may still lift it, as the last words say. The fate is in
 * the present here: "Internet reste bloqué".
 */
const untilUnblocked = (fate: string) =>
  `Vous avez utilisé {seuil} hors forfait. Pour vous protéger, ${fate} jusqu'à la remise à zéro de votre forfait, sauf si vous en décidez autrement.`;

const untilReset = (fate: string) =>
  `Vous avez atteint le nombre maximal de déblocages pour ce mois\u00a0: ${fate} jusqu'à la remise à zéro de votre forfait.`;

/**
 * Both follow a comma or a colon, hence the small letter of "votre". A place may be added:
 * "Internet reste bloqué hors d'Europe".
 */
const isBlocked = 'Internet reste bloqué';
const isSlowed = 'votre débit reste réduit';

/**
 * The keys are data for other code: zoneCases.ts spells their ends again as plain strings, so the
 * compiler won't notice a key renamed on one side. For example, both('SeuilAtteintBloquee1') there
 * stands for BandeauLabelSeuilAtteintBloquee1 and BandeauDescSeuilAtteintBloquee1, which are found
 * here after "dravelle". Odd spellings such as "Bbandeau" and "Atteintbloquee1" must therefore
 * stay the same in both places.
 */
export const t = withTexts({
  modules: {
    consumption: {
      dravelle: {
        unavailable: 'Vos alertes de conso sont indisponibles',
        dravelleEnSavoirPlus: 'En savoir plus',
        dravelleButtonLabelHf: 'Gérer mon Internet',
        dravelleButtonLabelSeuilAtteint: 'Débloquer Internet',
        modal: { title: 'Internet hors forfait', closeCta: "J'ai compris" },

        // Data is being used outside the plan
        dravelleBandeauLabelHfFranceEuropeDom: outOfPlan('en France, en Europe et dans les DOM'),
        dravelleBandeauLabelHfEuropeDom: outOfPlan(nearby),
        dravelleBandeauLabelHfEuropeDomHorsUsageIllimite: outOfPlan(`${nearby}, ${beyondUnlimited}`),
        dravelleBandeauLabelHfFranceMetropolitaine: outOfPlan(inFrance),
        dravelleBandeauLabelRdmEncours: outOfPlan(farAway),
        dravelleBandeauLabelHfBloquee: willBe('Internet sera bloqué'),
        dravelleBandeauLabelHfBridee: willBe('votre débit sera réduit'),
        dravelleBandeauLabelHfBloqueeEurDom: willBe(`Internet sera bloqué ${nearby}`),
        dravelleBandeauLabelHfBrideeEurDom: willBe(`votre débit sera réduit ${nearby}`),
        dravelleBandeauLabelRdmEncoursMsg: willBe(`Internet sera bloqué ${farAway}`),

        // A threshold is reached
        dravelleBandeauLabelSeuilAtteintBloquee1: blocked(''),
        dravelleBandeauDescSeuilAtteintBloquee1: untilUnblocked(isBlocked),
        dravelleBandeauLabelSeuilAtteintBridee1: slowed(''),
        dravelleBandeauDescSeuilAtteintBridee1: untilUnblocked(isSlowed),
        dravelleBandeauLabelSeuilAtteintBloqueeEurDom: blocked(nearby),
        dravelleBandeauDescSeuilAtteintBloqueeEurDom: untilUnblocked(`${isBlocked} ${nearby}`),
        dravelleBandeauLabelSeuilAtteintBridee1EurDom: slowed(nearby),
        dravelleBandeauDescSeuilAtteintBridee1EurDom: untilUnblocked(`${isSlowed} ${nearby}`),
        dravelleBandeauLabelSeuilAtteintBloquee1FranceHorsUsageIllimite: blocked(beyondUnlimited),
        dravelleBandeauDescSeuilAtteintBloquee1FranceHorsUsageIllimite: untilUnblocked(
          `${isBlocked} ${beyondUnlimited}`,
        ),
        dravelleBandeauLabelSeuilAtteintBridee1FranceHorsUsageIllimite: slowed(beyondUnlimited),
        dravelleBandeauDescSeuilAtteintBridee1FranceHorsUsageIllimite: untilUnblocked(
          `${isSlowed} ${beyondUnlimited}`,
        ),
        dravelleBandeauLabelSeuilAtteintbloquee1France: blocked(inFrance),
        dravelleBandeauDescSeuilAtteintbloquee1France: untilUnblocked(isBlocked),
        dravelleBandeauLabelSeuilAtteintBridee1France: slowed(inFrance),
        dravelleBandeauDescSeuilAtteintBridee1France: untilUnblocked(isSlowed),
        dravelleBandeauLabelRdmSeuil: blocked(farAway),
        dravelleBandeauDescRdmSeuil: untilUnblocked(`${isBlocked} ${farAway}`),

        // And data can't be unblocked any more
        dravelleBandeauLabelSeuilAtteint: 'Plafond Internet hors forfait atteint',
        dravelleBandeauLabelSeuilAtteintBloqueeMax: untilReset(isBlocked),
        dravelleBbandeauLabelSeuilAtteintBrideeMax: untilReset(isSlowed),
        dravelleBandeauLabelSeuilAtteintEurDom: `Plafond Internet atteint ${nearby}`,
        dravelleBandeauLabelSeuilAtteintBloqueeMaxEurDom: untilReset(`${isBlocked} ${nearby}`),
        dravelleBandeauLabelSeuilAtteintBrideeMaxEurDom: untilReset(`${isSlowed} ${nearby}`),
        dravelleBandeauLabelRdmSeuilAtteintMsgMaxAtteintHorsUsageIllimite: blocked(beyondUnlimited),
        dravelleBandeauDescRdmSeuilAtteintMsgMaxAtteintHorsUsageIllimite: untilReset(
          `${isBlocked} ${beyondUnlimited}`,
        ),
        dravelleBandeauLabelSeuilAtteintBrideeMaxAtteintHorsUsageIllimite: slowed(beyondUnlimited),
        dravelleBandeauDescSeuilAtteintBrideeMaxAtteintHorsUsageIllimite: untilReset(
          `${isSlowed} ${beyondUnlimited}`,
        ),
        dravelleBandeauLabelRdmSeuilAtteintMsgMaxAtteint: blocked(inFrance),
        dravelleBandeauDescRdmSeuilAtteintMsgMaxAtteint: untilReset(isBlocked),
        dravelleBandeauLabelSeuilAtteintBrideeMaxAtteint: slowed(inFrance),
        dravelleBandeauDescSeuilAtteintBrideeMaxAtteint: untilReset(isSlowed),
        dravelleBandeauLabelRdmSeuilAtteint: `Plafond Internet atteint ${farAway}`,
        dravelleBandeauLabelRdmSeuilAtteintMsg: untilReset(`${isBlocked} ${farAway}`),
      },
    },
  },
});
