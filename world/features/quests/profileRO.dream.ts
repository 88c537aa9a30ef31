import { int } from '../../game/args';
import { remote, takes } from '../../game/remote';
import { each } from '../../game/today';
import { row } from '../../sheets';

const DREAM_PREVIEW_RECEIVED = 29001;

export default remote({
  today: each('receiveDreamInfoPreviewAward', [1, 2]),

  methods: {
    receiveDreamInfoPreviewAward: takes([int], (player, id) => {
      const { simpleData } = player.profile;
      const preview = row('dreamInfoPreview', id) ?? player.refuse('獎勵不存在');
      const received: number[] = simpleData.dreamInfoPreviewReceiveds ?? [];
      if (received.includes(id)) player.refuse('獎勵已領取');
      simpleData.dreamInfoPreviewReceiveds = [...received, id];
      player.bag.give(preview.awards ?? [], true);
      player.push(DREAM_PREVIEW_RECEIVED, id);
    }),
  },
});
