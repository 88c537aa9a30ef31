/*
 * Goes through its talks once, on the first frame. A talk with dialogue ids marks the record as
 * talking and opens the dialogue, whose end is reported to the view. Any other finds its speakers
 * on the field and gives each a bubble, except in quick mode.
 */
import { FightBubbleView } from '@/component/fight/FightBubbleView';
import type { FightWarriorView } from '@/component/fight/FightWarriorView';
import type { FightTalk } from '@/model/meta/fight/FightAction';
import { DialogueContext } from '@/model/meta/pve/DialogueContext';
import { DialogueCmd } from '@/modules/common/commands';
import type { FightView } from '../FightView';
import { AbstractCmd } from './AbstractCmd';

/** Above the bars. */
const BUBBLE_Y = -36;

/** Fighters speak: in bubbles, or in a dialogue for which the fight stands still. */
export class TalkCmd extends AbstractCmd {
  talkList: FightTalk[] = [];

  override run(currentTime: number): void {
    if (currentTime !== this.regTime) return;
    const { view } = this;
    for (const talk of this.talkList) {
      if (talk.dialogue?.length) startDialogue(view, talk.dialogue);
      else if (!view.record.quickEndMode)
        for (const fighter of speakers(view, talk)) speak(view, fighter, talk.talk ?? '');
    }
  }

  override recover(): void {
    super.recover();
    this.talkList = [];
  }
}

/** One that closes, or has given way to another fight, begins no dialogue any more. */
function startDialogue(view: FightView, ids: number[]) {
  if (!view.isOpen()) return;
  view.record.talking = true;
  // The callback keeps the view itself, because the command has let go of its own by the time the
  // player is done.
  DialogueCmd.start(DialogueContext.create(ids, () => view.finishTalking(), { showSkip: true }));
}

/**
 * A targetId names one fighter and goes first; if he is off the field, nobody speaks. A target is
 * a template id and may fit several fighters. With neither, the major warriors speak.
 */
function speakers({ warriorMap }: FightView, { targetId = 0, target = 0 }: FightTalk): FightWarriorView[] {
  if (targetId) return warriorMap[targetId] ? [warriorMap[targetId]] : [];
  return Object.values(warriorMap).filter(({ warrior }) =>
    target ? warrior?.templateId === target : warrior?.isMajor(),
  );
}

function speak(view: FightView, fighter: FightWarriorView, text: string) {
  // A fighter keeps one bubble, so the old one must go before its reference is overwritten.
  fighter.hideBubble();
  const bubble = new FightBubbleView(text, fighter, 0, BUBBLE_Y);
  fighter.fightBubble = bubble;
  bubble.liftTo(view.textLayer);
  bubble.show();
}
