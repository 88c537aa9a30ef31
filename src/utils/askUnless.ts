import { onPaper } from '@/component/layout/tokens';
import { AlertContext, AlertView, type Goods } from '@/core/ui';
import { runCallback } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { GameResource } from './GameResource';
import { TextUtil } from './TextUtil';

/** Remembers that the player wants no more of a question. */
export interface Silence {
  checkText: string;
  isKept(): boolean;
  keep(): void;
}

/** Until the server's next day, under a key on the device. */
export const silencedToday = (key: string): Silence => ({
  checkText: '今日登入期間不再提示',
  isKept: () => !GameData.checkLocalTipTime(key),
  keep: () => GameData.setLocalTipTime(key),
});

/** Until the next login, by a flag of the player's state that says whether to ask. */
export const silencedThisLogin = <Flag extends string>(state: Record<Flag, boolean>, flag: Flag): Silence => ({
  checkText: '本次登入期間不再提示',
  isKept: () => !state[flag],
  keep: () => {
    state[flag] = false as Record<Flag, boolean>[Flag];
  },
});

/** Asks whether to go on, with a box to tick against the next time. Who has ticked it goes on at once. */
export function askUnless(silence: Silence, question: AlertContext): void {
  const { yesHandler } = question;
  if (silence.isKept()) {
    runCallback(yesHandler);
    return;
  }
  question.check = true;
  question.checkText = silence.checkText;
  question.yesHandler = (isTicked: boolean) => {
    if (isTicked) silence.keep();
    runCallback(yesHandler);
  };
  AlertView.confirm(question);
}

/** Asks before goods are paid. `pattern` has the price at "{0}". */
export function askToPay(
  silence: Silence,
  { id, num }: Goods,
  pay: () => void,
  pattern = '本次購買需要花費<#o>{0}<#n>，是否繼續？',
): void {
  const price = TextUtil.getSmallPriceText(num, id, onPaper.good);
  const question = new AlertContext(GameResource.fill(pattern, price), pay, null, 'center');
  askUnless(silence, Object.assign(question, { title: '購買', singleton: true }));
}
