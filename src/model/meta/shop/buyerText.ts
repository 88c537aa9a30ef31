import { GameConfig } from '@/conf/GameConfig';
import { MazeRatioTemplate } from '@/conf/maze/MazeRatioTemplate';
import type { ShopItemTemplate } from '@/conf/shop/shop';
import { GameData } from '@/model/meta/GameData';
import { GameResource } from '@/utils/GameResource';

const { fill, NEWLINE } = GameResource;

/** The kind of requirement that a shop tells of, and its words. The card breaks the line in them; a tip doesn't. */
type Requirement = [kind: number, tell: (...params: number[]) => string];

const star: Requirement = [
  101,
  (formId, stars) => {
    const form = GameConfig.getWarriorFormTemplate(formId);
    return form ? fill('{0}{1}星{2}可購買', form.name, stars, NEWLINE) : '';
  },
];

const clanLevel: Requirement = [
  401,
  (level) => {
    if (level === 1) return fill('加入仙盟{0}可購買', NEWLINE);
    return level > 1 ? fill('仙盟{0}級{1}可購買', level, NEWLINE) : '';
  },
];

const maze: Requirement = [
  1401,
  (mazeId) => {
    const known = GameData.mazeData.mazeMap[mazeId];
    if (!known) return '';
    const { templateId } = known;
    const hardest = GameConfig.getMazeRatioTemplate(templateId, MazeRatioTemplate.getMazeRatioMax(templateId));
    const name = (hardest?.name ?? '') + (GameConfig.getMazeTemplate(templateId)?.name ?? '');
    return fill('通關{0}{1}可購買', name, NEWLINE);
  },
];

const treeTier: Requirement = [201, (tier) => (tier > 0 ? fill('通關神樹{0}{1}層可購買', tier, NEWLINE) : '')];

/** By the shop's type. */
const requirements: Record<number, Requirement> = {
  101: star,
  401: clanLevel,
  402: clanLevel,
  1101: star,
  1401: maze,
  1701: treeTier,
  1702: treeTier,
};

/** What a buyer must have reached; empty where the shop has no words for it. */
export function buyerText({ type, limitReq }: ShopItemTemplate): string {
  const [kind, tell] = requirements[type] ?? [];
  const entry = limitReq.findLast((one) => one.type === kind);
  return entry && tell ? tell(...entry.params.map(Number)) : '';
}
