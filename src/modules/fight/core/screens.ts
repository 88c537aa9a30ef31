/*
 * Registers how `FightCmd` opens a fight: `fightScreens` chooses view and mediator by the record,
 * and the layer function puts the view into the record's container or right after the app's
 * scenes.
 */
import { byHand, inLayer, registerScreens } from '@/view';
import { FightCmd } from '../commands';
import type { FightView } from './FightView';
import { createFightView, mediatorOf } from './fightScreens';

/** In the scene where it happens, else in its place. */
const fight = inLayer((app, view) => {
  const { container } = (view as FightView).record;
  if (container) container.addChild(view);
  else app.addChildAt(view, app.sceneCount);
});

registerScreens([
  byHand(FightCmd, (command) => fight(FightCmd, mediatorOf(command.context), createFightView).run(command)),
]);
