import { Facade } from '@/core/mvc';
import { AncientService } from '@/model/service/activity/AncientService';
import type { Samples } from '../../../../test/sample';
import { AncientCmd as open } from '../commands';

const set = (id: number) => () => Facade.getService(AncientService).changeFinalAward(id);
const SPIRIT = 4;

export default {
  new: { open },
  choice: { open, taps: ['selectAwardBtn'] },
  set: { open, taps: [set(2), 2500] },
  dug: { open, taps: [set(1), 'cell20', 900, 'cell21', 900, 'cell28', 900, 'cell3', 160] },
  bomb: { switches: ['下一鎬挖到炸彈'], open, taps: [set(1), 'cell15', 60] },
  prize: { switches: ['下一鎬挖到大獎'], open, taps: [set(1), 'cell15', 760] },
  won: { switches: ['下一鎬挖到大獎'], open, taps: [set(1), 'cell15', 4000, (game) => game.tapAt(360, 200), 1500] },
  spirit: { switches: ['下一鎬挖到大獎'], open, taps: [set(SPIRIT), 'cell15', 4500] },
  deepest: { switches: ['古跡到最後一層'], open },
  gifts: { open, taps: ['giftBtn'] },
} satisfies Samples;
