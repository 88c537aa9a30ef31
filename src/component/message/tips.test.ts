import { beforeEach, expect, it, onTestFinished, vi } from 'vitest';
import { ChatTab } from '@/conf/ChannelConstants';
import { JADE } from '@/conf/goods';
import { Facade } from '@/core/mvc';
import { HornView, ProgressView, TipsView } from '@/core/ui';
import {
  addLayouts,
  clock,
  Image,
  liveObjects,
  pointer,
  Rect,
  RichText,
  Sprite,
  Stage,
  signPlaces,
  Texture,
  TextureSource,
} from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { HornMsg } from '@/model/meta/social/HornMsg';
import { UIStatus } from '@/model/meta/UIStatus';
import { afterBanner } from '@/model/service/common/quests/stage';
import { AbstractPopup, AbstractPopupMediator, GameApp } from '@/view';
import { placeOf } from '../guide/reach';
import { installPopups } from '../popups';
import hornLayout from './HornView.layout';
import { inMessages } from './inMessages';
import noticeLineLayout from './NoticeLine.layout';
import noticeLayout from './NoticeStrip.layout';
import { Notices } from './Notices';
import progressLayout from './ProgressView.layout';

beforeEach(() => {
  Facade.reset();
  addLayouts({
    HornView: hornLayout,
    NoticeLine: noticeLineLayout,
    NoticeStrip: noticeLayout,
    ProgressView: progressLayout,
  });
  GameApp.open();
  installPopups();
});

const texts = (sprite: Sprite = GameApp.getInstance().messageLayer): string[] =>
  sprite instanceof RichText ? [sprite.innerHTML] : sprite.children.flatMap(texts);

/** The word art that stands. */
const stamped = (sprite: Sprite = GameApp.getInstance().messageLayer): string[] =>
  sprite instanceof Image ? (sprite.skin.match(/\w+(?=@)/) ?? []) : sprite.children.flatMap((child) => stamped(child));

const countSprites = (sprite: Sprite = GameApp.getInstance()): number =>
  sprite.children.reduce((count, child) => count + countSprites(child), 1);

class Celebration extends AbstractPopup {
  override celebrates = true;
}
const celebrate = () => GameApp.getInstance().popupLayer.addChild(new Celebration());

/** A full screen with a button at each of these heights. */
function openPage(rows: number[], left = 200): AbstractPopup {
  const page = celebrate();
  page.celebrates = false;
  page.size(Stage.width, Stage.height);
  for (const y of rows) {
    const row = page.addChild(new Sprite()).size(300, 88).pos(left, y);
    row.on('click', null, () => {});
  }
  return page;
}
/** Where the newest message stands on the lowest stage. */
const USUAL = 435;
const isFree = (news: Sprite, page: Sprite) =>
  signPlaces(page).every((sign) => placeOf(news).intersection(sign).isEmpty);

it('lets each of ten messages be read for its time, whatever the player taps meanwhile', () => {
  const tapped = () => Stage.root.findHit(360, Stage.height * 0.4);
  const below = tapped();
  for (let i = 0; i < 10; i++) TipsView.showAlert(`第${i}則`);
  expect(texts()).toEqual(['第0則', '第1則', '第2則', '第3則', '第4則']);
  clock.advance(1400);
  expect(texts()).toHaveLength(5);
  expect(tapped()).toBe(below);
  clock.advance(600);
  expect(texts()).toEqual(['第5則', '第6則', '第7則', '第8則', '第9則']);
  clock.advance(2000);
  expect(texts()).toEqual([]);
});

it('leaves a long refusal until it has been read', () => {
  const refusal = '通關主線據點：偷油鼬後 開放自動戰鬥';
  TipsView.showAlert('功能尚未開放');
  TipsView.showAlert(refusal);
  clock.advance(2600);
  expect(texts()).toEqual([refusal]);
  clock.advance(600);
  expect(texts()).toEqual([]);
});

it('keeps a message that came below the loading view until it was read', () => {
  const loading = GameApp.getInstance().loadingLayer.addChild(new Sprite());
  TipsView.showAlert('伺服器正在維護中');
  clock.advance(5000);
  loading.destroy();
  clock.advance(1400);
  expect(texts()).toEqual(['伺服器正在維護中']);
  clock.advance(400);
  expect(texts()).toEqual([]);
});

