/*
 * Applies the change to a small main activity and checks the order of the inserted statements.
 */
import { takeNewLinks } from './launchLink';

const activity = `class MainActivity : ReactActivity() {
  override fun onCreate(savedInstanceState: Bundle?) {
    super.onCreate(null)
  }
}
`;

test('a new link is kept before it is handed on, and an old one goes before the app starts, however often the source is changed', () => {
  const changed = takeNewLinks(activity);
  expect(changed).toMatch(/setIntent\(intent\)\s+super\.onNewIntent\(intent\)/);
  expect(changed).toMatch(/intent\.data = null\s+super\.onCreate\(null\)/);
  expect(takeNewLinks(changed)).toBe(changed);
  // Renaming the parameter keeps the pattern from matching, which must raise an error and not
  // leave the source silently unchanged.
  expect(() => takeNewLinks(activity.replace('savedInstanceState', 'state'))).toThrow();
});
