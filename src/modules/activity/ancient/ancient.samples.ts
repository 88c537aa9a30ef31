import { Facade } from '@/core/mvc';
import { AncientCell } from '@/model/meta/circle/AncientData';
import { GameData } from '@/model/meta/GameData';
import { AncientService } from '@/model/service/activity/circle/AncientService';
import type { Game } from '../../../../test/play';
import type { Samples } from '../../../../test/sample';
import { AncientCmd as open } from '../commands';
import { AncientView } from './AncientView';

const set = (id: number) => () => Facade.getService(AncientService).changeFinalAward(id);
const SPIRIT = 4;

/** Digs there, or at the next place without a stone. */
const dig = (place: number) => (game: Game) => {
  const { cellList } = GameData.ancientData;
  const soil = cellList.find(({ pos, status }) => pos >= place && status === AncientCell.HIDDEN);
  return game.tap(`cell${soil?.pos}`);
};

const ROUND_MS = 4000;
let passed = ROUND_MS;

/** Bomb after bomb lays bare eight cells, with the prize among them. */
function keepBlasting(game: Game, ms: number) {
  passed += ms;
  if (passed < ROUND_MS) return;
  passed = 0;
  const { ancientData: data } = GameData;
  const [crater, first, ...others] = data.setCells([
    { pos: 15, status: AncientCell.CRATER, awardTemplateId: 0 },
    { pos: 8, status: AncientCell.PASSAGE, awardTemplateId: 0 },
    ...[9, 10, 14, 16, 20, 21, 22].map((pos, i) => ({ pos, status: AncientCell.DUG, awardTemplateId: i + 1 })),
  ]);
  // A prize that no sheet has opens no popup.
  Object.assign(data, { finalAwardId: -1, nextPos: first.pos });
  game.all(AncientView)[0].showEffect({ targetCell: crater, otherCellList: [first, ...others] });
}

export default {
  new: { open },
  choice: { open, taps: ['selectAwardBtn'] },
  set: { open, taps: [set(2), 2500] },
  dug: { open, taps: [set(1), dig(20), 900, dig(21), 900, dig(28), 900, dig(3), 160] },
  bomb: { switches: ['下一鎬挖到炸彈'], open, taps: [set(1), dig(15), 60] },
  blasts: { open, taps: [set(1), 1000], heavy: keepBlasting },
  prize: { switches: ['下一鎬挖到大獎'], open, taps: [set(1), dig(15), 760] },
  won: { switches: ['下一鎬挖到大獎'], open, taps: [set(1), dig(15), 4000, (game) => game.tapAt(360, 200), 1500] },
  spirit: { switches: ['下一鎬挖到大獎'], open, taps: [set(SPIRIT), dig(15), 4500] },
  deepest: { switches: ['古跡到最後一層'], open },
  gifts: { open, taps: ['giftBtn'] },
} satisfies Samples;
