import type { Named } from '@/component/layout';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { gold, onPaper } from '@/component/layout/tokens';
import { type Button, drawPicture, measureTextWidth } from '@/engine';
import { DateUtil } from '@/utils/DateUtil';
import { SECOND } from '@/utils/spans';
import { drawLine, fitName, type RichLine } from '../list/lines';
import { RecordRow } from '../list/RecordCell';
import type { Portrayed } from '../rank/Ranked';
import { CommonHeadView } from '../warrior/CommonHeadView';
import type layout from './PersonRow.layout';
import { presenceText } from './presenceText';

const TEXT_X = { bare: 28, beside: 120 };
const LINE_Y = [37, 75];
const PICTURE = { x: 6, y: 16, width: 116, height: 116 };
const GAP = 10;
const NAME = { font: 'title', size: 24, valign: 'middle' } as const;
const STATE = { font: 'body', size: 18, valign: 'middle' } as const;
const LEVEL = { x: 64, y: 76, width: 44, height: 24 };

export interface PersonButton {
  label: string;
  disabled?: boolean;
  pays?: boolean;
  /** The server's time until which it takes no taps, and counts down. */
  restUntil?: number;
}

export interface Person {
  head?: Portrayed & { level?: number };
  /** Of a round button. It stands at the head's place where the row is about a thing. */
  picture?: string;
  /** The first line: his name, or a few words with it. */
  name: string;
  line: RichLine;
  /** Without it nothing is said of that. `logoutTime` tells for how long he has been away. */
  online?: boolean;
  logoutTime?: number;
  /** The button at the right end, and the one before it. */
  accept: PersonButton;
  refuse?: PersonButton;
}

// biome-ignore lint/correctness/noUnusedVariables: it must be declared as the class is
export interface PersonRow<Source> extends Named<typeof layout> {}

/** Somebody to invite, to let in or to answer. A tap on his head opens his preview. */
export abstract class PersonRow<Source> extends RecordRow<Source, Person, 'accept' | 'refuse'> {
  readonly head = new CommonHeadView(100, 70);

  constructor() {
    super();
    this.createView('PersonRow');
    this.headView.addChild(this.head);
    this.acceptBtn.on('click', null, () => this.raise('accept'));
    this.refuseBtn.on('click', null, () => this.raise('refuse'));
  }

  protected draw(person: Person): void {
    const { head } = this;
    head.visible = !!person.head;
    head.gray = person.online === false;
    if (person.head) {
      head.setData(person.head.bodyAssets, person.head.avatar, person.head.avatarBox);
      head.setPlayer(person.head.profileId);
    }
    this.drawTimed();
  }

  /** All that time changes. It goes on while something still counts. */
  private drawTimed(): void {
    const person = this.data;
    if (!person) return;
    const rests = [showButton(this.acceptBtn, person.accept), showButton(this.refuseBtn, person.refuse)].filter(
      Boolean,
    );
    this.write(person);
    const next = rests.map((rest) => rest % SECOND || SECOND);
    if (person.online === false && person.logoutTime) next.push(SECOND);
    if (next.length) this.timerOnce(Math.min(...next), this, this.drawTimed);
    else this.clearTimer(this, this.drawTimed);
  }

  private write({ head, picture, name, line, online, logoutTime, refuse }: Person): void {
    const { graphics } = this.textView;
    const x = head || picture ? TEXT_X.beside : TEXT_X.bare;
    const width = (refuse ? this.refuseBtn : this.acceptBtn).x - GAP - x;
    const state = online === undefined ? '' : presenceText(online, logoutTime);
    const stateWidth = state ? measureTextWidth(state, STATE.size, STATE.font) + GAP : 0;
    const { text: shown, size } = fitName(name, width - stateWidth, NAME.size);
    graphics.clear();
    if (picture) drawPicture(graphics, picture, PICTURE.x, PICTURE.y, PICTURE.width, PICTURE.height);
    graphics.fillText(shown, x, LINE_Y[0], { ...NAME, size, color: online === false ? onPaper.soft : onPaper.text });
    if (state) {
      const color = online ? onPaper.good : onPaper.soft;
      graphics.fillText(state, x + measureTextWidth(shown, size, NAME.font) + GAP, LINE_Y[0] + 2, {
        ...STATE,
        color,
      });
    }
    drawLine(graphics, line, x, LINE_Y[1], { width, color: onPaper.soft, wraps: true });
    if (!head?.level) return;
    TextureUtil.drawSkin(graphics, 'levelTag', LEVEL.x, LEVEL.y, LEVEL.width, LEVEL.height);
    const style = { ...STATE, color: gold[100], bold: true, align: 'center' } as const;
    graphics.fillText(String(head.level), LEVEL.x + LEVEL.width / 2, LEVEL.y + LEVEL.height / 2, style);
  }
}

/** Gives how long it still rests. */
function showButton(button: Button, data?: PersonButton): number {
  button.visible = !!data;
  if (!data) return 0;
  const rest = Math.max(0, (data.restUntil ?? 0) - DateUtil.now());
  button.disabled = rest > 0 || !!data.disabled;
  button.pays = !!data.pays;
  button.label = rest > 0 ? DateUtil.formatTime(Math.ceil(rest / SECOND) * SECOND, '{mm}:{ss}') : data.label;
  return rest;
}
