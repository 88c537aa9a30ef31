/*
 * Mirrors another player's farm from one record: the owner's plain fields go to the base class,
 * while the plots are taken out and filled in by their positions, which gives both the map and the
 * list. Look and guard are worked out from those fields on each call.
 */
import type { FarmFightTemplate } from '@/conf/career/career';
import { Flagable } from '@/model/meta/Flagable';
import { RoleData } from '@/model/meta/look/RoleData';
import { refill } from '@/model/meta/refill';
import type { Fields } from '@/model/meta/Updater';
import { GameResource } from '@/utils/GameResource';
import { FarmLand, type FarmLandRecord, wholeLand } from './FarmLand';
import { farmGuardOf } from './farmGuardOf';

/** As long as a name of Chinese characters can be. */
const SHORT_NAME = 6;

export type FarmOtherRecord = Omit<Fields<FarmOtherLand>, 'farmLandMap' | 'farmLandList' | 'flags'> & {
  profileId: number;
  farmLands: FarmLandRecord[];
};

/** Somebody else's farm. */
export class FarmOtherLand extends Flagable {
  static readonly FLAG_STEAL = 1;
  static readonly FLAG_WATER = 2;
  static readonly FLAG_WORM = 4;

  profileId = 0;
  name = '';
  /** Of the owner, and as a farmer. */
  level = 0;
  farmerLevel = 0;
  bodyAssets = 0;
  avatar = 0;
  avatarBox = 0;
  /** He plays on another server. */
  isAreaFarm = false;
  farmLandMap: Record<number, FarmLand> = {};
  farmLandList: FarmLand[] = [];

  override setData({ farmLands = [], ...record }: FarmOtherRecord): void {
    super.setData(record);
    // A plot { pos: 3 } becomes { plant: 0, pos: 3 }, and that 0 makes FarmLand.setData clear the
    // mutation, thefts and events of a crop that stood there before.
    this.farmLandList = refill(this.farmLandMap, farmLands.map(wholeLand), 'pos', () => new FarmLand());
  }

  getName(): string {
    return this.name;
  }

  getShortName(): string {
    return GameResource.getShortStr(this.name, SHORT_NAME);
  }

  getRoleData(): RoleData {
    return Object.assign(new RoleData(), { name: this.name, bodyAssets: this.bodyAssets });
  }

  /**
   * The guard goes by the level as a farmer, not by the owner's own level.
   */
  getFarmFightTemplate(): FarmFightTemplate | null {
    return farmGuardOf(this.farmerLevel);
  }
}
