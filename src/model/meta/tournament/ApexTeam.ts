import { GameConfig } from '@/conf/GameConfig';
import type { ApexTeamFcTemplate } from '@/conf/tournament/tournament';
import { GameData } from '@/model/meta/GameData';
import { Updater } from '@/model/meta/Updater';

/** Somebody of a team. */
export interface ApexMember {
  profileId: number;
  name: string;
  level: number;
  fc: number;
  bodyAssets: number;
  avatar: number;
  avatarBox: number;
}

/** A place in a team; the last ones may be free. */
export interface ApexPlace {
  team: ApexTeam;
  member: ApexMember | null;
}

/** Somebody who wants to come into the player's team. */
export interface ApexApply {
  profileId: number;
  profileName: string;
  level: number;
  fc: number;
  bodyAssets: number;
  avator: number;
  avatorBox: number;
}

export interface ApexTeamRecord {
  /** Six digits, by which players find it. */
  teamId: number;
  name: string;
  leaderId: number;
  limitFcId: number;
  handJoin: boolean;
  memberList: ApexMember[];
  /** The captain's business. */
  applyList?: ApexApply[];
}

/** Three who share their partners and their score. */
export class ApexTeam extends Updater {
  static readonly MOST = 3;

  teamId = 0;
  name = '';
  leaderId = 0;
  limitFcId = 0;
  /** The captain looks at each application himself. */
  handJoin = false;
  memberList: ApexMember[] = [];
  applyList: ApexApply[] = [];

  static of(record: ApexTeamRecord): ApexTeam {
    const team = new ApexTeam();
    team.setData(record);
    return team;
  }

  /** The server may name free places, too: those have no profile. It may leave out a switch that is off. */
  override setData({ memberList, ...record }: Partial<ApexTeamRecord>): void {
    super.setData({ handJoin: false, ...record });
    if (memberList) this.memberList = memberList.filter(({ profileId }) => profileId > 0);
  }

  get applyNum(): number {
    return this.applyList.length;
  }

  /** The player is its captain. */
  get isLed(): boolean {
    return this.leaderId === GameData.profile.id;
  }

  get isFull(): boolean {
    return this.memberList.length >= ApexTeam.MOST;
  }

  isMyTeam(): boolean {
    return GameData.apexData.myTeam?.teamId === this.teamId;
  }

  getFcLimitTemp(): ApexTeamFcTemplate | null {
    return GameConfig.getApexTeamFcTemplate(this.limitFcId);
  }

  /** The captain first. */
  getPlayList(): ApexPlace[] {
    const members = [...this.memberList].sort((a, b) => Number(this.leads(b)) - Number(this.leads(a)));
    return Array.from({ length: ApexTeam.MOST }, (_, i) => ({ team: this, member: members[i] ?? null }));
  }

  leads({ profileId }: { profileId: number }): boolean {
    return profileId === this.leaderId;
  }

  /** Puts an application in the place of an earlier one of the same player. */
  addApply(apply: ApexApply): void {
    const index = this.applyList.findIndex(({ profileId }) => profileId === apply.profileId);
    if (index < 0) this.applyList = [...this.applyList, apply];
    else this.applyList = this.applyList.with(index, apply);
  }

  dropApply(id: number): void {
    this.applyList = this.applyList.filter(({ profileId }) => profileId !== id);
  }
}
