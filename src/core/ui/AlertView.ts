import type { Ctor } from '@/core/mvc';
import type { Sprite } from '@/engine';
import { gateway } from './gateway';
import type { Callback, Goods } from './types';

/** A price that may be another while its question is open. */
export interface Offer {
  /** What the question says of it now. */
  write(): Partial<AlertContext>;
  /** Nothing is to be paid any more: the question goes, and the next tap needs none. */
  isMoot(): boolean;
  /** The player has had the time to read it. */
  isRead(): boolean;
  /** Runs `yes` when it is still true, or else `again`. */
  accept(yes: () => void, again: () => void): void;
}

/** What a question or a message says and does. */
export class AlertContext {
  title = '';
  yesLabel = '';
  cancelLabel = '';
  cancelHandler: Callback = null;

  /** A box to tick; its state is appended to the handlers' arguments. */
  check = false;
  /** Without `check`, the dialog itself remembers the answer until the next login. */
  checkText = '';

  leading = 0;
  contentFontSize = 0;
  wordWrap = true;
  stokeColor = '';

  /** Closing counts as yes. */
  closeYes = false;
  /** Closing runs the cancel callback. */
  closeRunCancel = true;
  closeAnyWhere = true;
  closable = true;
  onlyShowYes = false;
  countDown = 0;
  /** A second dialog with the same content does not open. */
  singleton = false;
  /** Whether nobody needs the answer any more. The question then goes by itself, and runs nothing. */
  until: (() => boolean) | null = null;
  /** What a yes costs. */
  offer: Offer | null = null;

  itemList: Goods[] = [];
  itemRender: Ctor<Sprite> | null = null;
  gap = 0;
  received = false;
  yesConsume: Goods | null = null;
  bottomContent = '';
  bottomContentFontSize = 0;

  constructor(
    public content: string,
    public yesHandler: Callback = null,
    third?: Callback | boolean,
    public align = '',
  ) {
    if (typeof third !== 'boolean') this.cancelHandler = third ?? null;
  }

  /** News that leave one way on, also when their time has run out. They show once, however often they are told. */
  static onlyWay(text: string, yes: Callback, yesLabel = ''): AlertContext {
    const context = new AlertContext(text, yes, false, 'center');
    context.singleton = context.onlyShowYes = context.closeYes = true;
    context.closable = context.closeAnyWhere = false;
    context.yesLabel = yesLabel;
    return context;
  }
}

interface AlertEntries {
  /** Yes and cancel. */
  confirm(context: AlertContext): void;
  /** One button. */
  alert(context: AlertContext): void;
  alertAwardView(context: AlertContext): void;
  alertConfirmAwardView(context: AlertContext): void;
}

/** Questions and messages that wait for the player. */
export const AlertView = gateway<AlertEntries>('AlertView');
