/*
 * Holds the style and language choices for a greeting and turns a given value back into display
 * text. Both label functions look the value up through the same forgiving match and fall back to
 * the raw input, so an unlisted value is still passed on.
 */
import { capitalized } from '../occasionDisplay.ts';

type Option = { readonly value: string; readonly label: string };

export const GREETING_STYLES: readonly Option[] = [
  { value: 'friendly', label: 'Friendly' },
  { value: 'formal', label: 'Formal' },
  { value: 'funny', label: 'Funny' },
  { value: 'inspiring', label: 'Inspiring' },
  { value: 'poetic', label: 'Poetic' },
  { value: 'heartfelt', label: 'Heartfelt' },
  { value: 'professional', label: 'Professional' },
  { value: 'minimalist', label: 'Minimalist' },
  { value: 'religious', label: 'Religious/Spiritual' },
];

export const GREETING_LANGUAGES: readonly Option[] = [
  { value: 'english', label: 'English' },
  { value: 'spanish', label: 'Español (Spanish)' },
  { value: 'french', label: 'Français (French)' },
  { value: 'german', label: 'Deutsch (German)' },
  { value: 'italian', label: 'Italiano (Italian)' },
  { value: 'portuguese', label: 'Português (Portuguese)' },
  { value: 'japanese', label: '日本語 (Japanese)' },
  { value: 'korean', label: '한국어 (Korean)' },
  { value: 'chinese', label: '中文 (Chinese)' },
  { value: 'arabic', label: 'العربية (Arabic)' },
  { value: 'hindi', label: 'हिन्दी (Hindi)' },
  { value: 'russian', label: 'Русский (Russian)' },
  { value: 'dutch', label: 'Nederlands (Dutch)' },
  { value: 'turkish', label: 'Türkçe (Turkish)' },
  { value: 'polish', label: 'Polski (Polish)' },
  { value: 'tagalog', label: 'Tagalog (Filipino)' },
];

/**
 * Only the input is trimmed and lowercased, so each listed value must itself be lowercase without
 * outer spaces: ' Formal ' finds 'formal', and '' finds nothing.
 */
const named = (options: readonly Option[], value: string) =>
  options.find((option) => option.value === value.trim().toLowerCase());

export function greetingStyleLabel(style?: string | null): string {
  return named(GREETING_STYLES, style ?? '')?.label ?? capitalized(style ?? '');
}

/** The language's English name, for use in an English sentence. */
export function greetingLanguageLabel(language?: string | null): string {
  // Uses the value, not the label: 'SPANISH' matches 'spanish', which goes to capitalized, whereas
  // the label 'Español (Spanish)' would put two names into the sentence.
  return capitalized(named(GREETING_LANGUAGES, language ?? '')?.value ?? language ?? '');
}
