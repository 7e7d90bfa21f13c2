import { existsSync, statSync } from 'node:fs';
import { densities, pathOf, pictures } from './catalogue';

const mostBytes = 12 * 1024 * 1024;

test('every key has its picture in all screen densities, and the whole stays light', () => {
  const files = pictures.flatMap(({ file }) => densities.map((density) => pathOf(file, density)));
  expect(files.filter((file) => !existsSync(file))).toEqual([]);
  expect(files.reduce((sum, file) => sum + statSync(file).size, 0)).toBeLessThan(mostBytes);
  expect(new Set(pictures.flatMap(({ keys }) => keys)).size).toBe(382);
});
