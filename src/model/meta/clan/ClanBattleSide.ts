import { GameData } from '@/model/meta/GameData';
import { ClanBattleCity, type ClanBattleCityRecord } from './ClanBattleCity';
import type { ClanBattlePointRecord } from './ClanBattlePoint';

export interface ClanBattleSideRecord {
  clanId: number;
  clanName: string;
  clanLevel: number;
  badgeId: number;
  leaderProfileId: number;
  /** With the server before it. */
  chiefName: string;
  chiefAvatar: number;
  chiefLevel: number;
  cityList: ClanBattleCityRecord[];
}

/** One of the two clans in a battle. */
export class ClanBattleSide {
  clanId = 0;
  clanName = '';
  clanLevel = 0;
  badgeId = 0;
  leaderProfileId = 0;
  chiefName = '';
  chiefAvatar = 0;
  chiefLevel = 0;
  cityList: ClanBattleCity[] = [];

  isMyClan(): boolean {
    return this.clanId === GameData.profile.clanId;
  }

  /** Screens keep a city, so it stays the same object as long as the clan is the same. */
  setData({ cityList = [], ...fields }: ClanBattleSideRecord): void {
    const known = fields.clanId === this.clanId ? this.cityList : [];
    Object.assign(this, fields);
    this.cityList = cityList.map((record) => {
      const { templateId } = record;
      const city = known.find((one) => one.templateId === templateId) ?? new ClanBattleCity(this, templateId);
      city.change(record);
      return city;
    });
  }

  getCity(templateId: number): ClanBattleCity | null {
    return this.cityList.find((city) => city.templateId === templateId) ?? null;
  }

  setPointList(records: readonly ClanBattlePointRecord[]): void {
    for (const { clanId: _, templateId, id = 0, star = 0, ...record } of records) {
      const point = this.cityList.flatMap(({ pointList }) => pointList).find((one) => one.templateId === templateId);
      point?.change({ ...record, id, star });
    }
  }

  /** What the other clan has won here, and all that there is to win. */
  getStarNum(): number {
    return this.cityList.reduce((sum, { star }) => sum + star, 0);
  }

  getFullStar(): number {
    return this.cityList.reduce((sum, city) => sum + city.getFullStar(), 0);
  }
}
