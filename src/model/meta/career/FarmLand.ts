import type {
  FarmLandLevelTemplate,
  FarmLandTemplate,
  FarmLandUpgradeTemplate,
  PlantTemplate,
} from '@/conf/career/career';
import { cropYield } from '@/conf/career/cropYield';
import { GameConfig } from '@/conf/GameConfig';
import { AwardItem } from '@/conf/item/AwardItem';
import { Flagable } from '@/model/meta/Flagable';
import { GameData } from '@/model/meta/GameData';
import type { Fields } from '@/model/meta/Updater';
import { DateUtil } from '@/utils/DateUtil';
import { MINUTE } from '@/utils/spans';
import { FarmEvent } from './FarmEvent';

export type FarmEventRecord = Fields<FarmEvent> & { type: number };
export type FarmLandRecord = Omit<Fields<FarmLand>, 'eventMap' | 'flags'> & { pos: number; events?: FarmEventRecord[] };

/** A plot as the server tells of all that it is: one where nothing grows may come without a plant. */
export const wholeLand = <T extends FarmLandRecord>(record: T): T => ({ plant: 0, ...record });

/** A plot of a farm, and what grows there. */
export class FarmLand extends Flagable {
  static readonly FLAG_UPGRADE = 2;
  static readonly FLAG_UNLOCK = 4;
  /** Nobody steals more often from one crop. */
  static readonly MOST_THEFTS = 2;

  pos = 0;
  /** The owner. */
  profileId = 0;
  /** 0: locked. */
  level = 0;
  /** 0: empty. */
  plant = 0;
  /** When it was sown; ms. */
  startTime = 0;
  mutate = false;
  stealNum = 0;
  stealProfiles: number[] = [];
  /** The player knows that this crop is ripe. */
  prompted = false;
  eventMap: Record<number, FarmEvent> = {};

  override setData({ events, ...record }: FarmLandRecord): void {
    const isSownAnew = record.startTime !== undefined && record.startTime !== this.startTime;
    // What befell the crop before it went with it.
    if (isSownAnew || record.plant === 0) {
      Object.assign(this, { mutate: false, stealNum: 0, stealProfiles: [], eventMap: {}, prompted: false });
    }
    super.setData(record);
    if (!events) return;
    this.eventMap = {};
    for (const event of events) this.setEvent(event);
  }

  setEvent(record: FarmEventRecord): void {
    this.eventMap[record.type] ??= new FarmEvent();
    this.eventMap[record.type].setData(record);
  }

  getTemplate(): FarmLandTemplate {
    return GameConfig.getFarmLandTemplate(this.pos)!;
  }

  getLevelTemplate(): FarmLandLevelTemplate | null {
    const upgrade = GameConfig.getFarmLandUpgradeTemplate(this.pos, this.level);
    return upgrade && GameConfig.getFarmLandLevelTemplate(upgrade.level);
  }

  getNextUpgrade(): FarmLandUpgradeTemplate | null {
    return GameConfig.getFarmLandUpgradeTemplate(this.pos, this.level + 1);
  }

  getPlantTemplate(): PlantTemplate | null {
    return GameConfig.getPlantTemplate(this.plant);
  }

  isSelf(): boolean {
    return this.profileId === GameData.profile.id;
  }

  isLocked(): boolean {
    return this.level <= 0;
  }

  /** From then on the plant shows, and it is ripe; ms. */
  get halfRipeAt(): number {
    return this.startTime + (this.getPlantTemplate()?.halfRipeTime ?? 0) * MINUTE;
  }

  get ripeAt(): number {
    return this.halfRipeAt + (this.getPlantTemplate()?.ripeTime ?? 0) * MINUTE;
  }

  canReap(): boolean {
    return this.plant > 0 && this.ripeAt <= DateUtil.now();
  }

  /** Farmers of one server leave each other's crops alone. */
  canSteal(): boolean {
    const { profile, careerData } = GameData;
    if (this.isSelf() || careerData.farmerInfo.otherFarmMap[this.profileId]) return false;
    return this.canReap() && this.stealNum < FarmLand.MOST_THEFTS && !this.stealProfiles.includes(profile.id);
  }

  /** Plots are unlocked one after another. */
  preUnlock(): boolean {
    const before = GameData.careerData.farmerInfo.farmLandMap[this.pos - 1];
    return !before?.isLocked();
  }

  hasEvent(): boolean {
    return Object.values(this.eventMap).some((event) => event.isOn());
  }

  hasEventByType(type: number): boolean {
    return !!this.eventMap[type]?.isOn();
  }

  /** The crop as a thing, as much of it as it would bring now. */
  getAwardItem(): AwardItem | null {
    const photo = GameConfig.getPlantPhotoTemplate(this.plant);
    return photo && AwardItem.create({ id: photo.itemTemplateId, num: this.getReapNum() });
  }

  getReapNum(): number {
    return cropYield({
      num: this.getPlantTemplate()?.num ?? 0,
      rate: this.getLevelTemplate()?.rate ?? 1,
      mutate: this.mutate,
      thefts: this.stealNum,
      troubles: Object.values(this.eventMap).filter((event) => event.isOn()).length,
    });
  }
}
