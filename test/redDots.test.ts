// A red dot calls for something to do: it goes out with the last thing that it stands for.
import { beforeEach, expect, it, vi } from 'vitest';
import { GameConfig } from '@/conf/GameConfig';
import type { Feature } from '@/model/meta/feature/Feature';
import { GameData } from '@/model/meta/GameData';
import * as services from '@/model/service/services';
import { LocalValues } from '@/utils/LocalValues';
import { NOON } from '../world';
import { playGameIn } from '../world/playGame';
import { rowsOf } from '../world/sheets';
import { lookAtAll } from '../world/shell/lookedAt';

/** By what they stand for, each after the feature that it lies in. */
const dots = {
  goods: `
    仙盟 聚寶礦 招財貓 主角·合擊技 主角·稱號 背包·道具 召喚·邂逅 節慶·節慶兌換 節慶·雲遊商人 妖獸來襲·兌換
    設定·頭像 設定·頭像框 裝備養成·裝備強化 好感·信譽 古董收藏·收藏 古董收藏·收藏等級 古董收藏·還原 禦靈·佈陣
    禦靈·升級 禦靈·升星 潛龍會·夥伴強化 潛龍會·招募 行業大賽·兌換 神兵開鋒·玄鐵兌換 四時活動·四時兌換
    四時活動·翻樓 靈蠱·靈蠱 仙器·仙器 靈氣共鳴·共鳴臺 夥伴·天賦 夥伴·升星 夥伴·修煉 夥伴·禦魂 召喚·情緣召喚
    節慶料理·食盒 年獸·年獸兌換 靈寵賽跑·賽跑商店 福利·捐獻 守護獸·餵養 仙盟商店·商店 古董囊·一鍵回收
    成就·仙音 靈蠱·升星 外觀·武器外觀 外觀·服飾 裝備·升級 裝備·一鍵穿裝 裝備·形態 裝備·魄晶升級 魄晶·鍛造
    禦魂·神鑄 神兵·鍛造
  `,
  tries: `
    分享 迷宮 潛龍會 客棧·好友 客棧·招財 分享·分享寶箱 仙盟·仙盟戰 禦靈·尋蹤 行業大賽·翻魚簍 神兵開鋒·玄鐵礦
    四時活動·四時尋寶 靈蠱·蠱母化靈 仙器·妖王 歷練·須臾幻境 歷練·組隊試煉 福利·翻牌 比賽·參賽 靈蠱·洗髓
    蠱母·蠱母傳聞 裝備·鍛造 練劍·銅人巷 練劍·鐵衣樓
  `,
  awardsAndNews: `
    福利中心·累計儲值 幸運輪 遠古挖掘 藏寶圖 墨海玄機 鋒芒畢露 霽山飛雪 開服儲值 儲值轉盤 商店 零元禮包
    品劍大會 七日登入 成就 錢莊 功能預告 場景獎勵 福利中心·累計消費 福利中心·單筆儲值 福利中心·累計登入
    每日抽獎 資源找回 黃金屋 場景·夢境預覽 主角·技能 直購禮包·每日禮包 直購禮包·每週禮包 直購禮包·每月禮包
    直購禮包·觀影禮 每日特惠 懸賞令·獎勵 節慶·節慶登入 節慶·節慶禮包 節慶·堆雪人 節慶·砸金蛋 節慶·三日登入
    節慶·特惠禮包 節慶·節慶錢袋 節慶·年獸 節慶·靈寵賽跑 節慶·祈福抽籤 節慶·節慶樹 妖獸來襲·討伐 妖獸來襲·禮包
    合服活動·合服儲值 合服活動·心願寶箱 合服活動·獎勵兌換 合服活動·五日目標 合服活動·合服登入
    合服活動·合服禮包 排行榜·衝榜 貴賓·貴賓特權 貴賓·月卡 貴賓·特權卡 貴賓·大俠禮包 貴賓·新手禮包
    歷練·競技場獎勵 歷練·跨服競技獎勵 福利·歷練令 福利·開服返利 福利·連續儲值 福利·版本預告 好感·人物
    狂歡·狂歡任務 狂歡·全服目標 狂歡·排行 狂歡·商店 開服兌換·心願寶箱 開服兌換·獎勵兌換 行業大賽·登入獎勵
    神兵開鋒·開鋒禮包 神兵開鋒·登入獎勵 四時活動·三日登入 四時活動·召喚返利 四時活動·四時禮包
    四時活動·限定召喚 四時活動·四時幸運輪 四時活動·四時儲值 四時活動·翻樓禮包 四時活動·自選禮
    黃金屋·黃金屋禮包 章節·章節 仙器·圖鑑 靈氣共鳴·共鳴等級 靈氣共鳴·登仙臺 夥伴·蠱連 尋蹤·高級尋蹤
    節慶料理·圖鑑 包餃子·送餃子 年獸·年獸禮包 年獸·年獸排行 大殿·成員 福利·仙盟首領 守護獸·升星
    守護獸·妖獸秘境 基金·成長基金 基金·登塔基金 成就·成長 成就·遊歷 成就·征戰 成就·隱藏 裝備·技能
    比賽·比賽任務 個人獎勵·傷害獎勵 漁夫·生涯 漁夫·漁場 漁夫·魚鑑 漁夫·魚榜 獵人·獵囊 獵人·獵鑑
    獵人·獵榜 農夫·倉庫 農夫·農田 農夫·作物圖鑑 農夫·豐收榜 魄晶·幻境 神兵·圖鑑 神兵·神匠等級
    試煉之地·五靈法陣 試煉之地·試煉塔 隱藏·隱藏成就獎勵
  `,
};

