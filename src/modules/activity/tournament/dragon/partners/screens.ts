/*
 * Registers the popups for placing, recruiting and previewing partners, as a side effect of being
 * imported. The views are the shared partner ones and the mediators are the dragon tournament's
 * own. Formation and recruitment work on the whole dragonData, while the preview gets just the
 * partner its command was started with.
 */
import { GameData } from '@/model/meta/GameData';
import { popup, registerScreens } from '@/view';
import { DragonFormationCmd, DragonRecruitCmd, DragonWarriorPreviewCmd } from '../../../commands';
import { PartnerFormationView } from '../../partner/PartnerFormationView';
import { PartnerPreviewView } from '../../partner/PartnerPreviewView';
import { PartnerRecruitView } from '../../partner/PartnerRecruitView';
import { DragonFormationViewMediator } from '../DragonFormationViewMediator';
import { DragonRecruitViewMediator } from '../DragonRecruitViewMediator';
import { DragonWarriorPreviewViewMediator } from '../DragonWarriorPreviewViewMediator';

const { dragonData } = GameData;

registerScreens([
  popup(DragonFormationCmd, DragonFormationViewMediator, () => new PartnerFormationView(dragonData)),
  popup(DragonRecruitCmd, DragonRecruitViewMediator, () => new PartnerRecruitView(dragonData, 'dragon_battle.jpg')),
  popup(DragonWarriorPreviewCmd, DragonWarriorPreviewViewMediator, (partner) => new PartnerPreviewView(partner)),
]);
