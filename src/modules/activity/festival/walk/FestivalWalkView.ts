import { AwardStrip, CountDownView, GestureSlidView, Stamp, showRedDot, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { ActivityId } from '@/conf/activity/ActivityId';
import { ClientConfig } from '@/conf/ClientConfig';
import { GameConfig } from '@/conf/GameConfig';
import { FestivalWalk } from '@/model/meta/festival/FestivalWalk';
import type { FestivalWalks } from '@/model/meta/festival/FestivalWalks';
import { GameData } from '@/model/meta/GameData';
import { DateUtil } from '@/utils/DateUtil';
import { AbstractFullPopup } from '@/view';
import { FestivalWalkInfoView } from './FestivalWalkInfoView';
import type layout from './FestivalWalkView.layout';
import { FestivalWalkViewItem } from './FestivalWalkViewItem';

const INFO =
  '在場景中找到<#ff9c27>相同景物<#n>，完成遊歷，<br>獲得<#ff9c27>寶物<#n>，還可遇到<#ff9c27>神秘人物<#n>獲得驚喜獎勵';
const AWARD = 76;
/** The picture on the lowest stage and on the tallest. */
const SIZE = [1, 1.12];
const NAME_ROOM = 60;

export interface FestivalWalkView extends Named<typeof layout> {}

/** The places of the days so far, one at a time. */
export class FestivalWalkView extends AbstractFullPopup {
  static readonly LEFT = -1;

  walks!: FestivalWalks;
  walkList: FestivalWalk[] = [];
  selectIndex = 0;
  selected: FestivalWalk | null = null;
  private readonly slides = new GestureSlidView();
  private readonly infoView = new FestivalWalkInfoView();
  private readonly awardList = new AwardStrip(AWARD, 'center');
  private readonly stamp = new Stamp();

  get activity() {
    return GameData.activityData.getActivity(ActivityId.FESTIVAL_WALK);
  }

  override createChildren(): void {
    super.createChildren();
    this.slideBox.addChild(this.slides);
    this.awardBox.addChild(this.awardList).width = this.awardBox.width;
    this.receivedBox.addChild(this.stamp);
    this.walkThumbs.itemRender = FestivalWalkViewItem;
    this.leftBtn.on('click', this, () => this.onSwitchFestivalWalk(FestivalWalkView.LEFT));
    this.rightBtn.on('click', this, () => this.onSwitchFestivalWalk(1));
    writeIn(this.infoBox, INFO, { on: 'dark', size: 24, align: 'center', wraps: true });
  }

  override layout(): void {
    super.layout();
    const { slides, infoView, slideBox } = this;
    const size = SIZE[0] + (SIZE[1] - SIZE[0]) * ClientConfig.heightShare;
    slides.size(slideBox.width, slideBox.height);
    infoView.scale(size);
    infoView.pos(
      (slideBox.width - FestivalWalkInfoView.WIDTH * size) / 2,
      (slideBox.height - FestivalWalkInfoView.HEIGHT * size) / 2,
    );
  }

  setData(walks: FestivalWalks): void {
    this.walks = walks;
    DateUtil.onDaily(this, this.draw);
    this.draw();
    this.initTime();
  }

  /** What today brings, beginning with the place that matters most. */
  draw(): void {
    const { walks: record, activity, walkThumbs } = this;
    const walks = activity ? record.getFestivalWalksByDay(activity.getStartOpenDay(), activity.getPassDay()) : [];
    const found = record.festivalWalkMap[record.currFestivalWalkId];
    record.currFestivalWalkId = 0;
    this.walkList = walks;
    this.selectIndex = Math.max(0, walks.indexOf(found ?? this.getEnterDefaultWalk(walks)!));
    walkThumbs.array = walks;
    walkThumbs.width = walks.length * walkThumbs.cellWidth - walkThumbs.spaceX;
    this.slides.setData(walks, this.infoView, this.selectIndex, true);
    this.setFestivalWalkData(walks[this.selectIndex] ?? null, 0);
  }

  getEnterDefaultWalk(list: readonly FestivalWalk[]): FestivalWalk | undefined {
    return list.find((walk) => walk.isDue()) ?? list.find((walk) => !walk.hasFlag(FestivalWalk.MADE)) ?? list[0];
  }

  /** `isSlid`: the finger has brought the picture already. */
  setFestivalWalkData(walk: FestivalWalk | null, direction: number, isSlid = false): void {
    if (walk) {
      this.selected = walk;
      this.selectFestivalWalk(walk);
    }
    if (!isSlid) this.slides.upSelectIndex(this.walkList.indexOf(this.selected!), direction);
    this.refreshView();
  }

  onSwitchFestivalWalk(direction: number): void {
    const { length } = this.walkList;
    if (!length) return;
    this.selectIndex = (this.selectIndex + direction + length) % length;
    this.setFestivalWalkData(this.walkList[this.selectIndex], direction);
  }

  selectFestivalWalk({ templateId }: FestivalWalk): void {
    for (const walk of this.walkList) walk.setFlag(FestivalWalk.SELECTED, walk.templateId === templateId);
  }

  /** Where it is, what it brings, and the one thing to do about it. */
  refreshView(): void {
    const { selected: walk, pathBtn, receiveBtn, sceneLabel, sceneBox } = this;
    const isReceived = !!walk?.hasFlag(FestivalWalk.RECEIVED);
    const isDue = !!walk?.isDue();
    const isOpen = !!walk?.isScenePass();
    pathBtn.visible = !!walk && !isReceived && !isDue;
    pathBtn.disabled = !isOpen;
    pathBtn.label = isOpen ? '前往遊歷' : '場景未解鎖';
    receiveBtn.visible = isDue;
    showRedDot(pathBtn, isOpen);
    showRedDot(receiveBtn, isDue);
    this.stamp.show(isReceived ? '已領取' : '');
    sceneBox.visible = !!walk;
    if (!walk) return;
    const { scene, finishAwards } = walk.getTemplate();
    sceneLabel.text = GameConfig.getPveSceneTemplate(scene)?.name ?? '';
    sceneBox.width = sceneLabel.width + NAME_ROOM;
    this.awardList.setAwards(finishAwards, isReceived ? 'received' : 'none');
  }

  private initTime(): void {
    const { activity } = this;
    const time = this.timeBox.addChild(new CountDownView());
    if (activity?.isRunning()) time.setData(activity.stopTime, '<#qg>{0}<#n>後結束');
  }
}
