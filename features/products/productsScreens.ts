import { leadGroup } from './leads/LeadGroup';
import { premiumRateGroup } from './limits/PremiumRateGroup';
import { productsGroup } from './ProductsGroup';
import { tariffPlanGroup } from './tariffs/TariffPlanGroup';

/** All signed-in screens of products and tariffs. */
export const productsScreens = [...productsGroup, ...premiumRateGroup, ...tariffPlanGroup, ...leadGroup];