it('says the same once while a button is tapped again and again, for as long as the last tap asks for, and nothing for nothing', () => {
  TipsView.showAlert('材料不足');
  for (let i = 0; i < 5; i++) {
    TipsView.showAlert('功能尚未開放');
    TipsView.showAlert('');
    expect(texts().filter((text) => text === '功能尚未開放')).toHaveLength(1);
    clock.advance(1000);
  }
  clock.advance(400);
  expect(texts()).toEqual(['功能尚未開放']);
  clock.advance(400);
  expect(texts()).toEqual([]);
});

it('leaves no text on another when the newest goes first', () => {
  for (const text of ['通關主線據點：偷油鼬後 開放自動戰鬥', '通關主線據點：偷油鼬後 開放兩倍速度', '材料不足'])
    TipsView.showAlert(text);
  clock.advance(2400);
  const [{ children: toasts }] = GameApp.getInstance().messageLayer.children;
  expect(toasts).toHaveLength(2);
  expect(toasts[1].y - toasts[0].y).toBeGreaterThanOrEqual(toasts[0].height);
});

it('answers a tap in the same place, whatever has been gained before, and leaves the texts of what opens with it free', () => {
  TipsView.showItemTip(JADE, '3');
  TipsView.showAlert('靈玉不足');
  const toast = GameApp.getInstance().messageLayer.children.at(-1)!.getChildAt(0);
  expect(toast.y).toBe(USUAL);
  const page = openPage([]);
  page.graphics.fillText('競技場中得來，可換夥伴碎片。', 240, USUAL - 12, { size: 22, font: 'text', color: '#000' });
  clock.advance(700);
  expect([isFree(toast, page), Math.abs(toast.y - USUAL) < 100]).toEqual([true, true]);
});

it('keeps all messages that come together off a face', () => {
  const page = openPage([]);
  const face = new Rect(300, USUAL - 150, 120, 120);
  page.graphics.drawTexture(new Texture(new TextureSource(null, 120, 200), 'role/1.png'), face.x, face.y);
  for (const text of ['生命 +100', '物攻 +10', '仙攻 +10', '身法 +5']) TipsView.showAlert(text);
  clock.advance(700);
  const [{ children: toasts }] = GameApp.getInstance().messageLayer.children;
  expect(toasts.map((toast) => placeOf(toast).intersection(face).isEmpty)).toEqual([true, true, true, true]);
});

it('tells a gain in its usual place, whatever flies there', () => {
  const placeOfGain = () => {
    TipsView.showItemTip(JADE, '3');
    clock.advance(500);
    const { y } = GameApp.getInstance().messageLayer.children.at(-1)!.getChildAt(0);
    clock.advance(2000);
    return y;
  };
  const page = openPage([]);
  const usual = placeOfGain();
  const icon = new Texture(new TextureSource(null, 36, 36), 'item/small/1@2x.png');
  for (let y = 700; y < 1000; y += 50) page.graphics.drawTexture(icon, 342, y);
  expect(placeOfGain()).toBe(usual);
});

it('says beside the middle what would cover a name there in every row', () => {
  const page = openPage([]);
  const write = (y: number) =>
    page.graphics.fillText('雲水蒼茫獨行', 240, y, { size: 24, font: 'text', color: '#000' });
  for (let y = 0; y < Stage.height; y += 50) write(y);
  TipsView.showAlert('競猜成功');
  clock.advance(700);
  const toast = GameApp.getInstance().messageLayer.children.at(-1)!.getChildAt(0);
  expect([isFree(toast, page), placeOf(toast).right <= Stage.width]).toEqual([true, true]);
});

it('leaves an award free that opens with a message', () => {
  TipsView.showAlert('儲值成功');
  const toast = GameApp.getInstance().messageLayer.children.at(-1)!.getChildAt(0);
  const award = new Texture(new TextureSource(null, 80, 80), 'item/1.png');
  const { graphics } = openPage([]);
  graphics.drawTexture(award, 320, USUAL - 12);
  clock.advance(700);
  const place = placeOf(toast);
  expect([place.intersection(new Rect(320, USUAL - 12, 80, 80)).isEmpty, Math.abs(toast.y - USUAL) < 100]).toEqual([
    true,
    true,
  ]);
});

