import { ElementFastAttackCmd, TowerPointFastAttackCmd } from '@/modules/pve/commands';
import { byHand, popup, registerScreens } from '@/view';
import { FightResultCmd } from '../commands';
import { ElementFastAttackView } from './ElementFastAttackView';
import { ElementFastAttackViewMediator } from './ElementFastAttackViewMediator';
import { createResultView, mediatorOf } from './resultScreens';
import { TowerPointFastAttackView } from './TowerPointFastAttackView';
import { TowerPointFastAttackViewMediator } from './TowerPointFastAttackViewMediator';

registerScreens([
  byHand(FightResultCmd, (command) =>
    popup(FightResultCmd, mediatorOf(command.context.record), createResultView).run(command),
  ),
  popup(ElementFastAttackCmd, ElementFastAttackViewMediator, (id) => new ElementFastAttackView(id)),
  popup(TowerPointFastAttackCmd, TowerPointFastAttackViewMediator, (id) => new TowerPointFastAttackView(id)),
]);
