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
import { luckyWheels } from './activity/luckyWheels';
import { MilestoneData } from './activity/MilestoneData';
import { OpenTreasureData } from './activity/OpenTreasureData';
import { OpenWeaponData } from './activity/OpenWeaponData';
import { PermitData } from './activity/PermitData';
import { RechargeLotteryData } from './activity/RechargeLotteryData';
import { RegionActivityData } from './activity/RegionActivityData';
import { rechargeLotteries } from './activity/rechargeLotteries';
import { ShareQuestsData } from './activity/ShareQuestsData';
import { SharpPlusData } from './activity/SharpPlusData';
import { ApparelData } from './artifact/ApparelData';
import { ArtifactData } from './artifact/ArtifactData';
import { CareerData } from './career/CareerData';
import { ContestData } from './career/ContestData';
import { TrainData } from './career/TrainData';
import { AncientData } from './circle/AncientData';
import { CircleActivityData } from './circle/CircleActivityData';
import { CircleActivityGroupData } from './circle/CircleActivityGroupData';
import { CircleTreasureData } from './circle/CircleTreasureData';
import { ClanData } from './clan/ClanData';
import { ClanLotteryData } from './clan/ClanLotteryData';
import { DebugFightData } from './debug/DebugFightData';
import { CollectionData } from './devil/CollectionData';
import { CollectionLevelData } from './devil/CollectionLevelData';
import { DevilMirageData } from './devil/DevilMirageData';
import { ElfData } from './elf/ElfData';
import { ElfTreasureData } from './elf/ElfTreasureData';
import { QuestsElfTreasureData } from './elf/QuestsElfTreasureData';
import { Flagable } from './Flagable';
import { CreditData } from './favor/CreditData';
import { FavorData } from './favor/FavorData';
import { ShareData } from './favor/ShareData';
import { FeatureData } from './feature/FeatureData';
import { PromptData } from './feature/PromptData';
import { RecommendData } from './feature/RecommendData';
import { ResFindData } from './feature/ResFindData';
import { FestivalData } from './festival/FestivalData';
import { FestivalShopData } from './festival/FestivalShopData';
import { PetRaceData } from './festival/race/PetRaceData';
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
 * Every area of the game's state, one sorted line each. They are made here and not in `GameData`, so that every file may import
 * that without running in a circle, and live as long as the game: each login refills them.
 */
const areas = {
  account: new Account(),
  achieveData: new AchieveData(),
  activityData: new ActivityData(),
  ancientData: new AncientData(),
  apexData: new ApexData(),
  apparelData: new ApparelData(),
  areaActivityData: new AreaActivityData(),
  areaArenaData: new AreaArenaData(),
  arenaData: new ArenaData(),
  artifactData: new ArtifactData(),
  avatarBoxData: new AvatarBoxData(),
  avatarData: new AvatarData(),
  battleData: new BattleData(),
  battlePassData: new BattlePassData(),
  cardData: new CardData(),
  cardTreasureData: new CardTreasureData(),
  careerData: new CareerData(),
  chatData: new ChatData(),
  circleActivityData: new CircleActivityData(),
  circleActivityGroupData: new CircleActivityGroupData(),
  circleLuckyWheelData: new LuckyWheelData(luckyWheels.circleLuckyWheel.activityId),
  circleRechargeLotteryData: new RechargeLotteryData(rechargeLotteries.circleRechargeLottery.activityId),
  circleTreasureData: new CircleTreasureData(),
  clanData: new ClanData(),
  clanLotteryData: new ClanLotteryData(),
  collectionData: new CollectionData(),
  collectionLevelData: new CollectionLevelData(),
  commonActivityData: new CommonActivityData(),
  contestData: new ContestData(),
  creditData: new CreditData(),
  debugFightData: new DebugFightData(),
  deliveryGiftData: new DeliveryGiftData(),
  demonData: new DemonData(),
  devilMirageData: new DevilMirageData(),
  dragonData: new DragonData(),
  dramaData: new DramaData(),
  dreamWakeData: new DreamWakeData(),
  elementPointData: new ElementPointData(),
  elfData: new ElfData(),
  elfTreasureData: new ElfTreasureData(),
  favorData: new FavorData(),
  featureData: new FeatureData(),
  festivalData: new FestivalData(),
  festivalShopData: new FestivalShopData(),
  fightData: new FightData(),
  formationData: new FormationData(),
  fundGiftData: new FundGiftData(),
  giftData: new GiftData(),
  globalInfo: new GlobalInfo(),
  goldenHouseData: new GoldenHouseData(),
  guData: new GuData(),
  guTowerData: new GuTowerData(),
  innData: new InnData(),
  itemData: new ItemData(),
  lotteryData: new LotteryData(),
  luckyWheelData: new LuckyWheelData(),
  mailData: new MailData(),
  majorSkillData: new MajorSkillData(),
  mazeData: new MazeData(),
  milestoneData: new MilestoneData(),
  openTreasureData: new OpenTreasureData(),
  openWeaponData: new OpenWeaponData(),
  permitData: new PermitData(),
  petRaceData: new PetRaceData(),
  profile: new Profile(),
  promptData: new PromptData(),
  promptFlag: new Flagable(),
  pveData: new PveData(),
  questsData: new QuestsData(),
  questsDreamData: new QuestsDreamData(),
  questsElfTreasureData: new QuestsElfTreasureData(),
  questsSeeInfoData: new QuestsSeeInfoData(),
  rankData: new RankData(),
  rechargeLotteryData: new RechargeLotteryData(),
  recommendData: new RecommendData(),
  regionActivityData: new RegionActivityData(),
  relationData: new RelationData(),
  resFindData: new ResFindData(),
  resonateArenaData: new ResonateArenaData(),
  resonateData: new ResonateData(),
  resonateTroughData: new ResonateTroughData(),
  sceneBoxData: new SceneBoxData(),
  serverData: new ServerData(),
  shareData: new ShareData(),
  shareQuestsData: new ShareQuestsData(),
  sharpData: new SharpPlusData(),
  shopData: new ShopData(),
  swordData: new SwordData(),
  teamPointData: new TeamPointData(),
  teamSkillData: new TeamSkillData(),
  trainData: new TrainData(),
  trialData: new TrialData(),
  uiStatus: new UIStatus(),
  upData: new WarriorUpData(),
  warriorData: new WarriorData(),
  weaponData: new WeaponData(),
  xuyuMirageData: new XuyuMirageData(),
  yamaTierData: new YamaTierData(),
  zeroGiftData: new ZeroGiftData(),
};

type Made = typeof areas;
declare module './GameData' {
  interface Areas extends Made {}
}

Object.assign(GameData, areas);
Facade.playerState = GameData;
