import { ActivityHead, AwardStrip, dressButton, GiftGrid, ListEntrance, SheetHeight, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { MovieGiftCountTemplate } from '@/conf/activity/MovieGiftCountTemplate';
import { GameData } from '@/model/meta/GameData';
import type { GiftData } from '@/model/meta/shop/GiftData';
import { follow } from '@/model/meta/Updater';
import { AbstractFullPopup } from '@/view';
import type layout from './MovieGiftView.layout';
import { MovieGiftViewItem } from './MovieGiftViewItem';

export interface MovieGiftView extends Named<typeof layout> {}

/** Gifts for watching videos, and the award for a number of them. */
export class MovieGiftView extends AbstractFullPopup {
  giftData: GiftData | null = null;
  private readonly grid = new GiftGrid(MovieGiftViewItem);
  private readonly countAwards = new AwardStrip(76, 'center');

  override createChildren(): void {
    super.createChildren();
    const look = { picture: 'ui/bg/vip/movie.jpg', pictureFoot: 970, title: '觀影有禮', mark: '影', across: true };
    this.headBox.addChild(new ActivityHead({ ...look, hint: '看影片或用觀影券領取' }));
    this.packBox.addChild(this.grid);
    new ListEntrance(this.grid, 'slide');
    this.addChild(new SheetHeight(this.grid));
    this.awardBox.addChild(this.countAwards).width = this.awardBox.width;
  }

  setData(giftData: GiftData): void {
    this.giftData = giftData;
    follow(this, giftData, this.draw);
    this.draw();
  }

  private draw(): void {
    const { countBar, countBox, countBtn, countAwards } = this;
    const { level, commonData } = GameData.profile;
    const award = MovieGiftCountTemplate.getTemplate(level);
    const isTaken = !!award && commonData.movieCountReceived.includes(award.id);
    const count = Math.min(commonData.movieCount, award?.count ?? 0);
    const isDue = !!award && count === award.count && !isTaken;
    this.grid.array = this.giftData?.getMovieGiftList() ?? [];
    writeIn(countBox, award ? `觀看<#c>${award.count}次<#n>可領取` : '', { font: 'title', size: 26 });
    countBar.value = award ? count / award.count : 0;
    countBar.label = `${count}/${award?.count ?? 0}`;
    countAwards.setAwards(award?.awards ?? [], isTaken ? 'received' : isDue ? 'due' : 'none');
    dressButton(countBtn, { label: isTaken ? '已領取' : '領取', kind: isDue ? 'primary' : 'off', dot: isDue });
  }
}
