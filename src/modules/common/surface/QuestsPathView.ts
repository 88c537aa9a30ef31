import { skinUrl } from '@/component/layout/skins';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { onDark, paper } from '@/component/layout/tokens';
import { Dispatcher, drawPicture, drawRichText, measureRichText, Sprite, stamp } from '@/engine';
import { TextUtil } from '@/media/TextUtil';
import { GameData } from '@/model/meta/GameData';
import type { Quests } from '@/model/meta/quests/Quests';
import type { QuestsParent } from '@/model/meta/quests/QuestsParent';

const WIDTH = 330;
const HEIGHT = 96;
/** With a goal of two lines. */
const TALL = 102;
const TEXT_LEFT = 64;
const TEXT_ROOM = WIDTH - TEXT_LEFT - 14;
const NAME_SIZE = 25;
const SMALLEST_NAME = 18;
const GOAL_SIZE = 20;
const SEAL = 40;

/** The quest that the player follows, and what it asks of him now. Raises `QUESTS_PATH` with its line of quests. */
export class QuestsPathView extends Sprite {
  static readonly QUESTS_PATH = 'QUESTS_PATH';
  /** Raised on the view itself when it shows something else, perhaps in another height. */
  static readonly CHANGED = 'QUESTS_PATH_CHANGED';

  /** The line whose quest shows. */
  questParent: QuestsParent | null = null;

  /** The line that was followed last, for as long as it has a quest under way. */
  private followed: QuestsParent | null = null;
  private quests: Quests | null = null;

  constructor() {
    super();
    this.size(WIDTH, HEIGHT);
    this.on('mousedown', null, () => stamp(this));
    this.on('click', null, () => Dispatcher.dispatch(this, QuestsPathView.QUESTS_PATH, this.questParent));
  }

  get noQuests(): boolean {
    return !this.quests;
  }

  follow(parent: QuestsParent | null): void {
    this.followed = parent;
    this.initQuests();
  }

  /** Looks again for the quest to show: that of the followed line, else the main quest. */
  initQuests(): void {
    const { majorQuests } = GameData.questsData;
    this.questParent = [this.followed, majorQuests].find((parent) => isUnderWay(parent)) ?? null;
    const quests = this.questParent?.getQuests() ?? null;
    if (quests !== this.quests) {
      this.quests?.offUpdate(this, this.initQuests);
      quests?.onUpdate(this, this.initQuests);
      this.quests = quests;
    }
    this.draw();
    this.event(QuestsPathView.CHANGED);
  }

  private draw(): void {
    const { graphics, quests, questParent } = this;
    graphics.clear();
    if (!quests || !questParent) return;
    const goal = quests.getQuestsDesc(onDark.soft).desc;
    const style = { font: 'body', size: GOAL_SIZE, color: '', wordWrap: true, width: TEXT_ROOM };
    const isTall = measureRichText(TextUtil.parse(goal), style).height > GOAL_SIZE * 2;
    this.height = isTall ? TALL : HEIGHT;

    TextureUtil.drawSkin(graphics, 'veil', 0, 0, WIDTH, this.height);
    drawPicture(graphics, skinUrl('sealMark'), 32 - SEAL / 2, this.height / 2 - SEAL / 2, SEAL, SEAL);
    graphics.fillText(quests.getTemplate().isMajor() ? '主' : '支', 32, this.height / 2, {
      font: 'title',
      size: 20,
      color: paper[50],
      align: 'center',
      valign: 'middle',
    });
    this.drawName(questParent.getQuestsName(), isTall ? 24 : 30);
    const color = quests.isCompassable() ? onDark.number : onDark.good;
    const top = isTall ? 42 : 54;
    drawRichText(graphics, TextUtil.parse(goal), TEXT_LEFT, top, { ...style, color });
  }

  private drawName(name: string, y: number): void {
    const { width } = measureRichText(TextUtil.parse(name), { font: 'title', size: NAME_SIZE, color: '' });
    const size = width > TEXT_ROOM ? Math.max(SMALLEST_NAME, Math.floor((NAME_SIZE * TEXT_ROOM) / width)) : NAME_SIZE;
    TextureUtil.drawRichText(this.graphics, name, TEXT_LEFT, y, {
      font: 'title',
      size,
      color: onDark.text,
      valign: 'middle',
    });
  }
}

function isUnderWay(parent: QuestsParent | null): boolean {
  const quests = parent?.getQuests();
  return !!quests?.getTemplate() && !quests.isFinished();
}
