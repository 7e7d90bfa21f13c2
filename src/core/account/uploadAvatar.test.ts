import { startClient } from '../../../testing/startClient';
import { uploadAvatar } from './uploadAvatar';

const picture = (type = 'image/png') => new File(['a picture'], 'avatar.png', { type });

it('sends the picture with the access token, and with no headers of other requests', async () => {
  const client = await startClient();
  const { profile } = client.signIn('plain');
  const reply = await uploadAvatar(profile.id, picture());
  expect(reply?.data[0]?.thumbnail).toMatch(/avatar-\d+$/);
  const { headers = {}, body } = client.lastRequest() ?? {};
  expect(headers).toEqual({
    authorization: `Token ${client.store.getState().auth.login.access_token}`,
    'accept-language': client.store.getState().app.language,
    'content-type': expect.stringMatching(/^multipart\/form-data; boundary=/),
  });
  expect(body).toEqual({ origin: expect.objectContaining({ name: 'avatar.png', size: 9 }) });
});

it('rejects with what the service says of it', async () => {
  const client = await startClient();
  const { profile } = client.signIn('plain');
  await expect(uploadAvatar(profile.id, picture('text/plain'))).rejects.toMatchObject({
    statusCode: 400,
    message: 'This is no picture.',
  });
  expect(profile.avatar).toBeNull();
});
