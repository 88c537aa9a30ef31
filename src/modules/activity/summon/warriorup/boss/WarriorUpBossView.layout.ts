import { bossPage, iconButton, roundButton } from '@/component/layout';

export default bossPage(
  { title: '限時首領', mark: '戰' },
  [],
  [
    iconButton('rule', { var: 'ruleBtn', right: 20, top: 12 }),
    roundButton({ var: 'awardBtn', skin: 'ui/trial/round_box.png', label: '獎勵', right: 14, top: 98 }),
  ],
);