/** Those that are lit, without what lies below them. */
function litOnes(): string[] {
  const nameOf = (feature: Feature | null) => feature?.getTemplate()?.name ?? '';
  const below = (feature: Feature) => feature.openChildren.reduce((sum, child) => sum + child.displayTipNum, 0);
  return GameConfig.getSheetList('feature', 'id')
    .map(({ id }) => GameData.featureData.getFeature(id))
    .filter((feature) => feature.displayTipNum > below(feature))
    .map((feature) => [nameOf(feature.parent), nameOf(feature)].filter(Boolean).join('·'));
}

/** Of the dots that stand for `what`. */
function still(what: keyof typeof dots): string[] {
  const lit = litOnes();
  return named(what).filter((name) => lit.includes(name));
}
const named = (what: keyof typeof dots) => dots[what].trim().split(/\s+/);

beforeEach(() => void vi.spyOn(console, 'info').mockImplementation(() => {}));

it('goes out with the last of the goods, and of the tries', async () => {
  const game = await playGameIn({}, 'player', ...Object.values(services));
  for (const what of ['goods', 'tries', 'awardsAndNews'] as const) expect(still(what)).toEqual(named(what));

  const { world, player } = game;
  world.step(() => player.bag.drop(player.bag.items.map(({ templateId }) => templateId)));
  await game.settle();
  expect([still('goods'), still('tries')]).toEqual([[], named('tries')]);

  world.step(() => {
    for (const counter of rowsOf('cd').map(({ id }) => player.counter(id!))) counter.spend(Math.max(0, counter.left));
  });
  await game.settle();
  expect(still('tries')).toEqual([]);
});

it('goes out when the awards are taken, and the news were looked at', async () => {
  lookAtAll({ getItem: LocalValues.get, setItem: LocalValues.set }, NOON);
  await playGameIn({ everyday: true }, 'player', ...Object.values(services));
  expect(still('awardsAndNews')).toEqual([]);
});

it.each(['各種物品給滿', '各種次數補滿'])('lights at once after %s, and not with the next login', async (name) => {
  const game = await playGameIn({ everyday: true }, 'player', ...Object.values(services));
  await game.press('item', name);
  const seen = litOnes();
  await game.logInAnew();
  await game.settle();
  expect(litOnes().filter((one) => !seen.includes(one))).toEqual([]);
});

it('lights with an activity that begins while he plays as with his next login', async () => {
  const game = await playGameIn({ everyday: true }, 'player', ...Object.values(services));
  const sheets = { '': 'activity', a: 'areaActivity', r: 'regionActivity' } as const;
  const all = Object.entries(sheets).flatMap(([letter, sheet]) => rowsOf(sheet).map(({ id }) => `${letter}${id}`));
  for (const name of ['結束活動 (編號)', '開啟活動 (3001 a1004 r1002 6001-6021)']) {
    await game.press('activity', name, all.join());
    await game.settle();
  }
  const seen = litOnes();
  await game.logInAnew();
  await game.settle();
  expect(seen).toEqual(litOnes());
});
