import { ActivityHead, AwardStrip, Sparkles, Stamp, showRedDot, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { Dispatcher, View } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import type { Achieve } from '@/model/meta/achieve/Achieve';
import { GameResource } from '@/utils/GameResource';
import { goalText, hasWay, progressOf } from '../goals';
import type layout from './AchieveLimitInfoItemView.layout';

const PICTURE_HEIGHT = 1100;

export interface AchieveLimitInfoItemView extends Named<typeof layout> {}

/** The page of a limited achievement. Raises "OPEN_FEATURE" with it, and "RECEIVED_AWARD" with the id of its template. */
export class AchieveLimitInfoItemView extends View {
  private readonly stamp = new Stamp();
  private readonly head: ActivityHead;

  constructor(readonly achieve: Achieve) {
    super();
    this.createView('AchieveLimitInfoItemView');
    const { id, name, items } = achieve.getTemplate();
    const { awardBox, stateBox } = this;
    const picture = AssetsUtil.getUIBgUrl(`achieve_limit_${id}.jpg`);
    this.head = this.headBox.addChild(
      new ActivityHead({ picture, pictureFoot: PICTURE_HEIGHT, title: name, mark: '限' }),
    );
    this.head.scene.addChild(Sparkles.shop({ width: 460, height: 420, number: 14, seed: id })).pos(220, -620);
    const awards = awardBox.addChild(new AwardStrip(awardBox.height, 'center'));
    awards.width = awardBox.width;
    awards.setAwards(items);
    stateBox.addChild(this.stamp).pos(stateBox.width / 2, stateBox.height / 2);
    this.receiveBtn.on('click', this, () => Dispatcher.dispatch(this, 'RECEIVED_AWARD', id));
    this.pathBtn.on('click', this, () => Dispatcher.dispatch(this, 'OPEN_FEATURE', achieve));
    achieve.onUpdate(this, this.draw);
    this.draw();
  }

  private draw(): void {
    const { achieve, receiveBtn, pathBtn } = this;
    const { reached, received } = achieve;
    const { value, need } = progressOf(achieve);
    this.head.setTime(achieve.endTime, { format: GameResource.getFormatTimeCN });
    writeIn(this.goalBox, goalText(achieve), { font: 'title', size: 30, align: 'center' });
    this.goalBar.value = value / need;
    this.goalBar.label = `${value}/${need}`;
    pathBtn.visible = !reached && hasWay(achieve);
    receiveBtn.visible = !received && !pathBtn.visible;
    receiveBtn.disabled = !reached;
    receiveBtn.label = reached ? '領取' : '未達成';
    showRedDot(receiveBtn, reached);
    this.stamp.show(received ? '已領取' : '');
  }
}
