import { AwardCell, ButtonBox, LotteryRing, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { ConstantTemplate } from '@/conf/ConstantTemplate';
import { GameConfig } from '@/conf/GameConfig';
import { PROPS } from '@/conf/goods';
import type { BoxTemplate } from '@/conf/item/BoxTemplate';
import { Dispatcher, Image } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import type { Item } from '@/model/meta/item/Item';
import { follow } from '@/model/meta/Updater';
import { GameResource } from '@/utils/GameResource';
import { AbstractPopup } from '@/view';
import type { BoxTurntableContext } from '../commands';
import type layout from './BoxTurntableView.layout';

const TEN = 10;
/** From this day of the server on, ten boxes are opened at once. */
const TEN_FROM_DAY = 3901;
const CELL = 96;
/** The awards' middles lie on a circle of 175. */
const RING = 350 + CELL;
const CENTER = 168;
/** A ring of eight would be done at once. */
const PACE = { laps: 10, leastBrake: 12, mostBrake: 18 };

export interface BoxTurntableView extends Named<typeof layout> {}

/** Up to eight awards around a button that opens a lucky box. Raises "OPEN_BOX_END" when the light has stopped. */
export class BoxTurntableView extends AbstractPopup {
  readonly openBtn = new ButtonBox();
  /** The thing that opens the box, where it is counted. */
  item: Item | null = null;
  private readonly ring = new LotteryRing({ shape: 'circle', size: RING, pace: PACE });
  private readonly template: BoxTemplate | null;

  constructor(private readonly context: BoxTurntableContext) {
    super(true);
    this.template = GameConfig.getBoxTemplate(context.box.templateId);
  }

  get move(): boolean {
    return this.ring.isSpinning;
  }

  override createChildren(): void {
    super.createChildren();
    const { template, wheelBox, ring, openBtn, titleLabel, context } = this;
    const wheel = template?.wheel;
    this.bg.skin = wheel?.ground ?? '';
    titleLabel.text = GameConfig.getItemTemplate(template?.itemId ?? 0)?.name ?? '';
    wheelBox.addChild(ring).pos((wheelBox.width - RING) / 2, (wheelBox.height - RING) / 2);
    ring.setCells(
      context.box.groupIds.map((id) => {
        const cell = new AwardCell(CELL);
        cell.dataSource = GameConfig.getBoxGroupTemplate(id)?.award;
        return cell;
      }),
    );
    openBtn.name = 'openBtn';
    openBtn.pays = true;
    openBtn.size(CENTER, CENTER).addChild(new Image(wheel?.button)).size(CENTER, CENTER);
    wheelBox.addChild(openBtn).pos((wheelBox.width - CENTER) / 2, (wheelBox.height - CENTER) / 2);
    this.item = this.findItem();
    follow(this, this.item, this.onItemUpdate);
    this.onItemUpdate();
  }

  /** Its cells would hang in the air without the wheel. */
  protected override get needsPictures(): boolean {
    return true;
  }

  /** Sends the light to a place, from 0 at the top. */
  setOpenResult(targetPos: number): void {
    this.ring.spin(targetPos, () => Dispatcher.dispatch(this, 'OPEN_BOX_END'));
  }

  onItemUpdate(): void {
    const { item, template, tenBtn, countBox } = this;
    const isCounted = !!item && !template?.randomAward;
    const isLate = GameData.globalInfo.getOpenDay() >= ConstantTemplate.getIntValue(TEN_FROM_DAY);
    tenBtn.visible = isCounted && item.num >= TEN && isLate;
    writeIn(countBox, isCounted ? GameResource.fill('剩餘：<#g>{0}<#n>', item.num) : '', {
      on: 'dark',
      size: 22,
      align: 'center',
    });
    this.countGround.visible = isCounted;
  }

  /** The thing that is opened, or that opens boxes of this kind. */
  private findItem(): Item | null {
    const { itemData } = GameData;
    const opened = itemData.getItemPack(PROPS).getItemById(this.context.box.itemId ?? 0);
    if (opened) return itemData.getDefaultItem(opened.templateId);
    return this.context.box.id || !this.template?.itemId ? null : itemData.getDefaultItem(this.template.itemId);
  }
}
