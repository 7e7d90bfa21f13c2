import { colour } from './colours';
import type { Person } from './figure';

/** The people of all pictures: who appears twice looks the same twice. */
export const people = {
  /** The customer of most pictures, about thirty. */
  woman: {
    head: { skin: 'light', hair: 'long', hairColour: 'black' },
    clothes: { top: '#ffb35c', bottom: '#3f5fa8', collar: 'round', shoes: '#ef8a76' },
    build: { shoulders: 19, hips: 17 },
  },
  /** The other customer, about thirty-five. */
  man: {
    head: { skin: 'warm', hair: 'parted', hairColour: 'black' },
    clothes: { top: colour.blue, bottom: '#33416e', collar: 'round', shoes: '#7f97d2' },
    build: { shoulders: 23, hips: 16 },
  },
  /** The genetic adviser: white coat, glasses. */
  adviser: {
    head: { skin: 'light', hair: 'bob', hairColour: 'brown', glasses: true },
    clothes: { top: '#f1f6fe', under: '#9cc0ff', bottom: '#5670b4', collar: 'coat', shoes: '#3a4468' },
    build: { shoulders: 20, hips: 17 },
  },
  doctor: {
    head: { skin: 'warm', hair: 'short', hairColour: 'black' },
    clothes: { top: '#f1f6fe', under: '#7fd0b0', bottom: '#44558c', collar: 'coat', stethoscope: true },
    build: { shoulders: 23, hips: 17 },
  },
  grandmother: {
    head: { skin: 'light', hair: 'bun', hairColour: 'grey', wrinkles: true, glasses: true },
    clothes: { top: '#b68ae0', bottom: '#6c5a9c', collar: 'shirt', shoes: '#4c4470' },
    build: { size: 0.94, shoulders: 19, hips: 18 },
  },
  grandfather: {
    head: { skin: 'warm', hair: 'thin', hairColour: 'white', wrinkles: true },
    clothes: { top: '#5db7a0', bottom: '#586385', collar: 'shirt', shoes: '#4b3a37' },
    build: { size: 0.97, shoulders: 22, hips: 17 },
  },
  girl: {
    head: { skin: 'light', hair: 'pigtails', hairColour: 'black', child: true },
    clothes: { top: '#ff8fa8', bottom: '#ff8fa8', skirt: true, sleeves: 'short', collar: 'round', shoes: '#ffb35c' },
    build: { size: 0.62, shoulders: 18, hips: 17 },
  },
  boy: {
    head: { skin: 'warm', hair: 'fringe', hairColour: 'black', child: true },
    clothes: { top: colour.yellow, bottom: '#4d7fd6', sleeves: 'short', collar: 'round', shoes: '#6f86c4' },
    build: { size: 0.64, shoulders: 18, hips: 16 },
  },
  /** A young friend of the woman. */
  friend: {
    head: { skin: 'tan', hair: 'ponytail', hairColour: 'brown' },
    clothes: { top: '#4fc08d', bottom: '#6d83b8', collar: 'hood', shoes: '#fa9939' },
    build: { shoulders: 19, hips: 17 },
  },
  youngMan: {
    head: { skin: 'tan', hair: 'curly', hairColour: 'black' },
    clothes: { top: '#ff9d6b', bottom: '#44558c', sleeves: 'short', collar: 'round', shoes: '#7f97d2' },
    build: { shoulders: 22, hips: 16 },
  },
} as const satisfies Record<string, Person>;
