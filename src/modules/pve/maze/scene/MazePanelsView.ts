import { EffectView, showRedDot, writeIn } from '@/component';
import { gold, type Named, onDark } from '@/component/layout';
import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import { CounterId } from '@/conf/profile/CounterId';
import { TipsView } from '@/core/ui';
import { Ease, middleOf, Point, type Sprite, Tween, View } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import type { ItemPack } from '@/model/meta/item/ItemPack';
import { MazeData } from '@/model/meta/maze/MazeData';
import { MazePoint } from '@/model/meta/maze/MazePoint';
import type { MazeTarget } from '@/model/meta/maze/MazeTarget';
import { follow } from '@/model/meta/Updater';
import { DateUtil } from '@/utils/DateUtil';
import { GameResource } from '@/utils/GameResource';
import { SpeedUtil } from '@/utils/SpeedUtil';
import type { MazeLevelView } from './MazeLevelView';
import type layout from './MazePanelsView.layout';
import { MazePropItemView } from './panels/MazePropItemView';
import { BUFF_SIZE, MazeSceneBuffIcon } from './panels/MazeSceneBuffIcon';
import { MazeSceneMiniMapView } from './panels/MazeSceneMiniMapView';
import { MazeSceneWarriorIcon } from './panels/MazeSceneWarriorIcon';
import { MazeTargetRenderer, targetText } from './panels/MazeTargetRenderer';

type Place = { x: number; y: number };
/** Categories of antiques and of their fragments, and the kind of the maze's props. */
const ANTIQUES = [1201, 704];
const PROP = 8;

const FADE_MS = 320;
const FOLD_MS = 140;
/** Of the explored rooms' line: below the map, and in its place. */
const ROOM_LINE = { open: 332, folded: 158 };
const ROW_GAP = 2;
const TARGETS_FOOT = 8;
const BAR_EDGE = 16;
/** Heroes that the bar has room for. */
const MOST_HEROES = 5;
const FINISHED = 3;
const SPARKS = 20;
/** So often the panels look whether a fight is over. */
const FIGHT_LOOK_MS = 300;

export interface MazePanelsView extends Named<typeof layout> {}

/** What lies over a level: its name and map, what is left to do, the heroes with their blessings, and the props. */
export class MazePanelsView extends View {
  private mazeData: MazeData | null = null;
  private readonly miniMap = new MazeSceneMiniMapView();
  private questsViewArr: MazeTargetRenderer[] = [];
  private targetEffect: EffectView | null = null;
  private itemPack: ItemPack | null = null;
  /** A blessing that is still on its way to the bar. */
  private comingBuff = 0;
  private questLine = '';
  private hasPanels = false;
  private isTalking = false;

  constructor(private readonly level: MazeLevelView) {
    super();
    this.createView('MazePanelsView');
    // Between the panels the level takes the taps.
    this.mouseThrough = true;
    this.mapContent.addChild(this.miniMap);
    this.sideBarListView.itemRender = MazePropItemView;
    this.warriorListView.itemRender = MazeSceneWarriorIcon;
    this.buffListView.itemRender = MazeSceneBuffIcon;
    this.upBtn.clickHandler = () => this.showMap(false, false);
    this.downBtn.clickHandler = () => this.showMap(true, false);
    this.showMap();
    follow(this, GameData.featureData.getFeature(FeatureId.COLLECTION), this.upCollectionRed);
    this.upCollectionRed();
    // The hero finds the way out as he walks, and it opens with the time.
    DateUtil.onTimer(this, this.updateQuestTarget);
  }

