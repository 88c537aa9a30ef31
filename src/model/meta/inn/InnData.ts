import { GameConfig } from '@/conf/GameConfig';
import { CHAIR_CATEGORY, InnRoleType } from '@/conf/inn/InnConstants';
import type { InnDrawStageTemplate } from '@/conf/inn/inn';
import { CounterId } from '@/conf/profile/CounterId';
import { Flagable } from '@/model/meta/Flagable';
import type { Feature } from '@/model/meta/feature/Feature';
import { GameData } from '@/model/meta/GameData';
import { LastingObjects } from '@/model/meta/LastingObjects';
import type { PveScene } from '@/model/meta/pve/PveScene';
import { refill } from '@/model/meta/refill';
import type { Fields } from '@/model/meta/Updater';
import { Furniture } from './Furniture';
import { FurnitureSkin } from './FurnitureSkin';
import { Inn } from './Inn';
import { type GratuityRecord, InnGratuity } from './InnGratuity';
import { InnMagicShop, type MagicShopRecord } from './InnMagicShop';
import { InnNpc, type NpcRecord } from './InnNpc';
import type { InnOfflineAward } from './InnOfflineAward';
import { InnProfession, type ProfessionRecord } from './InnProfession';
import type { InnRole } from './InnRole';
import { InnChair, InnTable } from './InnTable';
import { InnTakeout } from './InnTakeout';

export type FurnitureRecord = Fields<Furniture> & { templateId: number };
export type SkinRecord = Fields<FurnitureSkin> & { templateId: number };

/** The takeouts of this run of their activity. */
export interface TakeoutsRecord {
  orders: { templateId: number }[];
  /** When the next order can come. */
  nextTime: number;
  score: number;
  /** Ids of the stage awards that the player has. */
  received: number[];
}

/** The inn as it comes with the profile. No guest comes with it: each login begins with an empty floor. */
export interface InnRecord {
  inn?: Fields<Inn>;
  furnitureList?: FurnitureRecord[];
  /** The skins that were bought. */
  skinRecords?: SkinRecord[];
  professionList?: ProfessionRecord[];
  npcList?: NpcRecord[];
  gratuityList?: GratuityRecord[];
  magicShop?: MagicShopRecord | null;
  takeouts?: TakeoutsRecord;
}

/** The inn: its furniture, staff, guests and visitors, its orders and its income. */
export class InnData extends Flagable {
  static readonly FLAG_CAN_UNLOCK = 1;
  /** Guides that wait for their next step. */
  static readonly FLAG_UNLOCKED = 2;
  static readonly FLAG_SECOND_WAITER = 4;
  static readonly FLAG_FEATURES_SHOWN = 8;
  static readonly FLAG_STAR_SHOWN = 16;
  static readonly FLAG_INCOME_TAKEN = 32;

  /** The status of the ground under the chairs, which walkers go round. */
  static readonly GROUND_SEAT = 2;

  /** The map is here and the feature is open: people are in the room, and time does its work. */
  isRunning = false;
  readonly inn = new Inn();
  offlineAward: InnOfflineAward | null = null;
  /** Features that the last level has opened, until each has been shown. */
  showFeatureList: Feature[] = [];

  /** All furniture that an inn can have, and what this one has. */
  furnitureShowMap: Record<number, Furniture> = {};
  furnitureShowList: Furniture[] = [];
  furnitureMap: Record<number, Furniture> = {};
  furnitureList: Furniture[] = [];
  /** Point of the scene → the piece that stands there, and the category of that part of it. */
  furniturePointMap: Record<number, number> = {};
  furnitureCategoryMap: Record<number, number> = {};
  /** Whether a skin asks before all pieces of its kind take it. */
  loginFsAllChangeAlert = true;
  private skinRecords: SkinRecord[] = [];

  tableList: InnTable[] = [];
  /** Those who queue, by their places. */
  queueDic: Record<number, InnRole> = {};
  /** Guests whom the server has sent and who haven't come in yet. */
  waitGuestList: InnRole[] = [];
  /** He waits for the player who is being shown around. */
  guideGuest: InnRole | null = null;

  /** By `InnProfession.keyOf`. */
  professionMap: Record<string, InnProfession> = {};
  professionList: InnProfession[] = [];
  manager: InnRole | null = null;
  waiterList: InnRole[] = [];

  innNpcMap: Record<number, InnNpc> = {};
  innNpcList: InnNpc[] = [];
  innMagicShop: InnMagicShop | null = null;
  gratuityMap: Record<number, InnGratuity> = {};
  gratuityList: InnGratuity[] = [];

