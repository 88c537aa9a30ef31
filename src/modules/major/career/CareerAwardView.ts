import { ExpBar, type ResultOptions, ResultPopup } from '@/component';
import { TipsView } from '@/core/ui';
import type { CareerInfo } from '@/model/meta/career/CareerInfo';
import { GameData } from '@/model/meta/GameData';
import { GameResource } from '@/utils/GameResource';

const BAR_AFTER_MS = 500;
const LEVEL_AFTER_MS = 600;

/** The experience in one career. */
export interface CareerExp {
  type: number;
  info: CareerInfo;
  /** What fills a level; 0 at the top. */
  need: (level: number) => number;
  /** With {0} for the level. */
  label: string;
  /** The picture of a new level. */
  levelUp: string;
}

/** What a game has brought, on a card over the experience bar of its career. The bar goes on from where the game has left it. */
export abstract class CareerAwardView extends ResultPopup {
  protected readonly expBar: ExpBar;

  constructor(
    protected readonly career: CareerExp,
    options: ResultOptions,
  ) {
    super({ frame: 'card', ...options });
    const { need, label } = career;
    this.expBar = new ExpBar({
      need,
      width: 480,
      labelWidth: 150,
      label: (level) => GameResource.fill(label, level),
    });
  }

  override createChildren(): void {
    super.createChildren();
    const { currentLevel, currentExp } = this.career.info;
    this.expBar.show(currentLevel, currentExp);
  }

  override showHandler(): void {
    super.showHandler();
    const { level, exp } = GameData.careerData.getCareerByType(this.career.type)!;
    this.timerOnce(BAR_AFTER_MS, this, () => this.expBar.runTo(level, exp));
    if (this.career.info.currentLevel < level) this.timerOnce(LEVEL_AFTER_MS, this, this.showLevelTip);
  }

  /** The career has reached another level. */
  protected showLevelTip(): void {
    TipsView.showTextTweenEffect(this.career.levelUp);
  }
}
