import { hover, Stamp } from '@/component';
import type { Named } from '@/component/layout';
import { ink, onDark } from '@/component/layout/tokens';
import { TipsView } from '@/core/ui';
import { clock, Dispatcher, drawPicture, Ease, Tween, View } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { GameData } from '@/model/meta/GameData';
import type { XuyuMirageTarget } from '@/model/meta/trial/XuyuMirageTarget';
import { UIStatus } from '@/model/meta/UIStatus';
import { follow } from '@/model/meta/Updater';
import { GameResource } from '@/utils/GameResource';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { FloorGuards } from '../trialtower/FloorGuards';
import type layout from './XuyuMirageViewItem.layout';

const PLACES = [0, -110, 110];
const BOX = { width: 220, height: 200 };
const FADE_MS = 500;
const OPEN_MS = 200;
const HEAD = 238;
const ALL = '一鍵完成';

export interface XuyuMirageViewItem extends Named<typeof layout> {}

/**
 * Those who wait on one stone of the mirage, and the box that they leave. Raises "ATTACK_POINT" and "OPEN_BOX" with the
 * target's template id, and "ALL_FIGHT".
 */
export class XuyuMirageViewItem extends View {
  private target: XuyuMirageTarget | null = null;
  private guards: FloorGuards | null = null;
  private readonly stamp = new Stamp(true);
  private isOpening = false;

  constructor() {
    super();
    this.createView('XuyuMirageViewItem');
    this.allFightBtn.on('click', this, this.onFight);
    this.guardBox.on('click', this, this.onFight);
    this.boxBox.on('click', this, this.openBox);
    GameData.uiStatus.onUpdate(this, this.draw);
    this.bodyBox.addChild(this.stamp).pos(96, -130);
    const { width, height } = BOX;
    drawPicture(this.boxBox.graphics, AssetsUtil.getUIBgUrl('element_box_senior1.png'), 0, 0, width, height);
    this.boxBox.size(width, height).pos(-width / 2, -height + 24);
  }

  get pointScale(): number {
    return this.bodyBox.scaleX;
  }

  set pointScale(scale: number) {
    this.bodyBox.scale(scale);
    this.nameView.y = -HEAD * scale - 16;
  }

  setData(target: XuyuMirageTarget | null): void {
    const isNew = target?.templateId !== this.target?.templateId;
    this.target = target;
    follow(this, target, this.draw);
    if (!target) {
      this.allFightBtn.visible = false;
      return;
    }
    if (isNew) this.drawGuards(target);
    this.draw();
  }

  draw(): void {
    const { target, guards, allFightBtn, boxBox, guardBox } = this;
    if (!target || !guards) return;
    const { xuyuMirageData: data } = GameData;
    const isPassed = target.templateId <= data.passId;
    const hasBox = data.receivable && target.templateId === data.passId;
    const isNext = !data.receivable && data.getStageNext()?.id === target.templateId;
    // The answers of whoever stands on the way lie there.
    allFightBtn.visible = isNext && !GameData.uiStatus.hasPopupFlag(UIStatus.POPUP_FLAG_DIALOGUE);
    allFightBtn.label = target.templateId < data.farthestPointId ? ALL : '挑戰';
    guards.show(!isPassed);
    boxBox.visible = hasBox;
    guardBox.visible = !hasBox;
    this.stamp.show(isPassed && !hasBox ? '已通關' : '');
  }

  /** The beaten guards vanish, and their box appears. */
  refreshBox(): void {
    const { boxBox, guardBox } = this;
    const ms = SpeedUtil.transformTime(FADE_MS);
    boxBox.visible = guardBox.visible = true;
    boxBox.alpha = 0;
    Tween.to(guardBox, { alpha: 0 }, ms, Ease.linear, () => {
      guardBox.visible = false;
      guardBox.alpha = 1;
    });
    Tween.to(boxBox, { alpha: 1 }, ms, Ease.linear, null, ms);
  }

  private drawGuards(target: XuyuMirageTarget) {
    const template = target.getTemplate();
    const point = template?.getPvePointTemplate() ?? null;
    this.guards?.destroy();
    this.guards = this.guardBox.addChild(new FloorGuards(point, PLACES));
    this.bodyBox.pos(0, 0);
    // Neighbours float out of step.
    hover(this.bodyBox, { x: 0, y: 8, phase: (target.templateId % 10) / 10 });
    const { graphics } = this.nameView;
    graphics.clear();
    graphics.fillText(GameResource.fill('第{0}重　{1}', template?.grade ?? 0, point?.name ?? ''), 0, 0, {
      font: 'title',
      size: 22,
      align: 'center',
      valign: 'middle',
      color: onDark.text,
      stroke: ink[900],
      strokeWidth: 4,
    });
  }

  private onFight(): void {
    const { target, allFightBtn } = this;
    if (!target || !allFightBtn.visible) return;
    if (allFightBtn.label === ALL) Dispatcher.dispatch(this, 'ALL_FIGHT');
    else Dispatcher.dispatch(this, 'ATTACK_POINT', target.templateId);
  }

  private openBox(): void {
    const { target, boxBox } = this;
    if (!target || !GameData.xuyuMirageData.receivable || this.isOpening) return;
    this.isOpening = true;
    TipsView.showEffect('box_open', boxBox, BOX.width / 2, BOX.height / 2);
    clock.once(null, SpeedUtil.transformTime(OPEN_MS), this, () => {
      this.isOpening = false;
      Dispatcher.dispatch(this, 'OPEN_BOX', target.templateId);
    });
  }
}
