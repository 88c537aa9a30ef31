/*
 * Writes what inn grades and star steps bring as tagged text lines. bonusLines is the shared
 * writer: it takes the totals made by totalOf or the gain that describeGrade works out, while
 * describeStep fills a line of its own for one attribute. A missing template counts as zeros, so
 * the texts still come out.
 */
import type { NodeData } from '@/component/growth/NodeView';
import { GameConfig } from '@/conf/GameConfig';
import type { InnGradeTemplate } from '@/conf/inn/inn';
import { GameResource } from '@/utils/GameResource';

interface Bonuses {
  eatMoneyExtra: number;
  eatExpExtra: number;
  currency: number;
  yaoheCdReduce: number;
}

const GREEN = '#82FF30';

/** What a grade does for the business, as tagged texts in one colour. */
export function bonusLines({ eatMoneyExtra, eatExpExtra, currency, yaoheCdReduce }: Bonuses, color = '#o'): string[] {
  // Called without its owner, so fill must not depend on "this".
  const write = GameResource.fill;
  const values: [pattern: string, value: number | string][] = [
    ['銅錢獲取提升<{0}>{1}%<#n>', eatMoneyExtra],
    ['評價值獲取提升<{0}>{1}%<#n>', eatExpExtra],
    ['單次招財產出增加<{0}>{1}<#n>', GameResource.getLongNumber(currency)],
    ['吆喝次數恢復間隔縮短<{0}>{1}%<#n>', yaoheCdReduce],
  ];
  // The colour goes into {0} and the value into {1}: "#o" and 5 give <#o>5%<#n>.
  return values.map(([pattern, value]) => write(pattern, color, value));
}

/** With what the grades below it have added. Nothing for the first one. */
export const totalOf = (grade: InnGradeTemplate | null): Bonuses => ({
  eatMoneyExtra: grade?.getTotalAdvance('eatMoneyExtra') ?? 0,
  eatExpExtra: grade?.getTotalAdvance('eatExpExtra') ?? 0,
  currency: grade?.currency ?? 0,
  yaoheCdReduce: grade?.getTotalAdvance('yaoheCdReduce') ?? 0,
});

export const mainAttrName = (key: string) => GameConfig.getWarriorMainAttrTemplate(key)?.name ?? '';

/** What a step adds. */
export function describeStep(grade: number, step: number): NodeData {
  const template = GameConfig.getInnStarStepTemplate(grade, step);
  // The step's value description serves as the key by which the attribute's name is looked up.
  const key = template?.getValueDesc() ?? '';
  const line = '全體夥伴 {0}<{1}>+{2}<#n>';
  return {
    title: '升星節點屬性',
    lines: [GameResource.fill(line, mainAttrName(key), GREEN, template?.getValue() ?? 0)],
  };
}

/** What a grade adds to the one below it. */
export function describeGrade(grade: number): NodeData {
  const [template, below] = [GameConfig.getInnGradeTemplate(grade), GameConfig.getInnGradeTemplate(grade - 1)];
  const { wu = 0, currency = 0, eatMoneyExtra = 0, eatExpExtra = 0, yaoheCdReduce = 0 } = template ?? {};
  // A template's currency is already the sum up to its grade, as totalOf also takes it, so the
  // lower grade's is subtracted: 500 over 300 shows 200. The percentages are each grade's own
  // share and stay as they are.
  const gain = { eatMoneyExtra, eatExpExtra, yaoheCdReduce, currency: currency - (below?.currency ?? 0) };
  const all = GameResource.fill('全體夥伴五維<#82FF30>+{0}<#n>', wu - (below?.wu ?? 0));
  return { title: '升星階段屬性', lines: [all, ...bonusLines(gain, GREEN)] };
}
