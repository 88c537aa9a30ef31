import { GameConfig } from '@/conf/GameConfig';
import { Point, pointer } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { GuContext } from '@/model/meta/gu/GuContext';
import { ChatCmd } from '@/modules/common/commands';
import {
  GuActivateCmd,
  GuCmd,
  GuMuBornAwardPreCmd,
  GuMuMoodCmd,
  GuMuRenameCmd,
  GuMuSoulLevelUpCmd,
  GuMutateCmd,
  GuPreviewCmd,
  GuRumorAlertCmd,
  GuStarUpgradeCmd,
  GuTalentCmd,
} from '@/modules/major/commands';
import type { Game } from '../../../../test/play';
import type { Sample, Samples, Step } from '../../../../test/sample';
import { CANDLE, CENTIPEDE, COIN, DREAMER, GILDED, MOTH } from '../../../../world/features/gu/kinds';
import { freeCards, GuMergeView } from './merge/GuMergeView';
import { GuMuSoulView } from './soul/GuMuSoulView';

const gu = (id: number) => GameData.guData.guMap[id];
const hold =
  (name: string): Step =>
  (game) => {
    const { x, y } = game.find(name).localToGlobal(new Point(10, 10));
    pointer.down(x, y);
  };

const tapFirstCard: Step = (game) => {
  const { x, y } = game.find('gridBox').localToGlobal(new Point(68, 60));
  return game.tapAt(x, y);
};

/** Lets cards fly into the furnace again and again. */
const melt = (game: Game) => {
  const [view] = game.all(GuMergeView);
  if (!view || view.isPlaying) return;
  view.fastSelect(freeCards());
  view.showFlyEffect([], () => {});
};
const orange: Sample = { open: GuCmd, switches: ['下次洗髓全橙'] };

const tab = (featureId: number): Sample => ({ open: () => GuCmd.start(new GuContext(featureId)) });

const mother = tab(10021702);
/** She tells her mood first. */
const GREETED = 'okBtn';
const soul = tab(10021705);

