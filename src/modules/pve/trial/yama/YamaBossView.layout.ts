import { bossPage, node, roundButton } from '@/component/layout';

const button = { right: 14 };

export default bossPage(
  { title: '神樹', mark: '樹', picture: 'ui/bg/yama_den.jpg' },
  [
    node('Image', { var: 'mist1', skin: 'ui/bg/trial_cloud_1.png', x: -60, bottom: 462, alpha: 0.16 }),
    node('Image', { var: 'mist2', skin: 'ui/bg/trial_cloud_2.png', x: 380, bottom: 502, alpha: 0.16 }),
  ],
  [
    roundButton({ var: 'awardBtn', skin: 'ui/trial/round_box.png', label: '獎勵', ...button, top: 98 }),
    roundButton({ var: 'shopBtn', skin: 'ui/trial/round_stall.png', label: '商店', ...button, top: 198 }),
    roundButton({ var: 'forgeBtn', skin: 'ui/trial/round_hammer.png', label: '鍛造', ...button, top: 298 }),
  ],
);
