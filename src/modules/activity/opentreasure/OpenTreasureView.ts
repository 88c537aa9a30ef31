import { AwardStrip, Stamp, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { ActivityId } from '@/conf/activity/ActivityId';
import { Dispatcher, Point } from '@/engine';
import type { OpenTreasureData } from '@/model/meta/activity/OpenTreasureData';
import type { OpenTreasureFragment } from '@/model/meta/activity/OpenTreasureFragment';
import { GameData } from '@/model/meta/GameData';
import { follow } from '@/model/meta/Updater';
import { DateUtil } from '@/utils/DateUtil';
import { GameResource } from '@/utils/GameResource';
import { DAY } from '@/utils/spans';
import { AbstractPopup } from '@/view';
import type layout from './OpenTreasureView.layout';
import { OpenTreasureViewItem } from './OpenTreasureViewItem';

const AWARD = 88;

const clockTime = (ms: number) => DateUtil.formatTime(ms, '{hh}:{mm}:{ss}');

export interface OpenTreasureView extends Named<typeof layout> {}

/** The treasure map, its award, and when the next clue comes out. */
export class OpenTreasureView extends AbstractPopup {
  readonly activity = GameData.activityData.getActivity(ActivityId.OPEN_TREASURE);
  private readonly awards = new AwardStrip(AWARD, 'center');
  private data: OpenTreasureData | null = null;

  /** `wonPlace`: where a piece belongs that was just won, and now flies there; 0: none. */
  constructor(private wonPlace = 0) {
    super(true);
    this.celebrates = wonPlace > 0;
  }

  /** It has buttons, and closes by a tap beside it: those are to be meant. */
  override get onlyTells(): boolean {
    return false;
  }

  override createChildren(): void {
    super.createChildren();
    this.fragmentList.itemRender = OpenTreasureViewItem;
    Object.assign(this.awardBox.addChild(this.awards), { width: this.awardBox.width });
    this.receivedImg.addChild(new Stamp()).show('已領取');
  }

  setData(data: OpenTreasureData): void {
    this.data = data;
    follow(this, data, this.draw);
    DateUtil.onTimer(this, this.onTimer);
    this.draw();
  }

  /** Another piece was won. */
  setWonPlace(place: number): void {
    this.wonPlace = place;
    this.celebrates = true;
    this.draw();
  }

  override showHandler(): void {
    super.showHandler();
    this.startFlight();
  }

  private draw(): void {
    const { data, fragmentList, receiveBtn, receivedImg } = this;
    if (!data) return;
    const { openTreasureReceived } = GameData.profile.activityData;
    fragmentList.array = data.fragmentList;
    this.awards.setAwards(data.getAwardTemplate()?.awardItems ?? []);
    receiveBtn.visible = !openTreasureReceived;
    receiveBtn.disabled = !data.isAvailable();
    receivedImg.visible = openTreasureReceived;
    this.onTimer();
    this.startFlight();
  }

  /** Once for each piece, when the map stands still. */
  private startFlight(): void {
    if (this.wonPlace > 0 && this.isUnrolled && !this.showTween) this.callLater(this, this.flyFragment);
  }

  private flyFragment(): void {
    const cell = this.fragmentList.getCell(this.wonPlace - 1);
    const fragment: OpenTreasureFragment | null = cell?.dataSource;
    this.wonPlace = 0;
    this.celebrates = !!fragment;
    if (!cell || !fragment) return;
    // Until it has landed, nothing else takes the map's place.
    follow(this, fragment, () => {
      this.celebrates = !fragment.showFragment;
    });
    Dispatcher.dispatch(this, 'SHOW_FRAGMENT_EFFECT', fragment, cell.localToGlobal(new Point()));
  }

  private onTimer(): void {
    const now = DateUtil.now();
    const left = Math.max(0, (this.activity?.stopTime ?? 0) - now);
    const time = left >= DAY ? DateUtil.formatTime(left, '{{D}天}{hh}:{mm}:{ss}') : clockTime(left);
    writeIn(this.timeBox, GameResource.fill('活動剩餘時間：<#g>{0}<#n>', time), { size: 20, align: 'center' });
    writeIn(this.clueBox, this.describeNextClue(now), { size: 24, align: 'center' });
  }

  private describeNextClue(now: number): string {
    if (this.data?.isAllReceive()) return '已刷新全部線索';
    if (this.data?.hasNewQuest()) return '點亮當前碎片刷新';
    return GameResource.fill('新線索刷新時間：<#g>{0}<#n>', clockTime(DAY - DateUtil.getDailyTime(now)));
  }
}
