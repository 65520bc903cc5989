/*
 * Checks the patterns for loss on two kinds of text. Short titles go through `occurrenceMessage`,
 * which must then write nothing, and free notes go through `notesOfDeath` and `notesOfSeparation`,
 * which search for fewer words. The titles are one text that is split at commas and line breaks,
 * so a title can't contain a comma, and the blank lines between the groups leave no empty title
 * behind.
 */
import { expect, test } from 'vitest';
import { notesOfDeath, notesOfSeparation } from './lossWords.ts';
import { occurrenceMessage } from './messages/readyMessage.ts';

/** A title for each word of loss or harm. */
const titles = `
Wake for Tom, Shiva at Ruth's, Tom's wake, Dads wake, Tom's funeral, Burial, Cremation, Tom's memorial
Celebration of life, Sitting shiva, Beerdigung Opa, Trauerfeier, Entierro, Enterrement, Obsèques
Funerale, Enterro

My late wife, My late friend Tom, Aunt Sue's late sister, Dad died, Dead at 90, Grandpa (deceased), Tom passed, Dad rip, Rest easy Tom
Dad in heaven, In memory of Tom, Loving memories, Oma gestorben, Verstorbener Opa, Abuelo murió
Fallecimiento, Abuelo QEPD, Luke forever 17, The day mom left us, Décédé, Décédée, Morte, Nonno (morto), Nonna morta, Faleceu
Abuelo q.e.p.d., Mi difunto esposo, Difuntas, Avós falecidos, Falecimento do pai, Pai morreu, Avós morreram, No longer with us
Defunto pai, Défunte mamie, Nonna deceduta

Joan d 2021, Joan (1940-2021), Rip mom, Missing dad, Since mom, Miss you, Miss u mom, Memorial Day with Tom
Tom's death, Dads deathday, Passing of Tom, Rex put down, A year gone, Suicide, Overdose, Killed in action
Mom would be 80, Mom'd be 80, A year without Tom, Laid to rest, Remembering Tom, Grave visit, Ashes
Cemetery, Yahrzeit, Kaddish, Rex euthanized, Put Rex to sleep, Goodbye Rex
Heavenly birthday, Angelversary, Angel baby, Noah's angel day, Rainbow bridge
Miscarriage, Miscarried, Fehlgeburt, Sternenkinder, Fausse couche, Aborto, Homegoing, Home-going for Tom
Totgeburt, Stille Geburt, Bébé mort-né, Tod von Opa, Sterbetag, Abuelo muerto
Abortion, Stillbirth, Still birth, Born sleeping, Loss of Tom, Lost Tom, Losing Tom
Papas Tod, Todestag, Muerte, Luctuoso, Mort de Paul, Décès, Yom HaShoah, Tisha B'Av, All Souls' Day

Chemotherapy, Radiation, Dialysis, Biopsy, MRI, Scan, Surgery, Operation, Knee op, Transplant
Stroke, Heart attack, Accident, Crash, Custody, Due date
Divorce, Divorced, Separated, Separation, Split up, Broke up
Cancer-free, Dementia, Diagnosis, Hospital, Hospice, Widowed, My ex, The split, Sober, Sobriety, Rehab

Dad †, Late Ramesh Gupta, The late Joan Miller, the late joan miller, Birthday of the late Joan Miller, late Sarah's birthday
`
  .split(/[,\n]+/)
  .map((title) => title.trim())
  .filter(Boolean);

// The title is the date's only name, with no contact and no tag, so its own words must be enough
// to take the message away.
test.each(titles)('nothing cheerful is written for "%s"', (name) => {
  // A birthday is the hard case: an ordinary title with this occasion gets "Happy birthday!", so
  // an empty text can only come from the words of the title.
  expect(occurrenceMessage({ name, eventType: 'Birthday' }).ready.text).toBe('');
});

// Notes are long and speak of many things, so words that count in a title don't count here by
// themselves. The last row holds four of them, "passed", "hospital", "rip" and "split", and must
// give false twice: "passed" needs a word such as "away" or "on" after it, and "split" needs "up".
// In the row with the tea, 1100 characters stand before "Died", so notes have to be searched to
// their end.
test.each([
  ['Dad died in January', true, false],
  ['She passed away in 2021', true, false],
  ['Deceased', true, false],
  ['He passed on Sunday', true, false],
  ['Funeral: May 22, 11 am', true, false],
  ['R.I.P.', true, false],
  ['† 2021', true, false],
  ['No longer with us', true, false],
  ['Viuda del difunto Juan', true, false],
  ['Stillborn on May 3', true, false],
  ['Verstorben im Mai', true, false],
  ['May she rest in peace', true, false],
  [`${'Likes tea. '.repeat(100)}Died on March 3`, true, false],
  ['They split up in May', false, true],
  ['Passed an exam. Works at the hospital. Gift: rip-stop jacket, split it with Bob', false, false],
])('the note "%s" tells of a death: %s, of a separation: %s', (notes, death, separation) => {
  // Both answers are compared as a pair, so each row also shows that a death isn't taken for a
  // separation, nor a separation for a death.
  expect([notesOfDeath(notes), notesOfSeparation(notes)]).toEqual([death, separation]);
});
