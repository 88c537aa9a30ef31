import { Command, type Ctor, Facade, type Mediator } from '@/core/mvc';
import { discard } from '@/core/mvc/discard';
import { scriptOf } from '@/core/mvc/scripts';
import { loader, reportFault, type Sprite } from '@/engine';
import type { Feature } from '@/model/meta/feature/Feature';
import { AbstractPopup } from './AbstractPopup';
import { makeAhead, takeMade } from './ahead';
import { FirstLook } from './FirstLook';
import { GameApp } from './GameApp';

/** What a command opens. */
export interface Screen<K extends Command = Command> {
  command: abstract new () => K;
  /** None where the command is run by hand. */
  mediator?: Ctor<Mediator>;
  run(command: K): void;
  /** As in `Command.previews`. */
  preview?(command: K): () => boolean;
}

/** What shows under the tabs of these features. */
export interface Page {
  featureIds: readonly number[];
  create(context: unknown, feature: Feature): Mediator;
}

/** All screens and pages whose scripts have run. */
export const screenTable = {
  screens: [] as Screen[],
  pages: new Map<number, Page['create']>(),

  /** Whether any feature has a page for the tab, loaded or not. */
  hasPage: (featureId: number): boolean => screenTable.pages.has(featureId) || featureId in scriptOf,

  /** Tells whether the script of the page has come: at once when none is needed. */
  loadPage(featureId: number, done?: (ready: boolean) => void): void {
    const script = scriptOf[featureId];
    if (script && !screenTable.pages.has(featureId)) loader.loadScript(script, done);
    else done?.(true);
  },
};

/**
 * A feature's table, in the `screens.ts` of its folder. The build reads there which commands and tabs need its script.
 *
 *     registerScreens([
 *       popup(MailCmd, MailViewMediator, () => new MailView(true)),
 *       page(10040102, ({ warrior }: WarriorInfoContext) => new TalentViewMediator(new TalentView(warrior))),
 *     ]);
 */
export function registerScreens(entries: readonly (Screen | Page)[]): void {
  for (const entry of entries) {
    if ('featureIds' in entry) for (const id of entry.featureIds) screenTable.pages.set(id, entry.create);
    else {
      screenTable.screens.push(entry);
      Command.runs.set(entry.command, entry.run);
      if (entry.preview) Command.previews.set(entry.command, entry.preview);
    }
  }
}

/** Makes the lines of a table for screens that `show` puts in their place. Commands may share a mediator: each opens its own. */
export const inLayer =
  (show: (app: GameApp, view: Sprite) => void) =>
  <K extends Command, V extends Sprite>(
    command: abstract new () => K,
    mediator: new (view: V, command: NoInfer<K>) => Mediator,
    createView: (context: K['context']) => V,
  ): Screen<K> => ({
    command,
    mediator,
    preview: (offered) => makeAhead(offered, () => createView(offered.context)),
    run(started) {
      let view = takeMade<V>(started);
      try {
        const open = Facade.getMediators().find(
          (one) => one.constructor === mediator && one.command instanceof command,
        );
        if (open) {
          if (view) discard(view);
          if (!started.isOffered) open.comeBack(started.context);
          open.onStartAgain(started.context);
          if (started.isOffered) FirstLook.at(open.viewComponent);
          return;
        }
        view ??= createView(started.context);
        if (view instanceof AbstractPopup) view.isOffered = started.isOffered;
        show(GameApp.getInstance(), view);
        const screen = new mediator(view, started);
        Facade.registerMediator(screen);
        for (const tell of started.missed) if (!screen.removed) tell(screen);
        if (started.isOffered && !screen.removed) FirstLook.at(view);
      } catch (fault) {
        reportFault(fault, command.name);
        if (view) discard(view);
        started.notOpened();
      }
    },
  });

/** Popups and screens that cover the whole stage. */
export const popup = inLayer((app, view) => app.popupLayer.addChild(view));
/** Below the popups that are open already: they can still be answered. */
export const lowPopup = inLayer((app, view) => app.popupLayer.addChildAt(view, 0));
/** Above all popups. */
export const top = inLayer((app, view) => app.topLayer.addChild(view));
/** Above everything but short messages. */
export const tip = inLayer((app, view) => app.tipLayer.addChild(view));
/** In place of the scene. */
export const scene = inLayer((app, view) => app.addChildAt(view, app.sceneCount));
/** Covers the scene, while all that floats over the scenes stays above it. */
export const ground = inLayer((app, view) => app.surfaceLayer.addChildAt(view, 0));
/** Floats over the scenes, below all popups. */
export const surface = inLayer((app, view) => app.surfaceLayer.addChild(view));

/** The page of one tab, or of several, in whichever container shows it. `context` is the container's `pageContext`. */
export const page = <C>(
  featureIds: number | readonly number[],
  create: (context: C, feature: Feature) => Mediator,
): Page => ({
  featureIds: [featureIds].flat(),
  create,
});

/** A screen that opens only when `guard` calls `open`: now, later or never. */
export const guarded = <K extends Command>(
  guard: (command: K, open: () => void) => void,
  screen: Screen<K>,
): Screen<K> => ({
  ...screen,
  run(command) {
    let isOpen = false;
    guard(command, () => {
      isOpen = true;
      screen.run(command);
    });
    const refused = isOpen ? null : takeMade(command);
    if (refused) discard(refused);
  },
});

/** A command that chooses among screens, or opens something else. */
export const byHand = <K extends Command>(command: abstract new () => K, run: (command: K) => void): Screen<K> => ({
  command,
  run,
});
