import { GameData } from '@/model/meta/GameData';
import { GameResource } from '@/utils/GameResource';
import { popup, registerScreens } from '@/view';
import { DragonMatchCmd, DragonMatchResultCmd } from '../../../commands';
import { MatchResultView, type MatchSide } from '../../match/MatchResultView';
import { MatchView } from '../../match/MatchView';
import { DragonMatchResultViewMediator } from '../DragonMatchResultViewMediator';
import { DragonMatchViewMediator } from '../DragonMatchViewMediator';

const { dragonData, profile } = GameData;

function describeSide(name: string, score: number, fc: number, bodies: number[]): MatchSide {
  const tier = dragonData.getPreScoreTemplate(score).name;
  const line = GameResource.getResource('<#o>{0}<#n>　戰力：{1}', tier, GameResource.getFcNumber(fc));
  return { name, line, bodies };
}

function createMatchResult(): MatchResultView {
  const placed = dragonData.recruitedList.filter(({ pos }) => pos >= 0).sort((a, b) => b.getFc() - a.getFc());
  const power = placed.reduce((sum, partner) => sum + partner.getFc(), 0);
  const bodies = placed.map((partner) => partner.getBodyAssets());
  const target = dragonData.targetInfo!;
  return new MatchResultView(
    describeSide(profile.name, dragonData.myInfo.score, power, bodies),
    describeSide(target.name, target.score, target.fc, target.bodies),
  );
}

registerScreens([
  popup(DragonMatchCmd, DragonMatchViewMediator, () => new MatchView()),
  popup(DragonMatchResultCmd, DragonMatchResultViewMediator, createMatchResult),
]);
