/*
 * Shows what the inn earned in the player's absence, read from one award that is handed in and
 * never changed. After the base class has made the parts of the layout, the view adds the figure
 * before the moon, writes time, incomes and rate, and decorates the frame. Both incomes go through
 * drawIncome, which puts a name, a note and a count into one box. The button only closes the
 * popup.
 */
import {
  BonesEditView,
  EffectView,
  ItemContext,
  Rays,
  RoleBonesView,
  Sparkles,
  swing,
  TitleSweep,
  writeIn,
} from '@/component';
import type { Named } from '@/component/layout';
import { skins, skinUrl } from '@/component/layout/skins';
import { onPaper } from '@/component/layout/tokens';
import { GameConfig } from '@/conf/GameConfig';
import { INN_COPPER, INN_EXP } from '@/conf/inn/InnConstants';
import { ConsumeItem } from '@/conf/item/ConsumeItem';
import { Image, Rect, Sprite } from '@/engine';
import { TextUtil } from '@/media/TextUtil';
import { GameData } from '@/model/meta/GameData';
import type { InnOfflineAward } from '@/model/meta/inn/InnOfflineAward';
import { InnProfession } from '@/model/meta/inn/InnProfession';
import { GameResource } from '@/utils/GameResource';
import { AbstractPopup } from '@/view';
import { InnInfoItemWithTex } from '../InnInfoItemWithTex';
import type layout from './InnOfflineView.layout';

/** She has kept the inn meanwhile. */
const HOSTESS = 3102;
/** The figure stands before the moon, and the picture's edge cuts it at the knees. */
const FIGURE = { x: 158, y: 250, scale: 0.7 };
/**
 * Shares its x with the figure, so that the rays spread from straight behind it.
 */
const MOON = { x: 158, y: 138, rays: 420 };

/**
 * Begins 40 above the popup's upper edge and reaches 50 below it.
 */
const ROOF = { x: 60, y: -40, width: 550, height: 90 };
/** Each lantern hangs from the one above, and swings further. */
const SWINGS = [1.6, 2.4, 3.5];
const LIGHT_PAUSE_TICKS = 50;

export interface InnOfflineView extends Named<typeof layout> {}

/** What the inn has earned while the player was away. */
export class InnOfflineView extends AbstractPopup {
  override celebrates = true;

  constructor(readonly award: InnOfflineAward) {
    super(true);
  }

  override createChildren(): void {
    // Has to come first: the steps below fill boxes, the title and the button, which don't exist
    // before.
    super.createChildren();
    this.drawBonesView();
    this.draw();
    this.decorate();
    this.confirmBtn.on('click', this, this.onClose);
  }

  private drawBonesView(): void {
    const { roleView } = this;
    const { warriorData, innData } = GameData;
    const [manager] = innData.getProfessionListByType(InnProfession.MANAGER);
    // Without the hostess among the player's warriors the inn's manager takes her place, and the
    // optional steps allow for there being no manager either. Then assets stays undefined and
    // setData gets 0.
    const assets =
      warriorData.getWarrior(HOSTESS)?.getInitFormTemplate().actualAssets ??
      warriorData.getWarrior(manager?.warriorId)?.getAssets();
    // Cuts off whatever of the figure and the rays goes beyond the box of 596 by 326.
    roleView.scrollRect = new Rect(0, 0, roleView.width, roleView.height);
    // Added before the figure and therefore behind it.
    roleView.addChild(new Rays(MOON.rays)).pos(MOON.x, MOON.y).alpha = 0.6;
    const figure = roleView.addChild(new RoleBonesView()).pos(FIGURE.x, FIGURE.y).scale(FIGURE.scale);
    figure.offsetType = 'innOffline';
    figure.editView = this.addChild(new BonesEditView());
    figure.checkEditor();
    figure.setData(assets ?? 0);
  }

  private draw(): void {
    const { currency, exp, offlineTime, currWaiterNum, maxWaiterNum, awardRate, showFullCurrency, showFullExp } =
      this.award;
    const away = GameResource.getFormatRemainTime(offlineTime);
    writeIn(this.timeBox, `你離開的<#o>${away}<#n>裡，客棧照常營業`, { size: 26, font: 'title', align: 'center' });
    // A full till or a reached limit changes only the note; the amount shown is the award's own in
    // either case.
    drawIncome(this.infoOutputBg, INN_COPPER, currency, showFullCurrency ? '錢箱已滿' : '已存入錢箱');
    drawIncome(this.gradeOutputBg, INN_EXP, exp, showFullExp ? '已達上限' : '');
    // With 3 of 5 waiters and a rate of 80 this reads 3/5 and 80%.
    const rate = `當值跑堂 <#c>${currWaiterNum}/${maxWaiterNum}<#n>　　離線收益 <#g>${awardRate}%<#n>`;
    writeIn(this.rateBox, rate, { color: onPaper.soft, align: 'center' });
  }

  private decorate(): void {
    const { confirmBtn } = this;
    const { width, height } = skins.hangingLantern;
    for (const x of [2, this.width - 2]) {
      // Each lantern becomes a child of the one above, so it turns along with it and adds its own
      // swing. The reduction hands the new lantern on as the parent of the next, beginning with
      // the box of hangings, once for each side.
      SWINGS.reduce<Sprite>((above, degrees, i) => {
        const lantern = above.addChild(new Image(skinUrl('hangingLantern')).pivot(width / 2, 0));
        // The first lantern is placed at the frame and scaled to 0.8, which the others inherit.
        // They hang from the middle of the one above, 8 inside its lower end, so that no gap
        // shows.
        swing(i ? lantern.pos(width / 2, height - 8) : lantern.pos(x, 0).scale(0.8), degrees);
        return lantern;
      }, this.hangings);
    }
    TitleSweep.over(this.titleLabel);
    this.addChild(
      Sparkles.shop({ x: 50, y: 70, width: 570, height: 170, number: 16 }, { ...ROOF, number: 9, seed: 1 }),
    );
    const light = confirmBtn.addChild(EffectView.create()).pos(confirmBtn.width / 2, confirmBtn.height / 2);
    // The light covers the button and would otherwise take its taps.
    light.mouseEnabled = false;
    light.loopDelay = LIGHT_PAUSE_TICKS;
    light.setData('button_light', true, true);
  }
}

/** Its name at the left with a note, its count at the right. */
function drawIncome(box: Sprite, itemId: number, num: number, note: string): void {
  const name = GameConfig.getItemTemplate(itemId)?.name;
  // Makes a strip as high as the box for one text: the name lies from 28 to 158, the note from 160
  // to 320.
  const line = (x: number, width: number) => box.addChild(new Sprite()).size(width, box.height).pos(x, 0);
  writeIn(line(28, 130), name, { size: 28, font: 'title' });
  writeIn(line(160, 160), note, { size: 20, color: onPaper.soft });
  const context = new ItemContext({
    inComeForm: true,
    enoughColor: onPaper.warn,
    fontSize: 32,
    height: box.height,
    colorMap: TextUtil.colorBrightMap,
  });
  const count = box.addChild(new InnInfoItemWithTex(context));
  count.dataSource = ConsumeItem.createBy(itemId, num);
  // The content's width is known only once the data is set, so size and place come last. A count
  // 100 wide in a box of 600 stands at 472, which keeps 28 free at the right.
  count.size(count.contentWidth, box.height).x = box.width - count.contentWidth - 28;
}
