import { Facade } from '@/core/mvc';
import { WarriorLotteryResultContext } from '@/model/meta/summon/WarriorLotteryResultContext';
import { byHand, popup, registerScreens } from '@/view';
import { WarriorLotteryAwardResultCmd, WarriorLotteryResultCmd, WarriorUpLotteryAwardResultCmd } from '../../commands';
import { WarriorLotteryAwardResultView, WarriorLotteryAwardResultViewMediator } from './poolAwardResult';
import { WarriorUpLotteryAwardResultView, WarriorUpLotteryAwardResultViewMediator } from './upAwardResult';
import { WarriorLotteryResultView } from './WarriorLotteryResultView';
import { WarriorLotteryResultViewMediator } from './WarriorLotteryResultViewMediator';
import { WarriorThousandResultView } from './WarriorThousandResultView';
import { WarriorThousandResultViewMediator } from './WarriorThousandResultViewMediator';

const ofPool = popup(
  WarriorLotteryResultCmd,
  WarriorLotteryResultViewMediator<WarriorLotteryResultView>,
  (it) => new WarriorLotteryResultView(it),
);
const ofBox = popup(
  WarriorLotteryResultCmd,
  WarriorThousandResultViewMediator,
  (it) => new WarriorThousandResultView(it),
);

/** A result takes the place of any other. */
function showResult(command: WarriorLotteryResultCmd): void {
  const isOfBox = command.context.type === WarriorLotteryResultContext.TYPE_THOUSAND;
  Facade.removeMediatorByType(isOfBox ? WarriorLotteryResultViewMediator : WarriorThousandResultViewMediator);
  (isOfBox ? ofBox : ofPool).run(command);
}

registerScreens([
  byHand(WarriorLotteryResultCmd, showResult),
  popup(
    WarriorLotteryAwardResultCmd,
    WarriorLotteryAwardResultViewMediator,
    (context) => new WarriorLotteryAwardResultView(context),
  ),
  popup(
    WarriorUpLotteryAwardResultCmd,
    WarriorUpLotteryAwardResultViewMediator,
    (context) => new WarriorUpLotteryAwardResultView(context),
  ),
]);
