import { setStartAnswers, type StartAnswers } from '@/store/slices/setting';
import type { AppDispatch, RootState } from '@/store/types';

export const takeFromStart =
  <Name extends keyof StartAnswers>(name: Name) =>
  (dispatch: AppDispatch, getState: () => RootState): StartAnswers[Name] => {
    const answer = getState().setting.startAnswers[name];
    if (answer) dispatch(setStartAnswers({ [name]: undefined }));
    return answer;
  };
