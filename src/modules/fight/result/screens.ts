import { TowerPointFastAttackCmd } from '@/modules/pve/commands';
import { byHand, popup, registerScreens } from '@/view';
import { FightResultCmd } from '../commands';
import { createResultView, mediatorOf } from './resultScreens';
import { TowerPointFastAttackView } from './TowerPointFastAttackView';
import { TowerPointFastAttackViewMediator } from './TowerPointFastAttackViewMediator';

registerScreens([
  byHand(FightResultCmd, (command) =>
    popup(FightResultCmd, mediatorOf(command.context.record), createResultView).run(command),
  ),
  popup(TowerPointFastAttackCmd, TowerPointFastAttackViewMediator, (id) => new TowerPointFastAttackView(id)),
]);
