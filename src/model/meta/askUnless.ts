import { type AlertContext, AlertView } from '@/core/ui';
import { runCallback } from '@/engine';
import { GameData } from './GameData';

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
