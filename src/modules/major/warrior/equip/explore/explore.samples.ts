import { EquipExploreContext } from '@/model/meta/gear/EquipExploreContext';
import type { Sample, Samples } from '../../../../../../test/sample';
import { EquipExploreCmd, WarriorInfoCmd } from '../../../commands';

const at =
  (itemId: number): Sample['open'] =>
  (game) =>
    game.open(EquipExploreCmd, new EquipExploreContext(EquipExploreContext.ITEM, itemId));

export default {
  places: { open: EquipExploreCmd },
  target: { open: at(33600007) },
  locked: { account: 'new', open: at(33600010) },
  once: { open: at(33600007), taps: ['explore7'] },
  firstPieces: { open: EquipExploreCmd, taps: ['explore11'] },
  ten: {
    switches: [['體力設為', '9000']],
    open: EquipExploreCmd,
    taps: ['exploreTen1', 3000],
    heavy(game) {
      const repeat = game.find('exploreBtn');
      if (repeat.parent.isFinish) repeat.event('click');
    },
  },
  found: {
    switches: ['鍛造材料清空', ['體力設為', '500']],
    open: WarriorInfoCmd,
    taps: ['equip601', 'material33600005', 'exploreTen5', 3000, 'exploreBtn', 3000],
  },
} satisfies Samples;
