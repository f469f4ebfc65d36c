/*
 * Maps short keys to address templates, so that screens ask for a page or service by key and leave
 * its host to the configuration. The application config holds the templates at run time: `getUrl`
 * looks a key up there and hands the template to `addParamsToUrl`. That function replaces a
 * placeholder naming a base address with the one in force at the time of the call, and takes other
 * placeholders from the caller's data under exactly the same name. Absent data leaves a gap
 * instead of failing, so a renamed placeholder has to be renamed at its callers too.
 */
import { buildSettings } from '../buildSettings';

/**
 * These three are read once, when the module loads, and become fixed text in the templates,
 * whereas a name in braces is looked up at each call. In `${CONFIG_URL}/labels/{version}.json` the
 * first part is settled here and `{version}` stays for the caller, since it has no dollar sign.
 * `CHAT_URL` has to be a string, or `replace` throws during the import. Only its leading `http`
 * becomes `ws`, so `https` turns into `wss` and the rest is kept. Templates bring their own slash
 * after a base address, except `regenererOtp`, where the action supplied by the caller must start
 * with one.
 */
const { CHAT_URL, CONFIG_URL, LOG_URL } = buildSettings;

/**
 * Every page and service that the application opens or calls, by key. Names in capitals between braces are
 * base addresses of the current URI set; the others are filled from the caller's data.
 */
