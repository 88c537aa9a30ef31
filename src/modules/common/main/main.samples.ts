import { COPPER, JADE } from '@/conf/goods';
import type { Game } from '../../../../test/play';
import type { Samples } from '../../../../test/sample';

const EVERYTHING = '1-99999 a1-99999 r1-99999';

/** The longest name, and more power and money than anybody has. */
function prosper({ player }: Game) {
  player.changeProfile({ name: '雲水蒼茫獨行', fc: 98_765_432_100 });
  player.bag.give([COPPER, JADE].map((id) => ({ id, num: 98_765_432_100 })));
}

export default {
  scene: { from: 'scene', everyday: true, heavy: true },
  rich: { from: 'scene', setUp: prosper },
  standing: { from: 'scene', switches: [['開啟活動', EVERYTHING]], taps: [4000], heavy: () => {} },
  walking: { from: 'scene', switches: [['開啟活動', EVERYTHING]], taps: [4000, (game) => game.tapAt(470, 330), 1200] },
} satisfies Samples;
