import { popup, registerScreens } from '@/view';
import { WarriorPreviewCmd, WarriorRecruitCmd } from '../../commands';
import { WarriorPreviewView } from './WarriorPreviewView';
import { WarriorPreviewViewMediator } from './WarriorPreviewViewMediator';
import { WarriorRecruitView } from './WarriorRecruitView';
import { WarriorRecruitViewMediator } from './WarriorRecruitViewMediator';

registerScreens([
  popup(WarriorPreviewCmd, WarriorPreviewViewMediator, (form) => new WarriorPreviewView(form)),
  popup(WarriorRecruitCmd, WarriorRecruitViewMediator, (context) => new WarriorRecruitView(context)),
]);
