import { Facade } from '@/core/mvc';
import { Account } from './Account';
import { AchieveData } from './AchieveData';
import { ActivityData } from './ActivityData';
import { AncientData } from './AncientData';
import { ApexData } from './ApexData';
import { ApparelData } from './ApparelData';
import { AreaActivityData } from './AreaActivityData';
import { AreaArenaData } from './AreaArenaData';
import { ArenaData } from './ArenaData';
import { ArtifactData } from './ArtifactData';
import { AvatarBoxData } from './AvatarBoxData';
import { AvatarData } from './AvatarData';
import { BattleData } from './BattleData';
import { BattlePassData } from './BattlePassData';
import { CardData } from './CardData';
import { CardTreasureData } from './CardTreasureData';
import { CareerData } from './CareerData';
import { ChatData } from './ChatData';
import { CircleActivityData } from './CircleActivityData';
import { CircleActivityGroupData } from './CircleActivityGroupData';
import { CircleLuckyWheelData } from './CircleLuckyWheelData';
import { CircleTreasureData } from './CircleTreasureData';
import { ClanData } from './ClanData';
import { ClanLotteryData } from './ClanLotteryData';
import { CollectionData } from './CollectionData';
import { CollectionLevelData } from './CollectionLevelData';
import { CommonActivityData } from './CommonActivityData';
import { ContestData } from './ContestData';
import { CreditData } from './CreditData';
import { DebugFightData } from './DebugFightData';
import { DeliveryGiftData } from './DeliveryGiftData';
import { DemonData } from './DemonData';
import { DevilMirageData } from './DevilMirageData';
import { DragonData } from './DragonData';
import { DramaData } from './DramaData';
import { DreamWakeData } from './DreamWakeData';
import { ElementPointData } from './ElementPointData';
import { ElfData } from './ElfData';
import { ElfTreasureData } from './ElfTreasureData';
import { FavorData } from './FavorData';
import { FeatureData } from './FeatureData';
import { FestivalData } from './FestivalData';
import { FestivalShopData } from './FestivalShopData';
import { FightData } from './FightData';
import { Flagable } from './Flagable';
import { FormationData } from './FormationData';
import { FundGiftData } from './FundGiftData';
import { GameData } from './GameData';
import { GiftData } from './GiftData';
import { GlobalInfo } from './GlobalInfo';
import { GoldenHouseData } from './GoldenHouseData';
import { GuData } from './GuData';
import { GuTowerData } from './GuTowerData';
import { InnData } from './InnData';
import { ItemData } from './ItemData';
import { LotteryData } from './LotteryData';
import { LuckyWheelData } from './LuckyWheelData';
import { MailData } from './MailData';
import { MajorSkillData } from './MajorSkillData';
import { MazeData } from './MazeData';
import { OpenTreasureData } from './OpenTreasureData';
import { OpenWeaponData } from './OpenWeaponData';
import { PermitData } from './PermitData';
import { PetRaceData } from './PetRaceData';
import { Profile } from './Profile';
import { PromptData } from './PromptData';
import { PveData } from './PveData';
import { QuestsData } from './QuestsData';
import { QuestsDreamData } from './QuestsDreamData';
import { QuestsElfTreasureData } from './QuestsElfTreasureData';
import { QuestsSeeInfoData } from './QuestsSeeInfoData';
import { RankData } from './RankData';
import { RecommendData } from './RecommendData';
import { RegionActivityData } from './RegionActivityData';
import { RelationData } from './RelationData';
import { ResFindData } from './ResFindData';
import { ResonateArenaData } from './ResonateArenaData';
import { ResonateData } from './ResonateData';
import { ResonateTroughData } from './ResonateTroughData';
import { SceneBoxData } from './SceneBoxData';
import { ServerData } from './ServerData';
import { ShareData } from './ShareData';
import { ShareQuestsData } from './ShareQuestsData';
import { SharpPlusData } from './SharpPlusData';
import { ShopData } from './ShopData';
import { SwordData } from './SwordData';
import { TeamPointData } from './TeamPointData';
import { TeamSkillData } from './TeamSkillData';
import { TrainData } from './TrainData';
import { TrialData } from './TrialData';
import { UIStatus } from './UIStatus';
import { WarriorData } from './WarriorData';
import { WarriorUpData } from './WarriorUpData';
import { WeaponData } from './WeaponData';
import { XuyuMirageData } from './XuyuMirageData';
import { YamaTierData } from './YamaTierData';
import { ZeroGiftData } from './ZeroGiftData';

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
