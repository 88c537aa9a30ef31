import { showRedDot, TalkView } from '@/component';
import type { Named } from '@/component/layout';
import { onPaper, seal } from '@/component/layout/tokens';
import { CounterId } from '@/conf/profile/CounterId';
import { type Button, drawPicture, drawRichText, measureRichText, Sprite } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { TextUtil } from '@/media/TextUtil';
import { FavorNpc } from '@/model/meta/favor/FavorNpc';
import { GameData } from '@/model/meta/GameData';
import { follow } from '@/model/meta/Updater';
import { GameResource } from '@/utils/GameResource';
import { AbstractPopup } from '@/view';
import { drawHeart } from '../drawHeart';
import type layout from './FavorInteractView.layout';

const HEART = 72;
const SMALL_HEART = { width: 34, height: 31 };
const TEXT = 24;

export interface FavorInteractView extends Named<typeof layout> {}

/** A talk with a partner, and the way to his game. */
export class FavorInteractView extends AbstractPopup {
  private readonly talk = new TalkView();
  private readonly faces = { chat: new Sprite(), game: new Sprite() };

  constructor(readonly favorNpc: FavorNpc) {
    super(true);
  }

  override createChildren(): void {
    super.createChildren();
    const { favorNpc: npc, talk, talkBox, faces } = this;
    this.body.skin = AssetsUtil.getBodyUrl(npc.getWarrior().getForm().template.actualAssets);
    this.nameLabel.text = npc.getFavorNpcTemplate().name;
    talkBox.addChild(talk).size(talkBox.width, talkBox.height);
    this.dialogueOption.addChild(faces.chat);
    this.interactOption.addChild(faces.game);
    npc.trimMsgList();
    npc.onFlagChange(this, this.drawOptions);
    follow(this, npc, this.draw);
    follow(this, GameData.profile.getCd(CounterId.FAVOR_GAMES), this.drawOptions);
    this.draw();
  }

  /** The next lines are on their way, or play. */
  setBusy(busy: boolean): void {
    this.dialogueOption.disabled = busy;
  }

  /** Plays what has been added to the talk. */
  showChatContent(): void {
    this.setBusy(true);
    this.emptyLabel.visible = false;
    this.talk.play(() => this.setBusy(false));
  }

  private draw(): void {
    const { graphics } = this.heartView;
    graphics.clear();
    drawHeart(graphics, this.favorNpc.favorLevel, HEART);
    this.talk.setLines(this.favorNpc.msgList);
    this.emptyLabel.visible = !this.favorNpc.msgList.length;
    this.setBusy(false);
    this.drawOptions();
  }

  private drawOptions(): void {
    const { favorNpc: npc, dialogueOption, interactOption, faces } = this;
    const counts = !!npc.getNextLevelTemplate() && GameData.favorData.isChatCounted(npc);
    const left = GameData.profile.getCd(CounterId.FAVOR_GAMES).getValue();
    const { typeName } = npc.getInteractTemplate();
    writeOption(dialogueOption, faces.chat, '隨便聊聊');
    writeOption(interactOption, faces.game, GameResource.fill('互動：{0}<#g>（剩餘{1}次）', typeName, left));
    showRedDot(dialogueOption, npc.hasFlag(FavorNpc.FLAG_TALK));
    if (!counts) return;
    const { graphics } = faces.chat;
    const middle = dialogueOption.height / 2;
    const x = dialogueOption.width - 110;
    drawPicture(
      graphics,
      'ui/favor/heart.png',
      x,
      middle - SMALL_HEART.height / 2,
      SMALL_HEART.width,
      SMALL_HEART.height,
    );
    const style = { font: 'body', size: 24, bold: true, color: seal[500], valign: 'middle' } as const;
    graphics.fillText(`+${npc.getFavorNpcTemplate().favorNum}`, x + SMALL_HEART.width + 6, middle, style);
  }
}

function writeOption({ width, height }: Button, { graphics }: Sprite, text: string): void {
  const markup = TextUtil.parse(text, null, TextUtil.colorBrightMap);
  const style = { font: 'title', size: TEXT, color: onPaper.text, valign: 'middle' } as const;
  graphics.clear();
  drawRichText(graphics, markup, (width - measureRichText(markup, style).width) / 2, height / 2, style);
}
