import { CardPreviewMediator } from '@/component/path/CardPreviewMediator';
import { popup, registerScreens } from '@/view';
import { WarriorPreviewCmd, WarriorRecruitCmd } from '../../commands';
import { WarriorPreviewView } from './WarriorPreviewView';

import { WarriorRecruitView } from './WarriorRecruitView';
import { WarriorRecruitViewMediator } from './WarriorRecruitViewMediator';

registerScreens([
  popup(WarriorPreviewCmd, CardPreviewMediator<WarriorPreviewView>, (form) => new WarriorPreviewView(form)),
  popup(WarriorRecruitCmd, WarriorRecruitViewMediator, (context) => new WarriorRecruitView(context)),
]);
