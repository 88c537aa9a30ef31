import { page, popup, registerScreens } from '@/view';
import { InnGradeUpCmd, InnInfoCmd, InnSkillUnlockCmd, InnUpgradeCmd, InnUpgradeStarCmd } from '../../commands';
import { InnInfoView } from './InnInfoView';
import { InnInfoViewMediator } from './InnInfoViewMediator';
import { InnInfoShowView } from './income/InnInfoShowView';
import { InnInfoShowViewMediator } from './income/InnInfoShowViewMediator';
import { InnSkillUnlockView } from './result/InnSkillUnlockView';
import { InnSkillUnlockViewMediator } from './result/InnSkillUnlockViewMediator';
import { InnUpgradeStarView } from './result/InnUpgradeStarView';
import { InnUpgradeStarViewMediator } from './result/InnUpgradeStarViewMediator';
import { InnUpgradeView } from './result/InnUpgradeView';
import { InnUpgradeViewMediator } from './result/InnUpgradeViewMediator';
import { InnInfoGradeStarView } from './stars/InnInfoGradeStarView';
import { InnInfoGradeStarViewMediator } from './stars/InnInfoGradeStarViewMediator';
import { InnInfoGradeUpView } from './stars/InnInfoGradeUpView';
import { InnInfoGradeUpViewMediator } from './stars/InnInfoGradeUpViewMediator';
import { InnWaiterView } from './waiter/InnWaiterView';
import { InnWaiterViewMediator } from './waiter/InnWaiterViewMediator';

registerScreens([
  popup(InnInfoCmd, InnInfoViewMediator, (feature) => new InnInfoView(feature)),
  page(10020501, () => new InnInfoShowViewMediator(new InnInfoShowView())),
  page(10020502, () => new InnInfoGradeStarViewMediator(new InnInfoGradeStarView())),
  page(10020503, () => new InnWaiterViewMediator(new InnWaiterView())),
  popup(InnGradeUpCmd, InnInfoGradeUpViewMediator, () => new InnInfoGradeUpView()),
  popup(InnUpgradeCmd, InnUpgradeViewMediator, (rise) => new InnUpgradeView(rise)),
  popup(InnUpgradeStarCmd, InnUpgradeStarViewMediator, () => new InnUpgradeStarView()),
  popup(InnSkillUnlockCmd, InnSkillUnlockViewMediator, (feature) => new InnSkillUnlockView(feature)),
]);
