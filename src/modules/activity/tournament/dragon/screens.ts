import { GameData } from '@/model/meta/GameData';
import { GameResource } from '@/utils/GameResource';
import { popup, registerScreens } from '@/view';
import {
  DragonBattleCmd,
  DragonFormationCmd,
  DragonMatchCmd,
  DragonMatchResultCmd,
  DragonQuestsCmd,
  DragonRecordCmd,
  DragonRecruitCmd,
  DragonScoreRankCmd,
  DragonSupportCmd,
  DragonSupportRankCmd,
  DragonWarriorPreviewCmd,
  DragonWorshipCmd,
} from '../../commands';
import { MatchResultView, type MatchSide } from '../match/MatchResultView';
import { MatchView } from '../match/MatchView';
import { PartnerFormationView } from '../partner/PartnerFormationView';
import { PartnerPreviewView } from '../partner/PartnerPreviewView';
import { PartnerRecruitView } from '../partner/PartnerRecruitView';
import { DragonBattleView } from './DragonBattleView';
import { DragonBattleViewMediator } from './DragonBattleViewMediator';
import { DragonFormationViewMediator } from './DragonFormationViewMediator';
import { DragonMatchResultViewMediator } from './DragonMatchResultViewMediator';
import { DragonMatchViewMediator } from './DragonMatchViewMediator';
import { DragonQuestsView } from './DragonQuestsView';
import { DragonQuestsViewMediator } from './DragonQuestsViewMediator';
import { DragonRecordView } from './DragonRecordView';
import { DragonRecordViewMediator } from './DragonRecordViewMediator';
import { DragonRecruitViewMediator } from './DragonRecruitViewMediator';
import { DragonScoreRankView } from './DragonScoreRankView';
import { DragonScoreRankViewMediator } from './DragonScoreRankViewMediator';
import { DragonSupportRankView } from './DragonSupportRankView';
import { DragonSupportRankViewMediator } from './DragonSupportRankViewMediator';
import { DragonSupportView } from './DragonSupportView';
import { DragonSupportViewMediator } from './DragonSupportViewMediator';
import { DragonWarriorPreviewViewMediator } from './DragonWarriorPreviewViewMediator';
import { DragonWorshipView } from './DragonWorshipView';
import { DragonWorshipViewMediator } from './DragonWorshipViewMediator';

const { dragonData, profile } = GameData;

function describeSide(name: string, score: number, fc: number, bodies: number[]): MatchSide {
  const tier = dragonData.getDragonPreScoreTemplate(score).name;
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
  popup(DragonBattleCmd, DragonBattleViewMediator, () => new DragonBattleView()),
  popup(DragonFormationCmd, DragonFormationViewMediator, () => new PartnerFormationView(dragonData)),
  popup(DragonMatchCmd, DragonMatchViewMediator, () => new MatchView()),
  popup(DragonMatchResultCmd, DragonMatchResultViewMediator, createMatchResult),
  popup(DragonQuestsCmd, DragonQuestsViewMediator, () => new DragonQuestsView(true)),
  popup(DragonRecordCmd, DragonRecordViewMediator, () => new DragonRecordView(true)),
  popup(DragonRecruitCmd, DragonRecruitViewMediator, () => new PartnerRecruitView(dragonData)),
  popup(DragonScoreRankCmd, DragonScoreRankViewMediator, () => new DragonScoreRankView(true)),
  popup(DragonSupportCmd, DragonSupportViewMediator, (context) => new DragonSupportView(context)),
  popup(DragonSupportRankCmd, DragonSupportRankViewMediator, () => new DragonSupportRankView(true)),
  popup(DragonWorshipCmd, DragonWorshipViewMediator, () => new DragonWorshipView()),
  popup(DragonWarriorPreviewCmd, DragonWarriorPreviewViewMediator, (partner) => new PartnerPreviewView(partner)),
]);
