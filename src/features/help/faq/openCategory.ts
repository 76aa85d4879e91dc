import { Analytic } from '@/analytics/Analytic';
import { AppRouteNavigate } from '@/navigation/reference';
import { changeSelectedCategory, type FaqCategory } from '@/store/slices/faq';
import type { Thunk } from '@/store/types';
import { isNetworkCheck } from './rules';

export const openCategory =
  (category: FaqCategory): Thunk =>
  async dispatch => {
    Analytic.onPressHelpMenu({ menu_name: category.category_title });
    dispatch(changeSelectedCategory(category));
    if (!isNetworkCheck(category)) return AppRouteNavigate('CATEGORYDETAIL');
    Analytic.onOpenCekJaringan();
    AppRouteNavigate('SPEEDTEST');
  };
