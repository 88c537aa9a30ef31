import { Flagable } from '@/model/meta/Flagable';
import { GameData } from '@/model/meta/GameData';
import { type Fields, Updater } from '@/model/meta/Updater';

/** Somebody of a fishing team, or a free place in it. */
export class FishTeamMember extends Flagable {
  /** His line is out. */
  static readonly FLAG_CASTING = 1;
  /** What he has caught is to be told. */
  static readonly FLAG_CAUGHT = 2;
  /** Nothing to tell. */
  static readonly NO_FISH = -1;

  /** 0: the place is free. */
  id = 0;
  name = '';
  /** His server. */
  showSid = '';
  level = 0;
  avatar = 0;
  bodyAssets = 0;
  online = true;
  leader = false;
  ready = false;
  /** His catch has brought 龍魚仙境. */
  isAdvance = false;
  /** The item that he has caught; 0: the fish got away. */
  fishItemId = FishTeamMember.NO_FISH;
  /** His best score so far. */
  maxScore = 0;

  constructor(readonly team: FishTeam) {
    super();
  }
}

export type MemberRecord = { id: number } & Fields<Omit<FishTeamMember, 'team' | 'flags'>>;

export interface TeamRecord {
  id: number;
  status?: number;
  createTime: number;
  finishTime?: number;
  advancedEndTime?: number;
  playerList: MemberRecord[];
}

/** Up to three who fish together in the contest. */
export class FishTeam extends Updater {
  static readonly MOST = 3;

  id = 0;
  /** 0 while they gather, 1 while they fish. */
  status = 0;
  createTime = 0;
  finishTime = 0;
  playerList: FishTeamMember[] = [];

  /** In place: who can still be joined comes first, and then who has waited longest. */
  static sort(teams: FishTeam[]): FishTeam[] {
    const rank = (team: FishTeam) =>
      [team.isOpenGame(), !team.leader?.online, team.playerNum >= FishTeam.MOST].map(Number);
    return teams.sort((a, b) => {
      const [mine, other] = [rank(a), rank(b)];
      const first = mine.findIndex((value, i) => value !== other[i]);
      return first < 0 ? a.createTime - b.createTime : mine[first] - other[first];
    });
  }

  get playerNum(): number {
    return this.playerList.length;
  }

  get leader(): FishTeamMember | undefined {
    return this.playerList.find(({ leader }) => leader);
  }

  get self(): FishTeamMember | undefined {
    return this.getPlayerById(GameData.profile.id);
  }

  setTeam({ playerList = [], id, status = 0, createTime, finishTime = 0 }: TeamRecord): void {
    Object.assign(this, { id, status, createTime, finishTime });
    this.playerList = playerList.map((record) => {
      const member = this.getPlayerById(record.id) ?? new FishTeamMember(this);
      member.setData({ online: false, leader: false, ready: false, ...record });
      return member;
    });
  }

  isOpenGame(): boolean {
    return this.status === 1;
  }

  isCanJoin(): boolean {
    return !this.isOpenGame() && this.playerNum < FishTeam.MOST;
  }

  /** The leader begins, so that he need not say that he is ready. */
  checkReady(): boolean {
    return this.playerList.every(({ leader, ready }) => leader || ready);
  }

  getPlayerById(id: number): FishTeamMember | undefined {
    return this.playerList.find((member) => member.id === id);
  }

  getPlayList(withSelf = true, withEmpty = true): FishTeamMember[] {
    const free = withEmpty ? Math.max(0, FishTeam.MOST - this.playerNum) : 0;
    const { self } = this;
    return [
      ...this.playerList.filter((member) => withSelf || member !== self),
      ...Array.from({ length: free }, () => new FishTeamMember(this)),
    ];
  }
}

/** Somebody wants the player in his team. */
export class TeamInviteInfo extends Updater {
  teamId = 0;
  inviterName = '';
  inviteTime = 0;
}

/** The newest first, and only the last one of each inviter. */
export function addInvite<Invite extends TeamInviteInfo>(invite: Invite, known: readonly Invite[]): Invite[] {
  const others = known.filter(({ inviterName }) => inviterName !== invite.inviterName);
  return [invite, ...others].sort((a, b) => b.inviteTime - a.inviteTime);
}
