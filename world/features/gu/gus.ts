import type { GuRecord } from '@/model/meta/gu/Gu';
import { area } from '../../game/area';
import type { Player } from '../../game/Player';
import { needRow, row, rowsOf } from '../../sheets';
import { type Attributes, sumOf, type Warrior } from '../warrior/warriors';

/** The four attributes, by their types, with the fields that hold their rates: in force, and as a wash offers them. */
export const ATTRIBUTES = [
  { type: 1, key: 'att', rate: 'attRate', offer: 'washAttRate' },
  { type: 2, key: 'phyDef', rate: 'phyDefRate', offer: 'washPhyDefRate' },
  { type: 3, key: 'magDef', rate: 'magDefRate', offer: 'washMagDefRate' },
  { type: 4, key: 'hp', rate: 'hpRate', offer: 'washHpRate' },
] as const;

const LEAST_RATE = 20;

const gusOf = area('gus', () => ({}) as Record<number, GuRecord>);

export const ownGus = (player: Player): GuRecord[] => Object.values(gusOf(player));

export const guOf = (player: Player, id: number): GuRecord => gusOf(player)[id] ?? player.refuse('靈蠱尚未啟動');

export function addGu(player: Player, id: number, growth: Partial<GuRecord> = {}): GuRecord {
  const gu: GuRecord = {
    templateId: id,
    activated: true,
    star: needRow('gu', id).initStar!,
    mutate: false,
    talentLevel: 1,
    linkWarriorInfo: {},
    lockAttr: [],
    talentAttrs: {},
    attRate: LEAST_RATE,
    phyDefRate: LEAST_RATE,
    magDefRate: LEAST_RATE,
    hpRate: LEAST_RATE,
    washAttRate: 0,
    washPhyDefRate: 0,
    washMagDefRate: 0,
    washHpRate: 0,
    ...growth,
  };
  gusOf(player)[id] = gu;
  return gu;
}

const kindOf = ({ mutate }: GuRecord) => (mutate ? 2 : 1);

export const talentOf = (gu: GuRecord, level = gu.talentLevel) => row('guTalent', gu.templateId, level, kindOf(gu));

/** Where the orange band begins. */
export function orangeFrom(gu: GuRecord): number {
  const { color } = needRow('gu', gu.templateId);
  const bands = rowsOf('guWash').filter(
    (band) => band.color === color && band.type === kindOf(gu) && band.level === gu.talentLevel,
  );
  return Math.max(...bands.map(({ section }) => section!.floor));
}

export const isAllOrange = (gu: GuRecord) => ATTRIBUTES.every(({ rate }) => gu[rate] >= orangeFrom(gu));

/** What washing has reached at this talent. */
const washedOf = (gu: GuRecord): Attributes =>
  Object.fromEntries(
    ATTRIBUTES.map(({ key, rate }) => [key, Math.floor(((talentOf(gu)?.[key] ?? 0) * gu[rate]) / 100)]),
  );

/** All that washing has ever reached, as the next talent keeps it. */
export const reachedBy = (gu: GuRecord): Attributes => {
  const washed = washedOf(gu);
  return Object.fromEntries(ATTRIBUTES.map(({ key }) => [key, washed[key] + (gu.talentAttrs[key] ?? 0)]));
};

/** What it adds to each hero whom it serves. */
export const worthOf = (gu: GuRecord): Attributes => sumOf([needRow('guStar', gu.templateId, gu.star), reachedBy(gu)]);

export const servantsOf = (player: Player, { templateId }: Warrior) =>
  ownGus(player).filter(({ linkWarriorInfo }) => linkWarriorInfo[templateId]);

/** The reached row of what all stars give together. */
export function totalBonus(player: Player): object | undefined {
  const stars = ownGus(player).reduce((sum, { star }) => sum + star, 0);
  return rowsOf('guTotalStar').findLast(({ star = 0 }) => star <= stars);
}
