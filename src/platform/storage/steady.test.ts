import { secureStorage, stored } from './index.node';
import { steady } from './steady';

beforeEach(() => {
  stored.clear();
  stored.set('root/auth', 'token');
});
afterEach(() => jest.useRealTimers());

const clear = async () => stored.clear();

it('what fails once is tried again with a storage opened anew, what goes on failing is told', async () => {
  const lost = new Error('closed behind our back');
  const write = jest.fn(secureStorage.write).mockRejectedValueOnce(lost);
  const open = jest.fn(async () => ({ ...secureStorage, write })).mockRejectedValueOnce(lost);
  const storage = steady(open, clear);
  expect(await storage.readAll()).toEqual({ 'root/auth': 'token' });
  expect(open).toHaveBeenCalledTimes(2);
  await storage.write({ 'root/app': 'vi' });
  expect(stored.get('root/app')).toBe('vi');
  expect(open).toHaveBeenCalledTimes(3);
  write.mockRejectedValue(new Error('full'));
  await expect(storage.write({ 'root/app': 'en' })).rejects.toThrow('full');
});

it('a storage that never opens is left as it is, and can still be removed', async () => {
  jest.useFakeTimers();
  const storage = steady(() => new Promise(() => undefined), clear);
  const read = expect(storage.readAll()).rejects.toThrow('too long');
  await jest.advanceTimersByTimeAsync(5000);
  await read;
  expect(stored.get('root/auth')).toBe('token');
  await storage.clear();
  expect(stored.size).toBe(0);
});
