import { createSlice } from '../createSlice';

const initial = {
  myplan: false,
  dashboard: false,
  dashbordButton: false,
  historyTransaction: false,
  lastThreeTransaction: false,
};

const slice = createSlice(initial, { onLogout: 'reset' });
export default slice;

export const setSkeletonMyPlan = slice.set('SET_SKELETON_MYPLAN', 'myplan');
export const setSkeletonDashboard = slice.set('SET_SKELETON_DASHBOARD', 'dashboard');
export const setSkeletonDashboardButton = slice.set('SET_SKELETON_DASHBOARD_BUTTON', 'dashbordButton');
export const setSkeletonHistoryTransaction = slice.set('SET_SKELETON_HISTORY_TRANSACTION', 'historyTransaction');
export const setSkeletonLastThreeTransaction = slice.set('SET_SKELETON_LAST_THREE_TRANSACTION', 'lastThreeTransaction');
