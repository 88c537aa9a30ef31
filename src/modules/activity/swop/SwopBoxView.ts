import {
  ActivityHead,
  ButterFlyView,
  CostCell,
  lightButton,
  Sparkles,
  showRedDot,
  WeatherView,
  writeIn,
} from '@/component';
import type { Named } from '@/component/layout';
import { onPaper } from '@/component/layout/tokens';
import { DAILY_POINTS } from '@/conf/goods';
import { ConsumeItem } from '@/conf/item/ConsumeItem';
import { TipsView } from '@/core/ui';
import { Dispatcher, measureRichText } from '@/engine';
import { TextUtil } from '@/media/TextUtil';
import type { Swop } from '@/model/meta/activity/Swop';
import { GameData } from '@/model/meta/GameData';
import { GameResource } from '@/utils/GameResource';
import { AbstractFullPopup } from '@/view';
import type layout from './SwopBoxView.layout';

const PETALS = 703;
const CELL = 104;
const STEP = 128;
const TEXT = 24;
/** Of the painting that stands on the sheet's edge. */
const PICTURE_FOOT = 1110;

/** Stars and lights around the title, and around the box. */
const lights = [
  [{ x: 20, y: -500, width: 110, height: 440, number: 14 }, { x: 10, y: -520, width: 130, height: 480, number: 22 }, 4],
  [
    { x: 316, y: -370, width: 300, height: 240, number: 14 },
    { x: 290, y: -400, width: 350, height: 290, number: 22 },
    4,
  ],
] as const;

/** A blessing with how many the player has. Another one that comes shines up. */
class BlessingCell extends CostCell {
  private held: number;

  constructor(
    private readonly id: number,
    exchange: () => void,
  ) {
    super(CELL, CELL - 8, { onPlus: exchange });
    this.name = `blessing${id}`;
    this.held = GameData.itemData.getItemNum(id);
    this.dataSource = ConsumeItem.createBy(id, 1);
    GameData.itemData.getDefaultItem(id).onUpdate(this, this.shine);
  }

  private shine(): void {
    const before = this.held;
    this.held = GameData.itemData.getItemNum(this.id);
    if (this.held > before) TipsView.showEffect('equip_succ', this, CELL / 2, CELL / 2);
  }
}

export interface SwopBoxView extends Named<typeof layout> {}

/** Prayers for blessings, and the box that one of each opens. Raises "E_EXCHANGE" with a blessing that is missing. */
export class SwopBoxView extends AbstractFullPopup {
  private light!: ReturnType<typeof lightButton>;

  constructor(readonly swop: Swop) {
    super();
  }

  override createChildren(): void {
    super.createChildren();
    const { activity, blessings, isRunning, rules } = this.swop;
    const look = {
      picture: 'ui/bg/head/swop.jpg',
      pictureFoot: PICTURE_FOOT,
      title: '心願寶箱',
      mark: '福',
      rule: rules.help,
    };
    const head = this.headBox.addChild(new ActivityHead(look));
    head.setTime(isRunning ? activity!.stopTime : 0, { pattern: '<#g>{0}<#n>後結束' });
    head.scene.addChild(new ButterFlyView()).pos(250, -420).setData(ButterFlyView.WINGS, 0.7);
    for (const [stars, spots, count] of lights) head.scene.addChild(Sparkles.lighten(stars, spots, count));
    this.headBox.addChild(new WeatherView(PETALS, PETALS));
    this.light = lightButton(this.openBtn);
    writeIn(this.hintBox, '提示：福字每日24點清零', { color: onPaper.bad, align: 'center' });
    const left = (this.blessingBox.width - (blessings.length - 1) * STEP - CELL) / 2;
    for (const [i, id] of blessings.entries()) {
      this.blessingBox.addChild(new BlessingCell(id, () => Dispatcher.dispatch(this, 'E_EXCHANGE', id))).x =
        left + i * STEP;
    }
    const items = [DAILY_POINTS, ...blessings].map((id) => GameData.itemData.getDefaultItem(id));
    for (const data of [this.swop, ...items]) data.onUpdate(this, this.refresh);
    this.refresh();
  }

  refresh(): void {
    const { swop, openBtn, openedBox, boxImage, swopBtn, light, vitalityBtn } = this;
    const { isBoxOpened, isBoxDue } = swop;
    boxImage.skin = isBoxOpened ? 'ui/openswop/box_open.png' : 'ui/openswop/box.png';
    writeIn(openedBox, isBoxOpened ? '今日寶箱已開啟' : '', {
      on: 'picture',
      size: 26,
      font: 'title',
      align: 'center',
    });
    openBtn.visible = !isBoxOpened;
    openBtn.disabled = !isBoxDue;
    light.visible = isBoxDue;
    showRedDot(openBtn, isBoxDue);
    vitalityBtn.visible = !!swop.wish;
    swopBtn.disabled = !swop.wish;
    showRedDot(swopBtn, swop.isWishDue);
    this.drawWish(this.describeWish());
  }

  /** The line and the button after it stand in the middle together. */
  private drawWish(text: string): void {
    const { wishBox, vitalityBtn, paperBox } = this;
    const width = measureRichText(TextUtil.parse(text), { font: 'body', size: TEXT, color: onPaper.text }).width + 2;
    const all = vitalityBtn.visible ? width + 16 + vitalityBtn.width : width;
    wishBox.width = width;
    wishBox.x = (paperBox.width - all) / 2;
    vitalityBtn.x = wishBox.x + width + 16;
    writeIn(wishBox, text, { size: TEXT });
  }

  private describeWish(): string {
    const { wish, isWishDue } = this.swop;
    if (!wish) return '今日祈福次數已經用盡';
    if (wish.need <= 0) return '本次可祈福';
    const held = `${GameData.itemData.getItemNum(DAILY_POINTS)}/${wish.need}`;
    const pattern = '本次祈福需達到<#g>{0}點<#n>活躍<#{1}>（{2}）<#n>';
    return GameResource.fill(pattern, wish.need, isWishDue ? 'g' : 'r', held);
  }
}
