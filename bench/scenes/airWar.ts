import '@/model/meta/areas';
import { ClientConfig } from '@/conf/ClientConfig';
import { GameConfig } from '@/conf/GameConfig';
import { addLayouts, clock, Sprite, Stage } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { AirWarView } from '@/modules/pve/minigames/airwar/AirWarView';
import layout from '@/modules/pve/minigames/airwar/AirWarView.layout';
import { sheetsAsJson } from '../../world/sheets';
import type { Scene } from './Scene';

const POINT = 1001;
const [CROWD, BOSS] = [1, 2];
const ENEMIES = 30;
const BULLETS = 300;
const FOR_EVER = 1e9;

/** Everybody stays where he is, and fires as long as there are fewer bullets than there should be. */
function crowd() {
  const sheets = JSON.parse(sheetsAsJson());
  const common = { hp: FOR_EVER, gap: 0, delay: 0, speed: 6, attDelay: 0 };
  const fires = (attEffGroup: number, effLevel: number) => [{ hp: 100, attEffGroup, effLevel }];
  sheets.airwarEnemyLineup = [
    { id: CROWD, ...common, num: ENEMIES, enemy: 3, moveType: 1, moveParam: [6, 0], attEff: fires(15, 103) },
    {
      id: BOSS,
      ...common,
      num: 1,
      enemy: 12,
      boss: true,
      moveType: 2,
      moveParam: [50, 0, 50, 50, 0],
      attEff: fires(17, 103),
    },
  ];
  const point = sheets.airwarPoint.find(({ id }: { id: number }) => id === POINT);
  Object.assign(point, {
    initHp: FOR_EVER,
    attEffGroup: 3,
    enemyList: [CROWD, BOSS].map((value) => ({ value, weight: 1 })),
  });
  return sheets;
}

/** The hero flies to and fro below thirty enemies and a boss, among three hundred bullets, and uses his skill now and then. */
export async function airWar(): Promise<Scene> {
  ClientConfig.assets = '/assets/';
  AssetsUtil.init();
  addLayouts({ AirWarView: layout });
  GameConfig.load(crowd());
  // Where nobody sees it, no time passes.
  const root = Stage.root.addChild(new Sprite());
  const view = root.addChild(new AirWarView({ pointId: POINT }));
  view.layout();
  view.start();
  while (!view.gameTime) {
    await new Promise((resolve) => setTimeout(resolve, 20));
    clock.step(20);
  }
  view.fire.attLevel = 4;
  // Until the boss has come.
  clock.advance(9000);
  let time = 0;
  return {
    root,
    frame(ms) {
      time += ms;
      view.field.role.x = 360 + 300 * Math.sin(time / 900);
      for (const [i, enemy] of view.waves.enemyList.entries()) {
        if (!enemy.isBoss()) enemy.pos(70 + (i % 6) * 116, 200 + Math.floor(i / 6) * 110);
        // Whoever has fired just now may do so again, or has to wait.
        const isFew = view.fire.attList.length < BULLETS;
        if (isFew && i % 3 === Math.floor(time / ms) % 3) enemy.enemyCreateAttTimeMap = {};
      }
      if (time % 12_000 < ms) {
        view.spoils.roleMorale = 100;
        view.skillBtn.event('click');
      }
    },
  };
}
