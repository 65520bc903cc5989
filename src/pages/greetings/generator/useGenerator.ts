import { useEffect, useRef, useState } from 'react';
import { useLocation } from 'react-router';
import { isDateId, reminderPath } from '#rules/messages/reminderPath.ts';
import { occasionId } from '#rules/occasionOptions.ts';
import {
  GENERATOR_OCCASIONS,
  type GeneratorOccasion,
} from '../../../content/tools/greetingStarters.ts';
import { generateStarter } from './generateStarter.ts';

/** Finds an occasion by the generator's own ID, or as the rest of the site calls it. */
const findOccasion = (text?: string | null): GeneratorOccasion =>
  GENERATOR_OCCASIONS.find(
    ({ id, label }) => id === text || occasionId(label) === occasionId(text),
  ) ?? GENERATOR_OCCASIONS[0];

export type Starter = {
  text: string;
  name: string;
  occasion: GeneratorOccasion;
  number: number;
};

/** The generator's inputs, which start from the URL's query, and its current starter. */
export function useGenerator() {
  const { search } = useLocation();
  const [query] = useState(() => new URLSearchParams(search));
  const [name, setName] = useState(query.get('name')?.slice(0, 60) ?? '');
  const [occasion, setOccasion] = useState(findOccasion(query.get('occasion')));
  const [tone, setTone] = useState('heartfelt');
  const [starter, setStarter] = useState<Starter>();
  const [isPreparing, setPreparing] = useState(false);
  const timer = useRef<number>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  function ask() {
    if (!name.trim() || isPreparing) return;
    const shown = starter?.number ?? 0;
    const text = generateStarter(name.trim(), occasion.id, tone, shown);
    const show = () => {
      setStarter({ text, name: name.trim(), occasion, number: shown + 1 });
      setPreparing(false);
    };
    setPreparing(true);
    timer.current = window.setTimeout(show, 800 + Math.random() * 600);
  }

  const dateId = query.get('for');
  return {
    name,
    setName,
    occasion,
    selectOccasion: (id?: string) => setOccasion(findOccasion(id)),
    tone,
    selectTone: (id = tone) => setTone(id),
    starter,
    isPreparing,
    ask,
    /** The page of the reminder that the starter is for, if any. */
    reminderPath: isDateId(dateId) ? reminderPath(dateId) : undefined,
  };
}

export type Generator = ReturnType<typeof useGenerator>;
