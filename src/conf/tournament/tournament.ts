import type { AwardItem } from '@/conf/item/AwardItem';
import { PropertyTemplate } from '@/conf/PropertyTemplate';
import { costs, sheet } from '@/conf/Sheet';
import { Template } from '@/conf/Template';
import { ApexPreTargetTemplate } from './ApexPreTargetTemplate';
import { BattlePreAwardTemplate } from './BattlePreAwardTemplate';
import { BattleQualityTemplate } from './BattleQualityTemplate';
import { BattleTargetTemplate } from './BattleTargetTemplate';
import { DragonPreTargetTemplate } from './DragonPreTargetTemplate';
import { DragonWarriorTemplate } from './DragonWarriorTemplate';

/** A way to support a finalist. */
export class SupportTypeTemplate extends Template {
  id = 0;
  consumeItem = costs();
  count = 0;
  winAward: AwardItem[] = [];
  loseAward: AwardItem[] = [];
}

/** A way to support a finalist. */
export class ApexSupportTypeTemplate extends Template {
  id = 0;
  consumeItem = costs();
  count = 0;
  winAward: AwardItem[] = [];
  loseAward: AwardItem[] = [];
}

/** A way to support a finalist. */
export class DragonSupportTypeTemplate extends Template {
  id = 0;
  consumeItem = costs();
  count = 0;
  winAward: AwardItem[] = [];
  loseAward: AwardItem[] = [];
}

/** A bet on the champion. */
export class BattleGuessChampionTemplate extends Template {
  id = 0;
  consumeItem = costs();
  winAward: AwardItem[] = [];
  loseAward: AwardItem[] = [];
}

/** A bet on the champion. */
export class ApexGuessChampionTemplate extends Template {
  id = 0;
  consumeItem = costs();
  winAward: AwardItem[] = [];
  loseAward: AwardItem[] = [];
}

/** A bet on the champion. */
export class DragonGuessChampionTemplate extends Template {
  id = 0;
  consumeItem = costs();
  winAward: AwardItem[] = [];
  loseAward: AwardItem[] = [];
}

/** A tier of the preliminaries. Whoever has once reached it takes its awards. */
export class ApexPreAwardTemplate extends Template {
  id = 0;
  name = '';
  /** The least score of the tier. */
  scoreFloor = 0;
  awardItems: AwardItem[] = [];
}

/** A tier of the preliminaries. Whoever ends there gets its awards. */
export class DragonPreAwardTemplate extends Template {
  id = 0;
  name = '';
  /** The least score of the tier. */
  scoreFloor = 0;
  awardItems: AwardItem[] = [];
}

/** What a round of the finals brings. */
export class ApexFinalAwardTemplate extends Template {
  id = 0;
  winAwardList: AwardItem[] = [];
}

/** What a place in the finals brings, from the last 32 (1) to the champion (6). */
export class BattleRankAwardTemplate extends Template {
  id = 0;
  awardItems: AwardItem[] = [];
}

/** The same in the dragon tournament. */
export class DragonRankAwardTemplate extends BattleRankAwardTemplate {}

/** The same in the apex tournament. */
export class ApexRankAwardTemplate extends BattleRankAwardTemplate {}

/** The combat power that a team asks of applicants. */
export class ApexTeamFcTemplate extends Template {
  id = 0;
  name = '';
  fc = 0;
}

/** A partner in the apex tournament. */
export class ApexWarriorTemplate extends Template {
  id = 0;
  warriorId = 0;
  name = '';
  /** What he costs, in recruiting tokens. */
  cardNum = 0;
}

/** A partner's level in the apex tournament. */
export class ApexWarriorLevelTemplate extends Template {
  id = 0;
  level = 0;
  next = 0;
  consume = 0;
}

/** A partner's star in the apex tournament. */
export class ApexWarriorStarTemplate extends Template {
  templateId = 0;
  star = 0;
  consume = 0;
  awakenStage = 0;
}

/** A partner's talent in the apex tournament. */
export class ApexWarriorTalentTemplate extends Template {
  templateId = 0;
  level = 0;
  consume = 0;
}

/** Equipment in the apex tournament, alike for all. */
export class ApexWarriorEquipTemplate extends Template {
  level = 0;
  /** Of all six pieces. */
  grade = 0;
  consume = 0;
}

