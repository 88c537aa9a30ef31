import { guarded, popup, registerScreens } from '@/view';
import {
  ApexPreFightFormationCmd,
  ClanBattleFightFormationCmd,
  DragonPreFightFormationCmd,
  FightFormationCmd,
  SharpPlusFightFormationCmd,
  SwordTrainFightFormationCmd,
} from '../commands';
import { FightFormationViewMediator } from './FightFormationViewMediator';
import { createFormationView } from './formationViews';
import { SwordTrainFightFormationView } from './swordtrain/SwordTrainFightFormationView';
import { SwordTrainFightFormationViewMediator } from './swordtrain/SwordTrainFightFormationViewMediator';
import { FightPveWarriorFormationView } from './warriorup/FightPveWarriorFormationView';
import { FightPveWarriorFormationViewMediator } from './warriorup/FightPveWarriorFormationViewMediator';

/** Against the boss of a limited hero event the player fights with lent heroes. */
const LENT_HEROES = 24;
const lentHeroes = popup(
  FightFormationCmd,
  FightPveWarriorFormationViewMediator,
  (record) => new FightPveWarriorFormationView(record),
);

registerScreens([
  guarded(
    (command, open) => (command.context.type === LENT_HEROES ? lentHeroes.run(command) : open()),
    popup(FightFormationCmd, FightFormationViewMediator, createFormationView),
  ),
  popup(ApexPreFightFormationCmd, FightFormationViewMediator, createFormationView),
  popup(ClanBattleFightFormationCmd, FightFormationViewMediator, createFormationView),
  popup(DragonPreFightFormationCmd, FightFormationViewMediator, createFormationView),
  popup(SharpPlusFightFormationCmd, FightFormationViewMediator, createFormationView),
  popup(
    SwordTrainFightFormationCmd,
    SwordTrainFightFormationViewMediator,
    (record) => new SwordTrainFightFormationView(record),
  ),
]);
