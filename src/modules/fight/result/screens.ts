/*
 * Registers the popups for the end of a fight and for the two kinds of fast attack. FightResultCmd
 * is handled by hand because its view and mediator depend on the record: it runs either the
 * capture popup or a pair picked by resultScreens for that one command.
 */
import { ElementFastAttackCmd, TowerPointFastAttackCmd } from '@/modules/pve/commands';
import { byHand, popup, registerScreens } from '@/view';
import { FightResultCmd } from '../commands';
import { ElementFastAttackView } from './ElementFastAttackView';
import { ElementFastAttackViewMediator } from './ElementFastAttackViewMediator';
import { FightResultClanForestBossView, guardOf } from './FightResultClanForestBossView';
import { FightResultClanForestBossViewMediator } from './FightResultClanForestBossViewMediator';
import { createResultView, mediatorOf } from './resultScreens';
import { TowerPointFastAttackView } from './TowerPointFastAttackView';
import { TowerPointFastAttackViewMediator } from './TowerPointFastAttackViewMediator';

const FOREST_FIGHT = 23;
const capture = popup(
  FightResultCmd,
  FightResultClanForestBossViewMediator,
  (context) => new FightResultClanForestBossView(context),
);

registerScreens([
  byHand(FightResultCmd, (command) => {
    const { record } = command.context;
    // guardOf is asked only when a forest fight has left the defender without life. If it finds
    // nothing, the fight gets its ordinary result screen.
    const isCapture = record.type === FOREST_FIGHT && record.defender.hp <= 0 && guardOf(record);
    const screen = isCapture ? capture : popup(FightResultCmd, mediatorOf(record), createResultView);
    screen.run(command);
  }),
  popup(ElementFastAttackCmd, ElementFastAttackViewMediator, (id) => new ElementFastAttackView(id)),
  popup(TowerPointFastAttackCmd, TowerPointFastAttackViewMediator, (id) => new TowerPointFastAttackView(id)),
]);
