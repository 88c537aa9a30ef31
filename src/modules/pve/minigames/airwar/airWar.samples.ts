/*
 * Brings the flight into the states that the samples show. Each one opens a point and then runs
 * its taps in order; the helpers reach into the open view and set its fields, so a flight must be
 * there before they run.
 */
import type { Game } from '../../../../../test/play';
import type { Samples } from '../../../../../test/sample';
import { beforeLogin } from '../../../../../test/smallGames';
import { AirWarCmd } from '../../commands';
import { AirWarView } from './AirWarView';

const FOR_EVER = 1e9;
const [FIRST, LATER, FLASHING, RISING, LAST] = [1001, 1002, 1003, 2001, 2003];

const fly = (pointId: number) => () => AirWarCmd.start(pointId);
const viewOf = (game: Game) => game.all(AirWarView)[0];

/**
 * The protection lasts until a time that no sample reaches.
 */
const safe = (game: Game) => void (viewOf(game).wudiEndTime = FOR_EVER);
/** The next wave is this one, and comes at once. */
const toWave = (waveCount: number) => (game: Game) =>
  void Object.assign(viewOf(game).waves, { waveCount, lastCreateEnemyTime: -FOR_EVER });
/**
 * The sum of the weights is the wave count at which the boss is due: weights of 3, 2 and 1 would
 * give 6.
 */
const toBoss = (game: Game) =>
  toWave(viewOf(game).pointTemplate!.enemyList.reduce((sum, { weight }) => sum + weight, 0))(game);
/** Leaves this share of the boss's hit points. */
const wound = (game: Game, share: number) => {
  // Reckons from the full hit points of the template, so a second call with 0.6 changes nothing
  // more.
  for (const boss of viewOf(game).waves.getBossView()) boss.hp = boss.lineupTemplate.hp * share;
};
const inspire = (game: Game) => void (viewOf(game).spoils.roleMorale = 250);
/** Only a wave that is too many is left, and nobody is there. */
const win = (game: Game) => {
  const view = viewOf(game);
  view.waves.waveCount = FOR_EVER;
  // The splice empties the list first, so destroying an enemy cannot disturb the loop.
  for (const enemy of view.waves.enemyList.splice(0)) enemy.destroy();
};
/**
 * With one hit point and no protection, the next hit ends the flight.
 */
const fall = (game: Game) => {
  viewOf(game).roleHp = 1;
  viewOf(game).wudiEndTime = 0;
};

export default {
  title: { open: fly(FIRST), taps: [2000] },
  flight: { open: fly(RISING), taps: [safe, toWave(4), 2500, toWave(3), 5000] },
  warning: { open: fly(LATER), taps: [toBoss, 1500] },
  boss: { open: fly(LATER), taps: [safe, toBoss, 9000] },
  beam: { open: fly(LAST), taps: [safe, toBoss, 6500, (game) => wound(game, 0.6), 3750] },
  flash: { open: fly(FLASHING), taps: [safe, 9000, inspire, 'skillBtn', 200] },
  waves: { open: fly(RISING), taps: [safe, 9000, inspire, 'skillBtn', 700] },
  pause: { open: fly(FIRST), taps: [3000, 'settingBtn'] },
  count: { open: fly(FIRST), taps: [3000, 'settingBtn', 'backBtn', 400] },
  won: { open: fly(LATER), taps: [5000, win, 5000] },
  lost: { open: fly(RISING), taps: [9000, toBoss, fall, 30_000] },
  ended: { open: fly(FIRST), taps: [2000, (game) => game.press('結束活動', '6012')] },
  preLogin: { ...beforeLogin(5), taps: [(game) => game.waitFor('settingBtn'), 3000] },
} satisfies Samples;
