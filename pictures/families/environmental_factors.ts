/*
 * Pictures of risk factors, each a group of objects on the same pale disc. The helpers for food,
 * health and people supply markup, and `factor` puts the disc and an optional shadow beneath it.
 * The markup is built while the module loads; the drawing that comes back only joins the finished
 * strings. Coordinates belong to a disc with its middle on 80, 80 and a radius of 74, so it spans
 * 6 to 154.
 */
import { groundShadow } from '../parts/papers';
import { at, circle, type Drawing, type Family } from '../parts/svg';
import {
  bacon,
  board,
  burger,
  cabbage,
  chips,
  fryingPan,
  ham,
  maize,
  peanut,
  pickleJar,
  sausage,
  sweetDrink,
  wineBottle,
  wineGlass,
} from './environmental_factors/food';
import {
  cigarette,
  cycleCalendar,
  fattyLiver,
  germsInStomach,
  hormones,
  scarredLiver,
  sugarMeter,
  toxins,
} from './environmental_factors/health';
import { ages, family, heavyPerson } from './environmental_factors/people';

/** One object group on a pale disc; `ground` is the line on which it stands. */
const factor =
  (markup: string, shadow = 50, ground = 130): Drawing =>
  () =>
    circle(80, 80, 74, '#e9f1ff') + (shadow ? at(80, ground, groundShadow(shadow)) : '') + markup;

/**
 * One drawing serves the four age pictures, so a change here shows in each of them.
 */
const age = factor(ages(), 54, 130);

/**
 * A shadow of 0 leaves the shadow out, for things that float or lie flat. For standing things
 * `ground` should agree with the y at which they are placed: the drink and burger stand at 122 and
 * 132, with the shadow at 131.
 */
export const drawings: Family = {
  'THepa_Age.png': age,
  'TGyno_Age.png': age,
  'TGlando_Age.png': age,
  'TGastro_Age.png': age,
  'TGlando_Family.png': factor(family(), 0),
  'TGastro_Obesity.png': factor(heavyPerson(), 50, 148),

  'THepa_Alcohol.png': factor(at(62, 130, wineBottle(), { scale: 1.02 }) + at(104, 131, wineGlass()), 46),
  'THepa_Toxin.png': factor(
    at(84, 62, maize(), { turn: -24, scale: 1.1 }) +
      at(54, 104, peanut(true), { turn: 16, scale: 1.15 }) +
      at(104, 112, peanut(true), { turn: -28, scale: 1.05 }),
    0,
  ),
  'TGastro_UnhealthyDiet.png': factor(
    at(54, 120, chips(), { scale: 1.05 }) + at(118, 122, sweetDrink()) + at(84, 132, burger(), { scale: 1.02 }),
    58,
    131,
  ),
  'TGastro_ProcessedMeat.png': factor(
    at(80, 88, board(126, 84)) +
      at(58, 74, ham()) +
      at(106, 68, sausage(50), { turn: 62 }) +
      at(122, 84, sausage(46), { turn: 74 }) +
      at(76, 112, bacon(), { turn: -3, scale: 0.95 }),
    0,
  ),
  'TGastro_PickledVege.png': factor(
    at(66, 130, pickleJar(), { scale: 1.12 }) + at(117, 134, cabbage(), { scale: 0.92 }),
    62,
    131,
  ),
  'TGastro_FriedFood.png': factor(at(72, 88, fryingPan(), { scale: 0.98 }), 44),

  'THepa_Cirrhosis.png': factor(at(82, 82, scarredLiver(), { scale: 1.14 }), 0),
  'THepa_FattyLiver.png': factor(at(82, 82, fattyLiver(), { scale: 1.14 }), 0),
  'TGastro_HPylori.png': factor(germsInStomach(), 0),
  'THepa_Diabetes.png': factor(sugarMeter(), 0),
  'TGyno_Menstruation.png': factor(cycleCalendar(), 0),
  'TGyno_HormonReplacement.png': factor(hormones(), 0),
  'TGastro_Smoking.png': factor(cigarette(), 44, 130),
  'TGastro_Toxin.png': factor(toxins(), 56, 127),
};
