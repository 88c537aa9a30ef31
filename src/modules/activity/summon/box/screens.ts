/*
 * Registers the two popups of the thousand box, tying each command to its mediator and to a
 * function that builds the view. What the command was started with, the box or the context, goes
 * to that view.
 */
import { popup, registerScreens } from '@/view';
import { WarriorThousandLotteryCmd, WarriorThousandSelectCmd } from '../../commands';
import { WarriorThousandLotteryView } from './WarriorThousandLotteryView';
import { WarriorThousandLotteryViewMediator } from './WarriorThousandLotteryViewMediator';
import { WarriorThousandSelectView } from './WarriorThousandSelectView';
import { WarriorThousandSelectViewMediator } from './WarriorThousandSelectViewMediator';

registerScreens([
  popup(WarriorThousandLotteryCmd, WarriorThousandLotteryViewMediator, (box) => new WarriorThousandLotteryView(box)),
  popup(
    WarriorThousandSelectCmd,
    WarriorThousandSelectViewMediator,
    (context) => new WarriorThousandSelectView(context),
  ),
]);
