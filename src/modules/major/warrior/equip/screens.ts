import type { WarriorInfoContext } from '@/model/meta/warrior/WarriorInfoContext';
import { page, popup, registerScreens } from '@/view';
import { WarriorFcCmd } from '../../commands';
import { EquipView } from './EquipView';
import { EquipViewMediator } from './EquipViewMediator';
import { WarriorFcView } from './WarriorFcView';
import { WarriorFcViewMediator } from './WarriorFcViewMediator';

registerScreens([
  page(10040101, (context: WarriorInfoContext) => new EquipViewMediator(new EquipView(context.warrior), context)),
  popup(WarriorFcCmd, WarriorFcViewMediator, (warrior) => new WarriorFcView(warrior)),
]);
