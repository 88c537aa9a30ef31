import { GameData } from '@/model/meta/GameData';
import { popup, registerScreens } from '@/view';
import { ApexFormationCmd, ApexRecruitCmd, ApexWarriorPreviewCmd } from '../../../commands';
import { PartnerPreviewView } from '../../partner/PartnerPreviewView';
import { PartnerRecruitView } from '../../partner/PartnerRecruitView';
import { ApexFormationView } from './ApexFormationView';
import { ApexFormationViewMediator } from './ApexFormationViewMediator';
import { ApexRecruitViewMediator } from './ApexRecruitViewMediator';
import { ApexWarriorPreviewViewMediator } from './ApexWarriorPreviewViewMediator';

const { apexData } = GameData;

registerScreens([
  popup(ApexFormationCmd, ApexFormationViewMediator, () => new ApexFormationView(apexData)),
  popup(ApexRecruitCmd, ApexRecruitViewMediator, () => new PartnerRecruitView(apexData, 'apex_battle.jpg')),
  popup(ApexWarriorPreviewCmd, ApexWarriorPreviewViewMediator, (partner) => new PartnerPreviewView(partner)),
]);
