import { secureStorage, stored } from './index.node';
import { steady } from './steady';

beforeEach(() => {
  stored.clear();
  stored.set('root/auth', 'token');
});
afterEach(() => jest.useRealTimers());

it('what fails once is tried again, what goes on failing is told', async () => {
  const busy = new Error('busy');
  const write = jest.fn(secureStorage.write).mockRejectedValueOnce(busy);
  const clear = () => Promise.reject(new Error('broken'));
  const open = jest.fn(async () => ({ ...secureStorage, write, clear })).mockRejectedValueOnce(busy);
  const storage = steady(open);
  expect(await storage.readAll()).toEqual({ 'root/auth': 'token' });
  await storage.write({ 'root/app': 'vi' });
  expect(stored.get('root/app')).toBe('vi');
  await expect(storage.clear()).rejects.toThrow('broken');
  expect(open).toHaveBeenCalledTimes(2);
});

it('a storage that never opens is left as it is, and the client goes on in memory', async () => {
  jest.useFakeTimers();
  const storage = steady(() => new Promise(() => undefined));
  const read = storage.readAll();
  jest.advanceTimersByTime(5000);
  expect(await read).toEqual({});
  await storage.write({ 'root/auth': null });
  await storage.clear();
  expect(stored.get('root/auth')).toBe('token');
});