  innTakeoutList: InnTakeout[] = [];
  takeoutNextTime = 0;
  takeoutScore = 0;
  innTakeoutStageReceived: number[] = [];

  readonly #furniture = new LastingObjects(Furniture);
  readonly #skins = new LastingObjects(FurnitureSkin);
  #skinMap: Record<number, FurnitureSkin> | null = null;
  readonly #takeouts: Record<number, InnTakeout> = {};

  /** Null until the server has told of the inn. */
  get scene(): PveScene | null {
    return GameData.pveData.getScene(this.inn.getScene());
  }

  /** The scene, while the inn runs. */
  get room(): PveScene | null {
    return this.isRunning ? this.scene : null;
  }

  override setData(record: InnRecord): void {
    const {
      inn,
      furnitureList = [],
      skinRecords = [],
      professionList = [],
      npcList = [],
      gratuityList = [],
      magicShop,
      takeouts,
    } = record;
    this.inn.setData(inn && { exp: 0, grade: 0, gradeStep: 0, currency: 0, drawStage: 0, ...inn });
    this.setFurniture(furnitureList);
    this.skinRecords = skinRecords;
    this.#skinMap = null;
    this.professionList = professionList.map((place) => this.setProfession(place));
    this.innNpcMap = {};
    this.innNpcList = [];
    for (const npc of npcList) this.setNpc(npc);
    this.setGratuities(gratuityList);
    this.innMagicShop = magicShop ? new InnMagicShop(magicShop) : null;
    if (takeouts) this.setTakeouts(takeouts);
    this.inn.update();
  }

  /** Queues the features that the inn's present level opens. */
  checkOpenFeature(): void {
    const opened = GameConfig.getGroup('feature', 'innLevel', this.inn.level);
    this.showFeatureList.push(...opened.map(({ id }) => GameData.featureData.getFeature(id)));
  }

  /** What furniture has made counts as the inn's income. */
  checkFurnitureAward(): void {
    this.inn.update();
  }

  /** The owned piece of which a part stands on that point. */
  getFurnitureByPoint(pointId: number): Furniture | null {
    return this.furnitureMap[this.furniturePointMap[pointId]] ?? null;
  }

  addFurniture(record: FurnitureRecord): Furniture | null {
    const furniture = this.furnitureShowMap[record.templateId];
    if (!furniture) return null;
    furniture.setData(record);
    this.furnitureMap[furniture.templateId] = furniture;
    if (!this.furnitureList.includes(furniture)) this.furnitureList.push(furniture);
    return furniture;
  }

  /** The pieces of a category. */
  getFtByCategory(category: number): Furniture[] {
    return this.furnitureShowList.filter((furniture) => furniture.getTemplate().category === category);
  }

  /** The level of the best one. */
  getMaxLevelFt(category: number): number {
    return Math.max(0, ...this.getFtByCategory(category).map(({ level }) => level));
  }

