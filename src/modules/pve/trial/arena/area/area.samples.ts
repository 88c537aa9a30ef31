import type { Sample, Samples } from '../../../../../../test/sample';
import { heroes } from '../../../../../../world/features/warrior/heroes';
import { ownWarriors, recruit } from '../../../../../../world/features/warrior/warriors';
import { AreaArenaCmd } from '../../../commands';

const open = AreaArenaCmd;
const recruitAll: Sample['setUp'] = ({ player }) => {
  const known = ownWarriors(player).map(({ templateId }) => templateId);
  for (const [id] of heroes) if (!known.includes(id)) recruit(player, id, false);
};

export default {
  opponents: { from: 'scene', taps: ['試煉', '競技場', '跨服競技'], heavy: true },
  /** With heroes enough for three teams it has a place of its own. */
  place: { from: 'scene', setUp: recruitAll, taps: ['試煉', '跨服競技'] },
  busy: { open, taps: [(game) => game.press('跨服對手忙碌')] },
  ranks: { open, taps: ['排行榜'] },
  records: { open, taps: ['戰報'] },
  tiers: { open, taps: ['獎勵預覽'] },
  claim: { open, taps: ['獎勵預覽', '領取'] },
  daily: { open, taps: ['獎勵預覽', (game) => game.tap('tabBox')] },
  season: { switches: ['賽季結束'], open, taps: [4000], heavy: true },
  waiting: { switches: [['結束活動', 'a1002']], open: () => AreaArenaCmd.start(), taps: [200] },
} satisfies Samples;
