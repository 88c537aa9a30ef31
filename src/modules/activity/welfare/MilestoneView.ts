import { ActivityHead, ListEntrance, SheetHeight, Sparkles, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { ListProxy } from '@/component/list/ListProxy';
import { AssetsUtil } from '@/media/AssetsUtil';
import type { Activity } from '@/model/meta/activity/Activity';
import type { Milestone } from '@/model/meta/activity/Milestone';
import type { MilestoneTier } from '@/model/meta/activity/MilestoneTier';
import { GameData } from '@/model/meta/GameData';
import { follow } from '@/model/meta/Updater';
import { DateUtil } from '@/utils/DateUtil';
import { GameResource } from '@/utils/GameResource';
import { DAY } from '@/utils/spans';
import { AbstractFullPopup } from '@/view';
import type layout from './MilestoneView.layout';
import type { MilestoneViewItem } from './MilestoneViewItem';

/** Where lights wink in the head's picture, seen from the left end of its foot. */
const LIGHTS = { x: 380, y: -300, width: 320, height: 260 };

const PICTURES: Record<number, string> = {
  3001: 'total_recharge_bg.jpg',
  3017: 'total_consume_bg.jpg',
  3018: 'single_recharge_bg.jpg',
  3019: 'total_login_bg.jpg',
};

export const pictureOf = ({ rules }: Milestone) => AssetsUtil.getUIBgUrl(PICTURES[rules.activityId]);

export interface MilestoneLook {
  milestone: Milestone;
  row: new () => MilestoneViewItem;
  /** The character of the seal. */
  mark: string;
  /** Above the list, with the progress at "{0}". */
  sum: string;
  /** The text of the time left, and its patterns for a day or more and for less. */
  time: [text: string, days: string, hours: string];
}

/** What is left comes first, from the smallest need. */
const sortTiers = (a: MilestoneTier, b: MilestoneTier) => +a.received - +b.received || a.need - b.need;

export interface MilestoneView extends Named<typeof layout> {}

/** The page of one milestone: how long it lasts, how far the player is, and its tiers. */
export class MilestoneView extends AbstractFullPopup {
  readonly activity: Activity | null;
  private head!: ActivityHead;

  constructor(readonly look: MilestoneLook) {
    super();
    this.activity = GameData.activityData.getActivity(look.milestone.rules.activityId);
  }

  override createChildren(): void {
    super.createChildren();
    const { milestone, mark, row } = this.look;
    const title = GameData.featureData.getFeature(milestone.rules.featureId).getTemplate()?.name ?? '';
    this.head = this.headBox.addChild(new ActivityHead({ picture: pictureOf(milestone), title, mark }));
    const { x, y, ...room } = LIGHTS;
    this.head.scene.addChild(Sparkles.shop({ ...room, number: 14, seed: milestone.rules.activityId })).pos(x, y);
    this.listView.itemRender = row;
    new ListProxy(this.listView);
    new ListEntrance(this.listView, 'slide');
    this.addChild(new SheetHeight(this.listView));
    follow(this, this.activity, this.drawTime);
    this.drawTime();
    follow(this, milestone, this.draw);
    this.draw();
  }

  /** In place of tiers that have not come. */
  showFailure(shows: boolean): void {
    this.nothingView.visible = this.retryBtn.visible = shows;
  }

  private draw(): void {
    const { milestone, sum } = this.look;
    const { progress } = milestone;
    const tiers = milestone.tiers.sort(sortTiers);
    const next = tiers.find(({ need }) => need > progress)?.need;
    writeIn(this.sumBox, GameResource.fill(sum, progress), { font: 'title', size: 28 });
    this.nextBar.visible = tiers.length > 0;
    this.nextBar.value = next ? progress / next : 1;
    this.nextBar.label = next ? `${progress}/${next}` : '全部達成';
    this.listView.array = tiers;
    if (tiers.length) this.showFailure(false);
  }

  private drawTime(): void {
    const [pattern, days, hours] = this.look.time;
    const format = (left: number) => DateUtil.formatTime(left, left >= DAY ? days : hours);
    this.head.setTime(this.activity?.isRunning() ? this.activity.stopTime : 0, { pattern, format });
  }
}
