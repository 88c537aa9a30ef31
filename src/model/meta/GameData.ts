import { CallLater } from '@/utils/CallLater';
import { DateUtil } from '@/utils/DateUtil';
import { LocalValues } from '@/utils/LocalValues';
import type { Account } from './Account';
import type { AchieveData } from './AchieveData';
import type { ActivityData } from './ActivityData';
import type { AncientData } from './AncientData';
import type { ApexData } from './ApexData';
import type { ApparelData } from './ApparelData';
import type { AreaActivityData } from './AreaActivityData';
import type { AreaArenaData } from './AreaArenaData';
import type { ArenaData } from './ArenaData';
import type { ArtifactData } from './ArtifactData';
import type { AvatarBoxData } from './AvatarBoxData';
import type { AvatarData } from './AvatarData';
import type { BattleData } from './BattleData';
import type { BattlePassData } from './BattlePassData';
import type { CardData } from './CardData';
import type { CardTreasureData } from './CardTreasureData';
import type { CareerData } from './CareerData';
import type { ChatData } from './ChatData';
import type { CircleActivityData } from './CircleActivityData';
import type { CircleActivityGroupData } from './CircleActivityGroupData';
import type { CircleLuckyWheelData } from './CircleLuckyWheelData';
import type { CircleTreasureData } from './CircleTreasureData';
import type { ClanData } from './ClanData';
import type { ClanLotteryData } from './ClanLotteryData';
import type { CollectionData } from './CollectionData';
import type { CollectionLevelData } from './CollectionLevelData';
import type { CommonActivityData } from './CommonActivityData';
import type { ContestData } from './ContestData';
import type { CreditData } from './CreditData';
import type { DebugFightData } from './DebugFightData';
import type { DeliveryGiftData } from './DeliveryGiftData';
import type { DemonData } from './DemonData';
import type { DevilMirageData } from './DevilMirageData';
import type { DragonData } from './DragonData';
import type { DramaData } from './DramaData';
import type { DreamWakeData } from './DreamWakeData';
import type { ElementPointData } from './ElementPointData';
import type { ElfData } from './ElfData';
import type { ElfTreasureData } from './ElfTreasureData';
import type { FavorData } from './FavorData';
import type { FeatureData } from './FeatureData';
import type { FestivalData } from './FestivalData';
import type { FestivalShopData } from './FestivalShopData';
import type { FightData } from './FightData';
import type { Flagable } from './Flagable';
import type { FormationData } from './FormationData';
import type { FundGiftData } from './FundGiftData';
import type { GiftData } from './GiftData';
import type { GlobalInfo } from './GlobalInfo';
import type { GoldenHouseData } from './GoldenHouseData';
import type { GuData } from './GuData';
import type { GuTowerData } from './GuTowerData';
import type { InnData } from './InnData';
import type { ItemData } from './ItemData';
import type { LotteryData } from './LotteryData';
import type { LuckyWheelData } from './LuckyWheelData';
import type { MailData } from './MailData';
import type { MajorSkillData } from './MajorSkillData';
import type { MazeData } from './MazeData';
import type { OpenTreasureData } from './OpenTreasureData';
import type { OpenWeaponData } from './OpenWeaponData';
import type { PermitData } from './PermitData';
import type { PetRaceData } from './PetRaceData';
import type { Profile } from './Profile';
import type { PromptData } from './PromptData';
import type { PveData } from './PveData';
import type { QuestsData } from './QuestsData';
import type { QuestsDreamData } from './QuestsDreamData';
import type { QuestsElfTreasureData } from './QuestsElfTreasureData';
import type { QuestsSeeInfoData } from './QuestsSeeInfoData';
import type { RankData } from './RankData';
import type { RecommendData } from './RecommendData';
import type { RegionActivityData } from './RegionActivityData';
import type { RelationData } from './RelationData';
import type { ResFindData } from './ResFindData';
import type { ResonateArenaData } from './ResonateArenaData';
import type { ResonateData } from './ResonateData';
import type { ResonateTroughData } from './ResonateTroughData';
import type { SceneBoxData } from './SceneBoxData';
import type { ServerData } from './ServerData';
import type { ShareData } from './ShareData';
import type { ShareQuestsData } from './ShareQuestsData';
import type { SharpPlusData } from './SharpPlusData';
import type { ShopData } from './ShopData';
import type { SwordData } from './SwordData';
import type { TeamPointData } from './TeamPointData';
import type { TeamSkillData } from './TeamSkillData';
import type { TrainData } from './TrainData';
import type { TrialData } from './TrialData';
import type { UIStatus } from './UIStatus';
import { Updater } from './Updater';

import type { WarriorData } from './WarriorData';
import type { WarriorUpData } from './WarriorUpData';
import type { WeaponData } from './WeaponData';
import type { XuyuMirageData } from './XuyuMirageData';
import type { YamaTierData } from './YamaTierData';
import type { ZeroGiftData } from './ZeroGiftData';

