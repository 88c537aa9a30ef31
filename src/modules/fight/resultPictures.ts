import { AssetsUtil } from '@/media/AssetsUtil';
import { FightFormation, SIDE_ATTACKER } from '@/model/meta/fight/FightFormation';
import type { FightRecord } from '@/model/meta/fight/FightRecord';

const GROUNDS = {
  won: ['win_light', 'win_circle', 'win_img', 'win_text', 'win_bg', 'win_fire'],
  lost: ['lose', 'lose_bg', 'lose_fire'],
};
const PARTS = 'ui/fight/result.json';

/** The attacker's side as it went into the fight: those who have fallen stand on the field no more. */
export function lineupOf({ data }: FightRecord): FightFormation {
  const side = new FightFormation();
  side.setData(data.attacker ?? null, SIDE_ATTACKER);
  return side;
}

/** The figure that stands for that side; 0 without one. */
export function leaderOf(record: FightRecord): number {
  const side = lineupOf(record);
  return (side.getMajorWarrior() ?? side.warriorList[0])?.bodyAssets ?? 0;
}

/** What a victory or a defeat begins with. */
export function resultPictures(outcome: keyof typeof GROUNDS, record: FightRecord): string[] {
  const urls = GROUNDS[outcome].map((name) => AssetsUtil.getUIBgUrl(`fight_result_${name}.png`));
  const getBodyUrl = outcome === 'won' ? AssetsUtil.getWinnerBodyUrl : AssetsUtil.getLoserBodyUrl;
  const leader = leaderOf(record);
  return [PARTS, ...urls, ...(leader ? [getBodyUrl(leader)] : [])];
}
