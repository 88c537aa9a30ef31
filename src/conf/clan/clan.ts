import type { SkillTemplate } from '@/conf/fight/SkillTemplate';
import { GameConfig } from '@/conf/GameConfig';
import type { AwardItem } from '@/conf/item/AwardItem';
import { ColorTemplate } from '@/conf/item/ColorTemplate';
import { PropertyConstants } from '@/conf/PropertyConstants';
import { PropertyTemplate } from '@/conf/PropertyTemplate';
import { cost, costs, sheet } from '@/conf/Sheet';
import { Template } from '@/conf/Template';
import { ClanDonateScoreTemplate } from './ClanDonateScoreTemplate';
import { ClanForestPointTemplate } from './ClanForestPointTemplate';
import { ClanForestScoreTemplate } from './ClanForestScoreTemplate';

/** A clan's level. */
export class ClanTemplate extends Template {
  level = 0;
  member = 0;
  exp = 0;
  elder = 0;
  elite = 0;
  skillLevel = 0;
  donateLevel = 0;
}

/** A clan's sign. */
export class ClanBadgeTemplate extends Template {
  id = 0;
  defaultSelected = false;
}

/** A thing to manage. */
export class ClanManageTemplate extends Template {
  id = 0;
  name = '';
  /** The lowest position that may. */
  posReq = 0;
}

/** A position: 1 member to 4 leader. */
export class ClanPosTemplate extends Template {
  id = 0;
  name = '';
  posReq = 0;
  color = 0;

  getColorTemplate(): ColorTemplate | null {
    return GameConfig.getColorTemplate(this.color);
  }
}

/** A line of the clan's log. */
export class ClanRecordTemplate extends Template {
  id = 0;
  /** With [data1], [data2], [data3]. */
  content = '';
}

/** A step of the clan's skills. */
export class ClanSkillTemplate extends Template {
  id = 0;
  pos = 0;
  level = 0;
  type = '';
  target = 0;
  consume = costs();
  next = 0;

  getNextTemplate(): ClanSkillTemplate | null {
    return GameConfig.getClanSkillTemplate(this.next);
  }

  getPreTemplate(): ClanSkillTemplate | null {
    return GameConfig.getGroup('clanSkill', 'next', this.id)[0] ?? null;
  }

  getPropertyDesc(): string {
    return `${PropertyConstants.getTitle(this.type)} +${PropertyConstants.getFormatValue(this.type, this.target)}`;
  }
}

/** A kind of donation. */
export class ClanDonateTemplate extends Template {
  id = 0;
  name = '';
  consume = cost();
  awards: AwardItem[] = [];
  score = 0;

  getScore(): number {
    return this.score;
  }

  getDonateFlag(): number {
    return 1 << this.id;
  }
}

/** A card of the clan's lottery. */
export class ClanLotteryTemplate extends Template {
  id = 0;
  awardItem: AwardItem | null = null;
  /** 2: the grand prize. */
  poolType = 0;
}

/** The beast that a clan's members fight. */
export class ClanBossTemplate extends Template {
  id = 0;
  /** A clan's `clanBossLevel` says which one it meets. */
  level = 0;
  name = '';
  desc = '';
  /** Who does best against him. */
  recommend = '';
  skills: number[] = [];
  /** Of each challenge. */
  awards: AwardItem[] = [];

  getSkills(): SkillTemplate[] {
    return this.skills.flatMap((id) => GameConfig.getSkillTemplate(id) ?? []);
  }
}

/** What a member's damage to the boss brings. */
export class ClanTotalAttAwardTemplate extends Template {
  id = 0;
  totalAtt = 0;
  awards: AwardItem[] = [];
}

/** What a clan's rank brings. */
export class ClanRankAwardTemplate extends Template {
  id = 0;
  rankStart = 0;
  rankEnd = 0;
  awards: AwardItem[] = [];
}

