import type { SkillTemplate } from '@/conf/fight/SkillTemplate';
import { GameConfig } from '@/conf/GameConfig';
import type { AwardItem } from '@/conf/item/AwardItem';
import type { PvePointTemplate } from '@/conf/pve/pve';
import { cost, sheet } from '@/conf/Sheet';
import { Template } from '@/conf/Template';
import { DateUtil } from '@/utils/DateUtil';
import { ArenaRankAwardTemplate } from './ArenaRankAwardTemplate';
import { SwordTrainTemplate } from './SwordTrainTemplate';
import { TeamPointTemplate } from './TeamPointTemplate';
import { XuyuMirageAwardTemplate } from './XuyuMirageAwardTemplate';
import { YamaBossAwardTemplate } from './YamaBossAwardTemplate';
import { YamaHurtAwardTemplate } from './YamaHurtAwardTemplate';

/** One of the five guards of a tier. */
export class ElementPointTemplate extends Template {
  id = 0;
  tier = 0;
  name = '';
  /** The point of a scene that says who fights beside him. */
  point = 0;
  characterId = 0;
  skill = 0;

  getSkillTemplate(): SkillTemplate | null {
    return GameConfig.getSkillTemplate(this.skill);
  }

  getPvePointTemplate(): PvePointTemplate | null {
    return GameConfig.getPvePointTemplate(this.point);
  }
}

/** A tier of the elements. Its id is its number. */
export class ElementTierTemplate extends Template {
  id = 0;
  /** What each guard who falls adds, in percent. */
  buff: { weight: number }[] = [];
  bigAward = false;
  passAwardItems: AwardItem[] = [];
  /** For everybody, once anybody has passed it. */
  allAwardItems: AwardItem[] = [];
}

/** A kind of sword training. */
export class SwordTrainTypeTemplate extends Template {
  id = 0;
  name = '';
  /** Counts the day's tries. */
  cd = 0;
}

/** A trial tower. */
export class TowerTemplate extends Template {
  id = 0;
  name = '';
  firstPoint = 0;
}

/** A floor of a trial tower. */
export class TowerPointTemplate extends Template {
  /** Of a floor, seen from the player. */
  static readonly AHEAD = 0;
  static readonly PASSED = 1;
  static readonly NEXT = 2;

  id = 0;
  tower = 0;
  floor = 0;
  /** The id of the level that it belongs to. */
  level = 0;
  award: AwardItem[] = [];
  boss = false;
  nextPoint = 0;
  pointId = 0;
  keyword = '';

  getKeywordStr(): string {
    return this.keyword;
  }

  /** The number of its level. */
  getTowerLevel(): number {
    return GameConfig.getPointLevelTemplate(this.level)?.level ?? 0;
  }

  getPvePointTemplate(): PvePointTemplate | null {
    return GameConfig.getPvePointTemplate(this.pointId);
  }
}

/** What having passed a floor brings once. */
export class TowerPointAwardTemplate extends Template {
  id = 0;
  tower = 0;
  point = 0;
  award: AwardItem[] = [];
}

/** A floor of the gu tower. */
export class GuTowerTemplate extends Template {
  id = 0;
  /** The number that it shows. */
  floor = 0;
  levelLimit = 0;

  getGuTowerPointListByFloor(): GuTowerPointTemplate[] {
    return GameConfig.getGroup('guTowerPoint', 'floor', this.id);
  }

  getGuTowerPointAwardListByFloor(): GuTowerPointAwardTemplate[] {
    return GameConfig.getGroup('guTowerPointAward', 'floor', this.id);
  }
}

/** A fight of the gu tower. */
export class GuTowerPointTemplate extends Template {
  id = 0;
  floor = 0;
  num = 0;
  awards: AwardItem[] = [];
  nextId = 0;
  /** The point of a scene that says who is fought. */
  pointId = 0;
  keyword = '';
  /** The cells where warriors may stand. */
  formationPositionList: number[] = [];
  starDesc: string[] = [];

  getKeywordStr(): string {
    return this.keyword;
  }

  getPvePointTemplate(): PvePointTemplate | null {
    return GameConfig.getPvePointTemplate(this.pointId);
  }
}

/** What a number of stars brings. */
export class GuTowerPointAwardTemplate extends Template {
  id = 0;
  floor = 0;
  starNum = 0;
  awards: AwardItem[] = [];
}

/** A rank to reach in the arena. */
export class ArenaRankTargetTemplate extends Template {
  id = 0;
  /** 1 arena, 2 area arena. */
  type = 0;
  /** The worst rank that counts; -1: any. */
  ceilRank = 0;
  awards: AwardItem[] = [];

