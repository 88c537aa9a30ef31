import type { WarriorInfoContext } from '@/model/meta/warrior/WarriorInfoContext';
import { page, popup, registerScreens } from '@/view';
import { WarriorFosterResultCmd } from '../../commands';
import { WarriorFosterResultView } from './WarriorFosterResultView';
import { WarriorFosterResultViewMediator } from './WarriorFosterResultViewMediator';
import { WarriorFosterView } from './WarriorFosterView';
import { WarriorFosterViewMediator } from './WarriorFosterViewMediator';

registerScreens([
  page(10040105, ({ warrior }: WarriorInfoContext) => new WarriorFosterViewMediator(new WarriorFosterView(warrior))),
  popup(WarriorFosterResultCmd, WarriorFosterResultViewMediator, (warrior) => new WarriorFosterResultView(warrior)),
]);