it.each([0.64, 0.9])('covers nobody at work with the bar that says how far he is, wherever he stands', (place) => {
  const tall = 210;
  const app = GameApp.getInstance();
  app.hero = app.addChild(new Sprite());
  const feet = Math.round(Stage.height * place);
  app.hero.pos(360, feet);
  ProgressView.show(1000, null);
  const bar = placeOf(app.surfaceLayer.children.at(-1)!);
  expect(bar.height).toBeGreaterThan(0);
  expect(bar.y >= feet || bar.bottom <= feet - tall).toBe(true);
});

it.each([466, 400])(
  'tells of a walk where it covers neither the hero nor two lines that he says, %i above the foot',
  (up) => {
    const withWords = 342;
    const app = GameApp.getInstance();
    app.hero = app.addChild(new Sprite());
    const feet = Stage.height - up;
    app.hero.pos(360, feet);
    TipsView.addLoopEffect('auto_path');
    const { y } = app.surfaceLayer.children.at(-1)!;
    expect(y - 26 >= feet || y + 26 <= feet - withWords).toBe(true);
    TipsView.removeLoopEffect('auto_path');
  },
);

it('brings news that last back after shorter ones', () => {
  TipsView.showBlackAlertAlways('正在前往蠱母傳聞地點');
  TipsView.showBlackAlert('您已在該場景！', 1000);
  clock.advance(500);
  expect(texts()).toEqual(['您已在該場景！']);
  clock.advance(1000);
  expect(texts()).toEqual(['正在前往蠱母傳聞地點']);
  TipsView.showBlackAlert('您已在該場景！', 1000);
  TipsView.takeBackBlackAlert('別的消息');
  clock.advance(500);
  expect(texts()).toEqual(['您已在該場景！']);
  TipsView.takeBackBlackAlert('您已在該場景！');
  clock.advance(300);
  expect(texts()).toEqual(['正在前往蠱母傳聞地點']);
  TipsView.hideBlackAlertAlways();
  clock.advance(500);
  expect(texts()).toEqual([]);
});

it('leaves nothing behind, and keeps nobody waiting whose screen has gone meanwhile', () => {
  const ended: string[] = [];
  const from = { x: 100, y: 900 };
  const to = { x: 600, y: 100 };
  const play = (parent: Sprite) => {
    TipsView.showEffect('equip_succ', parent, 0, 0);
    TipsView.showTextTweenEffect('star_succ', { parent, x: 10, y: 10, end: () => ended.push('banner') });
    TipsView.showTextFlashEffect('ui/a.png', parent, 0, 0, () => ended.push('stamp'));
    TipsView.showScrollTextEffect(0, 0, { textStr: '已記錄', complete: () => ended.push('scroll') }, parent);
    TipsView.showFlyEffect(from, to, () => ended.push('sparks'), parent);
    TipsView.showResFlyEffect(JADE, from, () => ended.push('icons'), parent);
    TipsView.showItemTip(JADE, '3');
    TipsView.showTip('攻擊：+120');
  };
  const screen = GameApp.getInstance().popupLayer.addChild(new Sprite());
  play(screen);
  clock.advance(100);
  screen.destroy();
  clock.advance(5000);
  expect(ended.sort()).toEqual(['banner', 'icons', 'scroll', 'sparks', 'stamp']);

  const rest = { ...liveObjects(), sprites: countSprites() };
  const another = GameApp.getInstance().popupLayer.addChild(new Sprite());
  for (let times = 0; times < 30; times++) play(another);
  clock.advance(60_000);
  another.destroy();
  expect({ ...liveObjects(), sprites: countSprites() }).toEqual(rest);
});

it('flies an item to the topmost screen that shows it, and calls back once unless it was stopped', () => {
  const arrived = vi.fn();
  const flight = TipsView.fly({ x: 0, y: 0 }, { x: 100, y: 100 }, 'item/1.png', -1, arrived);
  clock.advance(100);
  flight.clean();
  clock.advance(2000);
  expect(arrived).not.toHaveBeenCalled();
  TipsView.flyItem({ x: 0, y: 0 }, JADE, 36, 36, arrived, { getFlyEndPosition: () => ({ x: 300, y: 400 }) });
  const icon = GameApp.getInstance().messageLayer.children.at(-1)!;
  clock.advance(470);
  expect(Math.hypot(icon.x - 300, icon.y - 400)).toBeLessThan(30);
  clock.advance(500);
  expect(arrived).toHaveBeenCalledOnce();
});

