/*
 * Shows a single limited achievement with its award, goal, progress and remaining time. The parts
 * that don't change are set in the constructor; draw() writes the rest, at first and after each
 * update of the achievement. A view belongs to one achievement for life, so the strip makes a new
 * one for the next.
 */
import { AwardCell, CountDownView, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { onDark } from '@/component/layout/tokens';
import { Dispatcher, View } from '@/engine';
import type { Achieve } from '@/model/meta/achieve/Achieve';
import { goalText, progressOf } from '../goals';
import type layout from './AchieveLimitQuestsItemView.layout';

export interface AchieveLimitQuestsItemView extends Named<typeof layout> {}

/** A limited achievement in the hub's strip. A tap raises "E_LIMIT" with it. */
export class AchieveLimitQuestsItemView extends View {
  private readonly awardView = new AwardCell(70);
  private readonly timeView = new CountDownView();

  constructor(readonly achieve: Achieve) {
    super();
    this.createView('AchieveLimitQuestsItemView');
    const { name, items } = achieve.getTemplate();
    this.name = 'limitItem';
    this.nameLabel.text = name;
    // Takes no taps itself, so that one on the award counts as a tap on the item.
    this.addChild(this.awardView).pos(16, 12).mouseEnabled = false;
    this.awardView.dataSource = items[0];
    // Anchored at its right edge, so the time grows to the left and keeps 16 pixels from the
    // border however long it is.
    this.addChild(this.timeView).pos(this.width - 16, 31).anchorX = 1;
    this.on('click', this, () => Dispatcher.dispatch(this, 'E_LIMIT', achieve));
    achieve.onUpdate(this, this.draw);
    this.draw();
  }

  private draw(): void {
    const { achieve } = this;
    const { value, need } = progressOf(achieve);
    writeIn(this.goalBox, `${goalText(achieve)}（${value}/${need}）`, { on: 'dark', size: 21 });
    // Received is asked before reached, since an achievement that has been received would
    // otherwise still show as due.
    this.awardView.mark = achieve.received ? 'received' : achieve.reached ? 'due' : 'none';
    this.timeView.setData(achieve.endTime, '限時 <#g>{0}<#n>', null, null, '', { color: onDark.soft, fontSize: 20 });
  }
}