  setData(mazeData: MazeData | null): void {
    this.mazeData?.offAllCaller(this);
    this.mazeData = mazeData;
    this.miniMap.setData(mazeData);
    if (!mazeData) return;
    mazeData.onUpdate(this, this.onUpdate);
    mazeData.onFlagChange(this, this.onUpdate);
    mazeData.on('ENTERED_ROOM_CHANGE', this, this.drawMapInfo);
    mazeData.on('BUFF_UPDATE', this, this.onBuffUpdate);
    mazeData.on('TARGET_LIST_UPDATE', this, this.onTargetUpdate);
    this.achieveBtn.visible = !mazeData.getMazeTemplate()?.novice;
    this.spreadButtons();
    this.drawMapInfo();
    this.drawTargets();
    this.onUpdate();
  }

  setItemPack(pack: ItemPack | null): void {
    this.itemPack = pack;
    pack?.onUpdate(this, this.onPropsUpdate);
    this.onPropsUpdate();
  }

  /** Over the whole bar, however many there are. */
  private spreadButtons(): void {
    const { exitBtn, mapBtn, bagBtn, collectionBtn, achieveBtn, ruleBtn, finishBtn } = this;
    const all = [exitBtn, mapBtn, bagBtn, collectionBtn, achieveBtn, ruleBtn, finishBtn].filter((one) => one.visible);
    const room = (this.width - 2 * BAR_EDGE) / all.length;
    all.forEach((one, i) => {
      one.x = BAR_EDGE + (i + 0.5) * room - one.width / 2;
    });
  }

  /** From now on the panels are there. */
  showMainUI(fades = true): void {
    this.hasPanels = true;
    this.drawMainUI();
    if (fades) Tween.from(this.mainUI, { alpha: 0 }, SpeedUtil.transformTime(FADE_MS));
  }

  /** The two who talk have the level to themselves. */
  setTalking(isTalking: boolean): void {
    this.isTalking = isTalking;
    this.drawMainUI();
  }

  private drawMainUI(): void {
    this.mainUI.visible = this.hasPanels && !this.isTalking;
  }

  /** Opens the small map, or folds it away. */
  showMap(show = true, init = true): void {
    const { upBtn, downBtn, mapBg, roomInfoBox } = this;
    upBtn.visible = show;
    downBtn.visible = !show;
    const ms = init ? 0 : SpeedUtil.transformTime(FOLD_MS);
    Tween.to(mapBg, { scaleY: +show, alpha: +show }, ms, Ease.sineInOut);
    Tween.to(roomInfoBox, { top: show ? ROOM_LINE.open : ROOM_LINE.folded }, ms, Ease.sineInOut);
  }

  drawMapInfo(): void {
    const { mazeData, nameSp, roomInfoSp } = this;
    const maze = mazeData?.getOpenMaze();
    if (!mazeData || !maze) return;
    const { level, totalLevel, enteredRoomCount, roomList } = mazeData;
    const ratio = maze.getMazeRatioTemplateByType(maze.openType)?.name ?? '';
    const name = GameResource.fill('{0}·{1}<#o>{2}/{3}<#n>層', ratio, maze.getTemplate().name, level, totalLevel);
    writeIn(nameSp, name, { on: 'dark', size: 20, align: 'center', color: gold[100] });
    const rooms = GameResource.fill('已探索區域<#g>{0}/{1}<#n>', enteredRoomCount, roomList.length);
    writeIn(roomInfoSp, rooms, { on: 'dark', size: 19, align: 'center' });
  }

  private onUpdate(): void {
    const { mazeData, warriorListView } = this;
    if (!mazeData?.getOpenMaze()) return;
    warriorListView.array = mazeData.getSortedWarriorList();
    // The bar takes taps from the ground only where somebody stands in it.
    const { length, cellWidth, spaceX } = warriorListView;
    warriorListView.width = Math.min(MOST_HEROES, length) * cellWidth - spaceX;
    this.onBuffUpdate();
    this.updateQuestTarget();
    this.upAchieveRed();
    this.checkLockBg();
  }

