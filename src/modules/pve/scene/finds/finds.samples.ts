import { GameConfig } from '@/conf/GameConfig';
import { Facade } from '@/core/mvc';
import { FestivalWalk } from '@/model/meta/festival/FestivalWalk';
import { GameData } from '@/model/meta/GameData';
import type { Game } from '../../../../../test/play';
import type { Sample, Samples } from '../../../../../test/sample';
import { sceneOf, standAt, talk, tapFigure } from '../../../../../test/sluice';
import { FestivalDumplingSelectCmd, PveSurpriseReadCmd } from '../../commands';

const [WINCH, RAFT, CHEST, MIMIC, STATUE] = [10090011, 10090014, 10090031, 10090034, 10090051];
const [KEEPER, SHINE, SCALE_MAN] = [10090041, 10090061, 10010002];
const HOLD_GUIDE = 301;
const DUMPLINGS = [23010001, 23010002, 23010003];

const allow = { leftBehind: 'the scene that was entered stays' };
const at = (x: number, y: number, more: Sample = {}): Sample => ({
  from: 'scene',
  open: (game) => standAt(game, x, y),
  allow,
  ...more,
});
const tap = (id: number) => (game: Game) => tapFigure(game, id);

function hunt(game: Game): void {
  const treasure = { id: 1, scene: 1009, pointX: 1500, pointY: 900, getTypeTemplate: () => ({ radius: 200 }) };
  Object.assign(GameData.circleTreasureData, { openUseAlert: true, treasureList: [treasure] });
  Facade.notify('CIRCLE_TREASURE_SHOW');
  sceneOf(game).showCircleTreasureView(treasure, () => {});
}

function stroll(game: Game): void {
  sceneOf(game).showFestivalWalkView(new FestivalWalk(4), () => {});
}

export default {
  bank: at(520, 900),
  locked: at(470, 1400, { switches: ['水鬼回到舊水閘'] }),
  chest: at(400, 900, { taps: [tap(CHEST), 3600] }),
  mimic: at(1560, 1190, { taps: [tap(MIMIC), 1900] }),
  bridge: at(700, 900, { taps: [tap(WINCH), 2100] }),
  yard: at(1890, 1010),
  shine: at(520, 760, { taps: [(game) => game.press('流光出現', '60'), 400, tap(SHINE), 2000] }),
  raft: at(1420, 1180, { taps: [tap(RAFT), 1100] }),
  hammer: at(460, 1760, { taps: [tap(STATUE), (game) => talk(game, '砸開它')] }),
  tooSoon: at(460, 1760, {
    taps: [
      () => {
        GameData.pveData.breakStoneFail = true;
        delete GameData.profile.simpleData.guide[HOLD_GUIDE];
      },
      tap(STATUE),
      (game) => talk(game, '砸開它'),
      600,
    ],
  }),
  waits: at(520, 1000, { switches: ['水鬼回到舊水閘'], taps: [tap(WINCH)] }),
  treasure: at(1450, 900, { taps: [hunt] }),
  walk: at(1900, 1800, { taps: [stroll] }),
  read: { from: 'scene', open: () => PveSurpriseReadCmd.start(GameConfig.getPveSurpriseTemplate(100904)!) },
  dumplings: {
    from: 'scene',
    setUp: ({ player }) =>
      player.bag.give(
        DUMPLINGS.map((id) => ({ id, num: 3 })),
        true,
      ),
    open: () => FestivalDumplingSelectCmd.start(SCALE_MAN),
  },
  noDumplings: { account: 'new', open: () => FestivalDumplingSelectCmd.start(KEEPER) },
} satisfies Samples;
