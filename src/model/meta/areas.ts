import { Facade } from '@/core/mvc';
import { Account } from './account/Account';
import { GlobalInfo } from './account/GlobalInfo';
import { ServerData } from './account/ServerData';
import { AchieveData } from './achieve/AchieveData';
import { BattlePassData } from './achieve/BattlePassData';
import { ActivityData } from './activity/ActivityData';
import { AreaActivityData } from './activity/AreaActivityData';
import { CardTreasureData } from './activity/CardTreasureData';
import { CommonActivityData } from './activity/CommonActivityData';
import { FundGiftData } from './activity/FundGiftData';
import { GoldenHouseData } from './activity/GoldenHouseData';
import { LuckyWheelData } from './activity/LuckyWheelData';
import { OpenTreasureData } from './activity/OpenTreasureData';
import { OpenWeaponData } from './activity/OpenWeaponData';
import { PermitData } from './activity/PermitData';
import { RegionActivityData } from './activity/RegionActivityData';
import { SharpPlusData } from './activity/SharpPlusData';
import { ApparelData } from './artifact/ApparelData';
import { ArtifactData } from './artifact/ArtifactData';
import { CareerData } from './career/CareerData';
import { ContestData } from './career/ContestData';
import { TrainData } from './career/TrainData';
import { AncientData } from './circle/AncientData';
import { CircleActivityData } from './circle/CircleActivityData';
import { CircleActivityGroupData } from './circle/CircleActivityGroupData';
import { CircleLuckyWheelData } from './circle/CircleLuckyWheelData';
import { CircleTreasureData } from './circle/CircleTreasureData';
import { ClanData } from './clan/ClanData';
import { ClanLotteryData } from './clan/ClanLotteryData';
import { DebugFightData } from './debug/DebugFightData';
import { CollectionData } from './devil/CollectionData';
import { CollectionLevelData } from './devil/CollectionLevelData';
import { ElfData } from './elf/ElfData';
import { ElfTreasureData } from './elf/ElfTreasureData';
import { QuestsElfTreasureData } from './elf/QuestsElfTreasureData';
import { Flagable } from './Flagable';
import { CreditData } from './favor/CreditData';
import { FavorData } from './favor/FavorData';
import { ShareData } from './favor/ShareData';
import { ShareQuestsData } from './favor/ShareQuestsData';
import { FeatureData } from './feature/FeatureData';
import { PromptData } from './feature/PromptData';
import { RecommendData } from './feature/RecommendData';
import { ResFindData } from './feature/ResFindData';
import { FestivalData } from './festival/FestivalData';
import { FestivalShopData } from './festival/FestivalShopData';
import { PetRaceData } from './festival/PetRaceData';
import { FightData } from './fight/FightData';
import { FormationData } from './fight/FormationData';
import { GameData } from './GameData';
import { GuData } from './gu/GuData';
import { InnData } from './inn/InnData';
import { ItemData } from './item/ItemData';
import { MailData } from './mail/MailData';
import { MazeData } from './maze/MazeData';
import { AvatarBoxData } from './profile/AvatarBoxData';
import { AvatarData } from './profile/AvatarData';
import { Profile } from './profile/Profile';
import { DemonData } from './pve/DemonData';
import { DramaData } from './pve/DramaData';
import { PveData } from './pve/PveData';
import { SceneBoxData } from './pve/SceneBoxData';
import { DreamWakeData } from './quests/DreamWakeData';
import { QuestsData } from './quests/QuestsData';
import { QuestsDreamData } from './quests/QuestsDreamData';
import { QuestsSeeInfoData } from './quests/QuestsSeeInfoData';
import { RankData } from './rank/RankData';
import { CardData } from './shop/CardData';
import { DeliveryGiftData } from './shop/DeliveryGiftData';
import { GiftData } from './shop/GiftData';
import { ShopData } from './shop/ShopData';
import { ZeroGiftData } from './shop/ZeroGiftData';
import { ChatData } from './social/ChatData';
import { RelationData } from './social/RelationData';
import { LotteryData } from './summon/LotteryData';
import { WarriorUpData } from './summon/WarriorUpData';
import { ApexData } from './tournament/ApexData';
import { AreaArenaData } from './tournament/AreaArenaData';
import { BattleData } from './tournament/BattleData';
import { DragonData } from './tournament/DragonData';
import { ArenaData } from './trial/ArenaData';
import { DevilMirageData } from './trial/DevilMirageData';
import { ElementPointData } from './trial/ElementPointData';
import { GuTowerData } from './trial/GuTowerData';
import { ResonateArenaData } from './trial/ResonateArenaData';
import { SwordData } from './trial/SwordData';
import { TeamPointData } from './trial/TeamPointData';
import { TrialData } from './trial/TrialData';
import { XuyuMirageData } from './trial/XuyuMirageData';
import { YamaTierData } from './trial/YamaTierData';
import { UIStatus } from './UIStatus';
import { MajorSkillData } from './warrior/MajorSkillData';
import { ResonateData } from './warrior/ResonateData';
import { ResonateTroughData } from './warrior/ResonateTroughData';
import { TeamSkillData } from './warrior/TeamSkillData';
import { WarriorData } from './warrior/WarriorData';
import { WeaponData } from './weapon/WeaponData';

