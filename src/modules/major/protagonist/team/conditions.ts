import { GameConfig } from '@/conf/GameConfig';
import { GameData } from '@/model/meta/GameData';
import { heldOf, type TeamSkill, type TeamSkillGroup } from '@/model/meta/warrior/TeamSkill';
import { GameResource } from '@/utils/GameResource';

/** One thing that the next level of a team skill asks. */
export interface TeamSkillCondition {
  str: string;
  isEnough: boolean;
  /** What the player hears when he tries without it. */
  notEnoughStr: string;
  /** The item whose sources would help. */
  itemId?: number;
}

const { fill } = GameResource;
const fraction = (has: number, needs: number) => fill('({0}/{1})', GameResource.getLongNumber(has), needs);

function questText(dramaId: number): string {
  const quest = GameConfig.getQuestsTemplate(GameConfig.getDramaTemplate(dramaId)?.quests ?? 0);
  return fill('需完成任務[{0}]', quest?.name ?? '');
}

const costText = ({ id, num }: { id: number; num: number }) =>
  fill('需要{0}', GameConfig.getItemTemplate(id)?.name ?? '') + fraction(heldOf(id), num);

/** The first thing that keeps a skill locked, as its banner tells it. */
export function getLimitConditionText(skill: TeamSkill): string {
  const { warriorData, dramaData } = GameData;
  const { majorStarLimit, warriorStarLimit, dramaLimit, consume } =
    skill.getNextLevelTemplate() ?? skill.getTeamSkillTemplate();
  const major = warriorData.getMajorWarrior();
  const star = major.getMaxStarInForms();
  if (star < majorStarLimit)
    return fill('{0}星級不足', major.getInitFormTemplate().name) + fraction(star, majorStarLimit);

  const partners = skill.groupList.flatMap(({ warriorList }) => warriorList.map((id) => warriorData.getWarrior(id)));
  const hasPartner = partners.some(
    (one) => one?.recruited && one !== major && one.getMaxStarInForms() >= warriorStarLimit,
  );
  if (!hasPartner) return '合擊技夥伴未招募或星級未達標';
  if (dramaLimit > 0 && !dramaData.finished[dramaLimit]) return questText(dramaLimit);
  const [cost] = consume;
  return cost && heldOf(cost.id) < cost.num ? costText(cost) : '可解鎖';
}

/** All that the next level asks of one group. */
export function getLimitConditionList(skill: TeamSkill, { warriorList }: TeamSkillGroup): TeamSkillCondition[] {
  const next = skill.getNextLevelTemplate();
  if (!next) return [];
  const conditions = warriorList.map((id) => starCondition(id, next.majorStarLimit, next.warriorStarLimit));
  if (next.dramaLimit > 0) {
    const str = questText(next.dramaLimit);
    conditions.push({ str, isEnough: !!GameData.dramaData.finished[next.dramaLimit], notEnoughStr: str });
  }
  if (skill.needExp) {
    conditions.push({
      str: `熟練度${fraction(skill.exp, skill.needExp)}`,
      isEnough: skill.exp >= skill.needExp,
      notEnoughStr: '熟練度不足，組合上陣並獲勝可獲取',
    });
  }
  for (const cost of next.consume) {
    conditions.push({
      str: costText(cost),
      isEnough: heldOf(cost.id) >= cost.num,
      notEnoughStr: '道具不足',
      itemId: cost.id,
    });
  }
  return conditions;
}

function starCondition(templateId: number, majorLimit: number, partnerLimit: number): TeamSkillCondition {
  const warrior = GameData.warriorData.getWarrior(templateId)!;
  const { name } = warrior.template;
  const [star, limit] = [warrior.getMaxStarInForms(), warrior.isMajor() ? majorLimit : partnerLimit];
  if (!warrior.recruited) return { str: `${name}${limit}星(未招募)`, isEnough: false, notEnoughStr: `尚未招募${name}` };
  return {
    str: `${name}星級${fraction(star, limit)}`,
    isEnough: star >= limit,
    notEnoughStr: fill('{0}星級不足', name),
  };
}
