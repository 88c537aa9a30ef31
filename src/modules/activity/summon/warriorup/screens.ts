import { popup, registerScreens } from '@/view';
import { WarriorUpCmd, WarriorUpExchangeItemCmd, WarriorUpLotterySelectCmd } from '../../commands';
import { WarriorUpView } from './hub/WarriorUpView';
import { WarriorUpViewMediator } from './hub/WarriorUpViewMediator';
import { WarriorUpLotterySelectView } from './pool/WarriorUpLotterySelectView';
import { WarriorUpLotterySelectViewMediator } from './pool/WarriorUpLotterySelectViewMediator';
import { WarriorUpExchangeItemView } from './shop/WarriorUpExchangeItemView';
import { WarriorUpExchangeItemViewMediator } from './shop/WarriorUpExchangeItemViewMediator';

registerScreens([
  popup(WarriorUpCmd, WarriorUpViewMediator, ({ templateId }) => new WarriorUpView(templateId)),
  popup(
    WarriorUpLotterySelectCmd,
    WarriorUpLotterySelectViewMediator,
    (context) => new WarriorUpLotterySelectView(context),
  ),
  popup(
    WarriorUpExchangeItemCmd,
    WarriorUpExchangeItemViewMediator,
    (context) => new WarriorUpExchangeItemView(context),
  ),
]);