/**
 * Every area of the game's state, one line each. They are made here and not in `GameData`, so that every file may import
 * that without running in a circle, and live as long as the game: each login refills them.
 */
const areas = {
  profile: new Profile(),
  featureData: new FeatureData(),
  globalInfo: new GlobalInfo(),
  account: new Account(),
  uiStatus: new UIStatus(),
  activityData: new ActivityData(),
  areaActivityData: new AreaActivityData(),
  regionActivityData: new RegionActivityData(),
  serverData: new ServerData(),
  itemData: new ItemData(),
  shopData: new ShopData(),
  giftData: new GiftData(),
  zeroGiftData: new ZeroGiftData(),
  cardData: new CardData(),
  deliveryGiftData: new DeliveryGiftData(),
  questsData: new QuestsData(),
  dramaData: new DramaData(),
  questsDreamData: new QuestsDreamData(),
  questsSeeInfoData: new QuestsSeeInfoData(),
  resFindData: new ResFindData(),
  achieveData: new AchieveData(),
  rankData: new RankData(),
  relationData: new RelationData(),
  chatData: new ChatData(),
  mailData: new MailData(),
  avatarData: new AvatarData(),
  avatarBoxData: new AvatarBoxData(),
  shareData: new ShareData(),
  warriorData: new WarriorData(),
  formationData: new FormationData(),
  majorSkillData: new MajorSkillData(),
  teamSkillData: new TeamSkillData(),
  weaponData: new WeaponData(),
  artifactData: new ArtifactData(),
  apparelData: new ApparelData(),
  collectionData: new CollectionData(),
  collectionLevelData: new CollectionLevelData(),
  guData: new GuData(),
  elfData: new ElfData(),
  elfTreasureData: new ElfTreasureData(),
  questsElfTreasureData: new QuestsElfTreasureData(),
  devilMirageData: new DevilMirageData(),
  favorData: new FavorData(),
  creditData: new CreditData(),
  resonateData: new ResonateData(),
  resonateTroughData: new ResonateTroughData(),
  resonateArenaData: new ResonateArenaData(),
  innData: new InnData(),
  trainData: new TrainData(),
  careerData: new CareerData(),
  lotteryData: new LotteryData(),
  fightData: new FightData(),
  pveData: new PveData(),
  sceneBoxData: new SceneBoxData(),
  elementPointData: new ElementPointData(),
  swordData: new SwordData(),
  mazeData: new MazeData(),
  trialData: new TrialData(),
  guTowerData: new GuTowerData(),
  arenaData: new ArenaData(),
  areaArenaData: new AreaArenaData(),
  xuyuMirageData: new XuyuMirageData(),
  demonData: new DemonData(),
  yamaTierData: new YamaTierData(),
  teamPointData: new TeamPointData(),
  clanData: new ClanData(),
  clanLotteryData: new ClanLotteryData(),
  circleActivityGroupData: new CircleActivityGroupData(),
  circleActivityData: new CircleActivityData(),
  circleTreasureData: new CircleTreasureData(),
  contestData: new ContestData(),
  petRaceData: new PetRaceData(),
  goldenHouseData: new GoldenHouseData(),
  apexData: new ApexData(),
  battleData: new BattleData(),
  dragonData: new DragonData(),
  festivalData: new FestivalData(),
  festivalShopData: new FestivalShopData(),
  commonActivityData: new CommonActivityData(),
  fundGiftData: new FundGiftData(),
  permitData: new PermitData(),
  cardTreasureData: new CardTreasureData(),
  openTreasureData: new OpenTreasureData(),
  shareQuestsData: new ShareQuestsData(),
  openWeaponData: new OpenWeaponData(),
  upData: new WarriorUpData(),
  sharpData: new SharpPlusData(),
  luckyWheelData: new LuckyWheelData(),
  circleLuckyWheelData: new CircleLuckyWheelData(),
  ancientData: new AncientData(),
  battlePassData: new BattlePassData(),
  promptData: new PromptData(),
  recommendData: new RecommendData(),
  dreamWakeData: new DreamWakeData(),
  debugFightData: new DebugFightData(),
  promptFlag: new Flagable(),
};

export type Areas = typeof areas;

Object.assign(GameData, areas);
Facade.playerState = GameData;