  /** The way out when nobody can fight any more. */
  checkLockBg(): void {
    const { mazeData, lockBg, cdTip, waiveBtn } = this;
    lockBg.visible = !!mazeData?.isAllDead();
    if (!lockBg.visible) return;
    const isBound = mazeData!.hasFlag(MazeData.FLAG_NO_WAIVE);
    const left = GameData.profile.getCd(CounterId.MAZE_WAIVES).getValue();
    const text = GameResource.fill('今日可放棄：<{0}>{1}<#n>次', left > 0 ? onDark.good : onDark.bad, left);
    waiveBtn.label = isBound ? '結算迷宮' : '放棄迷宮';
    writeIn(cdTip, isBound ? '' : text, { on: 'dark', align: 'center' });
  }

  private onBuffUpdate(): void {
    const { mazeData, comingBuff, buffListView } = this;
    buffListView.array = mazeData?.buffList.filter(({ templateId }) => templateId !== comingBuff) ?? [];
    // An empty bar would take the taps on the ground below it.
    buffListView.visible = buffListView.length > 0;
  }

  /** A light flies from the hero to where the blessing will stand. */
  flyBuffEffect(templateId: number): void {
    const { level, buffListView } = this;
    const { role, dynamicLayer } = level;
    if (!role) return;
    const isNew = !this.mazeData!.getBuff(templateId);
    const slot = isNew ? buffListView.length : this.getBuffPos(templateId);
    const from = dynamicLayer.localToGlobal(new Point(role.x, role.y));
    const at = new Point((BUFF_SIZE + buffListView.spaceX) * slot + BUFF_SIZE / 2, BUFF_SIZE / 2);
    const to = buffListView.localToGlobal(at);
    if (isNew) this.comingBuff = templateId;
    TipsView.flyLineEffect(from.x, from.y, to.x, to.y, () => this.updateBuff());
  }

  private updateBuff(): void {
    this.comingBuff = 0;
    if (!this.destroyed) this.onBuffUpdate();
  }

  getBuffPos(templateId: number): number {
    const buffs = this.mazeData?.buffList ?? [];
    const place = buffs.findIndex((buff) => buff.templateId === templateId);
    return place < 0 ? Math.max(0, buffs.length - 1) : place;
  }

  upAchieveRed(): void {
    const maze = this.mazeData?.getOpenMaze();
    const isDue = !!maze && !maze.getTemplate().novice && maze.mazeAchieveTipNum > 0;
    showRedDot(this.achieveBtn, isDue, this.achieveBtn.width - 18, 12);
  }

  private upCollectionRed(): void {
    const { displayTipNum } = GameData.featureData.getFeature(FeatureId.COLLECTION);
    showRedDot(this.collectionBtn, displayTipNum > 0, this.collectionBtn.width - 18, 12);
  }

  private drawTargets(): void {
    const { mazeData, questsPanel, questsBg } = this;
    for (const row of this.questsViewArr) row.destroy();
    const targets = mazeData?.getShowTargetList() ?? [];
    this.questsViewArr = targets.map((target, i) => {
      const row = questsPanel.addChild(new MazeTargetRenderer(target));
      row.y = i * (row.height + ROW_GAP);
      if (i < targets.length - 1) row.drawLine();
      return row;
    });
    const last = this.questsViewArr.at(-1);
    questsPanel.height = last ? last.y + last.height : 0;
    questsBg.height = questsPanel.y + questsPanel.height + TARGETS_FOOT;
    this.updateQuestTarget();
  }

  /** The rows follow their targets; only other ones need other rows. */
  private onTargetUpdate(): void {
    const targets = this.mazeData!.getShowTargetList();
    const isSame = targets.every((target, i) => this.questsViewArr[i]?.target === target);
    this.tellReached();
    if (!isSame || targets.length !== this.questsViewArr.length) this.drawTargets();
  }

