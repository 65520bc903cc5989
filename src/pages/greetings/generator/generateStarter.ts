import { fillName } from '#rules/textForms.ts';
import {
  GENERATOR_STARTERS,
  GENERATOR_TONES,
  type GeneratorOccasion,
} from '../../../content/tools/greetingStarters.ts';

/** The next starter: the tone sets where the list begins, and each one shown moves it on. */
export function generateStarter(
  name: string,
  occasion: GeneratorOccasion['id'],
  tone: string,
  shown: number,
): string {
  const starters = GENERATOR_STARTERS[occasion];
  const first = Math.max(
    0,
    GENERATOR_TONES.findIndex(({ id }) => id === tone),
  );
  return fillName(starters[(first + shown) % starters.length] ?? '', name);
}
