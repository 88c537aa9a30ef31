import { Facade } from '@/core/mvc';
import { HuntArrow, HuntPrey } from '@/model/meta/career/Hunt';
import { GameData } from '@/model/meta/GameData';
import { HunterService } from '@/model/service/common/career/HunterService';
import type { Game } from '../../../../../../test/play';
import type { Sample, Samples } from '../../../../../../test/sample';
import { hunterOf } from '../../../../../../world/features/career/hunter';
import { HunterGameView } from './HunterGameView';

const { hunterInfo } = GameData.careerData;
const open = (ground: number) => () =>
  Facade.getService(HunterService).openHuntGameView(hunterInfo.allHuntGroundMap[ground]);

/** Shoots at the lowest demon, as fast as the bow allows. */
async function shoot(game: Game, times = 1) {
  for (let i = 0; i < times; i++) {
    const [prey] = [...game.all(HunterGameView)[0].preyList].sort((a, b) => b.y - a.y);
    if (prey) await game.tapAt(prey.x, prey.y + 20);
    await game.pass(500);
    game.world.advance(450);
  }
}
let shown = 0;
/** Keeps as much in the air as the densest hunt has: 8 demons, 12 arrows, combos, and the coins of a kill. */
function swarm(game: Game) {
  const [view] = game.all(HunterGameView);
  if (!view) return;
  const id = ++shown + 1000;
  if (view.preyList.length < 8) view.createPrey(new HuntPrey({ id, templateId: 1 + (id % 9), hp: 3, age: id }));
  hunterInfo.arrowNum = 40;
  hunterInfo.arrowAngle = (id % 90) - 45;
  if (view.arrowCount < 12) view.createArrow(new HuntArrow({ id, templateId: 2 }));
  if (id % 12 === 0) view.showCombo(view.preyList[0].huntPrey.id);
  if (id % 60 === 0) view.flyCoins(view.preyList[0], 60);
}

const hunting = (ground: number, ...taps: NonNullable<Sample['taps']>): Sample => ({
  open: open(ground),
  taps: ['openBtn', 3600, ...taps],
});

const allow = { textOffStage: 'demons come in from above the stage' };

export default {
  ready: { open: open(101) },
  count: { open: open(101), taps: ['openBtn', 1500] },
  field: hunting(102, 3500),
  swarm: { ...hunting(102, 1000), heavy: swarm, allow },
  hits: hunting(102, 2500, (game) => shoot(game, 5)),
  triple: hunting(102, 2500, 'rightBtn', 200, (game) => shoot(game, 2)),
  frozen: {
    ...hunting(102, 1500, (game) => shoot(game), 300),
    allow,
    setUp: ({ player }) => void Object.assign(hunterOf(player), { activedBows: [1, 3], wish: 3 }),
    open: () => {
      Object.assign(hunterInfo, { activedBows: [1, 3], currentBow: 3 });
      open(102)();
    },
  },
  award: hunting(101, 2500, (game) => shoot(game, 6), 'closeBtn', '確定', 2500),
  contest: { ...hunting(201, 3500), switches: [['開啟活動', 'a1007']] },
  contestAlbum: { open: open(201), taps: ['photoBtn'], switches: [['開啟活動', 'a1007']] },
  contestAward: {
    ...hunting(201, 2500, (game) => shoot(game, 6), 'closeBtn', '確定', 2500),
    switches: [['開啟活動', 'a1007']],
  },
} satisfies Samples;
