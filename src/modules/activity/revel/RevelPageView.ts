import { ActivityHead, RoleView } from '@/component';
import type { Named } from '@/component/layout';
import { ActivityId } from '@/conf/activity/ActivityId';
import { RevelTemplate } from '@/conf/activity/RevelTemplate';
import { GameConfig } from '@/conf/GameConfig';
import { AssetsUtil } from '@/media/AssetsUtil';
import type { Activity } from '@/model/meta/activity/Activity';
import { GameData } from '@/model/meta/GameData';
import { RoleData } from '@/model/meta/look/RoleData';
import type { RankData } from '@/model/meta/rank/RankData';
import { GameResource } from '@/utils/GameResource';
import { DAY } from '@/utils/spans';
import { AbstractFullPopup } from '@/view';
import type layout from './RevelPageView.layout';

const RULE = 4401;
const TOWARDS_TITLE = 6;
/** Where somebody stands in the picture, seen from the left end of its foot. */
export const STAND = { x: 516, y: -24, scale: 1.15 };

const lastDayOf = (template: RevelTemplate | null) => (template ? template.time[0] + template.time[1] - 1 : 0);

export interface RevelPageView extends Named<typeof layout> {}

/** A tab of the revel: the stage's painting and how long it lasts, over a paper panel. Each stage has a page of its own. */
export abstract class RevelPageView extends AbstractFullPopup {
  readonly activity: Activity | null = GameData.activityData.getActivity(ActivityId.REVEL);
  readonly template = GameConfig.getRevelTemplate(this.activity?.stage ?? 0);
  protected head!: ActivityHead;
  /** Who celebrates. */
  protected readonly figure = new RoleView();

  override createChildren(): void {
    super.createChildren();
    const { template } = this;
    const picture = AssetsUtil.getUIBgUrl(`revel_${template?.id}.jpg`);
    this.head = this.headBox.addChild(
      new ActivityHead({ picture, focus: 0.9, title: template?.name ?? '', mark: '慶', rule: RULE }),
    );
    this.figure.showName = false;
    this.head.scene.addChild(this.figure).pos(STAND.x, STAND.y).scale(STAND.scale);
    this.showFigure(template?.assets ?? 0);
    this.onTimer();
  }

  /** The stage ends with its last day, the last one with the revel. */
  onTimer(): void {
    const { activity, template } = this;
    if (!activity?.isRunning()) return;
    const daysLeft = lastDayOf(RevelTemplate.getEndRevel()) - lastDayOf(template);
    const pattern = daysLeft > 0 ? '{0}後刷新' : '剩餘{0}';
    this.head.setTime(activity.stopTime - daysLeft * DAY, { pattern, format: GameResource.getFormatRemainTime });
  }

  protected showFigure(bodyAssets: number): void {
    this.figure.setData(Object.assign(new RoleData(), { bodyAssets, dir: TOWARDS_TITLE }), true);
  }

  setRankData({ myRank }: RankData): void {
    const place = myRank > 0 ? GameResource.fill('第{0}名', myRank) : '未上榜';
    this.head.setHint(GameResource.fill('我的排名：<#g>{0}<#n>', place));
  }
}
