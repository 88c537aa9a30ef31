import { expect, it, vi } from 'vitest';
import { RankStrip } from '@/component';
import { Facade } from '@/core/mvc';
import { Button, clock, Image, Label, Panel, Sprite, Stage, Tween, View } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { MailCmd } from '@/modules/common/commands';
import { DateUtil } from '@/utils/DateUtil';
import { AbstractPopupMediator } from '@/view';
import type { Sample } from '../sample';
import { oldNews } from './midnight';
import { screensWithoutSample } from './tour';
import { visit } from './visit';

vi.spyOn(console, 'warn').mockImplementation(() => {});

class TrialMediator extends AbstractPopupMediator {}

type Build = (view: View) => unknown;

const screen = (build: Build): Sample => ({
  open: ({ app }) => {
    const view = app.popupLayer.addChild(new View().size(720, 1280));
    Facade.registerMediator(new TrialMediator(view));
    build(view);
  },
});
const label = (parent: Sprite, text: string, x = 100, y = 100) => parent.addChild(new Label(text)).pos(x, y);
const button = (parent: Sprite, x = 100, y = 100) =>
  parent.addChild(new Button('ui/kit/buttonPrimary.png', '確定')).size(200, 70).pos(x, y);
function sheet(parent: Sprite): Sprite {
  const paper = parent.addChild(new Sprite().size(720, 400));
  paper.graphics.drawRect(0, 0, 720, 400, '#ffffff');
  paper.mouseEnabled = true;
  return paper;
}
const slip = () => (undefined as any).name;
const idle = () => {};

it.each<[string, Build, RegExp]>([
  ['a swallowed exception', (view) => view.timerOnce(100, null, slip), /^exception: in timer slip, TypeError/],
  ['a missing value', (view) => label(view, `${undefined}級`), /^brokenText: "undefined級"/],
  ['an unfilled pattern', (view) => label(view, '還差{0}級'), /^brokenText/],
  ['a raw colour tag', (view) => label(view, '<#g>成功'), /^brokenText/],
  ['a text over the edge', (view) => label(view, '太長的名字', 660), /^textOffStage: "太長的名字"/],
  ['a text over another', (view) => [label(view, '名字很長'), label(view, '99級', 160, 106)], /^textOverText: "99級"/],
  ['a button below the stage', (view) => button(view, 100, 1240), /^button: .* off the stage/],
  ['a button under its own screen', (view) => [button(view), sheet(view)], /^button: .* takes no tap/],
  ['a button under the way into the chat', (view) => button(view, 0, 380).size(80, 60), /^button: .* into the chat/],
  ['a rank there', (view) => view.addChild(new RankStrip({ title: '榜' })).pos(0, 300), /^button: .* into the chat/],
  ['a picture without a drawing', (view) => view.addChild(new Image('nowhere/qqq.png')), /^picture: .*nowhere\/qqq/],
  [
    'one that is drawn, but not published',
    (view) => view.addChild(new Image('dream/qqq.jpg')),
    /^picture: .* leaves out/,
  ],
  [
    'a picture drawn too soon',
    (view) => view.graphics.drawTexture('head/big/7.png', 0, 0),
    /^picture: .*wasn't loaded/,
  ],
  [
    'a picture that has not come',
    (view) => Object.assign(view.addChild(new Image()), { _skin: 'head/big/8.png' }),
    /^picture: head\/big\/8.png hasn't come/,
  ],
  ['a timer', () => clock.loop(null, 500, null, idle), /^leftBehind: nobody's idle on clock/],
  ['a second', (view) => DateUtil.onTimer({ view }, idle), /^leftBehind: Object's idle on DateUtil/],
  ['a tween', () => Tween.to({ x: 0 }, { x: 1 }, 12_000), /^leftBehind: 1 tweens/],
  ['a listener on data', () => GameData.profile.on('UPDATE', null, idle), /^leftBehind: nobody's idle on Profile/],
  ['a listener on the stage', () => Stage.root.on('resize', new Sprite(), idle), /^leftBehind: Sprite's idle/],
  ['a lock', () => GameData.uiStatus.lock('flight'), /^leftBehind: the lock "flight"/],
])('finds %s', async (_, build, finding) => {
  const { findings } = await visit(screen(build), [1280]);
  expect(findings.filter((text) => !/^textOffStage: "確定"/.test(text))).toEqual([expect.stringMatching(finding)]);
});

it('is quiet about what has scrolled away, lies under a popup, ends with its screen or is allowed', async () => {
  // Another test asks for a picture by itself that this screen has from its atlas.
  await fetch('/assets/ui/kit/cell3.png');
  const sample = screen((view) => {
    const list = view.addChild(new Panel().size(300, 100).pos(0, 1100));
    list.vScrollBarSkin = '';
    for (const y of [140, 400]) button(list, 0, y);
    label(view, '表尾', 70, 1250);
    button(view);
    const popup = view.parent!.addChild(new View().size(720, 1280));
    label(sheet(popup), '上層的字', 170, 120);
    Facade.registerMediator(Object.assign(new TrialMediator(popup), { closeOtherPopup: false }));
    view.timerLoop(100, view, idle);
    GameData.profile.on('UPDATE', view, idle);
    label(view, 'NaN', 0, 600);
    view.addChild(new Image('ui/kit/cell3.png'));
  });
  const { findings, screens } = await visit({ ...sample, allow: { brokenText: 'a player may be called so' } }, [1280]);
  expect([findings, screens.length]).toEqual([[], 2]);
});

it('finds what a screen that stays open still tells of yesterday', async () => {
  const day = () => DateUtil.format(DateUtil.now(), '初{D}');
  const write = (view: View) => label(view, day());
  const follow = (view: View) => {
    const note = write(view);
    DateUtil.onDaily(view, () => {
      note.text = day();
    });
  };
  expect(await oldNews(screen(write))).toEqual(['midnight: still shows "初6"', 'midnight: doesn\'t show "初7"']);
  expect(await oldNews(screen(follow))).toEqual([]);
});

it('says why a sample cannot be shown, and which screens none has shown', async () => {
  expect((await visit({ open: MailCmd, taps: ['無此鈕'] }, [1280])).findings).toEqual([
    "it can't be shown: Error: nothing that shows is called 無此鈕",
  ]);
  const { screens } = await visit({ open: MailCmd }, [1280]);
  expect(await screensWithoutSample('src/modules/common/mail', screens)).toEqual(['MailMsgViewMediator']);
});
