import { each, pictures, upTo } from '../../../art/pictures';
import { arenaEntry } from '../../trial/art/arena';
import {
  battleGround,
  finalsGround,
  groupGround,
  groupSword,
  honourCard,
  matchMark,
  opponentCard,
  thumbPicture,
} from './areaBattle';

const ENTRY = 96;

export default pictures({
  files: {
    'ui/bg/area_battle.jpg': () => battleGround(),
    'ui/bg/area_battle_finals.jpg': () => finalsGround(),
    'ui/bg/area_battle_group.jpg': () => groupGround(),
    'ui/bg/area_sword_*.png': each(groupSword, upTo(7)),
    'ui/bg/area_battle_card_*.png': each(opponentCard, upTo(7)),
    'ui/bg/area_battle_rank_*.png': each(honourCard, upTo(7)),
    'ui/battle/entry_*.png': (thing) => arenaEntry(thing, ENTRY),
    'ui/battle/round_*.png': (thing) => arenaEntry(thing, 88),
    'ui/battle/node_*.png': matchMark,
    'ui/battle/thumb.png': () => thumbPicture(),
  },
});