  /** The server decides a fight before it is seen: what it has brought is told after it, or it would give away the end. */
  private tellReached(): void {
    if (GameData.fightData.fight) {
      this.timerOnce(FIGHT_LOOK_MS, this, this.tellReached);
      return;
    }
    const targets = this.mazeData?.getShowTargetList() ?? [];
    for (const row of this.questsViewArr) {
      if (row.isTold || !row.target.available || !targets.includes(row.target)) continue;
      row.isTold = true;
      this.showMazeTargetFinish(row.target);
    }
  }

  /** The bosses of the level, or the way out. */
  updateQuestTarget(): void {
    const { mazeData, questInfo } = this;
    if (!mazeData?.getOpenMaze()) return;
    const bosses = mazeData.getBossPoints();
    const beaten = bosses.filter((boss) => boss.hasFlag(MazePoint.FLAG_DONE)).length;
    const [text, done, all] = bosses.length
      ? ['擊敗本層首領', beaten, bosses.length]
      : ['找到傳送陣', +!!(mazeData.getExit()?.hasFlag(MazePoint.FLAG_FOUND) && mazeData.checkOpenExit()), 1];
    const isMet = done >= all;
    const line = `<${gold[100]}>${text}<#n>　<${isMet ? onDark.good : onDark.warn}>(${done}/${all})<#n>`;
    if (line === this.questLine) return;
    this.questLine = line;
    writeIn(questInfo, line, { on: 'dark', size: 22, align: 'center', font: 'title' });
    if (isMet === !!this.targetEffect) return;
    this.targetEffect?.recover();
    this.targetEffect = isMet ? this.questsBg.addChild(EffectView.create()) : null;
    this.targetEffect?.setData('maze_target', true, true).pos(this.questsBg.width / 2, questInfo.height / 2);
  }

  getQuestsView(type: number): MazeTargetRenderer | null {
    return this.questsViewArr.find(({ target }) => target.getTemplate().type === type) ?? null;
  }

  /** Sparks fly from a place of the level to the target that has come nearer. */
  showQuestsEffect(from: Place, row: MazeTargetRenderer, reach: number): void {
    const start = this.level.dynamicLayer.localToGlobal(new Point(from.x, from.y));
    const goal = row.barSp.localToGlobal(new Point(row.barW, 6));
    TipsView.showFlyEffect(start, goal, null, this, { count: SPARKS, width: reach, height: reach });
  }

  private showMazeTargetFinish(target: MazeTarget): void {
    TipsView.showQuestsUpdate(FINISHED, { name: targetText(target, '#g', '#g') });
    const goal = this.questInfo.localToGlobal(new Point(50, 23));
    TipsView.showFlyEffect(null, goal, null, this);
  }

  private onPropsUpdate(): void {
    if (!this.destroyed) this.sideBarListView.array = this.props;
  }

  private get props() {
    return [...(this.itemPack?.getItemList() ?? [])].sort((a, b) => b.templateId - a.templateId);
  }

  /** Where something new lands. */
  getFlyEndPosition(itemId: number): Point {
    const template = GameConfig.getItemTemplate(itemId);
    if (template?.getItemCategoryTemplate().type === PROP) return this.placeOfProp(itemId);
    const button = ANTIQUES.includes(template?.category ?? 0) ? this.collectionBtn : this.bagBtn;
    return middleOf(button);
  }

  /** In the part of the bar that shows. */
  private placeOfProp(itemId: number): Point {
    const { sideBarListView: bar, props } = this;
    const row = bar.cellHeight || 96;
    const place = Math.max(
      0,
      props.findIndex(({ templateId }) => templateId === itemId),
    );
    let y = place * row + 37 - (bar.vScrollBar?.value ?? 0);
    while (y < 0) y += row;
    while (y > bar.height) y -= row;
    return bar.localToGlobal(new Point(37, y));
  }

  /** The first target whose award waits. */
  getDueTarget(): Sprite | null {
    const waits = ({ target, currExp }: MazeTargetRenderer) =>
      target.available && !target.received && currExp >= target.num;
    return this.questsViewArr.find(waits) ?? null;
  }
}
