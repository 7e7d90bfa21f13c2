import { pastSessions, upcomingSessions } from './sessionLists';

it('begins with the session that comes next, and with the one that has just been', () => {
  const sessions = ['2026-12-23T09:00:00Z', '2026-12-23T11:00:00+07:00', '2026-12-24T08:00:00Z'].map(
    (scheduled_at, id) => ({ id, scheduled_at }),
  );
  expect(upcomingSessions({ incoming: sessions }).map(({ id }) => id)).toEqual([1, 0, 2]);
  expect(pastSessions({ done: sessions }).map(({ id }) => id)).toEqual([2, 0, 1]);
});
