import { GameConfig } from '@/conf/GameConfig';
import { CounterId } from '@/conf/profile/CounterId';
import type { TeamPointTemplate } from '@/conf/trial/TeamPointTemplate';
import {
  FightFormation,
  type FightFormationRecord,
  SIDE_ATTACKER,
  SIDE_DEFENDER,
} from '@/model/meta/fight/FightFormation';
import { FightWarrior, type FightWarriorRecord } from '@/model/meta/fight/FightWarrior';
import { GameData } from '@/model/meta/GameData';
import { type Fields, Updater } from '@/model/meta/Updater';
import type { Warrior } from '@/model/meta/warrior/Warrior';

/** Somebody of a team, or a free place in it. */
export class TeamMember extends Updater {
  /** 0: the place is free. */
  id = 0;
  name = '';
  level = 0;
  fc = 0;
  bodyAssets = 0;
  avatar = 0;
  avatarBox = 0;
  leader = false;
  ready = false;
  autoAttack = false;
  /** He hasn't passed this fight, so it takes none of his attempts. */
  firstPass = false;
  /** Fights left that bring him the full award, and such that pay him for his help. */
  attackCdCount = 0;
  helpCdCount = 0;

  constructor(readonly team: Team) {
    super();
  }

  get isSelf(): boolean {
    return this.id === GameData.profile.id;
  }

  /** What a badge on his head says: without attempts he comes for the first time, or to help. */
  get badge(): '' | '首通' | '協助' {
    const left = this.isSelf ? GameData.profile.getCd(CounterId.TEAM_POINT).getValue() : this.attackCdCount;
    if (left > 0) return '';
    return this.firstPass ? '首通' : '協助';
  }
}

export type TeamMemberRecord = { id: number } & Fields<Omit<TeamMember, 'team'>>;

export interface TeamRecord {
  id: number;
  /** The fight. */
  teamTemplateId: number;
  createTime: number;
  fighting: boolean;
  playerList: TeamMemberRecord[];
}

/** The player's own team, with everybody on the field. */
export interface TeamDetail extends TeamRecord {
  warriorList: FightWarriorRecord[];
  defendFormation: FightFormationRecord;
}

/** Up to three players who fight together. Each has one column of the field. */
export class Team extends Updater {
  static readonly MOST = 3;
  static readonly MOST_WARRIORS = 2;

  id = 0;
  teamTemplateId = 0;
  createTime = 0;
  fighting = false;
  playerList: TeamMember[] = [];
  /** Everybody may begin but the leader, who does it. */
  isReady = false;
  readonly attackFormation = new FightFormation();
  readonly defendFormation = new FightFormation();

  get playerNum(): number {
    return this.playerList.length;
  }

  get leader(): TeamMember | null {
    return this.playerList.find(({ leader }) => leader) ?? null;
  }

  get self(): TeamMember | null {
    return this.getPlayerById(GameData.profile.id);
  }

  get isLed(): boolean {
    return !!this.self?.leader;
  }

  get warriorList(): FightWarrior[] {
    return this.attackFormation.warriorList;
  }

  /** The player's heroes, whom he may place. */
  get battleList(): Warrior[] {
    return GameData.warriorData.getRecruitedList();
  }

  getTemplate(): TeamPointTemplate | null {
    return GameConfig.getTeamPointTemplate(this.teamTemplateId);
  }

  setTeam({ playerList = [], ...fields }: TeamRecord): void {
    const { id, teamTemplateId, createTime, fighting = false } = fields;
    Object.assign(this, { id, teamTemplateId, createTime, fighting });
    this.playerList = playerList.map((record) => this.getPlayerById(record.id) ?? this.addPlayer(record));
    const off = { leader: false, ready: false, autoAttack: false, firstPass: false, attackCdCount: 0, helpCdCount: 0 };
    for (const record of playerList) this.getPlayerById(record.id)!.setData({ ...off, ...record });
    this.checkReady();
  }

  setTeamDetail(record: TeamDetail): void {
    this.setTeam(record);
    this.setWarriorList(record.warriorList);
    this.defendFormation.setData(record.defendFormation, SIDE_DEFENDER);
  }

  addPlayer(record: TeamMemberRecord): TeamMember {
    const member = new TeamMember(this);
    member.setData(record);
    return member;
  }

  /** Heroes who stay keep their object, since figures show them. Two players may bring the same one. */
  setWarriorList(records: readonly FightWarriorRecord[] = []): void {
    const warriors = records.map((record) => {
      const warrior = this.getWarriorByTemplateId(record.templateId, record.profileId!) ?? new FightWarrior();
      warrior.setData({ ...record, pos: record.pos ?? 0, side: SIDE_ATTACKER });
      warrior.dir = SIDE_ATTACKER;
      return warrior;
    });
    this.attackFormation.warriorList = warriors;
  }

  /** The columns change places, each named by the one that it had, from 1. */
  reorder(order: readonly number[]): void {
    for (const warrior of this.warriorList) warrior.pos += order.indexOf(warrior.col + 1) - warrior.col;
  }

  /** The heroes in the columns that their players have here: the server may have told it before these changed places. */
  orderAsHere(records: readonly FightWarriorRecord[]): FightWarriorRecord[] {
    return records.map(({ pos = 0, ...one }) => {
      const column = this.getColumnOf(one.profileId!);
      return { ...one, pos: pos - (pos % 3) + (column < 0 ? this.getFreeColumn() : column) };
    });
  }

  removeWarrior(warrior: FightWarrior): void {
    this.attackFormation.warriorList = this.warriorList.filter((one) => one !== warrior);
  }

  getWarriorByTemplateId(templateId: number, profileId: number): FightWarrior | null {
    return this.warriorList.find((one) => one.templateId === templateId && one.profileId === profileId) ?? null;
  }

  getWarriorsOf(profileId: number): FightWarrior[] {
    return this.warriorList.filter((one) => one.profileId === profileId);
  }

  /** The column in which his heroes stand; -1: none do. */
  getColumnOf(profileId: number): number {
    return this.getWarriorsOf(profileId)[0]?.col ?? -1;
  }

  /** The first one in which nobody stands; -1: there is none. */
  getFreeColumn(): number {
    return [0, 1, 2].find((column) => !this.warriorList.some(({ col }) => col === column)) ?? -1;
  }

  checkReady(): void {
    this.isReady = this.playerList.every(({ leader, ready }) => leader || ready);
  }

  getPlayerById(id: number): TeamMember | null {
    return this.playerList.find((member) => member.id === id) ?? null;
  }

  getPlayList(withEmpty = true): TeamMember[] {
    const free = withEmpty ? Math.max(0, Team.MOST - this.playerNum) : 0;
    return [...this.playerList, ...Array.from({ length: free }, () => new TeamMember(this))];
  }

  /** Who has each column, from the left. */
  getProfilePlayerList(): TeamMember[] {
    return [0, 1, 2].map((column) => {
      const owner = this.warriorList.find(({ col }) => col === column)?.profileId ?? 0;
      return this.getPlayerById(owner) ?? new TeamMember(this);
    });
  }

  /** Somebody's full award is left, or he hasn't passed the fight yet. */
  hasAttempt(): boolean {
    if (GameData.profile.getCd(CounterId.TEAM_POINT).getValue() > 0) return true;
    return this.playerList.some(({ attackCdCount, firstPass }) => attackCdCount > 0 || firstPass);
  }
}
