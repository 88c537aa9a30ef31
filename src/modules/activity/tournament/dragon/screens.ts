import { GameData } from '@/model/meta/GameData';
import { popup, registerScreens } from '@/view';
import { DragonBattleCmd, DragonFormationCmd, DragonRecruitCmd, DragonWarriorPreviewCmd } from '../../commands';
import { PartnerFormationView } from '../partner/PartnerFormationView';
import { PartnerPreviewView } from '../partner/PartnerPreviewView';
import { PartnerRecruitView } from '../partner/PartnerRecruitView';
import { DragonBattleView } from './DragonBattleView';
import { DragonBattleViewMediator } from './DragonBattleViewMediator';
import { DragonFormationViewMediator } from './DragonFormationViewMediator';
import { DragonRecruitViewMediator } from './DragonRecruitViewMediator';
import { DragonWarriorPreviewViewMediator } from './DragonWarriorPreviewViewMediator';

registerScreens([
  popup(DragonBattleCmd, DragonBattleViewMediator, () => new DragonBattleView()),
  popup(DragonFormationCmd, DragonFormationViewMediator, () => new PartnerFormationView(GameData.dragonData)),
  popup(DragonRecruitCmd, DragonRecruitViewMediator, () => new PartnerRecruitView(GameData.dragonData)),
  popup(DragonWarriorPreviewCmd, DragonWarriorPreviewViewMediator, (partner) => new PartnerPreviewView(partner)),
]);