it('hangs a dragged figure at the finger, wherever it was grabbed, and tells where it was let go', () => {
  const drop = vi.fn();
  const figure = new Sprite();
  pointer.down(210, 310);
  TipsView.drag(figure, { x: 200, y: 300 }, drop);
  pointer.move(215, 312);
  expect([figure.x, figure.y]).toEqual([205, 302]);
  pointer.move(250, 400);
  expect([figure.x, figure.y]).toEqual([250, 400]);
  pointer.up(250, 400);
  expect([drop.mock.calls, figure.destroyed]).toEqual([[[expect.objectContaining({ x: 250, y: 400 })]], true]);
});

it('runs the news of the server one after the other, not across the open chat, nor what was called off or is over', () => {
  const { chatData } = GameData;
  chatData.unreadHornList = [
    { id: 1, content: '甲' },
    { id: 2, content: '乙', endTime: 1 },
    { id: 3, content: '丙' },
  ].map(HornMsg.of);
  chatData.currentChannelTab = ChatTab.WORLD;
  TipsView.showHorn();
  expect(texts()).toEqual([]);
  chatData.currentChannelTab = ChatTab.NONE;
  clock.advance(300);
  TipsView.showHorn();
  expect(texts()).toEqual(['甲']);
  TipsView.currentHorn = null;
  HornView.hide();
  TipsView.showHorn();
  expect(texts()).toEqual(['丙']);
  clock.advance(20_000);
  expect([texts(), TipsView.currentHorn]).toEqual([[], null]);
});

it('holds achievements back while a screen tells something, and sums up what are too many', () => {
  const reached = (name: string) => TipsView.showAchieveTipView({ getTemplate: () => ({ name }) });
  class Story extends AbstractPopupMediator {
    override hideAchieveTipWhenOpen = true;
  }
  const screen = new Story(GameApp.getInstance().popupLayer.addChild(new Sprite()));
  Facade.registerMediator(screen);
  reached('別人的');
  Facade.notify('LOGOUT');
  for (const name of ['一', '二', '三', '四']) reached(name);
  clock.advance(5000);
  expect(texts()).toEqual([]);
  Facade.removeMediator(screen);
  clock.advance(900);
  expect(texts()[0]).toContain('>4<');
});

it('takes no tap from what a piece of news happens to cover', () => {
  const [open, take] = [vi.fn(), vi.fn()];
  const tap = (x: number, y: number) => {
    pointer.down(x, y);
    pointer.up(x, y);
    return [take.mock.calls.length, open.mock.calls.length];
  };
  const notices = inMessages(Notices);
  notices.add({ mark: '成', title: '成就達成', text: '', open });
  clock.advance(300);
  const { x, y } = notices.children[0];
  const page = GameApp.getInstance().popupLayer.addChild(new Sprite());
  page.addChild(new Sprite()).size(100, 88).pos(x, y).on('click', null, take);
  expect([tap(x + 50, y + 44), tap(x + 200, y + 44)]).toEqual([
    [1, 0],
    [1, 1],
  ]);
});

it.each([
  ['the title', [110], 200],
  ['a name in a list from top to bottom', Array.from({ length: 14 }, (_, i) => i * 90), 20],
])('hangs news over a screen where they cover not even %s', (_, rows, left) => {
  const page = openPage(rows, left);
  clock.advance(300);
  const notices = inMessages(Notices);
  notices.add({ mark: '成', title: '成就達成', text: '初出茅廬' });
  clock.advance(600);
  const [strip] = notices.children;
  expect([placeOf(strip).width > 100, isFree(strip, page)]).toEqual([true, true]);
});

