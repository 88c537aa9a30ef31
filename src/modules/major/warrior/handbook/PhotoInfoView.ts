import { AttrRows, describeForm, FormMarks, Showcase, Stamp, showRedDot, TooltipProxy } from '@/component';
import { writeLink } from '@/component/control/writeLink';
import type { Named } from '@/component/layout';
import { gold, paper, seal } from '@/component/layout/tokens';
import { PropertyConstants } from '@/conf/PropertyConstants';
import { Dispatcher, Ease, type PointerEvt, Rect, Sprite, Tween, View } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { WarriorPhoto } from '@/model/meta/warrior/WarriorPhoto';
import { GameResource } from '@/utils/GameResource';
import { SpeedUtil } from '@/utils/SpeedUtil';
import type layout from './PhotoInfoView.layout';
import { PhotoTotalPropertyView } from './PhotoTotalPropertyView';

/** Around the figure's feet: where a tap means him. */
const BODY = new Rect(-160, -720, 320, 740);
/** Room below the figure while he stands alone. */
const ALONE = 220;
const STAMP = { text: '已滿階', scale: 1.3, from: 3, height: 97, ms: 200 };
const STEPS_WIDTH = 220;
const DIAMOND = [-8, 0, 0, -10, 8, 0, 0, 10];

export interface PhotoInfoView extends Named<typeof layout> {}

/**
 * One entry of the handbook, in full. Raises "SWITCH_WARRIOR" with the entry that the player has paged to,
 * "E_WARRIOR_CLICK" for a tap on the figure, and "HIDE_PART" with whether the controls are hidden.
 */
export class PhotoInfoView extends View {
  isHide = false;
  readonly showcase = new Showcase<WarriorPhoto>({
    describe: (photo) => ({ ...describeForm(photo.getForm()), bare: this.isHide }),
    scenery: false,
    offsetType: 'photo',
  });
  private readonly marks = new FormMarks();
  private readonly rows = new AttrRows({ width: 620, columns: 2 });
  private readonly stamp = new Stamp();
  private readonly foot: number;

  constructor(
    public photo: WarriorPhoto,
    element: number,
  ) {
    super();
    this.createView('PhotoInfoView');
    const { showcase, showBox } = this;
    const { warriorData } = GameData;
    this.foot = showBox.bottom;
    showBox.addChild(showcase);
    this.markBox.addChild(this.marks);
    this.attrBox.addChild(this.rows);
    this.fullOrderBg.addChild(this.stamp).scale(STAMP.scale);
    new TooltipProxy(this.propertyBtn, warriorData, PhotoTotalPropertyView);
    showcase.setData(warriorData.getPhotoListByElement(element), photo);
    showcase.on('E_SWITCH', this, this.onSwitch);
    showcase.figure.hitArea = BODY;
    showcase.figure.on('click', this, () => Dispatcher.dispatch(this, 'E_WARRIOR_CLICK'));
    this.hideBtn.on('click', this, this.hidePart);
    this.on('click', this, this.showPart);
    warriorData.onUpdate(this, this.draw);
    this.setData(photo);
  }

  /** The entry has taken its last step: the stamp drops on it, and leaves a flash. */
  playStamp(): void {
    const { fullOrderBg } = this;
    const ms = SpeedUtil.transformTime(STAMP.ms);
    this.draw();
    if (!this.photo.isFull()) return;
    Tween.from(
      fullOrderBg,
      { scaleX: STAMP.from, scaleY: STAMP.from, pivotY: STAMP.height / STAMP.from },
      ms,
      Ease.sineIn,
      () => {
        const flash = fullOrderBg.addChild(new Sprite());
        flash.addChild(new Stamp(true)).scale(STAMP.scale).show(STAMP.text);
        flash.alpha = 0.4;
        Tween.to(flash, { scaleX: 1.5, scaleY: 1.5, alpha: 0 }, ms, Ease.sineIn, () => flash.destroy());
      },
    );
  }

  private setData(photo: WarriorPhoto): void {
    for (const data of [this.photo, this.photo.getWarrior()]) data.offAllCaller(this);
    this.photo = photo;
    photo.onUpdate(this, this.draw);
    photo.onFlagChange(this, this.draw);
    photo.getWarrior().onUpdate(this, this.draw);
    this.draw();
  }

  private onSwitch(photo: WarriorPhoto): void {
    this.setData(photo);
    this.showArrows();
    Dispatcher.dispatch(this, 'SWITCH_WARRIOR', photo);
  }

  private hidePart(e: PointerEvt): void {
    // Or the page would take the same tap as the wish to see them again.
    e.stopPropagation();
    this.setHidden(true);
  }

  private showPart(): void {
    if (this.isHide) this.setHidden(false);
  }

  private setHidden(hides: boolean): void {
    const { showcase } = this;
    this.isHide = hides;
    this.controlBox.visible = showcase.slider.mouseEnabled = !hides;
    this.showBox.bottom = hides ? ALONE : this.foot;
    showcase.redraw();
    this.showArrows();
    Dispatcher.dispatch(this, 'HIDE_PART', hides);
  }

  private showArrows(): void {
    const { leftBtn, rightBtn, slider } = this.showcase;
    leftBtn.visible = rightBtn.visible = !this.isHide && slider.neighbour(1) >= 0;
  }

  private draw(): void {
    const { photo, upgradeBtn } = this;
    const form = photo.getForm();
    const isFull = photo.isFull();
    const lacksStar = photo.recruited && !isFull && photo.order >= form.star;
    this.showcase.redraw();
    this.marks.setData(form.template);
    writeLink(this.nameLink, form.template.name, seal[500]);
    this.orderLabel.text = photo.recruited ? `${photo.order}階` : '未啟動';
    this.drawSteps();
    this.drawGains();
    this.stamp.reset();
    this.stamp.show(isFull ? STAMP.text : '');
    if (lacksStar) this.hintLabel.text = GameResource.fill('{0}升至{1}星可進階', form.template.name, photo.order + 1);
    else this.hintLabel.text = form.actived ? '' : '獲得此形態後可啟動圖鑑';
    upgradeBtn.visible = form.actived && !isFull;
    upgradeBtn.label = photo.recruited ? '進階' : '啟動';
    showRedDot(upgradeBtn, photo.hasFlag(WarriorPhoto.FLAG_READY));
    this.pathBtn.visible = lacksStar;
    this.getBtn.visible = !form.actived && photo.getCard() > 0;
  }

  private drawSteps(): void {
    const { graphics } = this.stepView;
    const { order } = this.photo;
    const top = this.photo.getTopOrder();
    graphics.clear();
    for (let step = 0; step < top; step++) {
      graphics.drawPoly((STEPS_WIDTH * step) / top, 0, DIAMOND, step < order ? gold[500] : paper[300]);
    }
  }

  private drawGains(): void {
    const { photo } = this;
    const isFull = photo.isFull();
    const [now, next] = [photo.getGains(photo.order), photo.getGains(photo.order + 1)];
    this.rows.setData(
      Object.keys(next).map((key) => ({
        name: PropertyConstants.getShortTitle(key),
        value: PropertyConstants.getFormatValue(key, now[key] ?? 0),
        next: isFull ? null : PropertyConstants.getFormatValue(key, next[key]),
      })),
    );
  }
}
