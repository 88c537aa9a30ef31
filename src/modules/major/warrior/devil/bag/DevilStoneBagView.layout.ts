import { bagPage } from '../../bagLayouts';

export default bagPage('devil_bag_bg');
