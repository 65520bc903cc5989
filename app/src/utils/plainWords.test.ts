/*
 * Guards the title and message code against long input: each text field in turn gets about 100 kB
 * of one repeated sign, and the CPU time is capped.
 */
import { expect, test } from 'vitest';
import { retitled } from './linkedRecords.ts';
import { occurrenceMessage } from './messages/readyMessage.ts';
import { inYearOf } from './messages/readyTitle.ts';
import { reminderTitle } from './reminderSubject.ts';

test.each(['(', '1', ' ', 'a', "' 1. ", '🎂'])(
  '100 kB of "%s" are read at once, and kept',
  (sign) => {
    // Dividing by the sign's length keeps the size equal: the five-character sign repeats 20,000
    // times, the cake, two UTF-16 units, 50,000 times.
    const text = `Ann's ${sign.repeat(100_000 / sign.length)} birthday`;
    const date = { name: text, contactName: 'Ann', eventType: 'Birthday', rawDate: '1990-05-12' };
    const start = process.threadCpuUsage(); // Other work on the machine doesn't count.
    for (const field of ['name', 'contactName', 'notes', 'eventType']) {
      const event = { ...date, [field]: text };
      occurrenceMessage(event);
      reminderTitle(inYearOf(event, '2027-05-12'));
    }
    const renamed = retitled(date, { contactName: 'Mia', eventType: 'Anniversary' });
    // Only the first "Ann" may change; the long rest must survive uncut.
    expect(renamed).toBe(text.replace('Ann', 'Mia'));
    // With the square of the length, it would be a minute.
    expect(process.threadCpuUsage(start).user).toBeLessThan(5_000_000);
  },
);
