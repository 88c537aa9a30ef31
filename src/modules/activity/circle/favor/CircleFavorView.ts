import {
  ActivityHead,
  AwardBoxBar,
  type BoxStop,
  CdContext,
  CdView,
  ExpBar,
  hover,
  Sparkles,
  showDue,
  WarriorGradeView,
  WarriorView,
  writeIn,
} from '@/component';
import { ShowcaseFigure } from '@/component/growth/ShowcaseFigure';
import type { Named } from '@/component/layout';
import { skins, skinUrl } from '@/component/layout/skins';
import { onPaper } from '@/component/layout/tokens';
import type { IItemFlyPositionView } from '@/component/message/IItemFlyPositionView';
import { ActivityId } from '@/conf/activity/ActivityId';
import { ClientConfig } from '@/conf/ClientConfig';
import { GameConfig } from '@/conf/GameConfig';
import { CounterId } from '@/conf/profile/CounterId';
import { TipsView } from '@/core/ui';
import { Image, Point, Sprite } from '@/engine';
import { UIUtil } from '@/media/UIUtil';
import type { CircleActivityData } from '@/model/meta/circle/CircleActivityData';
import type { CircleFavorAward } from '@/model/meta/circle/CircleFavorAward';
import { GameData } from '@/model/meta/GameData';
import { follow } from '@/model/meta/Updater';
import { GameResource } from '@/utils/GameResource';
import { AbstractFullPopup } from '@/view';
import type layout from './CircleFavorView.layout';
import { CircleFavorViewBubble } from './CircleFavorViewBubble';
export const TALK_ITEM = 10300047;
/** Seen from the left end of the panel's edge, on the lowest stage. */
const BUBBLES = [
  { x: 150, y: -660, scale: 1.1 },
  { x: 500, y: -640, scale: 1.25 },
  { x: 190, y: -360, scale: 1.4 },
  { x: 505, y: -300, scale: 1 },
];
const SWAP_MS = 4000;
const FIGURE = { x: 376, y: -26, scale: 0.92 };
const LIGHTS = { width: 560, height: 420, number: 20, seed: ActivityId.CIRCLE_FAVOR };

interface FavorStop extends BoxStop {
  box: CircleFavorAward;
}

export interface CircleFavorView extends Named<typeof layout> {}

/** One partner is favoured in each run: talks with him fill his boxes. Raises "E_CLICK" with the stop of a box. */
export class CircleFavorView extends AbstractFullPopup implements IItemFlyPositionView {
  /** What a talk has brought shows when that is over. */
  holdsLevel = false;
  private readonly figure = new ShowcaseFigure();
  private readonly bubbleBox = new Sprite();
  private readonly bubbles: CircleFavorViewBubble[] = [];
  private readonly slot = new WarriorView(104, 96, false);
  private readonly selectImg = new Image(skinUrl('plus'));
  private readonly boxes = new AwardBoxBar<FavorStop>({ length: 632, shows: 'scrolling', badge: '愉悅' });
  private readonly expBar = new ExpBar({
    need: (level) => GameData.circleActivityData.circleFavorLevelMap[level]?.needExp,
    width: 504,
    label: '愉悅 {0}級',
    labelWidth: 120,
    topText: '已滿級',
  });
  private readonly grade = new WarriorGradeView();
  private data: CircleActivityData | null = null;

  override createChildren(): void {
    super.createChildren();
    const { figure, bubbleBox, slot, selectImg, grade } = this;
    const head = this.headBox.addChild(
      new ActivityHead({ picture: 'ui/bg/circle/favor.jpg', pictureFoot: 1136, title: '心意', mark: '時' }),
    );
    const activity = GameData.activityData.getActivity(ActivityId.CIRCLE_FAVOR);
    head.setTime(activity?.isRunning() ? activity.stopTime : 0, { pattern: '<#g>{0}<#n>後結束' });
    head.scene.addChildren(Sparkles.lighten(LIGHTS).pos(90, -680), figure, bubbleBox);
    figure.pos(FIGURE.x, FIGURE.y);
    grade.pos(600, -120);
    head.scene.addChild(grade);
    this.selectBg.addChildren(slot, selectImg);
    selectImg
      .pivot(skins.plus.width / 2, skins.plus.height / 2)
      .pos(52, 52)
      .scale(1.7);
    hover(selectImg, { x: 0, y: 5, ms: 1200 });
    slot.showFavorSun = true;
    this.favorBg.addChild(this.boxes);
    this.expBox.addChild(this.expBar);
    this.cdBg.addChild(new CdView(talksLeft())).pos(0, 8);
    writeIn(this.hintBox, '選一位夥伴，陪他說說話。<br>愉悅填滿寶匣，便能得到<#o>他的碎片<#n>。', {
      size: 25,
      align: 'center',
      color: onPaper.soft,
    });
  }

