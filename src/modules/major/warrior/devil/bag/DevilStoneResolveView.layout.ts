import { resolvePage } from '@/component/resolve/layouts';

export default resolvePage('devil_bag_bg');
