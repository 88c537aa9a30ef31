import { CdContext, CdView, ListEntrance } from '@/component';
import type { Named } from '@/component/layout';
import { onDark } from '@/component/layout/tokens';
import { AssetsUtil } from '@/media/AssetsUtil';
import { UIUtil } from '@/media/UIUtil';
import { GameData } from '@/model/meta/GameData';
import { Sword } from '@/model/meta/trial/Sword';
import { AbstractFullPopup } from '@/view';
import type layout from './SwordCopperTrainView.layout';
import { SwordTrainItemView } from './SwordTrainItemView';

/** What gives further attempts, by kind. */
const ITEMS: Record<number, number> = { 1: 10300009, 2: 10300010 };

export interface SwordCopperTrainView extends Named<typeof layout> {}

/** The hall of one kind of training, and its stages. */
export class SwordCopperTrainView extends AbstractFullPopup {
  constructor(readonly type: number) {
    super();
  }

  override createChildren(): void {
    super.createChildren();
    const { type, stageList, cdBox } = this;
    const { swordData } = GameData;
    this.hallImg.skin = AssetsUtil.getUIBgUrl(`sword_hall_${type}.jpg`);
    const item = { itemTemplateId: ITEMS[type], iconTex: UIUtil.getSmallItemUrl(ITEMS[type]) };
    const look = { desc: '挑戰次數：', showMax: false, fontColor: onDark.text, cdFontColor: onDark.number };
    const cdView = cdBox.addChild(new CdView(new CdContext({ cd: swordData.getCd(type), ...item, ...look })));
    cdBox.x = (this.width - cdView.width) / 2;
    stageList.itemRender = SwordTrainItemView;
    new ListEntrance(stageList, 'rise');
    for (const data of [swordData, swordData.getCd(type)]) data?.onUpdate(this, this.draw);
    this.draw();
    this.scrollToOpen();
  }

  private draw(): void {
    this.stageList.array = GameData.swordData.getSwordsByType(this.type);
  }

  /** The stage before it stays in sight. */
  private scrollToOpen(): void {
    const swords = GameData.swordData.getSwordsByType(this.type);
    const open = swords.findIndex((sword) => sword.hasFlag(Sword.FLAG_CURRENT));
    this.stageList.scrollTo(open < 0 ? swords.length : Math.max(0, open - 1));
  }
}
