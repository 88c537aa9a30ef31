import { backButton, bottomBar, node, smallButton, type Tree, titleBar, veil } from '@/component/layout';

/** Before the login, out of the way of the player's thumb. */
export const skipButton = (place: { x?: number; right?: number } = { right: 20 }) =>
  smallButton({ var: 'skipBtn', label: '跳過', kind: 'secondary', top: 16, ...place });

/** A board of 648 with its rule above it, `height` with what stands below. */
export const preLoginPage = <const Children extends readonly Tree[]>(name: string, height: number, buttons: Children) =>
  node('View', { width: 720 }, [
    node('Image', { var: 'bg', skin: 'ui/bg/smallgame_lake.jpg', width: 720, height: 1580, bottom: 0 }),
    titleBar({ title: name }),
    skipButton(),
    node('Box', { centerX: 0, centerY: 0, width: 648, height }, [
      veil({ x: 0, y: 0, width: 648, height: 54 }),
      node('Box', { var: 'ruleBox', x: 20, y: 2, width: 608, height: 50 }),
      node('Sprite', { var: 'boardBox', x: 0, y: 64 }),
    ]),
    bottomBar([backButton({ var: 'closeBtn' }), ...buttons]),
  ]);
