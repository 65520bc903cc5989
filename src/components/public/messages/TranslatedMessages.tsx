/*
 * Shows a set of messages in one language at a time, with chips to switch between languages. The
 * chosen language selects the list, sets its `lang` attribute and names the group in the copy
 * event. For languages other than English, a link to the greeting generator follows the list.
 */
import { Globe } from 'lucide-react';
import { useState } from 'react';
import { SiteLink } from '../../site/SiteLink.tsx';
import { ChipGroup } from '../../ui/ChipGroup.tsx';
import { CARD_CLASS, LINK_CLASS } from '../../ui/styles.ts';
import { CopyMessageButton } from './CopyMessageButton.tsx';

/**
 * Its keys define `Language`, so a language added here also needs messages in every
 * `MessageTranslations`. The name must begin with the word to show on the chip.
 */
const languages = {
  en: ['English', '🇺🇸'],
  es: ['Español (Spanish)', '🇪🇸'],
  fr: ['Français (French)', '🇫🇷'],
  de: ['Deutsch (German)', '🇩🇪'],
  it: ['Italiano (Italian)', '🇮🇹'],
  pt: ['Português (Portuguese)', '🇵🇹'],
} as const;

type Language = keyof typeof languages;

/**
 * Sets which chips appear and in what order. It is separate from the table above, so a new
 * language needs an entry here too.
 */
const options = (['en', 'es', 'fr', 'de', 'it', 'pt'] as const).map((id) => {
  const [name, flag] = languages[id];
  // 'Español (Spanish)' shows as 'Español' beside the flag, and phones show the flag alone. Screen
  // readers get the full name instead.
  const label = (
    <>
      <span className="sr-only">Switch to {name} translations</span>
      <span aria-hidden>
        {flag} <span className="max-sm:hidden">{name.split(' ')[0]}</span>
      </span>
    </>
  );
  return { value: id, label };
});

/** The same few messages in every language. */
export type MessageTranslations = Record<Language, string[]>;

/** The section as a block of a message page. */
export const translatedMessages = (translations: MessageTranslations) => () => (
  <TranslatedMessages translations={translations} />
);

export function TranslatedMessages({ translations }: { translations: MessageTranslations }) {
  // Never empty: a change without a chosen language is ignored, so the lookup in `translations`
  // has a key.
  const [language, setLanguage] = useState<Language>('en');
  // Texts are React keys and must differ within a language. `data-message` marks each paragraph
  // for the copy button, which selects it when copying fails.
  return (
    <section>
      <h2 className="flex items-center gap-3 font-letter text-2xl">
        <Globe className="size-6 shrink-0" strokeWidth={1.75} aria-hidden />
        Translate these messages
      </h2>
      <ChipGroup
        label="Language"
        options={options}
        value={language}
        onChange={(chosen) => chosen && setLanguage(chosen)}
        wrap
        className="mt-4"
      />
      <ul className="mt-6 grid gap-5 md:grid-cols-2" lang={language}>
        {translations[language].map((text, index) => (
          <li key={text} className={`${CARD_CLASS} flex flex-col items-start gap-3`}>
            <p data-message="" dir="auto" className="flex-1 font-letter text-lg">
              {text}
            </p>
            <CopyMessageButton text={text} index={index} group={language} variant="quiet" />
          </li>
        ))}
      </ul>
      {language !== 'en' && (
        <p className="mt-4 flex flex-wrap items-center gap-x-2">
          Want more options in {languages[language][0]}?{' '}
          <SiteLink to="/greeting-generator" className={LINK_CLASS}>
            Try the greeting generator
          </SiteLink>
        </p>
      )}
    </section>
  );
}