  override layout(): void {
    super.layout();
    const share = ClientConfig.heightShare;
    this.figure.scale(FIGURE.scale + 0.2 * share);
    this.bubbleBox.y = -120 * share;
  }

  setData(data: CircleActivityData | null): void {
    this.data = data;
    const { profile } = GameData;
    const talks = profile.getCd(CounterId.CIRCLE_FAVOR_TALKS);
    follow(this, data && [data, profile.activityData.circleFavor, talks], this.draw);
    if (data) this.draw();
  }

  /** Shows what the partner has gained. */
  updateLater(exp: number): void {
    const { selectBg: container } = this;
    const text = GameResource.fill('{0}+{1}', '愉悅經驗', exp);
    TipsView.showFadeTip(text, 52, 0, { size: 22, color: '#71FF45', distanceTime: 800, fadeOutDelay: 500, container });
    this.holdsLevel = false;
    this.drawLevel(true);
  }

  getFlyEndPosition(_itemId: number): Point {
    return this.selectBg.localToGlobal(new Point(52, 52));
  }

  private draw(): void {
    const { data } = this;
    if (!data) return;
    const { circleFavorWarriorId: locked } = GameData.profile.activityData.circleFavor;
    const { shownFormId: formId } = data;
    const form = GameData.warriorData.formMap[formId] ?? null;
    const template = GameConfig.getWarriorFormTemplate(formId);
    this.figure.show(template && { assets: template.actualAssets });
    this.slot.dataSource = form ?? template;
    this.grade.setData(form);
    this.selectImg.visible = !formId;
    this.nameLabel.text = template?.name ?? '尚未指定夥伴';
    this.favorBg.visible = !!formId;
    this.hintBox.visible = !formId;
    this.selectBtn.visible = !locked;
    this.selectBtn.x = formId ? 226 : 246;
    this.selectBtn.label = formId ? '更換夥伴' : '選擇夥伴';
    this.lockBtn.visible = !!formId && !locked;
    this.interactBtn.visible = !!locked;
    showDue(this.interactBtn, GameData.profile.getCd(CounterId.CIRCLE_FAVOR_TALKS).getValue() > 0);
    this.drawBubbles(!formId);
    this.drawAward();
    this.drawLevel(false);
  }

  private drawAward(): void {
    const boxes = this.data?.getCurrFavorAwardList() ?? [];
    if (!boxes.length) return;
    const stops = boxes.map((box): FavorStop => {
      const { exp: need, award, available, received } = box;
      return { box, need, award, state: received ? 'taken' : available ? 'due' : 'closed' };
    });
    this.boxes.setData(GameData.profile.activityData.circleFavor.circleFavorJoy, stops);
  }

  /** Only who is favoured gains by it. */
  private drawLevel(runs: boolean): void {
    const { expBar } = this;
    const {
      circleFavorWarriorId: formId,
      circleFavorWarriorLevel: levels,
      circleFavorWarriorExp: exps,
    } = GameData.profile.activityData.circleFavor;
    expBar.visible = formId > 0;
    if (!formId || this.holdsLevel) return;
    const [level, exp] = [levels[formId] ?? 1, exps[formId] ?? 0];
    if (runs) expBar.runTo(level, exp);
    else if (!expBar.isRunning) expBar.show(level, exp);
  }

  /** They float while nobody is chosen, and show something else now and then. */
  private drawBubbles(shows: boolean): void {
    const { bubbles, bubbleBox } = this;
    const items = shows ? (this.data?.getBubbleFavorAwardList() ?? []) : [];
    bubbleBox.visible = shows;
    if (!items.length) {
      this.clearTimer(this, this.swapBubbles);
      return;
    }
    if (bubbles.length) return;
    for (const [i, { x, y, scale }] of BUBBLES.entries()) {
      const bubble = bubbleBox.addChild(new CircleFavorViewBubble()).pos(x, y);
      bubble.setData(items[i], scale);
      bubbles.push(bubble);
    }
    this.timerLoop(SWAP_MS, this, this.swapBubbles);
  }

  private swapBubbles(): void {
    const items = this.data?.getBubbleFavorAwardList() ?? [];
    for (const [i, bubble] of this.bubbles.entries()) if (items[i]) bubble.changeData(items[i]);
  }
}

/** How many talks are left, with the item that brings more. */
export const talksLeft = (): CdContext =>
  new CdContext({
    cd: GameData.profile.getCd(CounterId.CIRCLE_FAVOR_TALKS),
    desc: '互動次數：',
    showMax: false,
    itemTemplateId: TALK_ITEM,
    iconTex: UIUtil.getSmallItemUrl(TALK_ITEM),
    fontColor: onPaper.text,
    cdFontColor: onPaper.good,
    fontSize: 24,
  });