it.each([
  ['the rim of what stands on a veil over a screen', true, 'ui/kit/veil.png', new Rect(12, 112, 286, 80)],
  ['who stands in the scene', false, 'role/1.png', new Rect(520, 300, 90, 150)],
])('covers with news neither %s', (_, isScreen, url, { x, y, width, height }) => {
  const page = isScreen ? openPage([]) : GameApp.getInstance().addChildAt(new Sprite(), 0);
  page.graphics.drawTexture(new Texture(new TextureSource(null, width, height), url), x, y);
  clock.advance(300);
  const notices = inMessages(Notices);
  notices.add({ mark: '任', title: '任務完成', text: '擊敗妖物' });
  clock.advance(700);
  const place = placeOf(notices.children[0]);
  expect([place.width > 100, place.intersection(new Rect(x, y, width, height)).isEmpty]).toEqual([true, true]);
});

it('hangs news where a screen that has just opened is free once it has come to rest', () => {
  class Screen extends AbstractPopupMediator {}
  const notices = inMessages(Notices);
  const page = openPage([]);
  Facade.registerMediator(new Screen(page));
  notices.add({ mark: '成', title: '成就達成', text: '初出茅廬' });
  clock.advance(100);
  page
    .addChild(new Sprite())
    .size(300, 88)
    .pos(100, 100)
    .on('click', null, () => {});
  clock.advance(600);
  const [strip] = notices.children;
  expect([placeOf(strip).width > 100, isFree(strip, page)]).toEqual([true, true]);
});

it.each([
  ['comes again when a screen has opened before it was read', 700, 1, 2],
  ['comes once when it has been read', 1900, 1, 1],
  ["doesn't follow a player from screen to screen", 700, 12, 2],
])('tells a piece of news that %s', (_, ms, times, shown) => {
  class Screen extends AbstractPopupMediator {}
  const notices = inMessages(Notices);
  const strips = vi.spyOn(notices, 'addChild');
  notices.add({ mark: '成', title: '成就達成', text: '初出茅廬' });
  for (let i = 0; i < times; i++) {
    clock.advance(ms);
    Facade.registerMediator(new Screen(openPage([])));
  }
  clock.advance(6000);
  expect([strips.mock.calls.length, notices.numChildren]).toEqual([shown, 0]);
});

it('hangs news beside what a screen shows again after a fight', () => {
  const page = openPage([110]);
  const notices = inMessages(Notices);
  page.alpha = 0;
  notices.add({ mark: '任', title: '任務完成', text: '擊敗妖物' });
  clock.advance(100);
  page.alpha = 1;
  clock.advance(600);
  const [strip] = notices.children;
  expect([placeOf(strip).width > 100, isFree(strip, page)]).toEqual([true, true]);
});

it('runs the news of the server beside the title of a screen, also of one that opens meanwhile', () => {
  class Screen extends AbstractPopupMediator {}
  const first = openPage([280]);
  GameData.chatData.unreadHornList = [HornMsg.of({ content: '甲' })];
  TipsView.showHorn();
  const horn = GameApp.getInstance().messageLayer.children.at(-1)!;
  expect([texts(), isFree(horn, first)]).toEqual([['甲'], true]);
  const next = openPage([horn.y]);
  Facade.registerMediator(new Screen(next));
  expect(isFree(horn, next)).toBe(false);
  clock.advance(1000);
  expect([texts(), isFree(horn, next)]).toEqual([['甲'], true]);
});

it('lets no news cross a celebration: what runs stops, and is told from its beginning afterwards', () => {
  const announce = (content: string) => {
    GameData.chatData.unreadHornList.push(HornMsg.of({ content }));
    TipsView.showHorn();
  };
  announce('甲');
  TipsView.showFollowAlert('乙');
  expect(texts()).toEqual(['甲']);
  const popup = celebrate();
  clock.advance(300);
  announce('丙');
  TipsView.showTip('丁');
  expect(texts()).toEqual([]);
  popup.destroy();
  clock.advance(300);
  expect(texts()).toContain('丁');
  clock.advance(30_000);
  expect([texts(), GameData.chatData.unreadHornList]).toEqual([[], []]);
});

it('tells only the latest of many gains that have waited for a celebration', () => {
  const popup = celebrate();
  for (let i = 1; i <= 30; i++) TipsView.showTip(`第${i}件`);
  clock.advance(5000);
  popup.destroy();
  const told = new Set<string>();
  for (let i = 0; i < 30; i++) {
    clock.advance(100);
    for (const text of texts()) told.add(text);
  }
  expect([[...told], texts()]).toEqual([['第26件', '第27件', '第28件', '第29件', '第30件'], []]);
});

