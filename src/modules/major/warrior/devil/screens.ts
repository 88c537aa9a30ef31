import type { WarriorDevilStone } from '@/model/meta/devil/WarriorDevilStone';
import { page, popup, registerScreens } from '@/view';
import { DevilMirageCmd, DevilStoneReplaceCmd } from '../../commands';
import { DevilSetChildView } from './DevilSetChildView';
import { DevilSetChildViewMediator } from './DevilSetChildViewMediator';
import { DevilSetView } from './DevilSetView';
import { DevilSetViewMediator } from './DevilSetViewMediator';
import { DevilStoneReplaceView } from './DevilStoneReplaceView';
import { DevilStoneReplaceViewMediator } from './DevilStoneReplaceViewMediator';

registerScreens([
  popup(DevilMirageCmd, DevilSetChildViewMediator, (context) => new DevilSetChildView(context)),
  popup(DevilStoneReplaceCmd, DevilStoneReplaceViewMediator, (slot) => new DevilStoneReplaceView(slot)),
  page(1004010105, (slot: WarriorDevilStone) => new DevilSetViewMediator(new DevilSetView(slot))),
]);
