/*
 * Lets the player weigh two offers, jade or the awards of all tasks, and keeps his choice in
 * `selectFinish`. `draw` collects the tasks from the day's offer, fills both sides and then sets
 * the first choice through `selectChange`. From then on a tap on the cover flips the choice, moves
 * cover and light, and rewrites the text. The mediator reads `selectFinish` and `valueList` when
 * the player confirms.
 */
import { ItemViewWithRateV_70_64, Sparkles, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { placeSkin } from '@/component/layout/picture';
import { type SkinName, skinGrid, skinUrl } from '@/component/layout/skins';
import { AwardItem } from '@/conf/item/AwardItem';
import { Image, Rect } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import type { LightenTask } from '@/model/meta/festival/LightenTemplate';
import { GameData } from '@/model/meta/GameData';
import { GameResource } from '@/utils/GameResource';
import { AbstractPopup } from '@/view';
import type layout from './FestivalLightenAlertView.layout';

/** Over the title, and over both sides. */
const TITLE = { x: 176, y: -40, width: 320, height: 70 };
/**
 * In the coordinates of `boxBg`, and as high as the two sides, so the sparkles span both.
 */
const BOX = { x: 0, y: 66, width: 616, height: 420 };

export interface FestivalLightenAlertView extends Named<typeof layout> {}

/** The day's choice: some jade, or all that the tasks bring. A tap on the covered side turns to it. */
export class FestivalLightenAlertView extends AbstractPopup {
  /**
   * The value sent to the service as the kind of award, so it is not just a label.
   */
  static readonly SELECT_TYPE_GLOB = 1;
  static readonly SELECT_TYPE_FINISH = 2;

  /** The first draw turns to the jade. */
  selectFinish = true;
  /**
   * The tasks with known awards, in the order of the offer. The mediator walks through them in
   * this order before it claims.
   */
  valueList: LightenTask[] = [];

  override createChildren(): void {
    super.createChildren();
    this.awardList.itemRender = ItemViewWithRateV_70_64;
    this.maskImg.on('click', this, this.selectChange);
    this.addChild(Sparkles.lighten({ ...TITLE, number: 14 }, { ...TITLE, number: 19, seed: 1 }));
    this.boxBg.addChild(Sparkles.lighten({ ...BOX, number: 56 }, { ...BOX, number: 28, seed: 1 }, 4));
    this.draw();
  }

  /**
   * Meant to run once: a second run would add another jade picture and flip the choice. The tasks
   * are set before `selectChange`, because the text for finishing lists their names.
   */
  private draw(): void {
    const { lightenTemplate: offer } = GameData.festivalData.holiday;
    // Features without data are dropped: three features of which one is unknown give two tasks.
    // Without an offer the list is empty.
    this.valueList = offer?.featureList.flatMap((id) => offer.getAwardItemListByFeatureId(id) ?? []) ?? [];
    this.awardList.array = this.valueList.flatMap(({ awardList }) => AwardItem.generate(awardList));
    this.drawGLob();
    this.selectChange();
  }

  private drawGLob(): void {
    const award = GameData.festivalData.holiday.lightenTemplate?.awardItem;
    if (!award) return;
    const picture = this.globView.addChild(new Image(AssetsUtil.getItemUrl(award.id)));
    // Anchored at its middle, so the picture stays centred on `globView` when it is scaled.
    Object.assign(picture, { anchorX: 0.5, anchorY: 0.5 });
    picture.scale(1.5);
    this.globLabel.text = `×${award.num}`;
  }

  /**
   * Flips first and draws then, which is why the field starts as true: the first call makes it
   * false and shows the jade as chosen.
   */
  private selectChange(): void {
    this.selectFinish = !this.selectFinish;
    const [chosen, other] = this.selectFinish ? [this.rightBg, this.leftBg] : [this.leftBg, this.rightBg];
    cover(this.bgEffect, 'wareLight', chosen);
    cover(this.maskImg, 'wareCover', other);
    // The area is in the image's own coordinates and takes the size of the side, not that of the
    // placed skin.
    this.maskImg.hitArea = new Rect(0, 0, other.width, other.height);
    writeIn(this.descBox, this.selectFinish ? this.finishText : this.jadeText, { size: 24, align: 'center' });
  }

  private get jadeText(): string {
    const { num = 0 } = GameData.festivalData.holiday.lightenTemplate?.awardItem ?? {};
    return GameResource.fill('選擇領取靈玉，可立即<#g>領取{0}靈玉<#n>，每日僅可選擇一次', num);
  }

  /**
   * Two tasks are joined as "A、B" in the text; with no tasks it says that there is no award.
   */
  private get finishText(): string {
    const names = this.valueList.map(({ name }) => name).join('、');
    return names ? GameResource.fill('選擇後，可直接獲得<#g>{0}<#n>的獎勵', names) : '暫無獎勵';
  }
}

function cover(
  image: Image,
  name: SkinName,
  { x, y, width, height }: { x: number; y: number; width: number; height: number },
) {
  Object.assign(image, {
    skin: skinUrl(name),
    sizeGrid: skinGrid(name) ?? '',
    ...placeSkin(name, { x, y, width, height }),
  });
}