/** A place to attack in clan battles. */
export class ClanBattlePointTemplate extends Template {
  id = 0;
  cityId = 0;
  /** The heart of its city, which the others shield. */
  mainPoint = false;
  starNum = 0;
  assistStar = 0;
}

/** What a rank in clan battles brings: `Items` to each member, `Exp` to the clan. */
export class ClanBattleRankTemplate extends Template {
  id = 0;
  floorRank = 0;
  /** Below 0: all who follow. */
  ceilRank = 0;
  awardItems: AwardItem[] = [];
  awardExp: AwardItem[] = [];
  seasonItems: AwardItem[] = [];
  seasonExp: AwardItem[] = [];

  static getTemplateByRank(rank: number): ClanBattleRankTemplate | null {
    const tiers = GameConfig.getSheetList('clanBattleRank', 'id');
    return tiers.find(({ floorRank, ceilRank }) => rank >= floorRank && (ceilRank < 0 || rank <= ceilRank)) ?? null;
  }
}

/** A forest that a clan opens. */
export class ClanForestTemplate extends Template {
  id = 0;
  /** The clan's level that it needs. */
  clanLevel = 0;
  /** The beast that its boss gives. */
  guard = 0;
  /** What opening it costs. */
  openCommon = cost();
}

/** What a span of places in a forest brings. */
export class ClanForestRankTemplate extends Template {
  id = 0;
  /** The best place of the span, and the worst. */
  ceil = 0;
  floor = 0;
  awards: AwardItem[] = [];
}

/** A beast that guards a clan. */
export class ClanGuardTemplate extends Template {
  id = 0;
  name = '';
  color = 0;
  initStar = 0;
  assets = 0;
  /** Where copies of it come from, as with items. */
  path: string[] = [];

  getHexColor(): string {
    return ColorTemplate.getHexColor(this.color);
  }
}

/** A level of a beast. */
export class ClanGuardLevelTemplate extends PropertyTemplate {
  id = 0;
  level = 0;
  exp = 0;
}

/** A star of beasts of one quality. */
export class ClanGuardStarTemplate extends Template {
  color = 0;
  star = 0;
  /** Copies of its own kind that the next star takes. */
  consumeSelfNum = 0;
  /** By which the star multiplies what the level gives. */
  factor = 1;
}

export const clanSheets = {
  getClanTemplate: sheet(() => ClanTemplate, 'level'),
  getClanBadgeTemplate: sheet(() => ClanBadgeTemplate),
  getClanBattlePointTemplate: sheet(() => ClanBattlePointTemplate),
  getClanBattleRankTemplate: sheet(() => ClanBattleRankTemplate),
  getClanBossTemplate: sheet(() => ClanBossTemplate, 'level'),
  getClanDonateTemplate: sheet(() => ClanDonateTemplate),
  getClanDonateScoreTemplate: sheet(() => ClanDonateScoreTemplate, 'level', 'awardLevel'),
  getClanForestTemplate: sheet(() => ClanForestTemplate),
  getClanForestPointTemplate: sheet(() => ClanForestPointTemplate),
  getClanForestRankTemplate: sheet(() => ClanForestRankTemplate),
  getClanForestScoreTemplate: sheet(() => ClanForestScoreTemplate),
  getClanGuardTemplate: sheet(() => ClanGuardTemplate),
  getClanGuardLevelTemplate: sheet(() => ClanGuardLevelTemplate, 'id', 'level'),
  getClanGuardStarTemplate: sheet(() => ClanGuardStarTemplate, 'color', 'star'),
  getClanLotteryTemplate: sheet(() => ClanLotteryTemplate),
  getClanManageTemplate: sheet(() => ClanManageTemplate),
  getClanPosTemplate: sheet(() => ClanPosTemplate),
  getClanRankAwardTemplate: sheet(() => ClanRankAwardTemplate),
  getClanRecordTemplate: sheet(() => ClanRecordTemplate),
  getClanSkillTemplate: sheet(() => ClanSkillTemplate),
  getClanTotalAttAwardTemplate: sheet(() => ClanTotalAttAwardTemplate),
};
