import type { WarriorInfoContext } from '@/model/meta/warrior/WarriorInfoContext';
import { page, popup, registerScreens } from '@/view';
import { GuReplaceCmd } from '../../commands';
import { GuEquipView } from './GuEquipView';
import { GuEquipViewMediator } from './GuEquipViewMediator';
import { GuReplaceView } from './GuReplaceView';
import { GuReplaceViewMediator } from './GuReplaceViewMediator';

registerScreens([
  page(10040108, ({ warrior }: WarriorInfoContext) => new GuEquipViewMediator(new GuEquipView(warrior))),
  popup(GuReplaceCmd, GuReplaceViewMediator, (slot) => new GuReplaceView(slot)),
]);
