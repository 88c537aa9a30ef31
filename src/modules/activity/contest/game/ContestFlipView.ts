import { GameData } from '@/model/meta/GameData';
import { ContestFlipBoard } from './ContestFlipBoard';
import { ContestGameView } from './ContestGameView';

const ITEM = 10300020;

/** The fishers' small game: creels to open in pairs. */
export class ContestFlipView extends ContestGameView {
  readonly info = GameData.contestData.contestFlipInfo;
  readonly board = new ContestFlipBoard(this.info);

  constructor() {
    super({ rules: ['點擊打開2個魚簍，圖案相同配對成功', '規定時間內配對全部魚簍則挑戰成功'], item: ITEM });
  }

  override createChildren(): void {
    super.createChildren();
    this.infoBg.addChild(this.board);
  }

  protected override get coverTip(): string {
    return this.info.firstInfo ? super.coverTip : '遊戲已結束，請重新開始遊戲';
  }
}
