import { GameConfig } from '@/conf/GameConfig';
import type { DramaTemplate } from '@/conf/pve/DramaTemplate';
import { GameData } from '@/model/meta/GameData';
import { Quests } from '@/model/meta/quests/Quests';
import { Updater } from '@/model/meta/Updater';
import { DramaCmd } from '@/modules/pve/commands';
import type { DramaContext } from './DramaContext';

/** Until it has been played the player is led by hand: the quest tracker and the name of the scene wait for it. */
export const PROLOGUE = 10000030;

/** Scenes that play by themselves: the one that plays, and those that the player has seen. */
export class DramaData extends Updater {
  drama: DramaTemplate | null = null;
  finished: Record<number, boolean> = {};

  init(finishedIds: readonly number[] = []): void {
    this.finished = Object.fromEntries(finishedIds.map((id) => [id, true]));
  }

  /** The end of a line is the end of all its dramas. */
  finish(id: number): void {
    const { simpleData } = GameData.profile;
    if (!simpleData.finishDrama.includes(id)) simpleData.finishDrama = [...simpleData.finishDrama, id];
    this.finished[id] = true;
    this.drama = null;
    const [before] = GameConfig.getGroup('drama', 'nextDrama', id);
    if (before?.lineDrama && !simpleData.finishDrama.includes(before.id)) this.finish(before.id);
  }

  /** A drama has ended unreported. It can come again, and so can those before it in its line. */
  breakOff({ template, lastDramaList }: DramaContext): void {
    if (this.drama?.id === template?.id) this.drama = null;
    for (const id of lastDramaList) this.finished[id] = GameData.profile.simpleData.finishDrama.includes(id);
  }

  /** The dramas of a scene that can still come, or those that need no scene. */
  getDramaList(scene = 0): DramaTemplate[] {
    return GameConfig.getGroup('drama', 'scene', scene).filter(({ id, repeat }) => repeat || !this.finished[id]);
  }

  /** Starts the first of the dramas whose moment has come. One plays at a time, or goes over into the next of its line. */
  checkDramaList(list: readonly DramaTemplate[], context: DramaContext): boolean {
    if (this.drama && this.drama.id !== context.lastDramaId) return false;
    const due = list.filter((drama) => this.isDue(drama, context)).sort((a, b) => a.id - b.id);
    if (!due.length) return false;
    for (const id of context.lastDramaList) this.finished[id] = true;
    this.drama = context.template = due[0];
    DramaCmd.start(context);
    return true;
  }

  isDue(
    { id, repeat, pre, npc, quests, questsStatus }: DramaTemplate,
    { npcId, lastDramaList }: DramaContext,
  ): boolean {
    if (this.finished[id] && !repeat) return false;
    if (pre > 0 && !this.finished[pre] && !lastDramaList.includes(pre)) return false;
    if (npc > 0 && npc !== npcId) return false;
    if (quests <= 0) return true;
    const { finished, questsDic } = GameData.questsData;
    const status = finished[quests] ? Quests.STATUS_FINISHED : (questsDic?.[quests]?.status ?? 0);
    return status === questsStatus;
  }
}
