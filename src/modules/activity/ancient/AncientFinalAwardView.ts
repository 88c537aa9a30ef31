import { AwardStrip, ChooseAwardView, writeIn } from '@/component';
import { onPaper } from '@/component/layout/tokens';
import type { AncientFinalAwardTemplate } from '@/conf/circle/circle';
import { GameConfig } from '@/conf/GameConfig';
import { Sprite } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { GameResource } from '@/utils/GameResource';

const LINE = { x: 56, width: 560, heading: 44, cell: 88, gap: 14 };

const prizesOf = (test: (floor: number) => boolean): AncientFinalAwardTemplate[] =>
  GameConfig.getSheetList('ancientFinalAward', 'id').filter(({ floor }) => test(floor));

/** The player sets the prize of the floor. Those of later floors show what is yet to come. */
export class AncientFinalAwardView extends ChooseAwardView {
  private readonly unlocked: AncientFinalAwardTemplate[];

  constructor() {
    const { floor, finalAwardId } = GameData.ancientData;
    const unlocked = prizesOf((from) => from <= floor);
    super({
      awards: unlocked.flatMap(({ awardItem }) => awardItem ?? []),
      first: unlocked.findIndex(({ id }) => id === finalAwardId),
      ...{ title: '本層大獎', hint: '當前已解鎖獎勵', confirmLabel: '確定設定', noneText: '' },
    });
    this.unlocked = unlocked;
  }

  /** 0: none. */
  get selectedFinalAward(): number {
    return this.unlocked[this.chosenIndex]?.id ?? 0;
  }

  override createChildren(): void {
    super.createChildren();
    const later = prizesOf((floor) => floor > GameData.ancientData.floor);
    for (const floor of new Set(later.map((prize) => prize.floor))) {
      this.addLine(
        floor,
        later.filter((prize) => prize.floor === floor),
      );
    }
  }

  private addLine(floor: number, prizes: AncientFinalAwardTemplate[]): void {
    const { x, width, heading, cell, gap } = LINE;
    const y = this.pressLabel.y;
    const title = this.addChild(new Sprite()).size(width, heading).pos(x, y);
    writeIn(title, GameResource.getResource('到達{0}層解鎖獎勵', floor), { color: onPaper.soft, align: 'center' });
    const strip = Object.assign(new AwardStrip(cell, 'center'), { width });
    this.addChild(strip).pos(x, y + heading);
    strip.setAwards(
      prizes.flatMap(({ awardItem }) => awardItem ?? []),
      'locked',
    );
    this.pressLabel.y += heading + cell + gap;
    this.height += heading + cell + gap;
  }
}
