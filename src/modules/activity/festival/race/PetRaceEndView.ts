import { ItemView, StagedResultView, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { onDark } from '@/component/layout/tokens';
import type { RaceGuessLog } from '@/model/meta/festival/race/RaceGuessLog';
import { GameData } from '@/model/meta/GameData';
import { GameResource } from '@/utils/GameResource';
import { PetRaceEndRoleView } from './PetRaceEndRoleView';
import type layout from './PetRaceEndView.layout';
import { raceName } from './raceTimes';

/** By place: the winner stands in the middle and highest. */
const PLACES = [
  { x: 255, y: 6 },
  { x: 30, y: 62 },
  { x: 480, y: 62 },
];
const CELL = 88;
const GAP = 22;

export interface PetRaceEndView extends Named<typeof layout> {}

/** How a race has ended. Who had a bet gets his stake back, and his winnings. */
export class PetRaceEndView extends StagedResultView {
  constructor(private readonly log: RaceGuessLog) {
    super('比賽結束');
  }

  private get hasBet(): boolean {
    return this.log.raceBetType > 0;
  }

  override createChildren(): void {
    super.createChildren();
    this.confirmBtn.label = '我知道了';
    this.awardBg.visible = this.hasBet;
    this.drawRankInfo();
    if (this.hasBet) this.drawAward();
  }

  protected play(): void {
    this.fadeIn(this.petBox);
    if (this.hasBet) this.fadeIn(this.awardBg);
    this.allowClose({ tap: false, count: true });
  }

  private drawRankInfo() {
    const { raceIndex, racePetId, petVOList } = this.log;
    for (const result of petVOList) {
      const { x, y } = PLACES[result.rank - 1] ?? PLACES[2];
      this.petBoxView.addChild(new PetRaceEndRoleView(result, result.templateId === racePetId)).pos(x, y);
    }
    const end = GameResource.fill('{0} 賽跑結束', raceName(raceIndex));
    writeIn(this.timeBox, end, { on: 'dark', size: 24, color: onDark.good, align: 'center' });
    const guess = this.log.getGuessRank();
    if (!guess) return;
    const { name = '' } = GameData.petRaceData.racePetTemplateMap[racePetId] ?? {};
    const text = '您競猜的<#ff9c27>{0}<#n>獲得<#ff9c27>第{1}名<#n>，獲得以下獎勵';
    writeIn(this.guessBox, GameResource.fill(text, name, guess.rank), { on: 'dark', size: 24, align: 'center' });
  }

  private drawAward() {
    const awards = this.log.getAwardList();
    const width = awards.length * (CELL + GAP) - GAP;
    for (const [i, { award, isConsume }] of awards.entries()) {
      const cell = this.awardList.addChild(new ItemView(CELL, CELL - 8));
      cell.dataSource = award;
      cell.pos((this.width - width) / 2 + i * (CELL + GAP), 0);
      const { graphics } = this.awardList;
      TextureUtil.drawSkin(graphics, 'cellTag', cell.x, CELL + 6, CELL, 28);
      graphics.fillText(isConsume ? '返還' : '獎勵', cell.x + CELL / 2, CELL + 20, {
        font: 'title',
        size: 20,
        color: isConsume ? onDark.text : onDark.number,
        align: 'center',
        valign: 'middle',
      });
    }
  }
}
