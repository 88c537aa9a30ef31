import { AwardStrip, ConsumeView, dressButton, ListCell, Stamp } from '@/component';
import type { Named } from '@/component/layout';
import type { ClanDonateTemplate } from '@/conf/clan/clan';
import { Dispatcher } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { TextUtil } from '@/media/TextUtil';
import { GameData } from '@/model/meta/GameData';
import type layout from './ClanWelfareDonateViewItem.layout';

const AWARDS = { cell: 84, room: 190 };

export interface ClanWelfareDonateViewItem extends Named<typeof layout> {}

/** A donation with its cost and what it brings. Raises "DONATE" with it. */
export class ClanWelfareDonateViewItem extends ListCell<ClanDonateTemplate> {
  private readonly awards = new AwardStrip(AWARDS.cell);
  private readonly cost = new ConsumeView(TextUtil.colorBrightMap);
  private readonly stamp = new Stamp();

  constructor() {
    super();
    this.createView('ClanWelfareDonateViewItem');
    this.awardBox.addChild(this.awards).width = AWARDS.room;
    Object.assign(this.costBox.addChild(this.cost), { centerX: 0, centerY: 0 });
    this.stampView.addChild(this.stamp);
    this.donateBtn.on('click', null, () => Dispatcher.dispatch(this, 'DONATE', this.dataSource));
  }

  protected draw(level: ClanDonateTemplate): void {
    const isDone = GameData.clanData.hasDonated(level);
    this.giftImg.skin = AssetsUtil.getClanImgUrl(`donate/${level.id}.png`);
    this.nameLabel.text = level.name;
    this.scoreLabel.text = `積分+${level.getScore()}`;
    this.awards.setAwards(level.awards);
    this.cost.setData(level.consume && !isDone ? [level.consume] : null);
    dressButton(this.donateBtn, isDone ? null : { label: '捐獻', dot: GameData.clanData.canDonate(level) });
    this.stamp.show(isDone ? '已捐獻' : '');
  }
}
