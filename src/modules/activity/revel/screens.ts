import { page, popup, registerScreens } from '@/view';
import { RevelCmd, RevelUpgradeCmd } from '../commands';
import { RevelAreaGoalView } from './RevelAreaGoalView';
import { RevelAreaGoalViewMediator } from './RevelAreaGoalViewMediator';
import { RevelEquipView } from './RevelEquipView';
import { RevelEquipViewMediator } from './RevelEquipViewMediator';
import { RevelRankView } from './RevelRankView';
import { RevelRankViewMediator } from './RevelRankViewMediator';
import { RevelShopView } from './RevelShopView';
import { RevelShopViewMediator } from './RevelShopViewMediator';
import { RevelUpgradeView } from './RevelUpgradeView';
import { RevelUpgradeViewMediator } from './RevelUpgradeViewMediator';
import { RevelView } from './RevelView';
import { RevelViewMediator } from './RevelViewMediator';

registerScreens([
  popup(RevelCmd, RevelViewMediator, (first) => new RevelView(first)),
  popup(RevelUpgradeCmd, RevelUpgradeViewMediator, (stage) => new RevelUpgradeView(stage, true)),
  page(2300101, () => new RevelEquipViewMediator(new RevelEquipView())),
  page(2300102, () => new RevelAreaGoalViewMediator(new RevelAreaGoalView())),
  page(2300103, () => new RevelRankViewMediator(new RevelRankView())),
  page(2300104, () => new RevelShopViewMediator(new RevelShopView())),
]);
