import { int, listOf } from '../../game/args';
import type { Player } from '../../game/Player';
import { remote, takes } from '../../game/remote';
import { rowsOf } from '../../sheets';

const FEATURE_ANNOUNCED = 1042;
const FORESHOW_RECEIVED = 24001;

/** More than any guide wants to be followed. */
const OFTEN = 9;

/** Guides by the first of their steps. */
const guides = [...new Set(rowsOf('guide').map(({ id = 0 }) => id - (id % 100) + 1))];

export const guidesDone = () => Object.fromEntries(guides.map((id) => [id, OFTEN]));

const skipGuide =
  (id: number) =>
  ({ practised, profile: { simpleData } }: Player) => {
    if (practised) simpleData.guide = { ...simpleData.guide, [id]: OFTEN };
  };

const skipNews =
  (id: number) =>
  ({ practised, profile: { commonData } }: Player) => {
    if (practised) commonData.ejectedFeatureList = [...new Set([...(commonData.ejectedFeatureList ?? []), id])];
  };

/** What tells a player of the game's features: guides, foreshows, and the news that one is open. */
export default remote({
  today: [['receiveFeatureForeshowAward']],

  methods: {
    finishGuide: takes([int], ({ profile }, group) => {
      const guide = (profile.simpleData.guide ??= {});
      guide[group] = (guide[group] ?? 0) + 1;
    }),

    /** Guides' dialogues are shown once. */
    finishGuideDialogue: takes([listOf(int)], ({ profile }, ids) => {
      const { simpleData } = profile;
      simpleData.guideDialogues = [...new Set([...(simpleData.guideDialogues ?? []), ...ids])];
    }),

    /** For looking ahead: once for each foreshow, whether or not its feature is open already. */
    receiveFeatureForeshowAward(player) {
      const { simpleData } = player.profile;
      const received: number[] = simpleData.featureForeshowList ?? [];
      const next = rowsOf('featureForeshow').find(
        ({ id, featureId }) => !received.includes(id!) || !player.hasFeature(featureId!),
      );
      if (!next || received.includes(next.id!)) player.refuse('獎勵已領取');
      simpleData.featureForeshowList = [...received, next!.id];
      player.bag.give(next!.awardList!);
      player.push(FORESHOW_RECEIVED, next!.id);
    },

    /** The player has seen that a feature is open now. */
    ejectFeature: takes([int], (player, id) => {
      const { commonData } = player.profile;
      if (!player.hasFeature(id)) player.refuse('功能尚未開放');
      commonData.ejectedFeatureList = [...new Set([...(commonData.ejectedFeatureList ?? []), id])];
      player.push(FEATURE_ANNOUNCED, id);
    }),
  },

  /** Who has played for long needs no guide and has heard of everything. */
  once: Object.fromEntries([
    ...guides.map((id) => [`guide ${id}`, skipGuide(id)]),
    ...rowsOf('featurePreview').map(({ featureId = 0 }) => [`news ${featureId}`, skipNews(featureId)]),
  ]),
});