/** All that the client knows of the logged-in player and his server, one object for each area of the game. */
export class GameData {
  static profile: Profile;
  static featureData: FeatureData;
  static globalInfo: GlobalInfo;
  static account: Account;
  static uiStatus: UIStatus;
  static activityData: ActivityData;
  static areaActivityData: AreaActivityData;
  static regionActivityData: RegionActivityData;
  static serverData: ServerData;
  static itemData: ItemData;
  static shopData: ShopData;
  static giftData: GiftData;
  static zeroGiftData: ZeroGiftData;
  static cardData: CardData;
  static deliveryGiftData: DeliveryGiftData;
  static questsData: QuestsData;
  static dramaData: DramaData;
  static questsDreamData: QuestsDreamData;
  static questsSeeInfoData: QuestsSeeInfoData;
  static resFindData: ResFindData;
  static achieveData: AchieveData;
  static rankData: RankData;
  static relationData: RelationData;
  static chatData: ChatData;
  static mailData: MailData;
  static avatarData: AvatarData;
  static avatarBoxData: AvatarBoxData;
  static shareData: ShareData;
  static warriorData: WarriorData;
  static formationData: FormationData;
  static majorSkillData: MajorSkillData;
  static teamSkillData: TeamSkillData;
  static weaponData: WeaponData;
  static artifactData: ArtifactData;
  static apparelData: ApparelData;
  static collectionData: CollectionData;
  static collectionLevelData: CollectionLevelData;
  static guData: GuData;
  static elfData: ElfData;
  static elfTreasureData: ElfTreasureData;
  static questsElfTreasureData: QuestsElfTreasureData;
  static devilMirageData: DevilMirageData;
  static favorData: FavorData;
  static creditData: CreditData;
  static resonateData: ResonateData;
  static resonateTroughData: ResonateTroughData;
  static resonateArenaData: ResonateArenaData;
  static innData: InnData;
  static trainData: TrainData;
  static careerData: CareerData;
  static lotteryData: LotteryData;
  static fightData: FightData;
  static pveData: PveData;
  static sceneBoxData: SceneBoxData;
  static elementPointData: ElementPointData;
  static swordData: SwordData;
  static mazeData: MazeData;
  static trialData: TrialData;
  static guTowerData: GuTowerData;
  static arenaData: ArenaData;
  static areaArenaData: AreaArenaData;
  static xuyuMirageData: XuyuMirageData;
  static demonData: DemonData;
  static yamaTierData: YamaTierData;
  static teamPointData: TeamPointData;
  static clanData: ClanData;
  static clanLotteryData: ClanLotteryData;
  static circleActivityGroupData: CircleActivityGroupData;
  static circleActivityData: CircleActivityData;
  static circleTreasureData: CircleTreasureData;
  static contestData: ContestData;
  static petRaceData: PetRaceData;
  static goldenHouseData: GoldenHouseData;
  static apexData: ApexData;
  static battleData: BattleData;
  static dragonData: DragonData;
  static festivalData: FestivalData;
  static festivalShopData: FestivalShopData;
  static commonActivityData: CommonActivityData;
  static fundGiftData: FundGiftData;
  static permitData: PermitData;
  static cardTreasureData: CardTreasureData;
  static openTreasureData: OpenTreasureData;
  static shareQuestsData: ShareQuestsData;
  static openWeaponData: OpenWeaponData;
  static upData: WarriorUpData;
  static sharpData: SharpPlusData;
  static luckyWheelData: LuckyWheelData;
  static circleLuckyWheelData: CircleLuckyWheelData;
  static ancientData: AncientData;
  static battlePassData: BattlePassData;
  static promptData: PromptData;
  static recommendData: RecommendData;
  static dreamWakeData: DreamWakeData;
  static debugFightData: DebugFightData;
  static promptFlag: Flagable;

  /** The player's data is loaded. */
  static inited = false;
  /** The first download of a login runs. */
  static firstLoad = false;
  static loginResult: { id: number } = { id: 0 };
  /** The current login is a re-login. */
  static reconnect = false;
  static tryReconnect = 0;
  static checkLoginCount = 0;
  static reportGamePlay = false;

  static quicklyLoginName = '';
  static quicklyLoginTimeout = '';
  static quicklyLoginKey = '';

  /** Another player logs in: the areas empty themselves, and what waits for the old one is forgotten. */
  static drop(): void {
    GameData.inited = false;
    CallLater.clear();
    for (const area of Object.values(GameData)) {
      if (area instanceof Updater) area.dropData();
    }
  }

  /** Back to the moment before the start: tests begin here. */
  static reset(): void {
    GameData.drop();
    GameData.uiStatus.closeAll();
    GameData.firstLoad = GameData.reconnect = GameData.reportGamePlay = false;
    GameData.tryReconnect = GameData.checkLoginCount = 0;
    GameData.quicklyLoginName = GameData.quicklyLoginTimeout = GameData.quicklyLoginKey = '';
  }

  /** Made once for this device. */
  static getDeviceUUID(): string | null {
    if (!LocalValues.has(DEVICE)) LocalValues.set(DEVICE, randomId());
    return LocalValues.get(DEVICE);
  }

  /** Keeps a value on the device. Keys that belong to one player start with `profile.id`. */
  static setLocalValue(key: string, value: string | number | boolean): void {
    LocalValues.set(key, String(value));
  }

  static hasLocalValue(key: string): boolean {
    return LocalValues.has(key);
  }

  static getLocalString(key: string): string {
    return LocalValues.get(key) ?? '';
  }

  static getLocalNumber(key: string): number {
    return Math.trunc(GameData.getLocalFloatNumber(key));
  }

  static getLocalFloatNumber(key: string): number {
    const value = Number(LocalValues.get(key));
    return Number.isFinite(value) ? value : 0;
  }

  static getLocalBoolean(key: string): boolean {
    return LocalValues.get(key) === 'true';
  }

  /** True when the daily reminder is due: it was not silenced on this day of the server. */
  static checkLocalTipTime(key: string): boolean {
    return !DateUtil.isToday(GameData.getLocalFloatNumber(key));
  }

  static setLocalTipTime(key: string): void {
    GameData.setLocalValue(key, DateUtil.now());
  }
}

const DEVICE = 'LOCAL_DEVICE_UUID';

function randomId(): string {
  const bytes = crypto.getRandomValues(new Uint8Array(16));
  return Array.from(bytes, (byte) => byte.toString(16).padStart(2, '0')).join('');
}
