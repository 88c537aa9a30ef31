import { ConstantTemplate } from '@/conf/ConstantTemplate';
import { GameConfig } from '@/conf/GameConfig';
import type { YamaTemplate } from '@/conf/trial/trial';
import { Updater } from '@/model/meta/Updater';
import { DateUtil } from '@/utils/DateUtil';
import { MINUTE } from '@/utils/spans';

const DAY_LIMIT = 7430;

export interface YamaTierRecord {
  tier: number;
  /** Of its guard. */
  pointFc: number;
  /** 0: nobody holds it. */
  ownerId: number;
  ownerTime: number;
  ownerTotalTime: number;
  name: string;
  fc: number;
  bodyAssets: number;
  avatar: number;
  avatarBox: number;
}

/** A tier of the sacred tree, and who holds it. */
export class YamaTier extends Updater {
  tier = 0;
  pointFc = 0;
  ownerId = 0;
  /** Since when he holds it. */
  ownerTime = 0;
  /** How long he had held others on that day, in ms. */
  ownerTotalTime = 0;
  /** The owner's, with his server: "s2.名". */
  name = '';
  fc = 0;
  bodyAssets = 0;
  avatar = 0;
  avatarBox = 0;

  /** How long a player may hold tiers in a day. */
  static get dayLimit(): number {
    return ConstantTemplate.getIntValue(DAY_LIMIT) * MINUTE;
  }

  /** What the record leaves out is empty: nobody may hold it. */
  override setData(record: YamaTierRecord): void {
    this.dropData();
    super.setData(record);
  }

  clearOwner(): void {
    Object.assign(this, { ownerId: 0, ownerTime: 0, ownerTotalTime: 0, name: '', fc: 0, bodyAssets: 0 });
  }

  getTemplate(): YamaTemplate | null {
    return GameConfig.getYamaTemplate(this.tier);
  }

  /** What the owner had left of the day when he took it. */
  get allowance(): number {
    return Math.max(0, YamaTier.dayLimit - this.ownerTotalTime);
  }

  get heldTime(): number {
    return this.ownerId > 0 ? Math.min(Math.max(0, DateUtil.now() - this.ownerTime), this.allowance) : 0;
  }
}