/** A partner's weapon in the apex tournament. */
export class ApexWarriorWeaponTemplate extends Template {
  templateId = 0;
  star = 0;
  consume = 0;
}

/** A partner's level in the dragon tournament. */
export class DragonWarriorLevelTemplate extends Template {
  id = 0;
  level = 0;
  next = 0;
  consume = 0;
}

/** A partner's star in the dragon tournament. */
export class DragonWarriorStarTemplate extends Template {
  templateId = 0;
  star = 0;
  consume = 0;
}

/** A partner's talent in the dragon tournament. */
export class DragonWarriorTalentTemplate extends Template {
  templateId = 0;
  level = 0;
  consume = 0;
}

/** Equipment in the dragon tournament, alike for all. */
export class DragonWarriorEquipTemplate extends Template {
  level = 0;
  /** Of all six pieces. */
  grade = 0;
  consume = 0;
}

/** What a partner gains when his level, stars, talent or equipment (`kind` 1 to 4) have grown so far. */
export class DragonWarriorActivateTemplate extends PropertyTemplate {
  id = 0;
  kind = 0;
  need = 0;
  level = 0;
}

/** The same in the apex tournament. */
export class ApexWarriorActivateTemplate extends DragonWarriorActivateTemplate {}

export const tournamentSheets = {
  getApexFinalAwardTemplate: sheet(() => ApexFinalAwardTemplate),
  getApexGuessChampionTemplate: sheet(() => ApexGuessChampionTemplate),
  getApexPreAwardTemplate: sheet(() => ApexPreAwardTemplate),
  getApexPreTargetTemplate: sheet(() => ApexPreTargetTemplate),
  getApexRankAwardTemplate: sheet(() => ApexRankAwardTemplate),
  getApexSupportTypeTemplate: sheet(() => ApexSupportTypeTemplate),
  getApexTeamFcTemplate: sheet(() => ApexTeamFcTemplate),
  getApexWarriorTemplate: sheet(() => ApexWarriorTemplate),
  getApexWarriorActivateTemplate: sheet(() => ApexWarriorActivateTemplate),
  getApexWarriorEquipTemplate: sheet(() => ApexWarriorEquipTemplate, 'level'),
  getApexWarriorLevelTemplate: sheet(() => ApexWarriorLevelTemplate),
  getApexWarriorStarTemplate: sheet(() => ApexWarriorStarTemplate, 'templateId', 'star'),
  getApexWarriorTalentTemplate: sheet(() => ApexWarriorTalentTemplate, 'templateId', 'level'),
  getApexWarriorWeaponTemplate: sheet(() => ApexWarriorWeaponTemplate, 'templateId', 'star'),
  getBattleGuessChampionTemplate: sheet(() => BattleGuessChampionTemplate),
  getBattlePreAwardTemplate: sheet(() => BattlePreAwardTemplate),
  getBattleQualityTemplate: sheet(() => BattleQualityTemplate),
  getBattleRankAwardTemplate: sheet(() => BattleRankAwardTemplate),
  getBattleTargetTemplate: sheet(() => BattleTargetTemplate),
  getDragonGuessChampionTemplate: sheet(() => DragonGuessChampionTemplate),
  getDragonPreAwardTemplate: sheet(() => DragonPreAwardTemplate),
  getDragonPreTargetTemplate: sheet(() => DragonPreTargetTemplate),
  getDragonRankAwardTemplate: sheet(() => DragonRankAwardTemplate),
  getDragonSupportTypeTemplate: sheet(() => DragonSupportTypeTemplate),
  getDragonWarriorTemplate: sheet(() => DragonWarriorTemplate),
  getDragonWarriorActivateTemplate: sheet(() => DragonWarriorActivateTemplate),
  getDragonWarriorEquipTemplate: sheet(() => DragonWarriorEquipTemplate, 'level'),
  getDragonWarriorLevelTemplate: sheet(() => DragonWarriorLevelTemplate),
  getDragonWarriorStarTemplate: sheet(() => DragonWarriorStarTemplate, 'templateId', 'star'),
  getDragonWarriorTalentTemplate: sheet(() => DragonWarriorTalentTemplate, 'templateId', 'level'),
  getSupportTypeTemplate: sheet(() => SupportTypeTemplate),
};
