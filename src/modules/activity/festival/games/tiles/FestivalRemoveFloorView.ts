/*
 * Shows one level of the tile game and, over it, how the level ended. `start` hides the last
 * result and deals the board; the board answers with GAME_OVER, and the outcome is kept in
 * `removeFloor.isPass`. A lost level shows its result at once, while a cleared one only raises
 * GAME_WIN and waits for the listener to call `showResult`.
 */
import { writeIn } from '@/component';
import { FloorBoard } from '@/component/game/FloorBoard';
import { FloorBossEffect } from '@/component/game/FloorBossEffect';
import type { Named } from '@/component/layout';
import { ink, onPaper } from '@/component/layout/tokens';
import { ClientConfig } from '@/conf/ClientConfig';
import { Dispatcher, Ease, Tween } from '@/engine';
import type { FestivalRemoveFloor } from '@/model/meta/festival/FestivalRemoveFloor';
import { GameResource } from '@/utils/GameResource';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { AbstractFullPopup } from '@/view';
import type layout from './FestivalRemoveFloorView.layout';

/**
 * Handed to the effect as it is, while STAMP_MS goes through SpeedUtil first.
 */
const ANNOUNCE_MS = 3000;
const STAMP_MS = 240;
/** Beyond the stage, for what moves at its edges. */
const BEYOND = 300;
const DARKNESS = 0.7;

/**
 * The keys are also picture names: `won` loads ui/removefloor/won.png, so renaming a key needs a
 * renamed file.
 */
const RESULTS = {
  won: { button: '下一關', text: '恭喜您通過了本關！繼續挑戰新的關卡吧！' },
  lost: { button: '重新開始', text: '就差一點了，再試試吧' },
};

/**
 * Merges with the class of the same name, so nodes named by `var` in the layout can be read as
 * typed fields, such as `this.boardBox`.
 */
export interface FestivalRemoveFloorView extends Named<typeof layout> {}

/** The tile game of the festival. It raises "GAME_WIN" when a level is cleared. */
export class FestivalRemoveFloorView extends AbstractFullPopup {
  readonly board = new FloorBoard({ folder: 'ui/removefloor', free: 1 });

  constructor(readonly removeFloor: FestivalRemoveFloor) {
    super();
  }

  override createChildren(): void {
    super.createChildren();
    this.boardBox.addChild(this.board);
    this.board.on('GAME_OVER', this, this.onGameOver);
  }

  /**
   * The board box is stretched by its edges, so its size is read after `super.layout()`. The
   * darkness is cleared before it is drawn again, or half-transparent layers would add up. A stage
   * side of 720 gives a rectangle of 1320, from -300 to 1020.
   */
  override layout(): void {
    super.layout();
    const { width, height } = this.boardBox;
    this.board.size(width, height);
    const { graphics } = this.maskSp;
    graphics.clear();
    const [stageWidth, stageHeight] = [ClientConfig.width, ClientConfig.height].map((side) => side + 2 * BEYOND);
    graphics.drawRect(-BEYOND, -BEYOND, stageWidth, stageHeight, ink[900], null, 0, DARKNESS);
  }

  override onEscape(): boolean {
    this.onClose();
    return true;
  }

  /** `next`: the player has passed the level before. */
  start(next = false): void {
    this.hideResult();
    this.levelLabel.text = GameResource.fill('第{0}關', this.removeFloor.level);
    this.board.start(this.removeFloor);
    // Only a level reached by passing the one before is announced; a new deal after a defeat is
    // not.
    if (next) this.addChild(new FloorBossEffect(ANNOUNCE_MS)).start();
  }

  /**
   * Reads the outcome from `removeFloor.isPass`, which must be set before. Each call fades the box
   * in again from nothing.
   */
  showResult(): void {
    const { maskBox, openBtn, removeFloor, resultBox, resultImg, textSp } = this;
    const result = removeFloor.isPass ? 'won' : 'lost';
    maskBox.visible = true;
    openBtn.label = RESULTS[result].button;
    resultImg.skin = `ui/removefloor/${result}.png`;
    writeIn(textSp, RESULTS[result].text, { size: 26, font: 'title', align: 'center', color: onPaper.text });
    resultBox.alpha = 0;
    Tween.to(resultBox, { alpha: 1 }, SpeedUtil.transformTime(STAMP_MS), Ease.sineOut, null, 0, true);
  }

  hideResult(): void {
    this.maskBox.visible = false;
  }

  /**
   * The outcome is stored before either branch, because `showResult` chooses its text and picture
   * by it.
   */
  private onGameOver(isPass: boolean): void {
    this.removeFloor.isPass = isPass;
    if (isPass) Dispatcher.dispatch(this, 'GAME_WIN');
    else this.showResult();
  }
}