  isReachedBy(rank: number): boolean {
    return this.ceilRank < 0 || rank <= this.ceilRank;
  }
}

/** A tier of the two arenas. */
export class ArenaRankLevelTemplate extends Template {
  level = 0;
  name = '';
  color = 0;
}

/** A stretch of the mirage. */
export class XuyuMirageTemplate extends Template {
  id = 0;
  stage = 0;
  grade = 0;
  level = 0;
  nextId = 0;
  /** Who waits there, a row of "pvePoint". */
  pointId = 0;
  awards: AwardItem[] = [];
  /** It leaves a box, which the player opens. */
  manualReceive = false;

  getPvePointTemplate(): PvePointTemplate | null {
    return GameConfig.getPvePointTemplate(this.pointId);
  }
}

/** Somebody who waits in the mirage: a merchant (1), or who sells a recovery (2) or a revival (3). */
export class XuyuMirageEventTemplate extends Template {
  id = 0;
  type = 0;
  dialogueId = 0;
  consume = cost();
  /** Of a recovery, in percent. */
  awardParam = 0;
  shopIds: number[] = [];
}

/** Goods of a trader in the mirage. */
export class XuyuMirageEventShopItemTemplate extends Template {
  id = 0;
  awardItem: AwardItem | null = null;
  consume = cost();
}

/** A tier of the sacred tree. */
export class YamaTemplate extends Template {
  tier = 0;
  /** The segment of the tree that it belongs to. */
  stage = 0;
  /** Its guard, a row of "pvePoint". */
  pointId = 0;
  pointAwards: AwardItem[] = [];
  /** Each day for those who have come no higher. */
  dailyAwards: AwardItem[] = [];

  getPvePointTemplate(): PvePointTemplate | null {
    return GameConfig.getPvePointTemplate(this.pointId);
  }
}

/** Whom everybody fights under the sacred tree at the week's end. */
export class YamaBossTemplate extends Template {
  stage = 0;
  pointId = 0;
  /** The rank list of the damage to him. */
  rankType = 0;
  skills: number[] = [];
}

/** Fights for three players against one family of monsters. */
export class TeamPointGroupTemplate extends Template {
  id = 0;
  name = '';
  /** The weekdays on which it opens: 1 for Monday, 7 for Sunday. */
  openDay: number[] = [];

  checkOpen(): boolean {
    const now = DateUtil.now();
    return this.openDay.includes(1 + DateUtil.getOffsetOfTowDate(DateUtil.getWeekZeroOffset(now, 0), now));
  }
}

export const trialSheets = {
  getArenaRankAwardTemplate: sheet(() => ArenaRankAwardTemplate),
  getArenaRankLevelTemplate: sheet(() => ArenaRankLevelTemplate, 'level'),
  getArenaRankTargetTemplate: sheet(() => ArenaRankTargetTemplate),
  getElementPointTemplate: sheet(() => ElementPointTemplate),
  getElementTierTemplate: sheet(() => ElementTierTemplate),
  getGuTowerTemplate: sheet(() => GuTowerTemplate),
  getGuTowerPointTemplate: sheet(() => GuTowerPointTemplate),
  getGuTowerPointAwardTemplate: sheet(() => GuTowerPointAwardTemplate),
  getSwordTrainTemplate: sheet(() => SwordTrainTemplate),
  getSwordTrainTypeTemplate: sheet(() => SwordTrainTypeTemplate),
  getTeamPointTemplate: sheet(() => TeamPointTemplate),
  getTeamPointGroupTemplate: sheet(() => TeamPointGroupTemplate),
  getTowerTemplate: sheet(() => TowerTemplate),
  getTowerPointTemplate: sheet(() => TowerPointTemplate),
  getTowerPointAwardTemplate: sheet(() => TowerPointAwardTemplate),
  getXuyuMirageTemplate: sheet(() => XuyuMirageTemplate),
  getXuyuMirageAwardTemplate: sheet(() => XuyuMirageAwardTemplate),
  getXuyuMirageEventTemplate: sheet(() => XuyuMirageEventTemplate),
  getXuyuMirageEventShopItemTemplate: sheet(() => XuyuMirageEventShopItemTemplate),
  getYamaTemplate: sheet(() => YamaTemplate, 'tier'),
  getYamaBossTemplate: sheet(() => YamaBossTemplate, 'stage'),
  getYamaBossAwardTemplate: sheet(() => YamaBossAwardTemplate),
  getYamaHurtAwardTemplate: sheet(() => YamaHurtAwardTemplate),
};
