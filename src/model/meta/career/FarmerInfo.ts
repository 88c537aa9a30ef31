import type { FarmFightTemplate } from '@/conf/career/career';
import type { Goods } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { refill } from '@/model/meta/refill';
import { CareerInfo, type RecordLog } from './CareerInfo';
import { FarmLand, type FarmLandRecord, wholeLand } from './FarmLand';
import { FarmOtherLand, type FarmOtherRecord } from './FarmOtherLand';
import { farmGuardOf } from './farmGuardOf';

const FARMER = 3;

/** In 斤. */
export interface FarmRecordLog extends RecordLog {
  reap: number;
  lastReap?: number;
}

/** Something that has happened on the player's farm: a row of "farmPlantLog", and what to fill in there. */
export interface FarmPlantLog {
  templateId: number;
  dataList: string[];
  /** ms. */
  createTime: number;
}

/** The farmer's side of the profile. */
export interface FarmerRecord {
  levelAwardReceiveds: number[];
  plantActived: number[];
  plantCountInfo: Record<number, number>;
  plantReapInfo: Record<number, number>;
  farmLands: FarmLandRecord[];
  /** When the server's newest record was set; ms. */
  recordTime: number;
}

/** The player's farm, what he has grown there, and the farms that he can visit. */
export class FarmerInfo extends CareerInfo {
  plantActived: number[] = [];
  plantCountInfo: Record<number, number> = {};
  /** The largest harvest of each kind. */
  plantReapInfo: Record<number, number> = {};
  farmRecordLogs: FarmRecordLog[] = [];
  farmRecordLogTip = false;
  recordTime = 0;

  farmLandMap: Record<number, FarmLand> = {};
  /** The newest first. */
  farmPlantLogList: FarmPlantLog[] = [];

  /** Farms of this server, also by their owners, and of others. */
  otherFarmMap: Record<number, FarmOtherLand> = {};
  otherFarmList: FarmOtherLand[] = [];
  areaOtherFarmList: FarmOtherLand[] = [];
  /** What he has stolen under the eyes of a guard: it is his if he wins. */
  fightAward: Goods[] | null = null;

  private areaFarmMap: Record<number, FarmOtherLand> = {};

  get activated(): readonly number[] {
    return this.plantActived;
  }

  get counts(): Readonly<Record<number, number>> {
    return this.plantCountInfo;
  }

  get recordLogs(): readonly FarmRecordLog[] {
    return this.farmRecordLogs;
  }

  get recordLogTip(): boolean {
    return this.farmRecordLogTip;
  }

  set recordLogTip(due: boolean) {
    this.farmRecordLogTip = due;
  }

  /** In the order of their positions. */
  get farmLandList(): FarmLand[] {
    return Object.values(this.farmLandMap);
  }

  /** One of the player's own plots. The server may never have told of one that is still locked. */
  getOwnLand(pos: number): FarmLand {
    const { id: profileId } = GameData.profile;
    return (this.farmLandMap[pos] ??= Object.assign(new FarmLand(), { pos, profileId }));
  }

  getFarmOtherLand(profileId: number): FarmOtherLand | null {
    return this.otherFarmMap[profileId] ?? this.areaFarmMap[profileId] ?? null;
  }

  /** The plot of any farm that the player knows. */
  getLand(profileId: number, pos: number): FarmLand | null {
    const { farmLandMap } = profileId === GameData.profile.id ? this : (this.getFarmOtherLand(profileId) ?? {});
    return farmLandMap?.[pos] ?? null;
  }

  getFarmFightTemplate(): FarmFightTemplate | null {
    return farmGuardOf(GameData.careerData.getCareerByType(FARMER)!.level);
  }

  override setData({ farmLands = [], ...record }: FarmerRecord): void {
    super.setData(record);
    for (const land of farmLands) this.getOwnLand(land.pos).setData(wholeLand(land));
  }

  setOtherFarms(own: readonly FarmOtherRecord[], others: readonly FarmOtherRecord[]): void {
    this.otherFarmList = refill(this.otherFarmMap, own, 'profileId', () => new FarmOtherLand());
    this.areaOtherFarmList = refill(this.areaFarmMap, others, 'profileId', () => new FarmOtherLand());
  }
}
