import type { PartnerData } from '@/model/meta/tournament/PartnerData';
import { GameResource } from '@/utils/GameResource';
import { MatchResultView } from './MatchResultView';

/** Those who are placed against the opponent who was found. `name`: whom they fight for. */
export function createMatchResult(data: PartnerData, name: string): MatchResultView {
  const describeSide = (name: string, score: number, fc: number, bodies: number[]) => {
    const tier = data.getPreScoreTemplate(score).name;
    const line = GameResource.fill('<#o>{0}<#n>　戰力：{1}', tier, GameResource.getLongNumber(fc));
    return { name, line, bodies };
  };
  const placed = data.recruitedList.filter(({ pos }) => pos >= 0).sort((a, b) => b.getFc() - a.getFc());
  const power = placed.reduce((sum, partner) => sum + partner.getFc(), 0);
  const bodies = placed.map((partner) => partner.getBodyAssets());
  const target = data.targetInfo!;
  return new MatchResultView(
    describeSide(name, data.myInfo.score, power, bodies),
    describeSide(target.name, target.score, target.fc, target.bodies),
  );
}
