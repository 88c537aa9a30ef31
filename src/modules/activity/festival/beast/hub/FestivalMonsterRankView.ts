import { AwardBoxBar, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { onDark, onPaper } from '@/component/layout/tokens';
import { ClientConfig } from '@/conf/ClientConfig';
import { Point } from '@/engine';
import type { FestivalBeast } from '@/model/meta/festival/FestivalBeast';
import type { TotalFloorAward } from '@/model/meta/festival/GoalAward';
import { follow } from '@/model/meta/Updater';
import { GameResource } from '@/utils/GameResource';
import { AbstractFullPopup } from '@/view';
import { type AwardStop, stopsOf } from '../../../shared/stops';
import { FestivalMonsterPlayerView } from './FestivalMonsterPlayerView';
import type layout from './FestivalMonsterRankView.layout';

/** Where the best five stand on the lowest stage, and how far they move on the tallest. */
const POINT_LIST = [
  { x: 262, y: 66, spread: 10 },
  { x: 67, y: 96, spread: 40 },
  { x: 468, y: 197, spread: 100 },
  { x: 85, y: 404, spread: 160 },
  { x: 390, y: 500, spread: 190 },
];
/** Of those who follow, by their lines. */
const COLOR_LIST = ['#FF4A4A', '#FF9C27', '#FFFF00'];
const LINE = 32;
const LONGEST_NAME = 9;

export interface FestivalMonsterRankView extends Named<typeof layout> {}

/** The beast's best hunters, and what the server gets for all beasts together. Raises "E_CLICK" with the stop of an award. */
export class FestivalMonsterRankView extends AbstractFullPopup {
  private readonly points = POINT_LIST.map(({ x, y }) => new Point(x, y));
  private readonly players = this.points.map((point) => new FestivalMonsterPlayerView(point));
  private readonly stageBar = new AwardBoxBar<AwardStop<TotalFloorAward>>({ length: 644, shows: 'scrolling' });
  private beast: FestivalBeast | null = null;

  override createChildren(): void {
    super.createChildren();
    this.playerListView.addChildren(...this.players);
    this.awardPanel.addChild(this.stageBar);
    const text = '全民打年獸，齊心協力累計重數贏全服獎勵';
    writeIn(this.textView, text, { size: 23, bold: true, color: onPaper.good, align: 'center' });
  }

  override layout(): void {
    super.layout();
    for (const [i, { y, spread }] of POINT_LIST.entries()) this.points[i].y = y + spread * ClientConfig.heightShare;
  }

  setData(beast: FestivalBeast | null): void {
    this.beast = beast;
    follow(this, beast, this.draw);
    if (beast) this.draw();
  }

  private draw(): void {
    const { beast: record } = this;
    if (!record) return;
    const best = record.getMonsterTop(this.players.length);
    for (const [i, player] of this.players.entries()) player.setData(best[i + 1]);
    this.drawFollowers(record);
    this.updateStageBar();
  }

  private drawFollowers(record: FestivalBeast): void {
    const { graphics, width } = this.rankDetailSp;
    let y = LINE / 2;
    graphics.clear();
    for (const [i, { rank, name }] of record.getMonsterPlayerList(this.players.length, COLOR_LIST.length).entries()) {
      if (!name) continue;
      const style = { font: 'title', size: 21, color: COLOR_LIST[i], valign: 'middle' } as const;
      graphics.fillText(GameResource.fill('第{0}名', rank), 0, y, style);
      graphics.fillText(GameResource.getShortStr(name, LONGEST_NAME), width, y, {
        ...style,
        color: onDark.text,
        align: 'right',
      });
      y += LINE;
    }
  }

  updateStageBar(): void {
    const { beast: record } = this;
    if (!record) return;
    const { monsterTotalFloor: total } = record;
    this.stageBar.setData(total, stopsOf(record.monsterTotalAwardList, '{0}重'));
    const text = GameResource.fill('全服已擊退<#o>{0}<#n>重', total);
    writeIn(this.countView, text, { font: 'title', size: 26, align: 'center' });
  }
}
