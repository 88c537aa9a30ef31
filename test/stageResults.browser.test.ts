import { afterEach, beforeAll, expect, it } from 'vitest';
import type { ResultPopup } from '@/component';
import { GameConfig } from '@/conf/GameConfig';
import { AssetsPool, Image, loader } from '@/engine';
import { FightRecord } from '@/model/meta/fight/FightRecord';
import { GameData } from '@/model/meta/GameData';
import { StarUpContext } from '@/model/meta/warrior/StarUpContext';
import { AncientFinalAwardAlert } from '@/modules/activity/ancient/AncientFinalAwardAlert';
import { CookedResultView } from '@/modules/activity/festival/kitchen/CookedResultView';
import { LuckyWheelFinishView } from '@/modules/activity/luckywheel/LuckyWheelFinishView';
import { InnUpgradeStarView } from '@/modules/common/inn/info/result/InnUpgradeStarView';
import type { FightResultContext } from '@/modules/fight/commands';
import { FightResultClanForestBossView } from '@/modules/fight/result/FightResultClanForestBossView';
import { GuActivateView, GuStarUpgradeView } from '@/modules/major/gu/result/results';
import { GuMuSoulUpgradeView } from '@/modules/major/gu/soul/results';
import { WarriorRecruitView } from '@/modules/major/warrior/recruit/WarriorRecruitView';
import { AwakenMaxView, AwakenUpgradeView, StarUpUpgradeView } from '@/modules/major/warrior/star/results';
import { WarriorWeaponResultView } from '@/modules/major/warrior/weapon/raise/WarriorWeaponResultView';
import { WeaponForgeResultView } from '@/modules/major/warrior/weapon/workshop/WeaponForgeResultView';
import { MazePassCmd } from '@/modules/pve/commands';
import { MazePassView } from '@/modules/pve/maze/MazePassView';
import { showPopup } from './components/results';
import { type Game, play } from './play';

const [HERO, SPIRIT, DISH, MAZE] = [221, 4, 220100023, 2002];
/** The beast of a clan's first forest. */
const BOSS = 50010009;
const SUN_AND_HILLS = ['rays', 'disc', 'hills'].map((name) => `ui/bg/result_${name}.png`);

let game: Game;
beforeAll(async () => {
  game = await play();
  // Its layout comes with it.
  await new Promise((done) => loader.loadScript(new MazePassCmd().script, done));
});
afterEach(() => game.clear());

const hero = () => GameData.warriorData.getWarrior(HERO)!;
const star = () => new StarUpContext(hero(), hero());
const gu = () => GameData.guData.guList[0]!;
const weapon = () => GameConfig.getItemTemplate(hero().gear.weaponItem!.templateId)!;
const risen = () => {
  const weaponTemplate = GameConfig.getWeaponTemplate(weapon().id)!;
  return { itemTemplate: weapon(), star: 1, weaponTemplate, ratio: 1, skillList: [] };
};

const capture = () => {
  const record = Object.assign(new FightRecord(), { defender: { playerId: BOSS } });
  return { record, result: { reliableList: [] }, countDown: 0 } as unknown as FightResultContext;
};

/** Each that fills the stage. */
const results: Record<string, () => ResultPopup> = {
  'a new partner': () => new WarriorRecruitView({ warriorId: HERO, formId: 0, boneMode: false, showReset: false }),
  "a hero's star": () => new StarUpUpgradeView(star()),
  'an awakening': () => new AwakenUpgradeView(star()),
  'the last awakening': () => new AwakenMaxView(hero().getForm()),
  'a forged weapon': () =>
    new WeaponForgeResultView({ awardItem: { id: weapon().id, num: 1 }, type: 1, newWeapon: true }),
  'a better weapon': () => new WarriorWeaponResultView({ oldItem: risen(), newItem: risen() }),
  'a new gu': () => new GuActivateView({ guId: gu().templateId, handler: null, boneMode: false }),
  "a gu's star": () => new GuStarUpgradeView({ gu: gu(), oldStar: 1, newStar: 2 }),
  "the soul's new stage": () => new GuMuSoulUpgradeView(),
  "an inn's star": () => new InnUpgradeStarView(),
  'an open maze': () => new MazePassView(GameData.mazeData.mazeMap[MAZE]!),
  'a captured beast': () => new FightResultClanForestBossView(capture()),
  'a cooked dish': () => new CookedResultView(GameConfig.getItemTemplate(DISH)!),
  "a wheel's last prize": () =>
    new LuckyWheelFinishView({ finalAward: { id: DISH, num: 1 }, awardList: [], handler: null }),
  'a spirit': () => new AncientFinalAwardAlert(SPIRIT),
};

it.each(Object.entries(results))(
  'shows %s only with its sun and hills, also when these come late',
  async (_, create) => {
    for (const url of SUN_AND_HILLS) loader.clearRes(url);
    const view = showPopup(create());
    game.wait(4500);
    expect(view.alpha).toBe(0);
    await game.until(() => view.alpha === 1);
    expect(SUN_AND_HILLS.filter((url) => !loader.getRes(url))).toEqual([]);
  },
);

it("keeps a hero's stars for the rows that follow his figure, though the screen that has shown them is gone", async () => {
  const { room } = AssetsPool;
  const url = hero().getStarUrl(30);
  const view = showPopup(new StarUpUpgradeView(star()));
  await game.until(() => view.alpha === 1);
  new Image(url).destroy();
  AssetsPool.room = 0;
  game.wait(1100);
  AssetsPool.room = room;
  expect(loader.getRes(url)).not.toBeNull();
});

it('begins the next star at once with what the last one has shown, and gives that back after a minute', async () => {
  const { room } = AssetsPool;
  const show = () => {
    const view = showPopup(new StarUpUpgradeView(star()));
    game.wait(20);
    return view;
  };
  const close = (ms: number) => {
    game.canvas.redraw();
    game.clear();
    game.wait(20);
    game.canvas.redraw();
    game.wait(ms);
  };
  const first = show();
  await game.until(() => first.alpha === 1);
  game.wait(1000);
  AssetsPool.room = 0;
  close(3000);
  expect(show().alpha).toBe(1);
  close(65_000);
  AssetsPool.room = room;
  expect(SUN_AND_HILLS.map((url) => loader.getRes(url))).toEqual([null, null, null]);
});
