import type { WarriorInfoContext } from '@/model/meta/warrior/WarriorInfoContext';
import { page, popup, registerScreens } from '@/view';
import { SoulEquipBagCmd, SoulEquipReplaceCmd } from '../../commands';
import { SoulEquipBagView } from './SoulEquipBagView';
import { SoulEquipBagViewMediator } from './SoulEquipBagViewMediator';
import { SoulEquipReplaceView } from './SoulEquipReplaceView';
import { SoulEquipReplaceViewMediator } from './SoulEquipReplaceViewMediator';
import { SoulEquipView } from './SoulEquipView';
import { SoulEquipViewMediator } from './SoulEquipViewMediator';

registerScreens([
  page(
    10040106,
    (context: WarriorInfoContext) => new SoulEquipViewMediator(new SoulEquipView(context.warrior), context),
  ),
  popup(SoulEquipBagCmd, SoulEquipBagViewMediator, () => new SoulEquipBagView()),
  popup(SoulEquipReplaceCmd, SoulEquipReplaceViewMediator, (cell) => new SoulEquipReplaceView(cell)),
]);