export default {
  list: { open: GuCmd, heavy: true },
  beginner: { account: 'new', switches: [['主角升級', '40']], open: GuCmd },
  emptyBag: { account: 'new', switches: [['主角升級', '40']], open: () => GuCmd.start(new GuContext(10021704)) },
  totalBonus: { open: GuCmd, taps: [hold('tipBtn'), 500] },
  preview: { open: () => GuPreviewCmd.start(gu(CANDLE)) },
  attributes: { open: GuCmd, taps: [`gu${MOTH}`] },
  talentBonus: { open: GuCmd, taps: [`gu${GILDED}`, hold('talentBtn'), 500] },
  starPage: { open: GuCmd, taps: [`gu${CENTIPEDE}`, '升星'] },
  lastStar: { open: GuCmd, taps: [`gu${GILDED}`, '升星'] },
  washPage: { open: GuCmd, taps: [`gu${MOTH}`, '洗髓'] },
  washed: { ...orange, taps: [`gu${DREAMER}`, '洗髓', 'lock1', 'washBtn'] },
  original: { open: GuCmd, taps: [`gu${MOTH}`, '洗髓', 'lock1', 'lock2', 'washBtn', 'switchBtn'] },
  allOrange: { ...orange, taps: [`gu${DREAMER}`, '洗髓', 'washBtn', 'saveBtn', 300] },
  talentReady: { ...orange, taps: [`gu${DREAMER}`, '洗髓', 'washBtn', 'saveBtn', 1500] },
  talentBadge: { open: GuCmd, taps: [`gu${GILDED}`, '洗髓', hold('talentLevelBg'), 500] },
  filled: { ...tab(10021703), taps: ['fastAddBtn'] },
  flying: { ...tab(10021703), taps: ['fastAddBtn', 'startBtn', '確定', 450], heavy: melt },
  melted: { ...tab(10021703), switches: ['下次融煉出橙'], taps: ['fastAddBtn', 'startBtn', '確定', 3000] },
  choose: { ...tab(10021703), taps: ['first'] },
  chooseAll: { ...tab(10021703), taps: ['mergeAllBtn', 'color3', 'color4'] },
  allMelted: { ...tab(10021703), taps: ['mergeAllBtn', 'color3', 'color4', 'mergeBtn', 1500] },
  bag: { ...tab(10021704) },
  card: { ...tab(10021704), taps: [tapFirstCard] },
  mother: { ...mother, taps: [GREETED] },
  greeting: { ...mother, taps: [500] },
  mood: { open: () => GuMuMoodCmd.start(4) },
  moodTip: { ...mother, taps: [GREETED, hold('moodTipBtn'), 500] },
  motherName: { open: () => GuMuRenameCmd.start() },
  motherLevels: { ...mother, taps: [GREETED, 'levelBtn'] },
  partners: { ...mother, taps: [GREETED, 'bornBtn'] },
  accept: { ...mother, taps: [GREETED, 'bornBtn', '培育'] },
  publish: { ...mother, taps: [GREETED, 'bornBtn', 'sendBtn'] },
  friends: { ...mother, taps: [GREETED, 'bornBtn', 'inviteBtn'] },
  invited: { ...mother, taps: [GREETED, 'inviteBtn'] },
  breeding: { ...mother, taps: [GREETED, 'inviteBtn', '同意', 'closeBtn', 3000], heavy: true },
  bred: { ...mother, taps: [GREETED, 'inviteBtn', '同意', 'closeBtn', 'fastBtn', 500] },
  born: {
    ...mother,
    switches: ['下次培育幸運'],
    taps: [GREETED, 'inviteBtn', '同意', 'closeBtn', 'fastBtn', 'receiveBtn', 2500],
  },
  breedingAwards: { open: () => GuMuBornAwardPreCmd.start(8) },
  rumors: { ...mother, taps: [GREETED, 'rumorBtn'] },
  rumorShare: { ...mother, taps: [GREETED, 'rumorBtn', 'shareBtn'] },
  rumorChat: {
    open: () => ChatCmd.start(),
    switches: ['鄰居求助隱藏傳聞', '找到隱藏傳聞', '鄰居求助隱藏傳聞'],
    taps: [500],
  },
  rumorMet: {
    open: () => GuRumorAlertCmd.start(GameData.guData.getGuRumorShowList()[0]),
    allow: { midnight: 'the next day has other rumours' },
  },
  soul: { ...soul },
  soulBonus: { ...soul, taps: [hold('propBtn'), 500] },
  soulTrained: {
    ...soul,
    taps: ['trainBtn', 'trainBtn', 1600],
    heavy: (game) => game.all(GuMuSoulView)[0]?.showTrainSucc(),
  },
  soulNeed: { ...soul, taps: [(game) => game.press('蠱母需要照料'), 500] },
  soulCare: { ...soul, switches: ['蠱母需要照料'], taps: ['eatBtn', 500] },
  soulFull: { ...soul, switches: ['填滿蠱母化靈'] },
  soulPreview: { ...soul, taps: ['previewBtn', 'rightBtn', 600] },
  soulLevel: {
    open: () =>
      GuMuSoulLevelUpCmd.start({
        oldTem: GameConfig.getGuMuSoulStageTemplate(0, 1)!,
        newTem: GameConfig.getGuMuSoulStageTemplate(0, 2)!,
      }),
    taps: [1500],
  },
  soulStage: { ...soul, switches: ['填滿蠱母化靈'], taps: ['upgradeBtn', 4000] },
  activated: { open: () => GuActivateCmd.start(COIN, null, false), taps: [2000] },
  star: { open: () => GuStarUpgradeCmd.start({ gu: gu(CENTIPEDE), oldStar: 2, newStar: 3 }), taps: [2500] },
  mutated: { open: () => GuMutateCmd.start(gu(MOTH)), taps: [2000] },
  talent: {
    open: () => GuTalentCmd.start(Object.assign(gu(DREAMER), { talentLevel: 2 })),
    taps: [2000],
  },
} satisfies Samples;
