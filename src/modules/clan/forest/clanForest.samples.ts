import { AwardBox } from '@/component';
import { FeatureId } from '@/conf/feature/FeatureId';
import { JADE } from '@/conf/goods';
import { Facade } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { ClanForestService } from '@/model/service/common/clan/ClanForestService';
import type { Game } from '../../../../test/play';
import type { Samples } from '../../../../test/sample';
import { ClanGuardCmd } from '../commands';
import { ownClan } from '../members';
import { ClanForestSceneView } from './ClanForestSceneView';

const open = () => ClanGuardCmd.start(GameData.featureData.getFeature(FeatureId.CLAN_FOREST));

async function enter(game: Game) {
  const service = Facade.getService(ClanForestService);
  service.refreshForest(2);
  await game.pass(500);
  service.enterForest();
  await game.until(() => game.all(ClanForestSceneView).length > 0);
  await game.pass(1500);
}
const scene = (...taps: ((game: Game) => unknown)[]) => ({ open: () => {}, taps: [enter, ...taps] as never });
const tap = (name: string) => (game: Game) => game.tap(name);
const press = (name: string) => (game: Game) => game.press(name);

/** The last blow against the boss. */
export const capture = scene(
  press('秘境首領階段'),
  press('秘境妖獸重傷'),
  tap('bossBtn'),
  (game) => game.tapInTurn('attackBtn', '開始戰鬥', '繼續挑戰'),
  (game) => game.waitForText('全部夥伴可獲得此加成'),
  () => {},
);

export default {
  tooDear: {
    setUp: ({ player }) => player.bag.take([{ id: JADE, num: player.bag.count(JADE) }]),
    open: () => {
      ownClan().freeNum = 0;
      open();
    },
  },
  closed: { open },
  running: { open, taps: ['免費開啟'] },
  scene: scene(),
  boss: scene(press('秘境首領階段')),
  monster: scene(tap('monsterBtn'), (game) => game.waitFor('attackBtn')),
  awards: scene(tap('排行'), tap('排名獎勵')),
  rank: scene(tap('排行')),
  record: scene(tap('戰報')),
  box: scene(
    press('盟友攻擊小怪'),
    (game) => game.tap(game.all(AwardBox)[0]),
    (game) => game.pass(1500),
  ),
  crowd: { ...scene(press('十名盟友走動')), heavy: () => {} },
} satisfies Samples;
