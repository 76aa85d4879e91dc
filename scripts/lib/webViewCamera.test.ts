import { refusePages } from './webViewCamera';

const client = (answer: string) => `class Client {
    @Override
    public void onPermissionRequest(final PermissionRequest request) {
${answer}
    }

    void close() {
        hide();
    }
}
`;

const granting = client(`        if (mayFilm) {
            request.grant(request.getResources());
        }`);

test('a page that asks for the camera is refused, however often the source is changed', () => {
  const refusing = client('        request.deny();');
  expect(refusePages(granting)).toBe(refusing);
  expect(refusePages(refusing)).toBe(refusing);
  expect(() => refusePages(granting.replace('onPermissionRequest', 'onAsked'))).toThrow();
});
