// Every service of the game, one line each. The start makes and registers them in this order.
export { CircleActivityService } from './activity/CircleActivityService';
export { DragonService } from './activity/DragonService';
export { FeastService } from './activity/FeastService';
export { MergeActivityService } from './activity/MergeActivityService';
export { AccountService } from './common/AccountService';
export { CdService } from './common/CdService';
export { DeliveryGiftService } from './common/DeliveryGiftService';
export { DevilService } from './common/DevilService';
export { GameAppService } from './common/GameAppService';
export { GiftService } from './common/GiftService';
export { GuService } from './common/GuService';
export { InnService } from './common/InnService';
export { ProfileService } from './common/ProfileService';
export { QuestsService } from './common/QuestsService';
export { WarriorService } from './common/WarriorService';
export { PveService } from './pve/PveService';
