import { registerScreens } from '@/view';
import { DebugFloatCmd, DebugPayCmd, DebugShopCmd } from './commands';
import { DebugFloatView } from './DebugFloatView';
import { DebugFloatViewMediator } from './DebugFloatViewMediator';
import { DebugPayView } from './DebugPayView';
import { DebugPayViewMediator } from './DebugPayViewMediator';
import { developers } from './developers';
import { ToolShopView } from './ToolShopView';
import { ToolShopViewMediator } from './ToolShopViewMediator';

registerScreens([
  developers(DebugFloatCmd, DebugFloatViewMediator, () => new DebugFloatView()),
  developers(DebugPayCmd, DebugPayViewMediator, (payInfo) => new DebugPayView(payInfo)),
  developers(DebugShopCmd, ToolShopViewMediator, () => new ToolShopView()),
]);
