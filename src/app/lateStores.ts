/** The stores that the first screen does without. `stores.ts` runs this file when one of them is first asked for. */
export { InteractionStudioStore } from '@/modules/banners/InteractionStudioStore';
export { DataStore } from '@/modules/boxHandler/store/DataStore';
export { LoginStore as BoxLoginStore } from '@/modules/boxHandler/store/LoginStore';
export { WirelessStore } from '@/modules/boxHandler/store/WirelessStore';
export { ConsumptionHorsForfaitStore } from '@/modules/consumption/store/ConsumptionHorsForfaitStore';
export { ConsumptionStore } from '@/modules/consumption/store/ConsumptionStore';
export { EligibiliteDeblocageStore } from '@/modules/consumption/store/EligibiliteDeblocageStore';
export { ListePeriodesConsoFixeStore } from '@/modules/consumption/store/ListePeriodesConsoFixeStore';
export { RenameLinesStore } from '@/modules/customizeMyLines/RenameLinesStore';
export { HomeStore } from '@/modules/homeScreen/HomeStore';
export { RootStore as InvoicesStore } from '@/modules/invoices';
export { FavoriteShopStore } from '@/modules/myAccount/favoriteShop/FavoriteShopStore';
export { MyAccountStore } from '@/modules/myAccount/MyAccountStore';
export { MyLinesStore } from '@/modules/myLines/store/MyLinesStore';
export { RecommandedOptionsStore } from '@/modules/myLines/store/RecommandedOptionsStore';
export { NotificationsStore } from '@/modules/notifications/NotificationsStore';
export { UberizationStore } from '@/modules/uberization/UberizationStore';
