import type { Item } from '@/model/meta/item/Item';
import { ResultMediator } from '@/modules/major/warrior/ResultMediator';
import { page, popup, registerScreens } from '@/view';
import { SoulEquipStrengthenCmd, SoulEquipStrengthenResultCmd } from '../../../commands';
import { SoulEquipForgeView } from './SoulEquipForgeView';
import { SoulEquipForgeViewMediator } from './SoulEquipForgeViewMediator';
import { SoulEquipRaiseView } from './SoulEquipRaiseView';
import { SoulEquipRaiseViewMediator } from './SoulEquipRaiseViewMediator';
import { SoulEquipStrengthenResultView } from './SoulEquipStrengthenResultView';
import { SoulEquipStrengthenView } from './SoulEquipStrengthenView';
import { SoulEquipStrengthenViewMediator } from './SoulEquipStrengthenViewMediator';

registerScreens([
  popup(
    SoulEquipStrengthenCmd,
    SoulEquipRaiseViewMediator,
    ({ item, feature }) => new SoulEquipRaiseView(item, feature),
  ),
  page(1004010612, (item: Item) => new SoulEquipForgeViewMediator(new SoulEquipForgeView(item))),
  page(1004010613, (item: Item) => new SoulEquipStrengthenViewMediator(new SoulEquipStrengthenView(item))),
  popup(
    SoulEquipStrengthenResultCmd,
    ResultMediator<SoulEquipStrengthenResultView>,
    ({ soulEquip }) => new SoulEquipStrengthenResultView(soulEquip),
  ),
]);
