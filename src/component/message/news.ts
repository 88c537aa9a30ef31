import { FeatureId } from '@/conf/feature/FeatureId';
import { Facade } from '@/core/mvc';
import { TextUtil } from '@/media/TextUtil';
import { Achieve } from '@/model/meta/achieve/Achieve';
import { GameData } from '@/model/meta/GameData';
import { Quests } from '@/model/meta/quests/Quests';
import { UIStatus } from '@/model/meta/UIStatus';
import { GameResource } from '@/utils/GameResource';
import { inMessages } from './inMessages';
import { Notices } from './Notices';
import { LOOK_MS, wantsQuiet } from './quiet';

const say = (mark: string, title: string, text: string, open?: () => void) =>
  inMessages(Notices).add({ mark, title, text, open });

/** What has happened to a line of quests, by the kind of its banner. */
const QUESTS: Record<number, string> = { 1: '支線開啟', 2: '任務更新', 3: '任務完成', 4: '夢境重啟' };

/** Quests, dreams, treasures and goals of a maze each know their name in their own way. */
interface Named {
  getQuestsName?(): string;
  getTemplate?(): { name?: string } | null;
  name?: string;
}

function nameOf(thing: unknown): string {
  const subject: Named | null = typeof thing === 'object' ? thing : null;
  return subject?.getQuestsName?.() ?? subject?.getTemplate?.()?.name ?? subject?.name ?? '';
}

/** In a maze the kind of goal stands before the goal itself. */
export function showQuestsUpdate(kind: number, quests: unknown, extra?: unknown): void {
  const name = nameOf(extra) || nameOf(quests);
  if (name) say('任', QUESTS[kind] ?? QUESTS[2]!, name);
}

export function showFavorNumAdd(name: string, text: string): void {
  say('情', '好感提升', `${TextUtil.escape(name)} <#g>${text}<#n>`);
}

/** Achievements that were reached while a screen didn't want to be disturbed. */
let waiting: unknown[] = [];
/** More of them than this are told of together. */
const SINGLE = 3;

const forget = () => {
  waiting = [];
};

/** What waits when the player logs out is no news for the next one. */
export function showAchieveTipView(achieve: unknown): void {
  waiting.push(achieve);
  Facade.addNotify('LOGOUT', forget, forget);
  tellReached();
}

function tellReached(): void {
  if (wantsQuiet()) {
    inMessages(Notices).timerOnce(LOOK_MS, null, tellReached);
    return;
  }
  const reached = waiting;
  waiting = [];
  if (reached.length > SINGLE)
    say('成', '成就達成', GameResource.fill('<#g>{0}<#n>項獎勵可以領取', reached.length), wayTo(null));
  else reached.forEach(sayReached);
}

/** Daily and weekly quests are told of in the same way, under their own name. */
function sayReached(goal: unknown): void {
  if (goal instanceof Quests) say('任', '任務達成', nameOf(goal), wayTo(goal));
  else say('成', '成就達成', nameOf(goal), isListed(goal) ? wayTo(goal) : undefined);
}

/** Those of a maze are seen in the maze. */
const isListed = (goal: unknown): goal is Achieve =>
  goal instanceof Achieve && goal.getTemplate().type !== Achieve.TYPE_MAZE;

/** Nothing leads away from a fight, a talk or a cut-scene, which may have begun while the news waited. */
function wayTo(goal: Achieve | Quests | null): (() => void) | undefined {
  const { featureData, uiStatus } = GameData;
  const isFree = () =>
    !uiStatus.hasPopupFlag(UIStatus.POPUP_FLAG_DIALOGUE) &&
    !wantsQuiet() &&
    !Facade.getMediators().some((screen) => screen.hides('changeSceneCount'));
  if (!featureData.isFeatureOpen(FeatureId.ACHIEVEMENTS) || !isFree()) return undefined;
  return () => isFree() && Facade.notify('ACHIEVE_TIP_CLICK', goal);
}

export function showFollowAlert(text: string): void {
  say('隨', '同行', text);
}
