// The services that the login, the main view and the first scene call. All others come later, with what the server has told them
// meanwhile.
export { ActivityService } from './activity/ActivityService';
export { AreaActivityService } from './activity/AreaActivityService';
export { AccountService } from './common/account/AccountService';
export { GameAppService } from './common/account/GameAppService';
export { NetService } from './common/account/NetService';
export { AchieveService } from './common/achieve/AchieveService';
export { FeatureService } from './common/feature/FeatureService';
export { ItemService } from './common/item/ItemService';
export { ItemUseService } from './common/item/ItemUseService';
export { CdService } from './common/profile/CdService';
export { ProfileService } from './common/profile/ProfileService';
export { FollowerService } from './common/quests/FollowerService';
export { QuestsPathService } from './common/quests/QuestsPathService';
export { QuestsService } from './common/quests/QuestsService';
export { QuestsStoryService } from './common/quests/QuestsStoryService';
export { DeliveryGiftService } from './common/shop/DeliveryGiftService';
export { ChatService } from './common/social/ChatService';
export { PrivateChatService } from './common/social/PrivateChatService';
export { WarriorService } from './common/warrior/WarriorService';
export { FightService } from './pve/fight/FightService';
export { MazeService } from './pve/maze/MazeService';
export { PveFindsService } from './pve/pve/PveFindsService';
export { PveSceneService } from './pve/pve/PveSceneService';
export { PveService } from './pve/pve/PveService';
export { PveSurpriseService } from './pve/pve/PveSurpriseService';
export { KVTService } from './sdk/KVTService';