export const uri = {
  // The application's own services
  i18nProd: `${CONFIG_URL}/labels/{version}.json`,
  pavoline: `${CONFIG_URL}/application/{version}.json`,
  togvane: `${CONFIG_URL}/toggles`,
  kaleonEndPointProd: `${LOG_URL}/events`,
  rootAPI: '{API}',
  notificationsNoCache: '{API}/personnes/{personId}/notifications',
  subscribeDruvian: '{API}/personnes/{id}/abonnement-push',

  // Sign-in and identity
  appAuthent: '{API}/authentification',
  corlane: '{CORLANE}/cas/login',
  generateTgt: '{CORLANE}/cas/tickets',
  userInfo: '{OAUTH2}/userinfo',
  findId: '{UKTO}/identifiant-oublie',
  creationCompteEmail: '{API}/identites/recherche?email={id}&nom={name}',
  creationCompteSms: '{API}/identites/recherche?telephone={id}&nom={name}',
  apiOtpVerif: '{OAUTH2}/token/otp',
  otpVerif: '{API}/otp/verification?identifiant={id}&otp={otp}',
  regenererOtp: '{API}{regenererOtpAction}?support={supportEnvoi}',
  legalPrivacyPolicy: '{MAGENTO}/donnees-personnelles',
  handleRights: '{MAGENTO}/donnees-personnelles/exercer-mes-droits',
  legalNoticeAndroidProd: '{MAGENTO}/mentions-legales/application-android',
  legalNoticeIosProd: '{MAGENTO}/mentions-legales/application-ios',
  ruzoDaDeriPolicy: '{MAGENTO}/donnees-personnelles/mesure-reseau',

  // The operator's site and shop
  home: '{MAGENTO}',
  store: '{MAGENTO}/magasins',
  shopAppointment: '{MAGENTO}/magasins/{codePdv}/rendez-vous',
  nativeMap: 'https://maps.{provider}.com/?q={addr}',
  onlineStore: '{MAGENTO}/boutique',
  phones: '{MAGENTO}/boutique/telephones',
  phonesWithEngagment: '{MAGENTO}/boutique/telephones?engagement=24',
  accessories: '{MAGENTO}/boutique/accessoires',
  mobileImage: '{MAGENTO}/media/telephones/{image}',
  seeOption: '{MAGENTO}/boutique/options/{idOffre}',
  suiviCommandeRoot: '{MAGENTO}/suivi-commande',
  callMeBack: '{MAGENTO}/etre-rappele',
  insurancesNomad: '{MAGENTO}/assurances/nomade',
  recycleMobile: '{MAGENTO}/reprise-mobile',
  reglementAchatNum: '{MAGENTO}/achats-numeriques/reglementation',
  infoConsu: '{MAGENTO}/infoconso',
  impactCarboneMobile: '{MAGENTO}/engagements/impact-carbone',
  volunteeringAssociation: '{MAGENTO}/engagements/associations',
  kuboMail: '{MAGENTO}/messagerie',
  report:
    '{MAGENTO}/avis/application?appareil={device}&personne={idPersonne}&systeme={os}&plateforme={plateforme}&reseau={reseau}&version={version_appli}',

  // The customer area: person, invoices and orders
  personalInfo: '{UKTO}/informations-personnelles',
  myIdentity: '{UKTO}/informations-personnelles/identite',
  changeUserContactNumber: '{UKTO}/informations-personnelles/numero-de-contact',
  changeBillAdress: '{UKTO}/informations-personnelles/adresse-de-facturation',
  changeInstallAdress: '{UKTO}/demenagement?contrat={contractId}',
  manageContactPreferences: '{UKTO}/informations-personnelles/preferences-de-contact',
  changeUserId: '{UKTO}/identifiants/adresse-mail-box',
  changeUserIdContact: '{UKTO}/identifiants',
  changeUserIdContactDelegatedOrRestricted: '{UKTO}/identifiants/utilisateur',
  showContracts: '{UKTO}/contrats',
  myOrders: '{UKTO}/commandes',
  myApplications: '{UKTO}/demandes',
  invoicesList: '{UKTO}/factures',
  billingPreferences: '{UKTO}/factures/date-de-prelevement',
  otherServicesInfo: '{MAGENTO}/factures/services-tiers',
  understandingInvoice: '{MAGENTO}/factures/comprendre-ma-facture',
  paymentFacilities: '{UKTO}/factures/facilites-de-paiement',
  editRib: '{UKTO}/moyens-de-paiement/compte-bancaire',
  mandatSepa: '{UKTO}/moyens-de-paiement/mandats-sepa',

  // The customer area: lines
  attachMobileLine: '{UKTO}/rattachement/mobile',
  attachBoxLine: '{UKTO}/rattachement/box',
  'attachMobileLineN&Vox': '{UKTO}/rattachement/mobile-nvox',
  attachLineToOtherAccount: '{UKTO}/lignes/rattacher?contrat={contractId}',
  giveMobileLine: '{UKTO}/lignes/ceder?contrat={contractId}',
  suspensionOfMobileLine: '{UKTO}/lignes/suspendre',
  noNeedLine: '{UKTO}/lignes/resilier?contrat={id}',
  noNeedLineFix: '{UKTO}/lignes/resilier-box?contrat={contractId}',
  changeMsisdn: '{UKTO}/lignes/changer-numero-mobile?contrat={id}&numero={msisdn}',
  changeMyNumber: '{UKTO}/lignes/changer-numero-fixe?contrat={id}&numero={msisdn}',
  changeUserLine: '{UKTO}/lignes/utilisateur?contrat={id}',
  setupVoicemail: '{UKTO}/lignes/repondeur?contrat={id}',
  universalPhoneBook: '{UKTO}/lignes/annuaire-universel',
  odrInvoice: '{UKTO}/remboursements/facture?contrat={id}',
  odrVoucherMobile: '{UKTO}/remboursements/mobile',
  odrVoucherKubo: '{UKTO}/remboursements/box',
  odrOffer: '{UKTO}/lignes/code-acces?contrat={id}',
  manageSimCard: '{UKTO}/lignes/carte-sim?contrat={id}',
  lostOrStole: '{UKTO}/lignes/perte-ou-vol',
  eSim: '{UKTO}/lignes/esim?iccid={iccid}&numero={msisdn}',
  insurancesSpb: '{UKTO}/assurances?contrat={id}',
  repare: '{UKTO}/reparations',

  // The customer area: consumption, options and television
  handleMobileConsu: '{UKTO}/conso/internet-mobile?contrat={id}',
  dravelleHandleConsu: '{UKTO}/conso/internet-hors-forfait?contrat={currentContractId}',
  dravelleFr: '{UKTO}/conso/deblocage-france-europe?contrat={currentContractId}',
  dravelleRestWorld: '{UKTO}/conso/deblocage-international?contrat={currentContractId}',
  handleExpenses: '{UKTO}/conso/achats?contrat={id}',
  handleSub: '{UKTO}/conso/abonnements?contrat={id}',
  voipConsumption: '{UKTO}/conso/appels?contrat={id}',
  vodConsumptionServices: '{UKTO}/conso/video-a-la-demande?contrat={id}',
  faiBonus: '{UKTO}/avantages-box?contrat={id}',
  faiOptions: '{UKTO}/options-box?contrat={id}',
  faiOption: '{UKTO}/options-box/{idOffre}?contrat={id}',
  go2bonus: '{UKTO}/bonus-mobile?contrat={contractId}',
  go2option: '{UKTO}/options-mobile/{n_offre}?contrat={contractId}',
  mobileOptions: '{UKTO}/options-mobile?contrat={id}',
  optionInternet: '{UKTO}/services-box',
  parentalCode: '{UKTO}/television/code-parental?contrat={id}',
  purchaseCode: '{UKTO}/television/code-achat?contrat={id}',
  idvalmorincanal: '{UKTO}/television/identifiant-canal?contrat={id}',

  // Purchase journeys
  changePackageMobile: '{SORVIK}/changer-forfait?contrat={id}',
  changePackageKey4Gor5G: '{SORVIK}/changer-forfait-cle?contrat={id}',
  changePackageBox: '{SORVIK}/changer-offre-box?contrat={id}',
  changePackage4gBox: '{SORVIK}/changer-offre-box-4g?contrat={id}',
  changePackage5gBox: '{SORVIK}/changer-offre-box-5g?contrat={id}',
  mobileRenewal: '{SORVIK}/renouvellement?contrat={id}',
  mobileRenewalIos: '{SORVIK}/renouvellement?contrat={id}&systeme=ios',
  mobileRenewalTerminal: '{SORVIK}/renouvellement/{key}?contrat={id}',
  reloadData: '{SORVIK}/recharge-internet?contrat={id}',
  refillsData: '{SORVIK}/recharge-voyage?contrat={contractId}',

  // Help
  unconnectedAssistance: '{UNAUTHENTICATED_ASSISTANCE}',
  emergencyAndAssistance: '{ASSISTANCE}/mobile/depannage?contrat={id}',
  kuboAssistance: '{ASSISTANCE}/box/depannage',
  contact4gBox: '{ASSISTANCE}/box-4g/contact',
  interComPrices: '{ASSISTANCE}/mobile/tarifs-internationaux?contrat={id}',
  notice: '{ASSISTANCE}/mobile/modes-d-emploi',
  phoneSettings: '{ASSISTANCE}/mobile/reglages',
  helpDeletingEsim: '{ASSISTANCE}/mobile/supprimer-esim',
  connectLineAbout: '{ASSISTANCE}/compte/rattacher-une-ligne',
  myTvChannelList: '{ASSISTANCE}/television/chaines',
  panneReseau: '{ASSISTANCE}/pannes-reseau',
  followActivation: '{ASSISTANCE}/box/preparer-le-raccordement',
  followIncident: '{ASSISTANCE}/box/suivi-incident',
  modifyAppointment:
    '{ASSISTANCE}/rendez-vous-technicien?reference={noReference}&rendezVous={rdvID}&service={srvId}',
  depanningInstallation: '{ASSISTANCE}/box/installation',
  optimizeWifi: '{ASSISTANCE}/box/optimiser-le-wifi',
  boxEntryActivate: '{UKTO}/securite-box/{contractId}',
  boxEntryTroubleShoot: '{UKTO}/depannage-box/{contractId}',
  troubleShootingWifi: '{ASSISTANCE}/box/depannage-wifi',
  wifiMobile: '{ASSISTANCE}/box/connecter-un-mobile',
  tvFeatures: '{ASSISTANCE}/television/fonctions',

  // Articles and banners
  mag: '{QUARVELLE_ARTICLES}/magazine',
  contentEditor: '{QUARVELLE_ARTICLES}/bannieres/offres',
  contentEditorShop1: '{QUARVELLE_ARTICLES}/bannieres/boutique-1',
  contentEditorShop2: '{QUARVELLE_ARTICLES}/bannieres/boutique-2',
  contentEditorArticles: '{QUARVELLE_ARTICLES}/articles/premier-mobile',
  mediarithmicsSegments:
    '{QUARVELLE_ARTICLES}/v1/datamarts/{datamartId}/user_points/compartment_id={compartmentId},user_account_id={userAccountId}/user_segments',

  // The box from afar, and the chat
  veskApi: '{VESK}/api/',
  identityFederation:
    '{VESK}/api/federation/authorize?redirect_uri={encodedRedirectUri}&pfiNoCompte={idPfs}&state={state}',
  federationToken: '{VESK}/api/federation/token',
  veskStartSession: '{VESK}/api/session/start',
  veskRefreshSession: '{VESK}/api/session/refresh',
  // Paths, which follow the address of the box's web interface
  veskWifiWebview: '/wifi/partage',
  veskWirelessWebview: '/wifi/reglages',
  veskWebview: '/pauses',
  veskDevicesWebview: '/appareils',
  yondra: '{YONDRA}/botconnector',
  yondraws: `${CHAT_URL.replace(/^http/, 'ws')}/botconnector/chatistypingEvent/conversations/`,

  // Applications: pages of the operator's site that lead on to the system's store
  redirectToStore: '{MAGENTO}/applications/ardex',
  valmorinStoresAndroid: '{MAGENTO}/applications/ardex/android',
  valmorinStoresIos: '{MAGENTO}/applications/ardex/ios',
  valmorinDevStoreAndroid: '{MAGENTO}/applications/android',
  valmorinDevStoreIos: '{MAGENTO}/applications/ios',
  reviewValmorinStoreIos: '{MAGENTO}/applications/ardex/ios/avis',
  qtvAndroid: '{MAGENTO}/applications/q-tv/android',
  qtvIos: '{MAGENTO}/applications/q-tv/ios',
  vocalAppAndroid: '{MAGENTO}/applications/messagerie-vocale/android',
  vocalAppIos: '{MAGENTO}/applications/messagerie-vocale/ios',
  carbonPrintAndroid: '{MAGENTO}/applications/empreinte-carbone/android',
  carbonPrintIos: '{MAGENTO}/applications/empreinte-carbone/ios',

  // The system's store itself, for people who have no browser to open a page with
  storeAndroid: 'market://search?q=navigateur&c=apps',
  storeIos: 'itms-appss://apps.apple.com/fr/search?term=navigateur',
};

/**
 * Taken from the table itself, so adding or removing an entry changes what the compiler accepts.
 * It works because `uri` has no annotation: `Record<string, string>` would widen this to any
 * string. Keys added by the remote config are unknown to it and go through `castUriType`, which
 * checks nothing; `isUriType` does the check at run time. The type doesn't tell which data a
 * template needs, and the name for a contract differs between entries: `go2bonus` reads
 * `contractId`, `mobileOptions` reads `id`. Giving `{ id: 12 }` to `go2bonus` yields an address
 * that ends in `?contrat=`.
 */
export type UriKey = keyof typeof uri;
