import { ItemView, Stamp, showRedDot, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { gold } from '@/component/layout/tokens';
import { AwardItem } from '@/conf/item/AwardItem';
import { CounterId } from '@/conf/profile/CounterId';
import { Dispatcher, View } from '@/engine';
import { FestivalFortuneAward } from '@/model/meta/festival/FestivalFortune';
import { GameData } from '@/model/meta/GameData';
import { follow } from '@/model/meta/Updater';
import { DateUtil } from '@/utils/DateUtil';
import { GameResource } from '@/utils/GameResource';
import type layout from './FestivalFortuneViewItem.layout';

const draws = () => GameData.profile.getCd(CounterId.FORTUNE_DRAWS);

export interface FestivalFortuneViewItem extends Named<typeof layout> {}

/** A pool that the player may join until the draw. Raises "E_SELECT" with it. */
export class FestivalFortuneViewItem extends View {
  private readonly itemView = new ItemView(96, 88);
  private readonly stamp = new Stamp();
  private pool: FestivalFortuneAward | null = null;

  constructor() {
    super();
    this.createView('FestivalFortuneViewItem');
    this.awardBox.addChild(this.itemView);
    this.joined.addChild(this.stamp);
    this.joinBtn.on('click', this, () => Dispatcher.dispatch(this, 'E_SELECT', this.pool));
    this.timerLoop(1000, this, this.onTimer);
  }

  setData(pool: FestivalFortuneAward | null): void {
    this.visible = !!pool;
    this.pool = pool;
    this.name = `pool${pool?.id ?? 0}`;
    follow(this, pool && [pool, draws()], this.draw);
    this.draw();
  }

  private draw(): void {
    const { pool, ground } = this;
    if (!pool) return;
    ground.graphics.clear();
    TextureUtil.drawSkin(
      ground.graphics,
      pool.finalAward ? 'wareCardDue' : 'wareCard',
      0,
      0,
      ground.width,
      ground.height,
    );
    writeIn(this.nameBox, pool.finalAward ? '至臻大獎' : '豪華獎勵', {
      on: 'dark',
      font: 'title',
      size: 26,
      color: gold[100],
      align: 'center',
    });
    this.itemView.dataSource = pool.award && AwardItem.createBy(pool.award.id, pool.award.num);
    const info = GameResource.fill('<#g>{0}人<#n>抽取<#g>{1}份<#n>', pool.selectNum, pool.copies);
    writeIn(this.infoBox, info, { size: 22, align: 'center' });
    this.stamp.show(pool.selected ? '已參與' : '');
    showRedDot(this.joinBtn, draws().getValue() > 0);
    this.onTimer();
  }

  private onTimer(): void {
    const isOpen = DateUtil.getDailyTime(DateUtil.now()) < FestivalFortuneAward.CHOOSE_END_TIME;
    this.joinBtn.visible = isOpen && !!this.pool && !this.pool.selected;
  }
}
