import { existsSync } from 'node:fs';
import { join } from 'node:path';
import { type Picture, pictures } from './catalogue';
import type { Drawing, Family, Motion } from './parts/svg';
import { standIn } from './standIn';

export type DrawnPicture = Picture & { readonly drawing: Drawing | Motion; readonly isStandIn: boolean };

async function drawingsOf(folder: string): Promise<Family> {
  const file = join(__dirname, 'families', `${folder}.ts`);
  if (!existsSync(file)) return {};
  const { drawings }: { drawings: Family } = await import(file);
  const listed = new Set(pictures.filter((picture) => picture.folder === folder).map(({ name }) => name));
  const unknown = Object.keys(drawings).filter((name) => !listed.has(name));
  if (unknown.length) throw new Error(`Not in the catalogue: ${unknown.map((name) => `${folder}/${name}`).join(', ')}`);
  return drawings;
}

/** The pictures whose path starts with one of the names, each with its drawing; no name means all. */
export async function drawnPictures(names: readonly string[] = []): Promise<DrawnPicture[]> {
  // A name is a plain prefix and need not end at a folder: 'book' selects all of 'booking/'.
  const wanted = pictures.filter(({ file }) => !names.length || names.some((name) => file.startsWith(name)));
  const folders = [...new Set(wanted.map(({ folder }) => folder))];
  const families = new Map<string, Family>();
  for (const folder of folders) families.set(folder, await drawingsOf(folder));
  return wanted.map((picture) => {
    const drawing = families.get(picture.folder)?.[picture.name];
    return { ...picture, drawing: drawing ?? standIn(picture), isStandIn: !drawing };
  });
}
