import type { SkillTemplate } from '@/conf/fight/SkillTemplate';
import { GameConfig } from '@/conf/GameConfig';
import type { YamaBossTemplate, YamaTemplate } from '@/conf/trial/trial';
import { GameData } from '@/model/meta/GameData';
import { Updater } from '@/model/meta/Updater';
import { DateUtil } from '@/utils/DateUtil';
import { YamaTier, type YamaTierRecord } from './YamaTier';

/** Guards with less than this share of the player's power are beaten several at a time. */
const WEAK = 0.5;

export interface YamaBossRecord {
  bossStage: number;
  bossMaxHurt: number;
  yamaBossReceiveId: number[];
}

export interface YamaRecord extends YamaBossRecord {
  yamaTier: number;
  yamaStage: number;
  lastTier: number;
  yamaOwnerTime: number;
  dailyAwardReceiveTime: number;
  /** The tiers of the player's segment, from the top down. It comes when he looks at the tree. */
  yamaList?: YamaTierRecord[];
}

/** A tier of the player's has changed hands. */
export interface YamaOwnerRecord {
  time: number;
  tier: number;
  /** The other one; empty when there was nobody, or when the player's time was up. */
  name: string;
  /** The player has got the tier. */
  won: boolean;
}

/** The sacred tree: how high the player has climbed, who holds its tiers, and the boss at the week's end. */
export class YamaTierData extends Updater {
  /** The highest tier that the player has passed. */
  yamaTier = 0;
  /** His segment. */
  yamaStage = 1;
  /** The tier that today's award goes by. */
  lastTier = 1;
  yamaList: YamaTier[] = [];
  /** How long he has held tiers today, as the server has last told it. What he holds now isn't in it. */
  yamaOwnerTime = 0;
  dailyAwardReceiveTime = 0;
  recordList: YamaOwnerRecord[] = [];
  /** After a victory he wants to fight on. */
  autoAttack = false;

  bossStage = 1;
  /** The best of his fights against the boss; 0 before the first. */
  bossMaxHurt = 0;
  /** The `power` of the damage awards that he has taken. */
  yamaBossReceiveId: number[] = [];

  override setData({
    yamaTier = 0,
    yamaStage = 1,
    lastTier = 1,
    yamaOwnerTime = 0,
    dailyAwardReceiveTime = 0,
    yamaList,
    ...boss
  }: YamaRecord): void {
    Object.assign(this, { yamaTier, yamaStage, lastTier, yamaOwnerTime, dailyAwardReceiveTime });
    this.setBoss(boss);
    if (!yamaList) return;
    // Whoever shows a tier goes on with the same one.
    const known = this.yamaMap;
    this.yamaList = yamaList.map((record) => {
      const tier = known[record.tier] ?? new YamaTier();
      tier.change(record);
      return tier;
    });
  }

  setBoss({ bossStage = 1, bossMaxHurt = 0, yamaBossReceiveId = [] }: YamaBossRecord): void {
    Object.assign(this, { bossStage, bossMaxHurt, yamaBossReceiveId });
  }

  /** By their numbers. */
  get yamaMap(): Record<number, YamaTier | undefined> {
    return Object.fromEntries(this.yamaList.map((tier) => [tier.tier, tier]));
  }

  /** The tier that the player holds. */
  get myYama(): YamaTier | null {
    return this.yamaList.find(({ ownerId }) => ownerId === GameData.profile.id) ?? null;
  }

  /** How much longer he may hold tiers today. */
  get restOwnerTime(): number {
    const { myYama } = this;
    return myYama ? myYama.allowance - myYama.heldTime : Math.max(0, YamaTier.dayLimit - this.yamaOwnerTime);
  }

  /** Whoever has become the owner of a tier today has got what it pays a day. */
  isPaidToday(tier: number): boolean {
    return this.recordList.some((record) => record.won && record.tier === tier && DateUtil.isToday(record.time));
  }

  /** It may lie in the next segment. Null at the top of the tree. */
  getNextYamaTemplate(): YamaTemplate | null {
    return GameConfig.getYamaTemplate(this.yamaTier + 1);
  }

  /** The next two guards are no match for the player. */
  canAllAttack(): boolean {
    const { yamaTier, yamaMap } = this;
    const isWeak = (tier?: YamaTier) => !!tier && tier.pointFc < GameData.profile.fc * WEAK;
    return isWeak(yamaMap[yamaTier + 1]) && isWeak(yamaMap[yamaTier + 2]);
  }

  getYamaBossTemplate(): YamaBossTemplate | null {
    return GameConfig.getYamaBossTemplate(this.bossStage);
  }

  getSkillList(): SkillTemplate[] {
    return (this.getYamaBossTemplate()?.skills ?? []).flatMap((id) => GameConfig.getSkillTemplate(id) ?? []);
  }
}
