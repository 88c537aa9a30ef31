import { GameConfig } from '@/conf/GameConfig';
import { AwardItem } from '@/conf/item/AwardItem';
import { ScreenPart } from '@/core/mvc';
import { AwardResultContext, AwardResultView, type Goods, TipsView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import type { InnNpc } from '@/model/meta/inn/InnNpc';
import { BubbleData } from '@/model/meta/pve/BubbleData';
import { DialogueContext } from '@/model/meta/pve/DialogueContext';
import { InnTroubleService, type SolvedTrouble } from '@/model/service/common/inn/InnTroubleService';
import { QuestsStoryService } from '@/model/service/common/quests/QuestsStoryService';
import type { InnViewMediator } from './InnViewMediator';
import type { InnPointView } from './room/InnPointView';

/** The maid who puts things right, and what she is said to have done. */
const MAID = '花兒';
const MENDED = { ms: 5000, type: 1, readMs: 1200 };
const BOX = 2;

/** Broken furniture and troublesome visitors, from the sign over them to the award for dealing with them. */
export class InnTroubles extends ScreenPart<InnViewMediator> {
  /** Awards of troubles whose effects still play. They are shown in any case, at the latest when the inn closes. */
  private readonly unshown = new Set<Goods[]>();
  /** The one that the button has led to last. */
  private shown = 0;

  override listNotify(): void {
    this.onNotify('INN_TROUBLE_SHOW_EFFECT', ({ data }) => this.drawTrouble(this.pieceOf(data.templateId)));
    this.onNotify('INN_TROUBLE_FURNITURE', ({ data }) => this.refreshTroubleFurniture(data));
    this.onNotify('INN_TROUBLE_NPC', ({ data }) => this.refreshTroubleNpc(data));
  }

  override onRemove(): void {
    for (const awards of this.unshown) this.finishTroubleAward(awards);
  }

  /** Moves the room to one trouble after another. */
  showNext(): void {
    const { furnitureList, innNpcList, inn } = GameData.innData;
    const broken = furnitureList.filter(({ troubleId }) => troubleId > 0);
    const troubles = [
      ...broken.flatMap((furniture) => furniture.getTemplate().getPointTemplate(inn.skin) ?? []),
      ...innNpcList.filter((npc) => npc.makesTrouble),
    ];
    const next = troubles[troubles.findIndex(({ id }) => id === this.shown) + 1] ?? troubles[0];
    if (!next) {
      TipsView.showAlert('客棧裡一切安好');
      return;
    }
    this.shown = next.id;
    this.view.easeTo(next.x, next.y);
  }

  /** Deals with a visitor by his id, or with a piece of furniture by its template. */
  solve(id: number): void {
    this.getService(InnTroubleService).solveTrouble(id);
  }

  /** One who can be talked to is dealt with when the talk has ended. */
  talkTo(npc: InnNpc): void {
    const dialogue = npc.getTroubleTemplate()?.randomDialogue() ?? 0;
    const solve = () => this.solve(npc.id);
    if (dialogue <= 0) solve();
    else if (!GameData.questsData.dialogue)
      this.getService(QuestsStoryService).startDialogue(DialogueContext.create([dialogue], solve));
  }

  private pieceOf(furnitureId: number): InnPointView | null {
    return this.view.getFurnitureView(GameData.innData.furnitureMap[furnitureId]);
  }

  private drawTrouble(piece: InnPointView | null): void {
    piece?.drawStatus();
    piece?.addTroubleEffect();
  }

  private refreshTroubleFurniture({ id, troubleId, awardList }: SolvedTrouble): void {
    const piece = this.pieceOf(id);
    const trouble = GameConfig.getInnTroubleTemplate(troubleId);
    if (!piece?.furniture || !trouble) return;
    this.drawTrouble(piece);
    this.unshown.add(awardList);
    const tell = () => this.showTroubleTip(awardList, trouble.tipText, piece);
    if (trouble.workEffect) piece.addTroubleWorkEffect(trouble, piece.furniture.troublePos, tell);
    else tell();
  }

  private showTroubleTip(awards: Goods[], tipText: string, piece: InnPointView): void {
    if (tipText) {
      piece.point.bubbleData = new BubbleData();
      piece.point.bubbleData.say(tipText.replace('{name}', MAID), MENDED.ms, MENDED.type);
      piece.drawBubble();
    }
    this.view.timerOnce(tipText ? MENDED.readMs : 0, this, this.finishTroubleAward, [awards], false);
  }

  /** A box shakes and opens first. */
  private refreshTroubleNpc({ id, awardList }: SolvedTrouble): void {
    const npc = GameData.innData.innNpcMap[id];
    const trouble = npc.getTroubleTemplate();
    this.unshown.add(awardList);
    if (trouble?.isSudden() && trouble.goodsType === BOX && this.view.getRoleView(id)?.isSeen) {
      Object.assign(npc, { action: 'run', nextAction: 'attack', frame: 0 });
      npc.once('ACTION_NEXT', this, () => this.openTroubleBox(awardList));
    } else this.finishTroubleAward(awardList);
  }

  private openTroubleBox(awards: Goods[]): void {
    this.view.timerOnce(MENDED.readMs / 2, this, this.finishTroubleAward, [awards], false);
  }

  private finishTroubleAward(awards: Goods[]): void {
    if (this.unshown.delete(awards)) AwardResultView.alert(new AwardResultContext(AwardItem.generate(awards)));
  }
}
