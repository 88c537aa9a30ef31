import {
  AwardStrip,
  ButtonTab,
  type ButtonTabData,
  ButtonTabDataList,
  CountDownView,
  Sparkles,
  Stamp,
  writeIn,
} from '@/component';
import { ShowcaseFigure } from '@/component/growth/ShowcaseFigure';
import type { Named } from '@/component/layout';
import { skinUrl } from '@/component/layout/skins';
import { ClientConfig } from '@/conf/ClientConfig';
import type { AwardItem } from '@/conf/item/AwardItem';
import { CommonRuleView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { GameResource } from '@/utils/GameResource';
import { AbstractFullPopup } from '@/view';
import type layout from './PackStageView.layout';
import { pagePoint } from './pagePoint';

const AWARD = 104;
/** Of the figure's feet, from the foot of the stage. */
const STANDS = 434;
const SIZE = [0.92, 1.16];
const STARS = { x: -270, y: -120, width: 540, height: 300, number: 14 };

export interface PackFace {
  /** A text, or the address of its picture. */
  title: string | { url: string };
  /** Of who shows the pack. */
  assets: number;
  awards: readonly AwardItem[];
  /** What the awards are worth, as a percentage of the price. */
  ratio: number;
  /** A tagged text below the awards. */
  note: string;
  /** On the button. */
  price: string;
  soldOut: boolean;
}

export interface PackStageLook {
  activityId: number;
  picture: string;
  /** The id of the rule behind the question mark. */
  rule?: number;
}

export interface PackStageView extends Named<typeof layout> {}

/** Packs on a stage, one at a time, each with somebody who shows it. */
export abstract class PackStageView<Pack = unknown> extends AbstractFullPopup {
  static readonly LEFT = -1;

  /** The packs as they were when the page opened. */
  showGiftList: Pack[] = [];
  gift: Pack | null = null;
  private readonly figure = new ShowcaseFigure();
  private readonly awardList = new AwardStrip(AWARD);
  private readonly bought = new Stamp();
  private tabs = new ButtonTabDataList<Pack>([]);
  private points = new ButtonTabDataList<Pack>([]);

  constructor(private readonly look: PackStageLook) {
    super();
  }

  protected abstract faceOf(pack: Pack): PackFace;

  protected abstract tabOf(pack: Pack): ButtonTabData<Pack>;

  override createChildren(): void {
    super.createChildren();
    const { activityId, picture, rule = 0 } = this.look;
    const activity = GameData.activityData.getActivity(activityId);
    this.bg.skin = picture;
    this.ruleBtn.visible = rule > 0;
    this.ruleBtn.clickHandler = () => CommonRuleView.alert(rule);
    this.figure.bonesView.offsetType = 'mergeGift';
    this.roleBox.addChild(this.figure);
    this.awardBox.addChild(this.awardList).width = this.awardBox.width;
    this.boughtBox.addChild(this.bought);
    this.starBox.addChild(Sparkles.lighten(STARS, { ...STARS, number: 22, seed: 1 }));
    for (const list of [this.tabList, this.pointList]) list.itemRender = ButtonTab;
    this.leftBtn.clickHandler = () => this.step(PackStageView.LEFT);
    this.rightBtn.clickHandler = () => this.step(1);
    if (activity?.isRunning()) {
      const time = this.timeBox.addChild(new CountDownView());
      time.anchorX = 0;
      time.setData(activity.stopTime, '剩餘{0}', GameResource.getFormatTimeDMS, null, skinUrl('veil'));
    }
    this.draw();
  }

  override layout(): void {
    super.layout();
    const share = ClientConfig.heightShare;
    this.figure.pos(390, ClientConfig.height - STANDS).scale(SIZE[0] + (SIZE[1] - SIZE[0]) * share);
  }

  /** Without tabs and arrows where there is only one. */
  showPacks(packs: readonly Pack[], first: Pack | null = packs[0] ?? null): void {
    const choice = packs.length > 1 ? packs : [];
    this.showGiftList = [...packs];
    this.tabs = new ButtonTabDataList(choice.map((pack) => this.tabOf(pack)));
    this.points = new ButtonTabDataList(choice.map((pack) => pagePoint(pack)));
    this.tabList.array = this.tabs.itemList;
    this.pointList.array = this.points.itemList;
    this.pointList.width = choice.length * this.pointList.cellWidth - this.pointList.spaceX;
    if (first) this.setGift(first);
  }

  setGift(gift: Pack): void {
    this.gift = gift;
    this.tabs.selectByData(gift);
    this.points.selectByData(gift);
    this.awardList.rewind();
    this.bought.reset();
    this.draw();
  }

  protected draw(): void {
    const { gift, buyBtn, titleLabel, titleImage } = this;
    const face = gift && this.faceOf(gift);
    this.sheetBox.visible = this.ratioBox.visible = !!face;
    this.leftBtn.visible = this.rightBtn.visible = this.showGiftList.length > 1;
    this.figure.show(face && { assets: face.assets });
    titleLabel.text = typeof face?.title === 'string' ? face.title : '';
    titleImage.skin = typeof face?.title === 'object' ? face.title.url : '';
    if (!face) return;
    this.ratioLabel.text = `${face.ratio}%+`;
    this.awardList.setAwards(face.awards, face.soldOut ? 'received' : 'none');
    writeIn(this.limitBox, face.note, { size: 24 });
    buyBtn.visible = !face.soldOut;
    buyBtn.label = face.price;
    this.bought.show(face.soldOut ? '已購買' : '');
  }

  /** From the last pack on to the first. */
  private step(direction: number): void {
    const { showGiftList: gifts, gift } = this;
    if (gift) this.setGift(gifts[(gifts.indexOf(gift) + direction + gifts.length) % gifts.length]);
  }
}
