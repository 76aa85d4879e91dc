/** A phone's covered page keeps its place by itself. */
export const ignoreHiddenScrolls = () => {};
