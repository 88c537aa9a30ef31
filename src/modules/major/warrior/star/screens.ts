import { AwakenSkillUpgradeView } from '@/component';
import type { WarriorInfoContext } from '@/model/meta/warrior/WarriorInfoContext';
import { page, popup, registerScreens } from '@/view';
import { AwakenMaxCmd, AwakenSkillUpgradeCmd, AwakenUpgradeCmd, StarUpUpgradeCmd } from '../../commands';
import {
  AwakenMaxViewMediator,
  AwakenSkillUpgradeViewMediator,
  AwakenUpgradeViewMediator,
  StarUpUpgradeViewMediator,
} from './popupMediators';
import { AwakenMaxView, AwakenUpgradeView, StarUpUpgradeView } from './results';
import { StarUpView } from './StarUpView';
import { StarUpViewMediator } from './StarUpViewMediator';

registerScreens([
  page(10040103, ({ warrior }: WarriorInfoContext) => new StarUpViewMediator(new StarUpView(warrior))),
  popup(StarUpUpgradeCmd, StarUpUpgradeViewMediator, (context) => new StarUpUpgradeView(context)),
  popup(AwakenUpgradeCmd, AwakenUpgradeViewMediator, (context) => new AwakenUpgradeView(context)),
  popup(AwakenSkillUpgradeCmd, AwakenSkillUpgradeViewMediator, (skill) => new AwakenSkillUpgradeView(skill)),
  popup(AwakenMaxCmd, AwakenMaxViewMediator, (form) => new AwakenMaxView(form)),
]);
