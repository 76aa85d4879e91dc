/*
 * Keeps one modal slot that loading indicators, the PAYMENTOVO content and ordinary content share.
 * Requests pass through applyRequest, which lays them over the state and raises requestId;
 * changeLoading puts a guard before it, while changeModal applies whatever it gets. heldSteps is
 * counted apart from this, so each holdStep needs one releaseStep.
 */
import { RouteConstant } from '@/navigation/routes';
import { createSlice } from '../createSlice';

export type ModalRequest = { isShow?: boolean; content?: string };

type ModalState = Required<ModalRequest> & {
  /** Grows with each request, so that a timer can start anew even when the content is the same. */
  requestId: number;
  /** How many steps run that the user has to see to their end. */
  heldSteps: number;
};

const { LOADING, PAYMENTOVO, POPUP_MISSION } = RouteConstant;

const initial: ModalState = { isShow: false, content: '', requestId: 0, heldSteps: 0 };

const applyRequest = (state: ModalState, request: ModalRequest) => ({
  ...state,
  ...request,
  requestId: state.requestId + 1,
});

/**
 * LOADING and PAYMENTOVO do not count as the user's content, so a request to hide loading may
 * close them.
 */
const showsUserContent = ({ isShow, content }: ModalState) => isShow && content !== LOADING && content !== PAYMENTOVO;

const slice = createSlice(initial, {
  onLogout: 'keep',
  personal: state => (showsUserContent(state) ? applyRequest(state, { isShow: false, content: '' }) : state),
});
export default slice;

/**
 * While POPUP_MISSION shows, setLoading(false) returns the same state and requestId stays;
 * setLoading(true) still replaces the popup.
 */
const changeLoading = slice.on<Required<ModalRequest>>('SET_LOADING', (state, request) =>
  showsUserContent(state) && !request.isShow ? state : applyRequest(state, request),
);

export const holdStep = slice.onSignal('HOLD_STEP', state => ({ ...state, heldSteps: state.heldSteps + 1 }));
export const releaseStep = slice.onSignal('RELEASE_STEP', state => ({ ...state, heldSteps: state.heldSteps - 1 }));
export const changeModal = slice.on('SET_MODAL', applyRequest);
export const setLoading = (isShow: boolean) => changeLoading({ isShow, content: LOADING });
export const changeModalOVO = (isShow: boolean) => changeLoading({ isShow, content: PAYMENTOVO });
export const setModalMission = (isShow: boolean) => changeModal({ isShow, content: POPUP_MISSION });