it('tells one piece of news at a time, and each again that had to make room for a banner', () => {
  const told = new Set<string>();
  GameData.chatData.unreadHornList.push(HornMsg.of({ content: '甲' }));
  TipsView.showHorn();
  TipsView.showFollowAlert('乙');
  expect(texts()).toEqual(['甲']);
  TipsView.showTextTweenEffect('active_succ');
  expect([texts(), stamped()]).toEqual([[], ['active_succ']]);
  for (let i = 0; i < 200; i++) {
    clock.advance(100);
    const now = [...texts(), ...stamped()];
    expect(now.length).toBeLessThan(2);
    for (const one of now) told.add(one);
  }
  expect([...told].sort()).toEqual(['active_succ', '乙', '甲']);
});

/** The player stands in the scene of the story. */
function enterScene(): GameApp {
  class Scene extends AbstractPopupMediator {
    override isPveScene = true;
  }
  const app = GameApp.getInstance();
  app.mainView = app.popupLayer.addChild(new Sprite());
  Facade.registerMediator(new Scene(app.surfaceLayer.addChild(new Sprite())));
  GameData.inited = true;
  onTestFinished(() => void (GameData.inited = false));
  clock.advance(5000);
  return app;
}

it('takes a banner of the story away when something covers the scene, and tells it there afterwards', () => {
  const app = enterScene();
  TipsView.showTextTweenEffect('quest_update');
  expect(stamped()).toEqual(['quest_update']);
  const popup = app.popupLayer.addChild(new (class extends AbstractPopup {})());
  clock.advance(100);
  expect(stamped()).toEqual([]);
  clock.advance(10_000);
  popup.destroy();
  clock.advance(200);
  expect(stamped()).toEqual(['quest_update']);
  clock.advance(5000);
  expect(stamped()).toEqual([]);
});

it.each([
  ['are known only afterwards', false, ['quest_finish', 'quest_update', 'features']],
  ['were known before the next quest', true, ['quest_finish', 'features', 'quest_update']],
])('tells after a level-up in the order in which it happened, when new features %s', (_, isKnownBefore, order) => {
  const { commonData } = GameData.profile;
  enterScene();
  const told: string[] = [];
  const findFeatures = () => {
    commonData.ejectedFeature = 1002;
    afterBanner('feature', () => {
      told.push('features');
      commonData.ejectedFeature = null;
    });
  };
  for (const name of ['quest_update', 'quest_finish']) TipsView.showTextTweenEffect(name);
  const levelUp = celebrate();
  GameData.uiStatus.addPopupFlag(UIStatus.POPUP_FLAG_LEVEL_UP);
  clock.advance(100);
  if (isKnownBefore) findFeatures();
  TipsView.showTextTweenEffect('quest_update');
  clock.advance(3000);
  expect([told, stamped()]).toEqual([[], []]);
  levelUp.destroy();
  GameData.uiStatus.removePopupFlag(UIStatus.POPUP_FLAG_LEVEL_UP);
  if (!isKnownBefore) findFeatures();
  for (let i = 0; i < 100; i++) {
    clock.advance(40);
    for (const name of stamped()) if (told.at(-1) !== name) told.push(name);
  }
  expect(told).toEqual(order);
});

it('stamps one banner after the other, and none that has waited over a celebration', () => {
  const ended: string[] = [];
  const stamp = (name: string) => TipsView.showTextTweenEffect(name, { end: () => ended.push(name) });
  clock.advance(5000);
  stamp('finished');
  stamp('updated');
  const popup = celebrate();
  expect(stamped()).toEqual(['finished']);
  clock.advance(3000);
  expect([stamped(), ended]).toEqual([[], ['finished']]);
  popup.destroy();
  clock.advance(300);
  expect(stamped()).toEqual(['updated']);
  clock.advance(3000);
  expect(ended).toEqual(['finished', 'updated']);
});

it('stamps no banner over new features that are being announced', () => {
  const { commonData } = GameData.profile;
  clock.advance(5000);
  commonData.ejectedFeature = 1002;
  TipsView.showTextTweenEffect('updated');
  clock.advance(1000);
  expect(TipsView.isAnnouncing).toBe(false);
  commonData.ejectedFeature = null;
  clock.advance(300);
  expect(TipsView.isAnnouncing).toBe(true);
});
