/**
 * Renders nothing, since the component returns null.
 */
export function Debugger() {
  return null;
}
