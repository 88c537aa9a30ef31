import { Facade, Service } from '@/core/mvc';
import { TipsView } from '@/core/ui';
import { clock, reportFault } from '@/engine';

declare module '@/core/mvc' {
  interface Notifications {
    /** A payment is due, but the server may have done something since the login that the client hasn't heard of. */
    PAYMENT_UNSURE: undefined;
  }
}

interface Turn {
  subject: unknown;
  /** Null: it has paid, and the answer is on its way. */
  pay: (() => void) | null;
  since: number;
  isAnswerDue: () => boolean;
}

/** How often (ticks) it is looked whether the answers are here. */
const LOOK_EVERY = 2;
/** After so long (ms) a player doesn't expect to pay any more, and may have tapped again. */
const PATIENCE = 5000;

let turns: Turn[] = [];
let socket = Service.socket;

/**
 * What something costs, and what is there to pay with, is known once all that was asked before is answered. So payments go one
 * after the other. Another tap for the same `subject` meanwhile is none. Where an answer was lost, a new login tells first: the player
 * reads that nothing was paid, and chooses anew.
 */
export function payInTurn(subject: unknown, pay: () => void): void {
  goOn();
  if (turns.some((turn) => turn.subject === subject)) return;
  // What is on its way makes it no surer: nobody waits for that.
  if (!isSure()) return void refuseAll();
  turns.push({ subject, pay, since: clock.now, isAnswerDue: Service.watchAnswers() });
  goOn();
}

function goOn(): void {
  dropLost();
  for (let [turn] = turns; turn && !turn.isAnswerDue(); [turn] = turns) {
    if (!turn.pay) turns.shift();
    else if (isSure()) take(turn);
    else refuseAll();
    if (turns[0]) turns[0].isAnswerDue = Service.watchAnswers();
  }
  if (turns.length) clock.frameOnce(null, LOOK_EVERY, null, goOn);
}

/** Not when an answer was lost before, nor when it has waited for that one in vain. */
function isSure(): boolean {
  if (!Service.isBehind()) return true;
  Facade.notify('PAYMENT_UNSURE');
  return false;
}

function take(turn: Turn): void {
  const pay = turn.pay!;
  turn.pay = null;
  // Whatever it asks for in its turn comes after it.
  turn.isAnswerDue = () => true;
  try {
    Service.pay(pay);
  } catch (fault) {
    reportFault(fault, 'payment');
  }
}

/** A lost connection has taken the answers with it: the next login tells what is true, and the player chooses anew. */
function dropLost(): void {
  const isLost = socket !== Service.socket;
  socket = Service.socket;
  const dropped = turns.filter(({ pay, since }) => pay && (isLost || clock.now >= since + PATIENCE));
  turns = isLost ? [] : turns.filter((turn) => !dropped.includes(turn));
  if (dropped.length) tellUnpaid();
}

function refuseAll(): void {
  turns = [];
  tellUnpaid();
}

const tellUnpaid = () => TipsView.showAlert('伺服器繁忙，請稍後再試！');
