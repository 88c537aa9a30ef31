import { ListCell } from '@/component';
import { skinGrid, skinUrl } from '@/component/layout/skins';
import { gold, onPaper } from '@/component/layout/tokens';
import { drawPicture, drawRichText, measureTextWidth, Sprite } from '@/engine';
import type { RaceGuessLog } from '@/model/meta/festival/race/RaceGuessLog';
import { GameData } from '@/model/meta/GameData';
import { GameResource } from '@/utils/GameResource';
import { TextureUtil } from '@/utils/TextureUtil';
import { raceName } from './raceTimes';

const [WIDTH, HEIGHT] = [664, 206];
const [FIRST, STEP] = [70, 40];
const MEDAL = 36;

/** A race that the player has bet on, with its pets as they came in. */
export class PetRaceBetRecordItemView extends ListCell<RaceGuessLog> {
  private readonly lines = this.addChild(new Sprite());

  constructor() {
    super();
    this.size(WIDTH, HEIGHT);
  }

  protected draw({ raceIndex, racePetId, petVOList, odds }: RaceGuessLog): void {
    const { graphics } = this.lines;
    graphics.clear();
    drawPicture(graphics, skinUrl('row'), 0, 0, WIDTH, HEIGHT, { grid: skinGrid('row') });
    const time = raceName(raceIndex);
    const width = measureTextWidth(time, 24, 'title') + 70;
    TextureUtil.drawSkin(graphics, 'cellTag', 20, 14, width, 42);
    graphics.fillText(time, 20 + width / 2, 35, {
      ...{ font: 'title', size: 24, color: gold[100], align: 'center', valign: 'middle' },
    });
    const pets = GameData.petRaceData.racePetTemplateMap;
    for (const { templateId, rank, guessCount } of petVOList) {
      const y = FIRST + (rank - 1) * STEP;
      const isOwn = templateId === racePetId;
      const line = GameResource.getResource('{0}（競猜人氣{1}）', pets[templateId]?.name, guessCount);
      const text = isOwn ? `${line}　${GameResource.getResource('賠率：1：{0}', odds)}` : line;
      TextureUtil.drawSkin(
        graphics,
        (['medal1', 'medal2', 'medal3'] as const)[rank - 1] ?? 'medal3',
        62,
        y,
        MEDAL,
        MEDAL,
      );
      const color = isOwn ? onPaper.good : onPaper.text;
      drawRichText(graphics, text, 110, y + MEDAL / 2, {
        font: 'body',
        size: 24,
        color,
        bold: isOwn,
        valign: 'middle',
      });
      if (isOwn) drawPicture(graphics, 'ui/other/mine.png', 18, y, MEDAL, MEDAL);
    }
  }
}
