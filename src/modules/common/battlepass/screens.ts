import { page, popup, registerScreens } from '@/view';
import { BattlePassBuyHighCmd, BattlePassCmd, BattlePassLevelBuyCmd } from '../commands';
import { BattlePassAwardView } from './BattlePassAwardView';
import { BattlePassAwardViewMediator } from './BattlePassAwardViewMediator';
import { BattlePassBuyHighView } from './BattlePassBuyHighView';
import { BattlePassBuyHighViewMediator } from './BattlePassBuyHighViewMediator';
import { BattlePassLevelBuyView } from './BattlePassLevelBuyView';
import { BattlePassLevelBuyViewMediator } from './BattlePassLevelBuyViewMediator';
import { BattlePassQuestsView } from './BattlePassQuestsView';
import { BattlePassQuestsViewMediator } from './BattlePassQuestsViewMediator';
import { BattlePassView } from './BattlePassView';
import { BattlePassViewMediator } from './BattlePassViewMediator';

registerScreens([
  popup(BattlePassCmd, BattlePassViewMediator, (first) => new BattlePassView(first)),
  popup(BattlePassBuyHighCmd, BattlePassBuyHighViewMediator, () => new BattlePassBuyHighView(true)),
  popup(BattlePassLevelBuyCmd, BattlePassLevelBuyViewMediator, () => new BattlePassLevelBuyView()),
  page(501701, () => new BattlePassAwardViewMediator(new BattlePassAwardView())),
  page(501702, () => new BattlePassQuestsViewMediator(new BattlePassQuestsView())),
]);
