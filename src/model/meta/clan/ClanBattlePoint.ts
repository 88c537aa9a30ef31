import type { ClanBattlePointTemplate } from '@/conf/clan/clan';
import { GameConfig } from '@/conf/GameConfig';
import type { FightWarriorRecord } from '@/model/meta/fight/FightWarrior';
import { Updater } from '@/model/meta/Updater';
import type { ClanBattleCity } from './ClanBattleCity';

export interface ClanBattlePointRecord {
  clanId: number;
  templateId: number;
  id: number;
  star: number;
  defendName: string;
  defendLevel: number;
  defendFc: number;
  defendAvatar: number;
  defendAssets: number;
  /** Only once the point itself was asked for. */
  defendList?: FightWarriorRecord[];
}

/** A place that one member defends. */
export class ClanBattlePoint extends Updater {
  /** 0 where nobody stands. */
  id = 0;
  /** Those that the other clan has won here. */
  star = 0;
  defendName = '';
  defendLevel = 0;
  defendFc = 0;
  defendAvatar = 0;
  defendAssets = 0;
  defendList: FightWarriorRecord[] = [];

  constructor(
    readonly city: ClanBattleCity,
    readonly templateId: number,
  ) {
    super();
  }

  getTemplate(): ClanBattlePointTemplate | null {
    return GameConfig.getClanBattlePointTemplate(this.templateId);
  }

  isMyClan(): boolean {
    return this.city.isMyClan();
  }

  isMainPoint(): boolean {
    return !!this.getTemplate()?.mainPoint;
  }

  /** It may be attacked: a main point only once the other clan has a star of each that shields it. */
  unLock(): boolean {
    const { city } = this;
    if (!city.isOpen) return false;
    return !this.isMainPoint() || city.pointList.every((point) => point === this || !point.id || point.star > 0);
  }
}
