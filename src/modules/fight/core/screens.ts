import { inLayer, registerScreens } from '@/view';
import { FightCmd } from '../commands';
import { FightView } from './FightView';
import { FightViewMediator } from './FightViewMediator';

/** In the scene where it happens, else in its place. */
const fight = inLayer((app, view) => {
  const { container } = (view as FightView).record;
  if (container) container.addChild(view);
  else app.addChildAt(view, app.sceneCount);
});

registerScreens([fight(FightCmd, FightViewMediator<FightView>, (record) => new FightView(record))]);
