/** The view index promises this name; no page opens it. */
export const ModalRatingService = () => null;