  /** All skins by their ids. Their sheet comes after the first scene, so they are made when somebody asks. */
  get furnitureSkinShowMap(): Record<number, FurnitureSkin> {
    if (this.#skinMap) return this.#skinMap;
    const map = this.#skins.renewAll(GameConfig.getSheetList('furnitureSkin', 'id'), this.skinRecords);
    for (const skin of Object.values(map)) skin.active ||= !skin.getTemplate().sellSkin;
    this.#skinMap = map;
    return map;
  }

  get furnitureSkinShowList(): FurnitureSkin[] {
    return Object.values(this.furnitureSkinShowMap);
  }

  getSkinListByFurniture(category: number): FurnitureSkin[] {
    return this.furnitureSkinShowList.filter((skin) => skin.getTemplate().category === category);
  }

  /** Draws of this day, as far as they lead to the next stage. Free ones for jade don't. */
  getDrawCount(): number {
    const [jade, copper] = [CounterId.INN_JADE_DRAWS, CounterId.INN_COPPER_DRAWS].map((id) =>
      GameData.profile.getCd(id),
    );
    return Number(copper.getValue() <= 0) + jade.getBuyCount() + copper.getBuyCount();
  }

  /** Null when this day has completed all. */
  getDrawStage(): InnDrawStageTemplate | null {
    return GameConfig.getSheetList('innDrawStage', 'id').find(({ id }) => id > this.inn.drawStage) ?? null;
  }

  /** Puts up all tables with nobody at them, and marks the ground under their chairs. */
  initChairPolygon(): void {
    this.tableList = this.furnitureShowList.flatMap((furniture) => {
      const points = furniture.getTemplate().pointList;
      const chairs = points.filter(({ skin, category }) => skin === this.inn.skin && category === CHAIR_CATEGORY);
      return chairs.length
        ? new InnTable(
            furniture.templateId,
            chairs.map((chair) => new InnChair(chair)),
          )
        : [];
    });
    const seats = this.tableList.flatMap(({ chairList }) => chairList.map((chair) => chair.getTargetTemplate()));
    this.scene?.setGroundStatus(InnData.GROUND_SEAT, seats);
  }

  getChair(pointId: number): InnChair | null {
    for (const { chairList } of this.tableList)
      for (const chair of chairList) if (chair.pointId === pointId) return chair;
    return null;
  }

  /** The chairs of the tables that the player owns. */
  get openChairs(): InnChair[] {
    return this.tableList.flatMap(({ available, chairList }) => (available ? chairList : []));
  }

  /** All guests who are in the scene. */
  get guestList(): InnRole[] {
    return (this.scene?.playerList ?? []).filter((role): role is InnRole => role.pointType === InnRoleType.GUEST);
  }

  /** From the head to the end. */
  get queueList(): InnRole[] {
    return Object.values(this.queueDic);
  }

  getLastQueueGuest(): InnRole | null {
    return this.queueList.at(-1) ?? null;
  }

  /** The place to which whoever stands at `order` can move up; 0: the one before him is taken. */
  getNextQueueOrder(order: number): number {
    let next = order;
    while (next > 1 && !this.queueDic[next - 1]) next--;
    return next < order ? next : 0;
  }

  setProfession(record: ProfessionRecord): InnProfession {
    const place = (this.professionMap[InnProfession.keyOf(record)] ??= new InnProfession());
    if (!this.professionList.includes(place)) this.professionList.push(place);
    place.setData(record);
    return place;
  }

  getProfessionListByType(type: number): InnProfession[] {
    return this.professionList.filter((place) => place.type === type).sort((a, b) => a.pos - b.pos);
  }

  getProfessionByWarriorId(warriorId: number, type: number): InnProfession | null {
    return this.professionList.find((place) => place.type === type && place.warriorId === warriorId) ?? null;
  }

  /** How many places of a type somebody holds. */
  getStaffCount(type: number): number {
    return this.getProfessionListByType(type).filter(({ warriorId }) => warriorId > 0).length;
  }

  setNpc(record: NpcRecord): InnNpc {
    const npc = (this.innNpcMap[record.id] ??= new InnNpc());
    if (!this.innNpcList.includes(npc)) this.innNpcList = [...this.innNpcList, npc];
    npc.setRoleData(record);
    return npc;
  }

  removeNpc(npc: InnNpc): void {
    delete this.innNpcMap[npc.id];
    this.innNpcList = this.innNpcList.filter((other) => other !== npc);
  }

  getNpcByType(type: number): InnNpc | null {
    return this.innNpcList.find(({ npcType }) => npcType === type) ?? null;
  }

  setGratuities(records: readonly GratuityRecord[]): void {
    this.gratuityList = refill(this.gratuityMap, records, 'id', () => new InnGratuity());
  }

  /** Orders that are still there stay the same objects. */
  setTakeouts({ orders, nextTime = 0, score = 0, received = [] }: TakeoutsRecord): void {
    this.innTakeoutList = refill(this.#takeouts, orders, 'templateId', () => new InnTakeout());
    this.takeoutNextTime = nextTime;
    this.takeoutScore = score;
    this.innTakeoutStageReceived = received;
  }

  /** The takeout that the player carries. */
  getAcceptedQuestsInnTakeout(): InnTakeout | null {
    return this.innTakeoutList.find((takeout) => takeout.isUnderWay) ?? null;
  }

  getInnTakeoutScore(): number {
    return this.takeoutScore;
  }

  private setFurniture(owned: readonly FurnitureRecord[]): void {
    const all = GameConfig.getSheetList('furniture', 'id');
    this.furnitureShowMap = this.#furniture.renewAll(all, owned);
    this.furnitureShowList = Object.values(this.furnitureShowMap);
    this.furnitureList = this.furnitureShowList.filter(({ level }) => level > 0);
    this.furnitureMap = Object.fromEntries(this.furnitureList.map((furniture) => [furniture.templateId, furniture]));
    for (const { id, pointList } of all) {
      for (const { pointId, category } of pointList) {
        this.furniturePointMap[pointId] = id;
        this.furnitureCategoryMap[pointId] = category;
      }
    }
  }
}
