import { page, popup, registerScreens } from '@/view';
import { InnGuestDetailCmd, InnRecipeEnterCmd, InnRecipeUpgradeCmd } from '../../commands';
import { InnInfoGuestDetailView } from './InnInfoGuestDetailView';
import { InnInfoGuestView } from './InnInfoGuestView';
import { InnRecipeEnterView } from './InnRecipeEnterView';
import { InnInfoGuestDetailViewMediator, InnInfoGuestViewMediator, InnRecipeEnterViewMediator } from './mediators';
import { RecipeUpgradeView } from './RecipeUpgradeView';
import { RecipeUpgradeViewMediator } from './RecipeUpgradeViewMediator';
import { RecipeView } from './RecipeView';
import { RecipeViewMediator } from './RecipeViewMediator';

registerScreens([
  popup(InnRecipeEnterCmd, InnRecipeEnterViewMediator, (feature) => new InnRecipeEnterView(feature)),
  page(10021001, () => new InnInfoGuestViewMediator(new InnInfoGuestView())),
  page(10021002, () => new RecipeViewMediator(new RecipeView())),
  popup(InnGuestDetailCmd, InnInfoGuestDetailViewMediator, (guest) => new InnInfoGuestDetailView(guest)),
  popup(InnRecipeUpgradeCmd, RecipeUpgradeViewMediator, (recipe) => new RecipeUpgradeView(recipe)),
]);
