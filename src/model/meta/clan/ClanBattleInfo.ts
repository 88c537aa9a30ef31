import { GameData } from '@/model/meta/GameData';
import { type Fields, Updater } from '@/model/meta/Updater';
import type { ClanBattleCity } from './ClanBattleCity';
import type { ClanBattlePoint } from './ClanBattlePoint';
import { ClanBattleRecord } from './ClanBattleRecord';
import { ClanBattleSide, type ClanBattleSideRecord } from './ClanBattleSide';

/** What a member has won for his clan. */
export interface ClanBattleMemberInfo {
  memberId: number;
  memberAvatar: number;
  memberLevel: number;
  memberName: string;
  memberFc: number;
  winCount: number;
  /** With the defenders weakened. */
  assistCount: number;
}

export interface ClanBattleInfoRecord {
  myClan: ClanBattleSideRecord;
  targetClan: ClanBattleSideRecord;
  horn: string;
  endTime: number;
}

/** The battle between the player's clan and another one. */
export class ClanBattleInfo extends Updater {
  readonly myClan = new ClanBattleSide();
  readonly targetClan = new ClanBattleSide();
  /** When the player has last lost, ms. */
  clanBattleLoseTime = 0;
  /** The leader's plan. */
  horn = '';
  endTime = 0;
  clanRecordList: ClanBattleRecord[] = [];
  memberInfoList: ClanBattleMemberInfo[] = [];
  /** Of the point that was asked for last. */
  pointRecordList: ClanBattleRecord[] = [];

  static createRecords = (records: readonly Fields<ClanBattleRecord>[]): ClanBattleRecord[] =>
    records.map((fields) => {
      const record = new ClanBattleRecord();
      record.setData(fields);
      return record;
    });

  override setData({ myClan, targetClan, horn = '', endTime }: ClanBattleInfoRecord): void {
    this.myClan.setData(myClan);
    this.targetClan.setData(targetClan);
    Object.assign(this, { horn, endTime });
  }

  /** Whoever isn't the own clan is the other one. */
  getSide(clanId: number): ClanBattleSide {
    return clanId === this.myClan.clanId ? this.myClan : this.targetClan;
  }

  getCityById(clanId: number, cityId: number): ClanBattleCity | null {
    return this.getSide(clanId).getCity(cityId);
  }

  getPoint(clanId: number, cityId: number, templateId: number): ClanBattlePoint | null {
    return this.getCityById(clanId, cityId)?.getPoint(templateId) ?? null;
  }

  /** The fights in which the player has attacked or defended. Names may follow that of a server: "s1.雲遊". */
  getMyRecord(): ClanBattleRecord[] {
    const { clanId, name } = GameData.profile;
    const isOwn = (clan: number, fighter: string) =>
      clan === clanId && (fighter === name || fighter.endsWith(`.${name}`));
    return this.clanRecordList.filter(
      ({ attackClan, attackName, defendClan, defendName }) =>
        isOwn(attackClan, attackName) || isOwn(defendClan, defendName),
    );
  }
}
