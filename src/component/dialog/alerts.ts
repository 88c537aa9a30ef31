import { Facade } from '@/core/mvc';
import { AlertContext, LoadingView } from '@/core/ui';
import { AlertView } from './AlertView';
import { AlertViewMediator } from './AlertViewMediator';
import { dialogLayer } from './dialogLayer';
import { runSafely } from './runSafely';
import { silenced, topicOf } from './silenced';

const isOpen = ({ content, title }: AlertContext): boolean =>
  Facade.getMediators()
    .filter((mediator) => mediator instanceof AlertViewMediator)
    .some(({ view: { context } }) => context.content === content && context.title === title);

function ask(context: AlertContext, hasCancel: boolean): void {
  // With `check` the asking screen remembers the answer itself.
  const topic = context.checkText && !context.check ? topicOf(context) : null;
  if (topic && silenced.has(topic)) {
    runSafely(context.yesHandler);
    return;
  }
  if (context.singleton && isOpen(context)) return;
  LoadingView.hide();
  const view = dialogLayer().addChild(new AlertView(context, hasCancel && !context.onlyShowYes));
  Facade.registerMediator(new AlertViewMediator(view, topic));
}

/** Questions and news that wait for the player. */
export const alerts = {
  confirm: (context: AlertContext) => ask(context, true),
  alert: (context: AlertContext) => ask(context, false),
  alertAwardView: (context: AlertContext) => ask(context, false),
  alertConfirmAwardView: (context: AlertContext) => ask(context, true),
};

/** What the limit of a purchase says, and below it what would raise it. */
export const privilegeAlerts = {
  alert(text: AlertContext, vipText?: AlertContext | null): void {
    const context = Object.assign(new AlertContext(text.content), text);
    context.bottomContent = vipText?.content ?? '';
    context.bottomContentFontSize = vipText?.contentFontSize ?? 0;
    alerts.alert(context);
  },
};
