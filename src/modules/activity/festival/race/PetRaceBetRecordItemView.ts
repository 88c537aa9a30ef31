import { ListCell, writeIn } from '@/component';
import { skinGrid, skinUrl } from '@/component/layout/skins';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { gold, onPaper } from '@/component/layout/tokens';
import { drawPicture, measureTextWidth, Sprite } from '@/engine';
import type { PetResult, RaceGuessLog } from '@/model/meta/festival/race/RaceGuessLog';
import { GameData } from '@/model/meta/GameData';
import { GameResource } from '@/utils/GameResource';
import { raceName } from './raceTimes';

const [WIDTH, HEIGHT] = [664, 306];
const PLACE = { x: 12, y: 66, step: 214, width: 212, height: 226 };
const HEAD = 148;
const MEDAL = 52;
const MEDALS = ['medal1', 'medal2', 'medal3'] as const;

/** A race that the player has bet on, with its pets as they came in. */
export class PetRaceBetRecordItemView extends ListCell<RaceGuessLog> {
  private readonly ground = this.addChild(new Sprite());
  private readonly names = MEDALS.map((_, i) =>
    this.addChild(new Sprite().size(PLACE.width - 12, 32)).pos(
      PLACE.x + 6 + i * PLACE.step,
      PLACE.y + PLACE.height - 44,
    ),
  );
  private readonly oddsBox = this.addChild(new Sprite().size(260, 42)).pos(WIDTH - 284, 14);

  constructor() {
    super();
    this.size(WIDTH, HEIGHT);
  }

  protected draw({ raceIndex, racePetId, petVOList, odds }: RaceGuessLog): void {
    const { graphics } = this.ground;
    graphics.clear();
    drawPicture(graphics, skinUrl('row'), 0, 0, WIDTH, HEIGHT, { grid: skinGrid('row') });
    const time = raceName(raceIndex);
    const width = measureTextWidth(time, 24, 'title') + 70;
    TextureUtil.drawSkin(graphics, 'cellTag', 20, 14, width, 42);
    graphics.fillText(time, 20 + width / 2, 35, {
      font: 'title',
      size: 24,
      color: gold[100],
      align: 'center',
      valign: 'middle',
    });
    const oddsText = racePetId ? GameResource.fill('賠率：1：{0}', odds) : '';
    writeIn(this.oddsBox, oddsText, { size: 24, bold: true, color: onPaper.good, align: 'right' });
    for (const pet of petVOList) this.drawPet(pet, pet.templateId === racePetId);
  }

  /** The pets stand side by side, the winner on the left. */
  private drawPet({ templateId, rank, guessCount }: PetResult, isOwn: boolean): void {
    const { graphics } = this.ground;
    const { width, height, y } = PLACE;
    const x = PLACE.x + (rank - 1) * PLACE.step;
    const left = x + (width - HEAD) / 2;
    if (isOwn) drawPicture(graphics, skinUrl('rowOwn'), x, y, width, height, { grid: skinGrid('rowOwn') });
    drawPicture(graphics, skinUrl('headFrame'), left - 4, y + 12, HEAD + 8, HEAD + 8);
    drawPicture(graphics, `ui/petrace/head_${templateId}.png`, left + 2, y + 18, HEAD - 4, HEAD - 4);
    TextureUtil.drawSkin(graphics, MEDALS[rank - 1] ?? 'medal3', x + 10, y + 10, MEDAL, MEDAL);
    if (isOwn) drawPicture(graphics, 'ui/other/mine.png', x + width - 50, y + 12, 40, 40);
    const name = GameData.petRaceData.racePetTemplateMap[templateId]?.name;
    writeIn(this.names[rank - 1], GameResource.fill('{0}（競猜人氣{1}）', name, guessCount), {
      size: 20,
      bold: isOwn,
      color: isOwn ? onPaper.good : onPaper.text,
      align: 'center',
    });
  }
}
